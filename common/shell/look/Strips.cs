/*
 * Splits the canvas's clip area into horizontal strips, has the same paint action draw into a
 * bitmap for each in parallel, and then copies them back in order. The action runs on several
 * threads at once.
 */
using SkiaSharp;

namespace Rackmoor;

/// <summary>Paints something large on all cores, each taking strips of its own.</summary>
public static class Strips
{
    public static void Paint(SKCanvas canvas, Action<SKCanvas> paint)
    {
        var area = canvas.DeviceClipBounds;
        var matrix = canvas.TotalMatrix;
        var count = Math.Min(Environment.ProcessorCount * 2, Math.Max(1, area.Height / 32));
        // Rounded up so that no row is lost: 1000 rows in 16 strips give 63 each.
        var height = (area.Height + count - 1) / count;
        var strips = new SKBitmap[count];
        Parallel.For(0, count, i =>
        {
            strips[i] = new(new SKImageInfo(area.Width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
            using var part = new SKCanvas(strips[i]);
            part.Clear(SKColors.Transparent);
            // The shift precedes the matrix in code, so it acts on finished device pixels.
            part.Translate(-area.Left, -area.Top - i * height);
            part.Concat(matrix);
            paint(part);
        });

        canvas.Save();
        // The strips already hold device pixels; the matrix would otherwise apply twice.
        canvas.ResetMatrix();
        for (var i = 0; i < count; i++)
        {
            using var strip = strips[i];
            canvas.DrawBitmap(strip, area.Left, area.Top + i * height, SKSamplingOptions.Default);
        }

        canvas.Restore();
    }
}
