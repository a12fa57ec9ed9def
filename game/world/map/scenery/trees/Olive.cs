/*
 * Paints a shadow, a trunk and three shaded balls as the crown, straight on the canvas in shares
 * of size.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A grey-green olive tree.</summary>
internal static class Olive
{
    public static void Paint(SKCanvas c, Vector2 foot, float size)
    {
        TreeShadow.Cast(c, foot, size * 0.3f, size * 0.42f);
        using (var trunk = Brush.Line(Color.Hex("#9A6A4A"), size * 0.11f))
        {
            c.DrawLine(foot.X, foot.Y, foot.X + size * 0.03f, foot.Y - size * 0.4f, trunk);
        }

        var leaf = Color.Hex("#9DB85A");
        // The top ball comes last, so it overlaps the lower two and hides the trunk's end at 0.4.
        // It brings the tree to 0.64 + 0.26 = 0.9 of size.
        foreach (var (x, y, r) in new[] { (-0.2f, 0.46f, 0.22f), (0.22f, 0.48f, 0.21f), (0f, 0.64f, 0.26f) })
        {
            var p = foot + new Vector2(x, -y) * size;
            using var f = Brush.Fill(Brush.Around(
                p - new Vector2(0.35f, 0.45f) * r * size, r * size * 1.5f, (0, leaf.Lighter(0.55f)), (0.42f, leaf), (1, Color.Hex("#55734E"))));
            c.DrawCircle(p.X, p.Y, r * size, f);
        }
    }
}
