/*
 * Paints a barge that can point any way, with either a glass cabin or an open deck with coloured
 * balls. Paint turns the screen direction into two ground axes, u along the barge and v across it,
 * and Plan lays each outline out on them, so the shapes are written as if the barge always pointed
 * the same way. Shadow and wake come first, then the hull, its rim and what stands on the deck at
 * height 0.5.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A barge on the river.</summary>
internal static class Barge
{
    /// <param name="ahead">The way it points on the screen.</param>
    public static void Paint(SKCanvas canvas, Vector2 middle, float unit, Vector2 ahead, Color hull, bool glazed)
    {
        var solid = new SolidPainter(canvas, middle, unit);
        // From the screen's direction back to the ground's.
        var u = Vector2.Normalize(new Vector2(ahead.X / 0.866f + ahead.Y / 0.5f, ahead.Y / 0.5f - ahead.X / 0.866f));
        var v = new Vector2(-u.Y, u.X);
        Vector2[] Plan(params (float A, float B)[] p) => [.. p.Select(q => u * q.A + v * q.B)];
        using (var s = Brush.Soft(Color.Hex("#083B78").WithAlpha(0.55f), unit * 0.16f))
        {
            // The offset is added after the turn, so the shadow falls the same way whatever the
            // heading.
            using var f = Shapes.Polygon([.. Plan(
                (-2.4f, -0.8f), (2, -0.8f), (3, 0), (2, 0.8f), (-2.4f, 0.8f)).Select(q => solid.At(q.X + 0.35f, q.Y + 0.1f))]);
            canvas.DrawPath(f, s);
        }

        using (var w = Brush.Line(Color.White.WithAlpha(0.8f), unit * 0.12f))
        {
            foreach (var side in new[] { -1, 1 })
            {
                // Both lines start at the bow and spread backwards; the hull, painted later,
                // covers their inner part.
                var (a, b) = (u * 3.05f, u * 0.6f + v * 1.35f * side);
                var (p, q) = (solid.At(a.X, a.Y), solid.At(b.X, b.Y));
                canvas.DrawLine(p.X, p.Y, q.X, q.Y, w);
            }
        }

        var shape = Plan(
            (-2.5f, -0.6f), (-2.2f, -0.78f), (1.7f, -0.78f), (2.5f, -0.45f), (2.85f, 0), (2.5f, 0.45f), (1.7f, 0.78f), (-2.2f, 0.78f),
            (-2.5f, 0.6f));
        Prisms.Prism(canvas, solid, shape, 0, 0.32f, hull, Color.White, 1.03f);
        // Grown by 1.05 about the middle, the rim juts out over the hull.
        Prisms.Prism(canvas, solid, [.. shape.Select(q => q * 1.05f)], 0.32f, 0.5f, Color.White, Color.Hex("#E3B074"));
        if (glazed)
        {
            Prisms.Prism(
                canvas, solid, Plan((-1.9f, -0.56f), (1.3f, -0.56f), (1.3f, 0.56f), (-1.9f, 0.56f)), 0.5f, 1.05f, Color.Hex("#8FDDFF"),
                Color.Hex("#D9F6FF"));
            using var l = Brush.Line(Color.White, unit * 0.09f);
            for (var k = 0; k <= 4; k++)
            {
                // Ribs lie 0.8 apart from -1.9, so the fifth falls on the cabin's front edge at
                // 1.3.
                var (a, b) = (u * (-1.9f + k * 0.8f) + v * 0.56f, u * (-1.9f + k * 0.8f) - v * 0.56f);
                var (p, q) = (solid.At(a.X, a.Y, 1.05f), solid.At(b.X, b.Y, 1.05f));
                canvas.DrawLine(p.X, p.Y, q.X, q.Y, l);
            }
        }
        else
        {
            Prisms.Prism(
                canvas, solid, Plan((-0.6f, -0.5f), (1.6f, -0.5f), (1.6f, 0.5f), (-0.6f, 0.5f)), 0.5f, 0.62f, Color.Hex("#A9683F"),
                Color.Hex("#7A4A3A"));
            foreach (var (a, b, col) in new[] { (-0.2f, -0.2f, "#FFC233"), (0.3f, 0.2f, "#FF6FA0"), (0.75f, -0.2f, "#5BCB4A"), (1.2f, 0.18f, "#FF9F45") })
            {
                var q = u * a + v * b;
                // With its centre at 0.78 and a radius of 0.25 a ball reaches down to 0.53, so it
                // sits a little in the bed, whose top is at 0.62.
                solid.Ball(q.X, q.Y, 0.78f, 0.25f, Color.Hex(col));
            }

            Prisms.Prism(
                canvas, solid, Plan((-2.1f, -0.5f), (-0.95f, -0.5f), (-0.95f, 0.5f), (-2.1f, 0.5f)), 0.5f, 1.25f, Color.Hex("#FFD2B0"),
                Color.Hex("#F0563E"), 1.04f);
        }
    }
}
