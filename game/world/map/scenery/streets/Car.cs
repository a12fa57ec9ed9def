/*
 * Stacks two boxes, body and cabin, over a soft shadow. The long side runs along y, so the sunny
 * wall is the narrow front and the shaded one the flank, the reverse of the bus.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A small round car that drives along the y axis.</summary>
internal static class Car
{
    public static void Paint(SKCanvas canvas, Vector2 foot, float unit, Color color)
    {
        var solid = new SolidPainter(canvas, foot, unit);
        solid.Shadow(-0.5f, -0.9f, 0.85f, 1, 0.14f, 0.5f);
        solid.Box(-0.48f, -0.95f, 0.48f, 0.95f, 0.16f, 0.62f, color, (c, w, h, sun) =>
        {
            if (sun)
            {
                c.Panel(0.08f, 0.1f, 0.18f, 0.18f, Color.Hex("#FFF3B0"), 0.09f);
                c.Panel(w - 0.26f, 0.1f, 0.18f, 0.18f, Color.Hex("#FFF3B0"), 0.09f);
                c.Panel(0.32f, 0.2f, w - 0.64f, 0.1f, Color.White);
                // The front has no wheels; what follows is for the flank alone.
                return;
            }

            foreach (var x in new[] { 0.42f, w - 0.42f })
            {
                using var t = Brush.Fill(Color.Hex("#2C2A48"));
                c.DrawCircle(x, h, 0.21f, t);
                using var r = Brush.Fill(Color.Hex("#D5DAF0"));
                c.DrawCircle(x, h, 0.1f, r);
            }
        });
        // Starts at 0.62, where the body ends, and has to come after it to cover its roof. It sits
        // towards the back, leaving 0.53 of bonnet in front and 0.33 behind.
        solid.Box(
            -0.4f, -0.62f, 0.4f, 0.42f, 0.62f, 1.02f, color,
            (c, w, h, sun) => c.Panel(0.07f, 0.07f, w - 0.14f, h - 0.1f, sun ? Color.Hex("#C9F0FF") : Color.Hex("#7C9BDD"), 0.07f),
            color.Lighter(0.5f));
    }
}
