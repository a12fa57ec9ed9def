namespace Runa;

/// <summary>Where the game's files lie. Any thread may ask.</summary>
public interface IContentFiles
{
    bool Exists(string address);

    /// <summary>The addresses below a folder, in alphabetical order.</summary>
    IReadOnlyList<string> List(string below);

    /// <exception cref="ContentException">It is not there, or damaged.</exception>
    Stream Open(string address);
}

public static class ContentFiles
{
    public static byte[] ReadBytes(this IContentFiles files, string address)
    {
        using var stream = files.Open(address);
        var bytes = new byte[stream.Length];
        stream.ReadExactly(bytes);
        return bytes;
    }
}
