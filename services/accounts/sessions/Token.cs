using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;
using Microsoft.AspNetCore.Http;

namespace Rackmoor.Services.Accounts;

/// <summary>What a client proves with who it is.</summary>
internal static class Token
{
    private const int Size = 32;

    public static string Create() => Base64Url.EncodeToString(RandomNumberGenerator.GetBytes(Size));

    /// <summary>It could be from this server.</summary>
    public static bool IsOne(string text) => Base64Url.IsValid(text, out var size) && size == Size;

    /// <summary>Another token that is always the same beside this one, and says nothing of it.</summary>
    public static string Derive(string token, string purpose) => Base64Url.EncodeToString(Hash($"{purpose} {token}"));

    /// <returns>Null when the request comes with none.</returns>
    public static string? Find(HttpRequest request)
    {
        const string scheme = "Bearer ";
        var header = request.Headers.Authorization.ToString();
        return header.StartsWith(scheme, StringComparison.OrdinalIgnoreCase) ? header[scheme.Length..] : null;
    }

    public static byte[] Hash(string token) => SHA256.HashData(Encoding.UTF8.GetBytes(token));
}
