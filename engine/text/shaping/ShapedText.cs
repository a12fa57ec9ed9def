using System.Text;

namespace Runa;

/// <summary>
/// A text cut into runs of one script, one direction, one font and one mark, each turned into glyphs. Its lengths are
/// shares of the font's size, so it is shaped once for all sizes.
/// </summary>
internal sealed class ShapedText
{
    /// <summary>What a picture between letters takes, as a share of the size.</summary>
    public const float PictureSize = 1.15f;

    private readonly FontFamily family;
    private readonly TextStyle style;
    private readonly byte[] levels;
    private readonly float[] advances;
    private readonly List<GlyphRun> runs = [];
    private readonly FontFace? eastAsian;

    public ShapedText(MarkedText source, TextStyle style)
    {
        Source = style.HasCapitals ? source with { Text = Capitals.Write(source.Text, Application.Fonts.Language) } : source;
        family = Application.Fonts[style.Font];
        this.style = style;
        levels = new byte[Text.Length];
        advances = new float[Text.Length];
        eastAsian = FindEastAsianFace();
        for (var start = 0; start < Text.Length;)
        {
            var end = Text.IndexOf('\n', start);
            end = end < 0 ? Text.Length : end;
            Directions.Find(Text.AsSpan(start, end - start), levels.AsSpan(start, end - start));
            Cut(start, end);
            start = end + 1;
        }
    }

    public MarkedText Source { get; }

    public string Text => Source.Text;

    /// <summary>The fonts as they were.</summary>
    public int FontsVersion { get; } = Application.Fonts.Version;

    public float CapHeight => family.Main.CapHeight;

    /// <summary>The room that a character takes.</summary>
    public float Advance(int character, float size) => advances[character] * Source.MarkAt(character).SizeAt(size);

    /// <summary>The runs of one line as they stand from left to right.</summary>
    public List<GlyphRun> Arrange(int start, int end)
    {
        var line = new List<GlyphRun>();
        foreach (var run in runs)
        {
            var (from, to) = (Math.Max(start, run.Start), Math.Min(end, run.End));
            if (from < to)
            {
                line.Add(from == run.Start && to == run.End ? run : Shape(run.Face, from, to));
            }
        }

        for (var level = line.Count == 0 ? 0 : line.Max(run => run.Level); level > 0; level--)
        {
            for (var i = 0; i < line.Count; i++)
            {
                var last = i;
                while (last < line.Count && line[last].Level >= level)
                {
                    last++;
                }

                line.Reverse(i, last - i);
                i = Math.Max(i, last - 1);
            }
        }

        return line;
    }

    private void Cut(int from, int to)
    {
        var start = from;
        var script = Scripts.Common;
        FontFace? face = null;
        for (var i = from; i < to;)
        {
            var rune = RuneAt(i);
            var next = FaceFor(rune, i, face);
            var own = Scripts.Of(rune.Value);
            if (i > start && (next != face || levels[i] != levels[start] || Source.MarkIndex(i) != Source.MarkIndex(start)
                || Text[i] == MarkedText.PictureCharacter || Text[start] == MarkedText.PictureCharacter
                || (own != Scripts.Common && script != Scripts.Common && own != script)))
            {
                Add(face!, start, i);
                (start, script) = (i, Scripts.Common);
            }

            script = own == Scripts.Common ? script : own;
            face = next;
            i += rune.Utf16SequenceLength;
        }

        if (start < to)
        {
            Add(face!, start, to);
        }
    }

    private void Add(FontFace face, int start, int end)
    {
        var run = Shape(face, start, end);
        runs.Add(run);
        foreach (var (character, left, right) in run.Places())
        {
            advances[character] = right - left;
        }
    }

    private GlyphRun Shape(FontFace face, int start, int end)
    {
        if (Text[start] == MarkedText.PictureCharacter)
        {
            return new(face, start, end, levels[start], 1, 0) { Width = PictureSize };
        }

        return face.Shape(Text, start, end, levels[start], new(ScaleOf(face, Text[start]), Scripts.Joins(Text[start]) ? 0 : style.Spacing, style.HasEvenDigits));
    }

    /// <summary>Another font's capitals are drawn as high as the family's own; letters without capitals look right a little larger.</summary>
    private float ScaleOf(FontFace face, char character)
    {
        var scale = Math.Min(1, CapHeight / face.CapHeight);
        return Scripts.HasCapitals(character) ? scale : MathF.Sqrt(scale);
    }

    /// <summary>Signs and marks are drawn in the font of the letter before them, if it has them.</summary>
    private FontFace FaceFor(Rune rune, int index, FontFace? before)
    {
        if (rune.Value == MarkedText.PictureCharacter)
        {
            // It has no letter: looking for one would open every font.
            return before ?? family.Main;
        }

        if (before is not null && (!Rune.IsLetterOrDigit(rune) || LineBreaks.IsInsideLetter(Text, index)) && before.Has(rune.Value))
        {
            return before;
        }

        return eastAsian is not null && Scripts.IsEastAsian(rune.Value) ? eastAsian : family.FaceFor(rune.Value);
    }

    private FontFace? FindEastAsianFace()
    {
        HashSet<int>? letters = null;
        for (var i = 0; i < Text.Length; i++)
        {
            if (Text[i] >= '\u2E80' && Scripts.IsEastAsian(RuneAt(i).Value))
            {
                (letters ??= []).Add(RuneAt(i).Value);
            }
        }

        return letters is null ? null : family.FaceForAll(letters);
    }

    private Rune RuneAt(int index) => Rune.TryGetRuneAt(Text, index, out var rune) ? rune : Rune.ReplacementChar;
}
