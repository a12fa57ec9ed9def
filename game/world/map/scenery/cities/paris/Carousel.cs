/*
 * Paints a merry-go-round from back to front, as nothing else settles what hides what. On the
 * round base come three poles at the back, the drum in the middle, five horses, five poles at the
 * front and last the roof. The same picture serves for all horses, and a colour filter turns some
 * of them pale.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A merry-go-round.</summary>
internal static class Carousel
{
    private static readonly Color Gold = Color.Hex("#FFC233");

    public static void Paint(SKCanvas canvas, Vector2 foot, float unit)
    {
        var solid = new SolidPainter(canvas, foot, unit);
        Color pink = Color.Hex("#FF5C8A"), cream = Color.Hex("#FFF6DE");
        using (var s = Brush.Soft(Color.Hex("#0F5A32").WithAlpha(0.5f), unit * 0.2f))
        {
            canvas.DrawOval(foot.X + unit * 0.7f, foot.Y + unit * 0.25f, unit * 2.9f, unit * 1.55f, s);
        }

        Prisms.Prism(canvas, solid, Prisms.Circle(0, 0, 2.1f), 0, 0.18f, Color.Hex("#D5C6CF"), Color.Hex("#F4E6D0"));
        Prisms.Prism(canvas, solid, Prisms.Circle(0, 0, 1.9f), 0.18f, 0.5f, Gold, Color.Hex("#FFE7B8"));
        void Pole(float a)
        {
            // s is the sine and o the cosine, so angles near 0.785 point straight at the viewer
            // and those near 3.93 away.
            var (s, o) = MathF.SinCos(a);
            var (p, q) = (solid.At(1.6f * o, 1.6f * s, 0.5f), solid.At(1.6f * o, 1.6f * s, 3.1f));
            using var l = Brush.Line(Color.Hex("#C98A2C"), unit * 0.13f);
            canvas.DrawLine(p.X, p.Y, q.X, q.Y, l);
            // The same paint is used again, thinner and lighter, for a gleam slightly left of the
            // pole's centre.
            l.Color = Color.Hex("#FFE48A").ToSkia();
            l.StrokeWidth = unit * 0.05f;
            canvas.DrawLine(p.X - unit * 0.02f, p.Y, q.X - unit * 0.02f, q.Y, l);
        }

        for (var k = 5; k < 8; k++)
        {
            // Angles of about 207, 243 and 279 degrees, all behind the drum. The later loop starts
            // at -27 and ends at 117 degrees, on the near side.
            Pole(k * MathF.Tau / 10 + 0.47f);
        }

        Prisms.Prism(canvas, solid, Prisms.Circle(0, 0, 0.62f, 12), 0.5f, 3.1f, Color.Hex("#FFD9E6"), Gold);
        for (var k = 0; k < 4; k++)
        {
            using var m = Brush.Fill(k % 2 == 0 ? Color.Hex("#8FE2FF") : Color.Hex("#FFF1B0"));
            var p = solid.At(0.62f, 0.62f, 1.15f);
            // The two outer panels sit higher than the inner ones, which follows the drum's curve.
            canvas.DrawOval(p.X - unit * 0.62f + k * unit * 0.41f, p.Y - unit * (k is 1 or 2 ? 0.1f : 0.28f), unit * 0.13f, unit * 0.34f, m);
        }

        // Each row of five makes one channel from the old ones; the last keeps alpha as it was, so
        // the picture's clear parts stay clear.
        using var pale = SKColorFilter.CreateColorMatrix([0.9f, 0.5f, 0, 0, 0.16f, 0.35f, 1, 0, 0, 0.16f, 0.3f, 0.6f, 0.5f, 0, 0.2f, 0, 0, 0, 1, 0]);
        foreach (var (a, lift, isWhite) in new[] {
            (2.45f, 0.35f, true), (-0.9f, 0.4f, true), (1.62f, 0.2f, false), (-0.04f, 0.3f, false), (0.785f, 0.42f, true)
        })
        {
            var (s, o) = MathF.SinCos(a);
            var p = solid.At(1.42f * o, 1.42f * s, 0.5f + lift);
            var h = unit * 1.72f;
            canvas.Save();
            // Puts the horse's point on the floor at the middle of the square picture, 95 percent
            // of the way down.
            canvas.Translate(p.X - h / 2, p.Y - h * 0.95f);
            // Every second horse is a white one.
            using var paint = new SKPaint { ColorFilter = isWhite ? pale : null };
            canvas.SaveLayer(paint);
            MapImage.Draw(canvas, "horse", new(0, 0, h, h));
            // The first Restore lays the layer down through the filter, the second undoes the
            // shift.
            canvas.Restore();
            canvas.Restore();
        }

        for (var k = 0; k < 5; k++)
        {
            Pole(k * MathF.Tau / 10 - 0.47f);
        }

        Prisms.Canopy(canvas, solid, 0, 0, 3.15f, 2.15f, 1.5f, pink, cream, 20, 0.42f);
        Prisms.Canopy(canvas, solid, 0, 0, 4.4f, 0.55f, 0.7f, Gold, Gold.Lighter(0.5f), 10, 0.12f);
        solid.Ball(0, 0, 5.2f, 0.17f, Gold);
    }
}
