using System.Security.Cryptography;

namespace Korvelin.FetchableAssets;

/// <summary>What a version of the content consists of. It comes from outside: nothing in it is trusted before it was looked at.</summary>
public sealed class ContentCatalogData
{
    /// <summary>In bytes.</summary>
    public const int LargestText = 4 << 20;

    private const long LargestVersion = 200 << 20;

    private ContentCatalogData(int version, string text, Dictionary<string, ContentBundle> files) => (Version, Text, Files) = (version, text, files);

    public int Version { get; }

    /// <summary>As it was written.</summary>
    public string Text { get; }

    /// <summary>By their addresses.</summary>
    public IReadOnlyDictionary<string, ContentBundle> Files { get; }

    /// <exception cref="FormatException">This is no catalogue of this version.</exception>
    public static ContentCatalogData Read(string text, int version)
    {
        if (text.Length > LargestText || Json.Deserialize(text) is not Dictionary<string, object?> members || members.GetValueOrDefault("files") is not List<object?> entries)
        {
            throw new FormatException("This is no catalogue.");
        }

        if (!Equals(members.GetValueOrDefault("version"), version))
        {
            throw new FormatException($"This is the catalogue of version {members.GetValueOrDefault("version")}.");
        }

        var files = new Dictionary<string, ContentBundle>(StringComparer.OrdinalIgnoreCase);
        foreach (var entry in entries)
        {
            var (address, bundle) = ReadFile(entry as Dictionary<string, object?> ?? []);
            if (!files.TryAdd(address, bundle))
            {
                throw new FormatException($"It names {address} twice.");
            }
        }

        return files.Values.Sum(file => (long)file.Size) <= LargestVersion ? new(version, text, files) : throw new FormatException("It is too large.");
    }

    private static (string Address, ContentBundle Bundle) ReadFile(Dictionary<string, object?> entry) =>
        entry.GetValueOrDefault("address") is string { Length: > 0 } address
        && entry.GetValueOrDefault("size") is int size and >= 0
        && entry.GetValueOrDefault("sha256") is string { Length: 64 } hash
        && hash.All(char.IsAsciiHexDigitLower)
            ? (address, new(hash, size))
            : throw new FormatException("It has a file without a name, a size or a hash.");
}

/// <summary>The bytes of a file.</summary>
/// <param name="Hash">Its SHA-256, by which it is known everywhere.</param>
/// <param name="Size">In bytes.</param>
public readonly record struct ContentBundle(string Hash, int Size)
{
    public bool Fits(byte[] bytes) => bytes.Length == Size && Convert.ToHexStringLower(SHA256.HashData(bytes)) == Hash;
}
