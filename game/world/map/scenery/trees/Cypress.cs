/*
 * Paints shadow, trunk, crown and light strokes in that order, straight on the canvas, with size
 * as the tree's full height.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A narrow dark tree.</summary>
internal static class Cypress
{
    public static void Paint(SKCanvas c, Vector2 foot, float size)
    {
        var (w, h) = (size * 0.15f, size);
        TreeShadow.Cast(c, foot, w * 1.1f, size * 0.36f);
        using (var trunk = Brush.Line(Color.Hex("#8A5234"), size * 0.06f))
        {
            c.DrawLine(foot.X, foot.Y, foot.X, foot.Y - h * 0.16f, trunk);
        }

        using var flame = Shapes.Build(b =>
        {
            // Two mirrored curves run from the tip to the base and back. The control points reach
            // 1.5 * w, but the outline itself only about 0.91 * w, so it stays within the
            // gradient's span. The base at 0.08 of the height covers the upper half of the trunk.
            b.MoveTo(foot.X, foot.Y - h);
            b.CubicTo(foot.X + w * 0.9f, foot.Y - h * 0.7f, foot.X + w * 1.5f, foot.Y - h * 0.1f, foot.X, foot.Y - h * 0.08f);
            b.CubicTo(foot.X - w * 1.5f, foot.Y - h * 0.1f, foot.X - w * 0.9f, foot.Y - h * 0.7f, foot.X, foot.Y - h);
            b.Close();
        });
        using (var f = Brush.Fill(Brush.Along(
            new(foot.X - w, 0), new(foot.X + w, 0), (0, Color.Hex("#7DC25A")), (0.35f, Color.Hex("#2F8A48")), (1, Color.Hex("#1B4A54")))))
        {
            c.DrawPath(flame, f);
        }

        using var tuft = Brush.Line(Color.Hex("#9AD667").WithAlpha(0.5f), size * 0.022f);
        foreach (var (x, y) in new[] { (-0.45f, 0.3f), (-0.2f, 0.5f), (-0.5f, 0.18f), (0f, 0.7f), (0.2f, 0.34f) })
        {
            // Here x counts in half widths and y upwards from foot, hence the minus.
            c.DrawLine(foot.X + x * w, foot.Y - y * h, foot.X + x * w + w * 0.12f, foot.Y - y * h - h * 0.09f, tuft);
        }
    }
}
