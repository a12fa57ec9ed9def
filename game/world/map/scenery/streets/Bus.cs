/*
 * Paints the bus as one box standing on foot, whose two visible walls get their details from a
 * single callback. SolidPainter calls it once per wall, with a canvas in the wall's own units, and
 * sun tells the long side (2.9 wide) from the short end (1.1 wide).
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A red bus with two decks.</summary>
internal static class Bus
{
    public static void Paint(SKCanvas canvas, Vector2 foot, float unit)
    {
        var solid = new SolidPainter(canvas, foot, unit);
        var red = Color.Hex("#EE2B3B");
        solid.Shadow(-1.5f, -0.4f, 1.8f, 0.8f, 0.14f, 0.5f);
        solid.Box(-1.45f, -0.55f, 1.45f, 0.55f, 0.18f, 2.05f, red, (c, w, h, sun) =>
        {
            var glass = sun ? Color.Hex("#BDEBFF") : Color.Hex("#7C9BDD");
            if (sun)
            {
                for (var k = 0; k < 5; k++)
                {
                    c.Panel(0.14f + k * 0.54f, 0.2f, 0.44f, 0.46f, glass, 0.08f);
                    // The first place in the lower row stays free for the dark red panel painted
                    // below, which starts almost at the same x.
                    if (k > 0)
                    {
                        c.Panel(0.14f + k * 0.54f, 1.0f, 0.44f, 0.42f, glass, 0.08f);
                    }
                }

                c.Panel(0.16f, 0.98f, 0.4f, 0.86f, Color.Hex("#8E1226"), 0.06f);
                c.Panel(0, 0.78f, w, 0.1f, Color.Hex("#FFE7B0"));
                foreach (var x in new[] { 0.75f, 2.3f })
                {
                    using var t = Brush.Fill(Color.Hex("#24243A"));
                    // Centred on the wall's lower edge, so half the wheel hangs below the body;
                    // the wall's canvas isn't clipped there.
                    c.DrawCircle(x, h, 0.27f, t);
                    using var r = Brush.Fill(Color.Hex("#C8CEE6"));
                    c.DrawCircle(x, h, 0.12f, r);
                }
            }
            else
            {
                c.Panel(0.12f, 0.2f, w - 0.24f, 0.46f, glass, 0.08f);
                c.Panel(0.12f, 0.98f, w - 0.24f, 0.46f, glass, 0.08f);
                c.Panel(0.1f, 1.6f, 0.2f, 0.13f, Color.Hex("#FFE27A"), 0.05f);
                c.Panel(w - 0.3f, 1.6f, 0.2f, 0.13f, Color.Hex("#FFE27A"), 0.05f);
            }
        }, Color.Hex("#FF7A80"));
    }
}
