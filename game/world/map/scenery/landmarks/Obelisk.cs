/*
 * Stacks a shadow, a marble base, a tapering granite shaft and a gold tip through one
 * SolidPainter, from the ground up, each solid starting at the height where the one below ends.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A needle of red granite.</summary>
internal static class Obelisk
{
    private static readonly Color Gold = Color.Hex("#FFC233");
    private static readonly Color Marble = Color.Hex("#F6E8DA");

    public static void Paint(SKCanvas canvas, Vector2 foot, float unit)
    {
        var solid = SolidPainter.InEvening(canvas, foot, unit);
        var granite = Color.Hex("#E98A6A");
        solid.Shadow(-0.5f, -0.5f, 2.2f, 0.7f, 0.14f, 0.45f);
        solid.Box(-0.75f, -0.75f, 0.75f, 0.75f, 0, 0.2f, Marble);
        solid.Box(
            -0.5f, -0.5f, 0.5f, 0.5f, 0.2f, 0.85f, Marble,
            (c, w, h, sun) => c.Panel(0.16f, 0.16f, w - 0.32f, h - 0.3f, sun ? Color.Hex("#E3B07C") : Color.Hex("#B98AA0"), 0.04f));
        // The tip starts at this shaft's upper height, 4.1, with a half width of 0.19, so these
        // numbers must change together in both calls.
        solid.Pyramid(-0.32f, -0.32f, 0.32f, 0.32f, 0.85f, 4.1f, granite, 0.19f);
        solid.Pyramid(-0.19f, -0.19f, 0.19f, 0.19f, 4.1f, 4.5f, Gold);
    }
}
