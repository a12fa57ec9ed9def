using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A stadium around a green field.</summary>
internal static class BallPark
{
    private const float Long = 4.6f;
    private const float Short = 3.9f;
    private const int Rows = 6;

    public static void Paint(SKCanvas canvas, Vector2 foot, float unit)
    {
        var solid = new SolidPainter(canvas, foot, unit);
        using (var soft = Brush.Soft(Color.Hex("#2F2A6E").WithAlpha(0.4f), unit * 0.25f))
        {
            canvas.DrawOval(RoundPainter.Oval(solid, 0.8f, 0.4f, 0, Long + 0.2f, Short + 0.2f), soft);
        }

        const float Rim = 1.9f;
        RoundPainter.Wall(canvas, solid, Vector2.Zero, Long, Short, 0, Rim, 40, Color.Hex("#F2E4DC"), (bay, width, height, sun, number) =>
        {
            bay.Panel(0, 0, width + 0.04f, 0.2f, Color.Lerp(Color.Hex("#3A458F"), Color.Hex("#3F7BE8"), sun));
            bay.Archway(width * 0.2f, 0.5f, width * 0.6f, height - 0.5f, Color.Lerp(Color.Hex("#4A3A78"), Color.Hex("#B8664A"), sun));
        });
        canvas.Save();
        RoundPainter.Disc(canvas, solid, 0, 0, Rim, Long, Short, Color.White, Color.Hex("#D5CBE6"));
        for (var row = 0; row <= Rows; row++)
        {
            var share = row / (float)Rows;
            var (a, b, height) = (Long - 0.25f - share * 1.5f, Short - 0.25f - share * 1.5f, Rim - share * 1.5f);
            using var edge = Shapes.Build(path => path.AddOval(RoundPainter.Oval(solid, 0, 0, height, a, b)));
            canvas.ClipPath(edge, SKClipOperation.Intersect, true);
            var seats = row % 2 == 0 ? Color.Hex("#4F8CF0") : Color.Hex("#F06A5C");
            RoundPainter.Disc(canvas, solid, 0, 0, height, a, b, SolidPainter.Shaded(seats), seats.Lighter(0.25f));
        }

        RoundPainter.Disc(canvas, solid, 0, 0, 0.35f, 2.75f, 2.1f, Color.Hex("#5FC552"), Color.Hex("#9BE66A"));
        // Home plate points to the viewer.
        solid.Flat(Color.Hex("#E9A468"), Color.Hex("#F2BC80"), -0.5f, -0.5f, 1.15f, 1.15f, 0.35f);
        solid.Flat(Color.Hex("#7ED65C"), Color.Hex("#8BE063"), -0.25f, -0.25f, 0.85f, 0.85f, 0.35f);
        canvas.Restore();
        PaintLights(canvas, solid, Rim);
    }

    private static void PaintLights(SKCanvas canvas, SolidPainter solid, float rim)
    {
        foreach (var angle in new[] { 3.5f, 4.3f, 5.1f, 5.9f })
        {
            var place = RoundPainter.On(angle, Long - 0.1f, Short - 0.1f);
            var (low, high) = (solid.At(place.X, place.Y, rim), solid.At(place.X, place.Y, rim + 1.5f));
            using var mast = Brush.Line(Color.Hex("#5A5F8C"), solid.Unit * 0.1f);
            solid.Line(mast, low, high);
            canvas.Panel(high.X - solid.Unit * 0.42f, high.Y - solid.Unit * 0.3f, solid.Unit * 0.84f, solid.Unit * 0.4f, Color.Hex("#FFF6C8"), 2);
        }
    }
}
