using System.Collections.Immutable;
using System.Security.Cryptography;

namespace Rackmoor.Services.Content;

/// <summary>A file of a version.</summary>
/// <param name="Address">Its path below the content folder, with forward slashes.</param>
/// <param name="Size">In bytes.</param>
/// <param name="Sha256">64 small hexadecimal digits: the name under which its bytes lie on the server.</param>
internal sealed record ContentFile(string Address, long Size, string Sha256)
{
    /// <summary>These belong to a build and are never sent: games read them from their own folder.</summary>
    private static readonly ImmutableArray<string> OfTheBuild = ["fonts/", "licences/", "version.txt", "kv_settings.json", "reports.json"];

    /// <summary>All that players can get without a new build, sorted by address.</summary>
    public static ContentFile[] ReadAll(string folder) =>
    [
        .. Directory.EnumerateFiles(folder, "*", new EnumerationOptions { RecurseSubdirectories = true, AttributesToSkip = FileAttributes.Hidden })
            .Select(path => Path.GetRelativePath(folder, path).Replace('\\', '/'))
            .Where(address => !OfTheBuild.Any(own => own.EndsWith('/') ? address.StartsWith(own, StringComparison.Ordinal) : address == own))
            .Order(StringComparer.Ordinal)
            .Select(address => Read(folder, address)),
    ];

    public static ContentFile Read(string folder, string address)
    {
        var bytes = File.ReadAllBytes(Path.Combine(folder, address));
        return new(address, bytes.Length, Convert.ToHexStringLower(SHA256.HashData(bytes)));
    }
}
