using SkiaSharp;

namespace Runa;

/// <summary>Shaped characters of one font and one direction, from left to right. Lengths are shares of the text's size.</summary>
internal sealed class GlyphRun(FontFace face, int start, int end, int level, float scale, int count)
{
    public FontFace Face { get; } = face;

    /// <summary>The first character in the text, and the one after the last.</summary>
    public int Start { get; } = start;

    public int End { get; } = end;

    /// <summary>Odd ones run from right to left.</summary>
    public int Level { get; } = level;

    /// <summary>How large the font is drawn.</summary>
    public float Scale { get; } = scale;

    public ushort[] Glyphs { get; } = new ushort[count];

    /// <summary>For each glyph the first character that it belongs to.</summary>
    public int[] Clusters { get; } = new int[count];

    /// <summary>Where each glyph is drawn, Y growing downwards.</summary>
    public SKPoint[] Offsets { get; } = new SKPoint[count];

    /// <summary>Where the next glyph begins.</summary>
    public float[] Ends { get; } = new float[count];

    public float Width { get; set; }

    /// <summary>Each character's place. Those that became one glyph share it.</summary>
    public IEnumerable<(int Character, float Left, float Right)> Places()
    {
        if (Glyphs.Length == 0)
        {
            yield return (Start, 0, Width);
            yield break;
        }

        var isLeftwards = Level % 2 == 1;
        var left = 0f;
        var after = End;
        for (var i = 0; i < Glyphs.Length; i++)
        {
            var isLast = i + 1 == Glyphs.Length;
            if (!isLast && Clusters[i + 1] == Clusters[i])
            {
                continue;
            }

            var first = Clusters[i];
            var end = isLeftwards ? after : isLast ? End : Clusters[i + 1];
            var share = (Ends[i] - left) / (end - first);
            for (var k = first; k < end; k++)
            {
                var place = left + share * (isLeftwards ? end - 1 - k : k - first);
                yield return (k, place, place + share);
            }

            (left, after) = (Ends[i], first);
        }
    }
}
