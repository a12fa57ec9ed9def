/*
 * Draws the helicopter in a space of 100 units to the given size, with the nose at x = -42 and the
 * tail at 70. Parts go from back to front: shadow, skids, tail, hull, glass, stripe, and at last
 * the mast and the rotor, which lie over the hull. Most shapes pass through the local Draw, which
 * also disposes of them. The canvas is restored at the end.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A helicopter over the bay.</summary>
internal static class Helicopter
{
    /// <summary>Flies to the left, its shadow far below.</summary>
    public static void Paint(SKCanvas c, Vector2 at, float size, float height)
    {
        c.Save();
        c.Translate(at.X, at.Y);
        c.Scale(size / 100);
        using (var sh = Brush.Soft(Color.Hex("#12324E").WithAlpha(0.35f), 5))
        {
            // The height is scaled along with the rest: at size 50 a height of 200 puts the shadow
            // 50 to the right and 100 below.
            c.DrawOval(height * 0.5f, height, 38, 10, sh);
        }

        var (red, deep) = (Color.Hex("#FF4F5E"), Color.Hex("#A3184A"));
        // Takes over both the path and the paint and disposes of them, so each call needs fresh
        // ones and neither may be used afterwards.
        void Draw(SKPath path, SKPaint paint)
        {
            using (path)
            using (paint)
            {
                c.DrawPath(path, paint);
            }
        }

        using (var skid = Brush.Line(Color.Hex("#3C4478"), 3.4f))
        {
            c.DrawLine(-30, 31, 18, 31, skid);
            // The same paint goes on with a thinner stroke for the struts, so the order of these
            // lines matters.
            skid.StrokeWidth = 2.6f;
            c.DrawLine(-16, 20, -19, 31, skid);
            c.DrawLine(6, 20, 9, 31, skid);
        }

        // The tail starts at x = 10, well inside the hull, which is painted after it and hides the
        // joint.
        Draw(Shapes.Build(b =>
        {
            b.MoveTo(10, -14);
            b.LineTo(60, -13);
            b.LineTo(62, -7);
            b.LineTo(12, 10);
            b.Close();
        }), Brush.Fill(Brush.Down(-14, 8, (0, red.Lighter(0.3f)), (0.5f, red), (1, deep))));
        Draw(
            Shapes.Polygon(new(52, -11), new(62, -30), new(70, -30), new(65, -7)),
            Brush.Fill(Brush.Down(-30, -6, (0, Color.White), (1, Color.Hex("#C5D3F3")))));
        using (var tail = Brush.Fill(Color.White.WithAlpha(0.65f)))
        {
            c.DrawOval(64, -16, 4, 12, tail);
        }

        // The hull must come before windows and stripe, which lie on it.
        Draw(Shapes.Build(b =>
        {
            b.MoveTo(-42, 6);
            b.CubicTo(-42, -14, -22, -24, -2, -22);
            b.CubicTo(18, -20, 24, -6, 20, 8);
            b.CubicTo(16, 20, 0, 23, -14, 22);
            b.CubicTo(-34, 21, -42, 16, -42, 6);
            b.Close();
        }), Brush.Fill(Brush.Around(new(-14, -14), 48, (0, red.Lighter(0.55f)), (0.45f, red), (1, deep))));
        Draw(Shapes.Build(b =>
        {
            b.MoveTo(-40, 4);
            b.CubicTo(-38, -12, -24, -19, -10, -19);
            b.LineTo(-10, 5);
            b.QuadTo(-26, 9, -40, 4);
            b.Close();
        }), Brush.Fill(Brush.Along(new(-38, -16), new(-10, 6), (0, Color.Hex("#E8FAFF")), (0.5f, Color.Hex("#8FD6FF")), (1, Color.Hex("#3F86D8")))));
        // The rectangle is given by its edges, not by its size: the window is 14 wide and 16 high.
        Draw(
            Shapes.Build(b => b.AddRoundRect(new SKRoundRect(new(-5, -15, 9, 1), 4))),
            Brush.Fill(Brush.Down(-15, 1, (0, Color.Hex("#D5F3FF")), (1, Color.Hex("#5BA3E6")))));
        using (var stripe = Brush.Line(Color.White, 3.4f))
        {
            using var p = Shapes.Build(b =>
            {
                b.MoveTo(-36, 12);
                b.QuadTo(-8, 15, 18, 9);
            });
            c.DrawPath(p, stripe);
        }

        using (var mast = Brush.Line(Color.Hex("#3C4478"), 5))
        {
            c.DrawLine(-2, -22, -2, -31, mast);
        }

        // The turning rotor is a see-through disc, with its middle at (-2, -32) above the mast.
        using (var disc = Brush.Fill(Color.White.WithAlpha(0.30f)))
        {
            c.DrawOval(-2, -32, 64, 11, disc);
        }

        using (var blade = Brush.Line(Color.Hex("#F4F7FF"), 4.4f))
        {
            // Both blades have their middle at (-2, -32), like the disc: -62 and 58 average to -2,
            // -36 and -28 to -32. Whoever moves the rotor must move disc, blades and hub together.
            c.DrawLine(-62, -36, 58, -28, blade);
            blade.StrokeWidth = 3.4f;
            c.DrawLine(-30, -24, 26, -40, blade);
        }

        using (var hub = Brush.Fill(Color.Hex("#3C4478")))
        {
            c.DrawOval(-2, -32, 5, 3.6f, hub);
        }

        c.Restore();
    }
}
