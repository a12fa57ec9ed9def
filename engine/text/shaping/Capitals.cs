namespace Runa;

/// <summary>Writes a text in capitals. The program has no cultures: what they would know of single letters stands here.</summary>
internal static class Capitals
{
    /// <summary>Each letter stays one letter.</summary>
    /// <param name="text">In any script.</param>
    /// <param name="language">In Turkish an i keeps its dot.</param>
    public static string Write(string text, string language) =>
        (language == "tr" ? text.Replace('i', 'İ') : text).ToUpperInvariant().Replace('ı', 'I').Replace('ß', 'ẞ');
}
