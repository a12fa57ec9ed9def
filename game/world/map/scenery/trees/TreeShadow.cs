/*
 * Draws a soft line from just right of the foot, falling 0.3 for each unit of length: length 30
 * ends 9 lower.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

internal static class TreeShadow
{
    /// <summary>A long one, thrown by a low sun.</summary>
    public static void Cast(SKCanvas canvas, Vector2 foot, float width, float length)
    {
        using var soft = Brush.SoftLine(EveningLight.Shadow.WithAlpha(0.42f), width, width * 0.2f);
        canvas.DrawLine(foot.X + width * 0.2f, foot.Y, foot.X + length, foot.Y + length * 0.3f, soft);
    }
}
