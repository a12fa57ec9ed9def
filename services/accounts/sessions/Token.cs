using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;

namespace Rackmoor.Services.Accounts;

/// <summary>What a client proves with who it is.</summary>
internal static class Token
{
    public static string Create() => Base64Url.EncodeToString(RandomNumberGenerator.GetBytes(32));

    public static byte[] Hash(string token) => SHA256.HashData(Encoding.UTF8.GetBytes(token));
}
