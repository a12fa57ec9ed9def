/*
 * Builds the outline of an opening with a half circle on top and fills it, either in one colour or
 * as a deep one with a shaded inside and a lit right edge. Both ways share Outline, whose path the
 * caller disposes of.
 */
using SkiaSharp;

namespace Rackmoor;

/// <summary>Openings with a round top.</summary>
internal static class ArchwayPainter
{
    public static SKPath Outline(float x, float y, float width, float height) => Shapes.Build(path =>
    {
        path.MoveTo(x, y + height);
        path.LineTo(x, y + width / 2);
        // The arc fills a square as wide as the opening, so the height should be at least half the
        // width. With width 2 and height 5 the sides are straight for the lower 4.
        path.ArcTo(new(x, y, x + width, y + width), 180, 180, false);
        path.LineTo(x + width, y + height);
        path.Close();
    });

    public static void Archway(this SKCanvas canvas, float x, float y, float width, float height, Color color)
    {
        using var fill = Brush.Fill(color);
        using var outline = Outline(x, y, width, height);
        canvas.DrawPath(outline, fill);
    }

    /// <summary>A deep one, whose right side catches the evening sun.</summary>
    /// <param name="sun">How much of it the wall gets, from 0 to 1.</param>
    public static void DeepArchway(this SKCanvas canvas, float x, float y, float width, float height, float sun)
    {
        using var hole = Outline(x, y, width, height);
        using (var dark = Brush.Fill(Brush.Down(
            y, y + height, (0, EveningLight.Mix(sun, "#3B2450", "#6E2F36")), (1, EveningLight.Mix(sun, "#6B3A62", "#B9653C")))))
        {
            canvas.DrawPath(hole, dark);
        }

        canvas.Save();
        // The bright strip is a plain rectangle over the right fifth; the clip bends its top to
        // the arch.
        canvas.ClipPath(hole, SKClipOperation.Intersect, true);
        canvas.Panel(x + width * 0.8f, y, width * 0.2f, height, EveningLight.Mix(sun, "#9A6E8E", "#FFD79A"));
        canvas.Restore();
    }
}
