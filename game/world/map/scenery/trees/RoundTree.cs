/*
 * Paints a tree in a square of side 1, in which the foot lies at (0.5, 0.94). Translate and Scale
 * carry that square onto the map, so the numbers here are shares of the size. Shadow, trunk and
 * leaf balls follow in that order, because later ones cover earlier ones.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A round tree, with the shadow that it throws on the grass.</summary>
internal static class RoundTree
{
    public static readonly Color Green = Color.Hex("#3FBF4E");

    /// <param name="leaves">Their colour in the sun.</param>
    public static void Paint(SKCanvas canvas, Vector2 foot, float size, Color leaves)
    {
        canvas.Save();
        canvas.Translate(foot.X - size / 2, foot.Y - size * 0.94f);
        canvas.Scale(size);
        using (var shadow = Brush.Soft(Color.Hex("#0F5A32").WithAlpha(0.5f), 0.05f))
        {
            canvas.DrawOval(0.66f, 0.93f, 0.36f, 0.1f, shadow);
        }

        using (var trunk = Brush.Fill(Brush.Along(new(0.43f, 0), new(0.57f, 0), (0, Color.Hex("#B67C4C")), (1, Color.Hex("#6E3F3A")))))
        {
            canvas.DrawRoundRect(0.44f, 0.6f, 0.12f, 0.36f, 0.04f, 0.04f, trunk);
        }

        var shade = Color.Lerp(leaves.Shade(6, 0.9f, 0.66f), Color.Hex("#4B3A9A"), 0.15f);
        foreach (var (x, y, radius) in new[] { (0.3f, 0.5f, 0.25f), (0.7f, 0.52f, 0.24f), (0.5f, 0.31f, 0.31f) })
        {
            // The highlight sits up and to the left of the ball's middle: for the last ball, (0.5,
            // 0.31) less 0.31 times (0.35, 0.45) is about (0.39, 0.17).
            var light = new Vector2(x, y) - new Vector2(0.35f, 0.45f) * radius;
            using var ball = Brush.Fill(Brush.Around(light, radius * 1.5f, (0, leaves.Lighter(0.5f)), (0.4f, leaves), (1, shade)));
            canvas.DrawCircle(x, y, radius, ball);
        }

        canvas.Restore();
    }
}
