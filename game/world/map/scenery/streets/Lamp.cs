/*
 * Paints post, glow and globe straight on the canvas, in shares of size, without SolidPainter. The
 * globe comes last: it reaches down to 0.78 of size and so hides the post's end at 0.8.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A street lamp.</summary>
internal static class Lamp
{
    public static void Paint(SKCanvas c, Vector2 foot, float size)
    {
        using (var l = Brush.Line(Color.Hex("#33406E"), size * 0.1f))
        {
            c.DrawLine(foot.X, foot.Y, foot.X, foot.Y - size * 0.8f, l);
        }

        using (var g = Brush.Soft(Color.Hex("#FFE27A").WithAlpha(0.5f), size * 0.12f))
        {
            c.DrawCircle(foot.X, foot.Y - size * 0.95f, size * 0.28f, g);
        }

        using var b = Brush.Fill(Brush.Around(foot - new Vector2(size * 0.06f, size), size * 0.26f, (0, Color.White), (1, Color.Hex("#FFD25A"))));
        c.DrawCircle(foot.X, foot.Y - size * 0.95f, size * 0.17f, b);
    }
}
