using HarfBuzzSharp;
using SkiaSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Runa;

/// <summary>One font file. It is opened when a text first needs it.</summary>
public sealed class FontFace
{
    /// <summary>Shaping counts in fractions of the font's size, so that a text measures the same at every size.</summary>
    private const int UnitsPerSize = 1 << 14;

    private Lazy<Opened?> opened;

    /// <param name="name">For messages: where the file lies.</param>
    /// <param name="read">Reads the file; null when there is none after all.</param>
    public FontFace(string name, Func<byte[]?> read)
    {
        Name = name;
        opened = new(() => Open(name, read));
    }

    public string Name { get; }

    /// <summary>A file that cannot be read is reported once; the other fonts of its family take over.</summary>
    internal bool IsReadable => opened.Value is not null;

    /// <summary>For pictures that draw letters themselves.</summary>
    public SKTypeface Typeface => Contents.Typeface;

    /// <summary>The height of a capital letter, as a share of the size.</summary>
    internal float CapHeight => Contents.CapHeight;

    internal bool Has(int character) => opened.Value?.Probe.ContainsGlyph(character) ?? false;

    private Opened Contents => opened.Value ?? throw new InvalidOperationException($"The font {Name} cannot be read.");

    /// <summary>Turns characters of one script and one direction into glyphs. The characters around them decide how they join.</summary>
    /// <param name="text">All of the text.</param>
    /// <param name="start">The first character to shape.</param>
    /// <param name="end">The one after the last.</param>
    /// <param name="level">Odd ones run from right to left.</param>
    /// <param name="lettering">How the letters are set.</param>
    internal GlyphRun Shape(string text, int start, int end, int level, Lettering lettering)
    {
        var (font, buffer) = (Contents.Font, Contents.Buffer);
        buffer.ClearContents();
        buffer.AddUtf16(text.AsSpan(), start, end - start);
        buffer.GuessSegmentProperties();
        buffer.Direction = level % 2 == 0 ? Direction.LeftToRight : Direction.RightToLeft;
        font.Shape(buffer, lettering.HasEvenDigits ? [new(new Tag('t', 'n', 'u', 'm'))] : []);

        var infos = buffer.GetGlyphInfoSpan();
        var positions = buffer.GetGlyphPositionSpan();
        var run = new GlyphRun(this, start, end, level, lettering.Scale, infos.Length);
        var unit = lettering.Scale / UnitsPerSize;
        for (var i = 0; i < infos.Length; i++)
        {
            run.Glyphs[i] = (ushort)infos[i].Codepoint;
            run.Clusters[i] = (int)infos[i].Cluster;
            run.Offsets[i] = new(run.Width + positions[i].XOffset * unit, -positions[i].YOffset * unit);
            var endsLetter = i == infos.Length - 1 || infos[i + 1].Cluster != infos[i].Cluster;
            run.Width += positions[i].XAdvance * unit + (endsLetter ? lettering.Spacing : 0);
            run.Ends[i] = run.Width;
        }

        return run;
    }

    /// <summary>Frees the file's bytes and what shaping has made of them: up to 12 MB, of which the garbage collector knows nothing.</summary>
    internal void Close()
    {
        var last = opened;
        opened = new(static () => null);
        if (last.IsValueCreated)
        {
            last.Value?.Dispose();
        }
    }

    private static Opened? Open(string name, Func<byte[]?> read)
    {
        try
        {
            return read() is { } file ? new(name, file) : null;
        }
        catch (Exception e)
        {
            Application.Log.Exception(e, name);
            return null;
        }
    }

    private sealed class Opened : IDisposable
    {
        // Both libraries read the file's bytes from here for as long as the font lives.
        private readonly SKData data;

        public unsafe Opened(string name, byte[] file)
        {
            data = SKData.CreateCopy(file);
            Typeface = SKTypeface.FromData(data) ?? throw new ContentException(name, "it is no font that can be read");
            using var blob = new Blob(data.Data, (int)data.Size, MemoryMode.ReadOnly);
            using var face = new Face(blob, 0);
            Font = new(face);
            Font.SetScale(UnitsPerSize, UnitsPerSize);
            Probe = new(Typeface, 1000);
            CapHeight = Probe.Metrics.CapHeight / 1000;
        }

        public SKTypeface Typeface { get; }

        public SKFont Probe { get; }

        public Font Font { get; }

        public Buffer Buffer { get; } = new();

        public float CapHeight { get; }

        public void Dispose()
        {
            Buffer.Dispose();
            Font.Dispose();
            Probe.Dispose();
            Typeface.Dispose();
            data.Dispose();
        }
    }
}
