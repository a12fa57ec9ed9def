namespace Runa;

/// <summary>How a part of a text differs from its style.</summary>
internal readonly record struct TextMark(Color? Color = null, bool IsBold = false, float? Size = null, float Scale = 1, Picture? Picture = null)
{
    public static readonly TextMark Plain = new(null);

    public float SizeAt(float styleSize) => Size ?? styleSize * Scale;
}
