/*
 * Paints a pine straight in the canvas's own units, from the ground up. Crown shadow, trunk shadow
 * and four limbs come first, then five flat pads of leaves that cover the limbs' upper ends.
 * Positions are shares of the size measured from the foot, and heights are subtracted because y
 * grows downwards.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A bare forked trunk under a flat, dark umbrella.</summary>
internal static class StonePine
{
    public static void Paint(SKCanvas c, Vector2 foot, float size)
    {
        using (var s = Brush.Soft(EveningLight.Shadow.WithAlpha(0.4f), size * 0.05f))
        {
            c.DrawOval(foot.X + size * 0.3f, foot.Y + size * 0.05f, size * 0.42f, size * 0.12f, s);
        }

        TreeShadow.Cast(c, foot, size * 0.06f, size * 0.3f);
        void Limb(float x0, float y0, float x1, float y1, float w)
        {
            using var l = Brush.Line(
                Brush.Along(new(foot.X - size * 0.04f, 0), new(foot.X + size * 0.05f, 0), (0, Color.Hex("#D08A58")), (1, Color.Hex("#7A4038"))),
                size * w);
            c.DrawLine(foot.X + x0 * size, foot.Y - y0 * size, foot.X + x1 * size, foot.Y - y1 * size, l);
        }

        Limb(0, 0, 0.01f, 0.42f, 0.07f);
        // The branches begin at 0.36 and 0.4, below the trunk's top at 0.42, so that no gap shows
        // at the fork.
        Limb(0.01f, 0.36f, -0.2f, 0.62f, 0.045f);
        Limb(0.01f, 0.4f, 0.21f, 0.62f, 0.045f);
        Limb(0.01f, 0.4f, 0.02f, 0.62f, 0.045f);
        var green = Color.Hex("#2F8A4C");
        foreach (var (x, y, rx, ry) in new[] {
            (0f, 0.62f, 0.48f, 0.12f), (-0.27f, 0.70f, 0.22f, 0.13f), (0.28f, 0.69f, 0.22f, 0.13f), (0.02f, 0.76f, 0.3f, 0.16f),
            (-0.14f, 0.79f, 0.17f, 0.1f)
        })
        {
            var p = new Vector2(foot.X + x * size, foot.Y - y * size);
            c.Save();
            c.Translate(p.X, p.Y);
            // Squashes a circle into the pad, and its gradient with it: 0.12 / 0.48 makes the
            // first pad a quarter as high as it is wide.
            c.Scale(1, ry / rx);
            var r = rx * size;
            using (var f = Brush.Fill(Brush.Around(
                new(-r * 0.35f, -r * 0.6f), r * 1.7f, (0, Color.Hex("#8FCB56")), (0.42f, green), (1, Color.Hex("#1B4A54")))))
            {
                c.DrawCircle(0, 0, r, f);
            }

            c.Restore();
        }
    }
}
