using System.Numerics;

namespace Runa;

/// <summary>A text with its lines, ready to be painted. Two are equal when they look the same.</summary>
internal sealed class TextLayout : IEquatable<TextLayout>
{
    private readonly ShapedText shaped;

    public TextLayout(ShapedText shaped, TextStyle style, float fontSize, IEnumerable<(int Start, int End)> lines)
    {
        this.shaped = shaped;
        Style = style;
        FontSize = fontSize;
        Lines = [.. lines.Select(line => LayLine(line.Start, line.End))];
        Size = new(Lines.Max(line => line.Width), Height);
    }

    public TextStyle Style { get; }

    public float FontSize { get; }

    public TextLine[] Lines { get; }

    public Vector2 Size { get; }

    public MarkedText Source => shaped.Source;

    /// <summary>The height of a capital letter.</summary>
    public float CapHeight => shaped.CapHeight * FontSize;

    private float Height { get; set; }

    /// <summary>Where the character stands in a block of this width: from its foot to the top of a capital letter, Y growing downwards.</summary>
    public Rect PlaceOf(int character, float blockWidth, TextAlign align)
    {
        var line = Lines.Last(line => line.Start <= character || line == Lines[0]);
        var x = Indent(blockWidth - line.Width, align);
        foreach (var run in line.Runs)
        {
            var size = Source.MarkAt(run.Start).SizeAt(FontSize);
            foreach (var (found, left, right) in run.Places())
            {
                if (found == character)
                {
                    return Place(x + left * size, (right - left) * size, size);
                }
            }

            x += run.Width * size;
        }

        // A space at the end of a line, or the end itself.
        return Place(x, 0, FontSize);

        Rect Place(float left, float width, float size) => new(left, line.Baseline - shaped.CapHeight * size, width, shaped.CapHeight * size);
    }

    /// <summary>The part of the free room that lies left of a line.</summary>
    public static float Indent(float free, TextAlign align) => free * align switch
    {
        TextAlign.Left => 0,
        TextAlign.Centre => 0.5f,
        _ => 1,
    };

    public bool Equals(TextLayout? other) =>
        other is not null
        && FontSize == other.FontSize
        && shaped.FontsVersion == other.shaped.FontsVersion
        && Source.Text == other.Source.Text
        && Style == other.Style
        && Source.Marks.SequenceEqual(other.Source.Marks)
        && (Source.MarkOf ?? []).AsSpan().SequenceEqual(other.Source.MarkOf ?? [])
        && Lines.Select(line => line.Start).SequenceEqual(other.Lines.Select(line => line.Start));

    public override bool Equals(object? obj) => Equals(obj as TextLayout);

    public override int GetHashCode() => HashCode.Combine(Source.Text, FontSize, Style);

    private TextLine LayLine(int start, int end)
    {
        end = LineBreaker.TrimEnd(shaped.Text, start, end);
        var runs = shaped.Arrange(start, end);
        var width = 0f;
        var size = runs.Count == 0 ? FontSize : 0;
        foreach (var run in runs)
        {
            var own = Source.MarkAt(run.Start).SizeAt(FontSize);
            width += run.Width * own;
            size = Math.Max(size, own);
        }

        // Capital letters stand in the middle of the line.
        var height = size * Style.LineHeight;
        var baseline = Height + (height + shaped.CapHeight * size) / 2;
        Height += height;
        return new(start, end, runs, width, baseline, size);
    }
}
