namespace Runa;

/// <summary>A text without its tags, and what they said about each character.</summary>
/// <param name="Text">What is to be read; a picture takes one character.</param>
/// <param name="Marks">The different marks; the first is plain.</param>
/// <param name="MarkOf">For each character the index of its mark; null when all are plain.</param>
internal sealed record MarkedText(string Text, IReadOnlyList<TextMark> Marks, byte[]? MarkOf)
{
    public const char PictureCharacter = '\uFFFC';

    private static readonly IReadOnlyList<TextMark> Plain = [TextMark.Plain];

    public static MarkedText Unmarked(string text) => new(text, Plain, null);

    public int MarkIndex(int character) => MarkOf?[character] ?? 0;

    public TextMark MarkAt(int character) => Marks[MarkIndex(character)];

    /// <summary>The beginning, and after it three dots that look like its last character.</summary>
    public MarkedText Shorten(int length)
    {
        var marks = MarkOf is null ? null : new byte[length + 1];
        if (marks is not null)
        {
            MarkOf.AsSpan(0, length).CopyTo(marks);
            marks[length] = length > 0 && MarkAt(length - 1).Picture is null ? marks[length - 1] : (byte)0;
        }

        return new(string.Concat(Text.AsSpan(0, length), "…"), Marks, marks);
    }
}
