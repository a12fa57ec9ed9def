/*
 * Paints a traffic light in fixed local numbers around its foot, from the shadow and the pole to
 * the box and its three lamps, each covering the one before.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A traffic light.</summary>
internal static class TrafficLight
{
    public static void Paint(SKCanvas c, Vector2 foot, float s)
    {
        c.Save();
        c.Translate(foot.X, foot.Y);
        // With s = 50 a local unit is one canvas unit and the top is 52 above the foot.
        c.Scale(s / 50);
        using (var sh = Brush.Soft(Color.Hex("#2A2A4A").WithAlpha(0.5f), 2))
        {
            c.DrawOval(5, 0, 8, 3, sh);
        }

        using (var pole = Brush.Line(Color.Hex("#5A5F8C"), 3.4f))
        {
            c.DrawLine(0, 0, 0, -26, pole);
        }

        using (var box = Brush.Fill(Brush.Along(new(-7, 0), new(7, 0), (0, Color.Hex("#FFD84A")), (1, Color.Hex("#D9882A")))))
        {
            c.DrawRoundRect(-7, -52, 14, 30, 4, 4, box);
        }

        foreach (var (y, k) in new[] { (-46f, "#FF4B5C"), (-37f, "#7A5A2A"), (-28f, "#3E6A3A") })
        {
            using var l = Brush.Fill(Color.Hex(k));
            c.DrawCircle(0, y, 3.6f, l);
        }

        c.Restore();
    }
}
