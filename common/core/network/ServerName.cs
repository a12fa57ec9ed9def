using System.Security.Cryptography;
using System.Text;

namespace Korvelin.Core;

/// <summary>Tells what the game keeps of one server from what it keeps of another.</summary>
public static class ServerName
{
    /// <summary>Short, as files are named by it. This machine has one name, whatever the address.</summary>
    public static string Of(string address) =>
        !Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.IsLoopback ? "here" : Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(uri.GetLeftPart(UriPartial.Authority))))[..16];
}
