/*
 * Turns the runs of a line into text blobs and fills them. Add walks the runs from left to right
 * and closes a blob where the mark changes, so that Fill needs only one colour or gradient for
 * each piece. The caller of Add owns the pieces it appends and must dispose them.
 */
using SkiaSharp;

namespace Runa;

/// <summary>Letters of one line and one colour.</summary>
internal sealed class TextPiece(SKTextBlob letters, TextMark mark, TextLine line) : IDisposable
{
    public SKTextBlob Letters { get; } = letters;

    public static void Add(List<TextPiece> pieces, TextLayout layout, TextLine line, float x)
    {
        using var builder = new SKTextBlobBuilder();
        for (var i = 0; i < line.Runs.Count; i++)
        {
            var run = line.Runs[i];
            var mark = layout.Source.MarkAt(run.Start);
            var size = mark.SizeAt(layout.FontSize);
            if (run.Glyphs.Length > 0)
            {
                // Only the font takes the run's scale: shaping has already worked it into offsets
                // and widths.
                using var font = new SKFont(run.Face.Typeface, size * run.Scale)
                {
                    Edging = SKFontEdging.Antialias,
                    Hinting = SKFontHinting.None,
                    Subpixel = true,
                    Embolden = mark.IsBold,
                };
                var points = new SKPoint[run.Glyphs.Length];
                for (var k = 0; k < points.Length; k++)
                {
                    points[k] = new(x + run.Offsets[k].X * size, line.Baseline + run.Offsets[k].Y * size);
                }

                builder.AddPositionedRun(run.Glyphs, font, points);
            }

            // Runs without glyphs advance too, which keeps the gap for a picture.
            x += run.Width * size;
            // Build empties the builder for the next mark and gives null if no glyphs were added.
            // Runs marked A, A, B make two pieces.
            if ((i + 1 == line.Runs.Count || layout.Source.MarkAt(line.Runs[i + 1].Start) != mark) && builder.Build() is { } blob)
            {
                pieces.Add(new(blob, mark, line));
            }
        }
    }

    public void Fill(SKCanvas canvas, TextStyle style, SKPaint paint)
    {
        paint.Color = (mark.Color ?? style.Color).ToSkia();
        if (mark.Color is null && style.LowerColor is { } lower)
        {
            // Clamping paints what hangs below the baseline in the lower colour.
            using var gradient = SKShader.CreateLinearGradient(
                new(0, line.Baseline - line.Size * 0.62f), new(0, line.Baseline), [style.Color.ToSkia(), lower.ToSkia()], SKShaderTileMode.Clamp);
            paint.Shader = gradient;
        }

        canvas.DrawText(Letters, 0, 0, paint);
        // The next piece uses the same paint and may have a plain colour.
        paint.Shader = null;
    }

    public void Dispose() => Letters.Dispose();
}
