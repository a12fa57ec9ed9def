/*
 * Draws the balloon around its middle in a space of 100 units to the given size, with the skin
 * from y = -50 to 46 and the basket below it. The shadow is painted before that space is set up,
 * so its numbers are multiplied by size directly. Ropes and basket come next, then the striped
 * skin, and last the band and the light, which are clipped to the skin's outline.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A balloon high above the roofs; its shadow lies far below to the right.</summary>
internal static class Balloon
{
    private static readonly Color Gold = Color.Hex("#FFC233");

    public static void Paint(SKCanvas c, Vector2 middle, float size, Color a, Color b)
    {
        using (var s = Brush.Soft(Color.Hex("#0F4A42").WithAlpha(0.26f), size * 0.05f))
        {
            c.DrawOval(middle.X + size * 0.75f, middle.Y + size * 1.15f, size * 0.34f, size * 0.17f, s);
        }

        c.Save();
        c.Translate(middle.X, middle.Y);
        c.Scale(size / 100);
        // Scales the outline in width only, so each k keeps the same top and bottom and is 46 * k
        // to either side at its widest. The caller disposes of the path.
        SKPath Skin(float k) => Shapes.Build(p =>
        {
            p.MoveTo(0, -50);
            p.CubicTo(30 * k, -50, 46 * k, -30, 46 * k, -8);
            p.CubicTo(46 * k, 14, 20 * k, 30, 11 * k, 46);
            p.LineTo(-11 * k, 46);
            p.CubicTo(-20 * k, 30, -46 * k, 14, -46 * k, -8);
            p.CubicTo(-46 * k, -30, -30 * k, -50, 0, -50);
            p.Close();
        });
        // The ropes reach from y = 45 to 62, so the skin and the basket, painted later, cover both
        // their ends.
        using (var rope = Brush.Line(Color.Hex("#8A5A3A"), 1.6f))
        {
            foreach (var x in new[] { -8, -3, 3, 8 })
            {
                c.DrawLine(x * 1.2f, 45, x * 0.95f, 62, rope);
            }
        }

        using (var w = Brush.Fill(Brush.Along(new(-9, 0), new(9, 0), (0, Color.Hex("#E6A95C")), (1, Color.Hex("#99583A")))))
        {
            c.DrawRoundRect(-9, 60, 18, 13, 3, 3, w);
        }

        using (var t = Brush.Line(Color.Hex("#FFE1A0"), 2.6f))
        {
            c.DrawLine(-9, 61, 9, 61, t);
        }

        // Narrower skins over wider ones leave stripes in turns of a and b. At the widest place
        // the first shows only from 36.8 to 46 on each side, so the order from wide to narrow
        // matters.
        var k0 = 0;
        foreach (var k in new[] { 1f, 0.8f, 0.52f, 0.18f })
        {
            using var f = Skin(k);
            using var p = Brush.Fill(k0++ % 2 == 0 ? a : b);
            c.DrawPath(f, p);
        }

        using (var all = Skin(1))
        {
            c.Save();
            // Band and shading are larger than the skin, and the clip trims them to its edge.
            c.ClipPath(all, SKClipOperation.Intersect, true);
            using (var band = Brush.Fill(Gold))
            {
                using var q = Shapes.Build(p =>
                {
                    p.MoveTo(-50, -4);
                    p.QuadTo(0, 16, 50, -4);
                    p.LineTo(50, 6);
                    p.QuadTo(0, 26, -50, 6);
                    p.Close();
                });
                c.DrawPath(q, band);
            }

            using (var sh = Brush.Fill(Brush.Around(
                new(-16, -24), 84, (0, Color.White.WithAlpha(0.55f)), (0.3f, Color.White.WithAlpha(0.06f)),
                (0.55f, Color.Hex("#4B2A8A").WithAlpha(0.06f)), (1, Color.Hex("#4B2A8A").WithAlpha(0.62f)))))
            {
                c.DrawRect(-50, -52, 100, 100, sh);
            }

            using (var gl = Brush.Soft(Color.White.WithAlpha(0.75f), 3))
            {
                // This inner Save holds the turn of the gleam alone; its Restore leaves the clip
                // in place.
                c.Save();
                c.RotateDegrees(32, -22, -28);
                c.DrawOval(-22, -28, 6, 12, gl);
                c.Restore();
            }

            c.Restore();
        }

        // The lip lies across the skin's lower edge at y = 46, so it waits until the clip is gone,
        // which would cut off its lower half.
        using (var lip = Brush.Line(Color.Hex("#B3263F"), 3))
        {
            c.DrawLine(-10, 46, 10, 46, lip);
        }

        c.Restore();
    }
}
