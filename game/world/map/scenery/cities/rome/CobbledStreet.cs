using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A street of small stones.</summary>
internal static class CobbledStreet
{
    public static void Paint(SKCanvas canvas, Vector2 foot, float unit, float length)
    {
        var solid = SolidPainter.InEvening(canvas, foot, unit);
        solid.Box(-length, -1.1f, length, 1.1f, -0.12f, 0, Color.Hex("#CFA27A"), null, Color.Hex("#FFEFD2"));
        solid.Flat(Color.Hex("#C9A89A"), Color.Hex("#B8958F"), -length, -0.8f, length, 0.8f);
        using var stone = Brush.Line(Color.Hex("#E6CDBB").WithAlpha(0.8f), unit * 0.06f);
        for (var x = -length + 0.2f; x < length; x += 0.4f)
        {
            for (var y = -0.7f; y < 0.75f; y += 0.35f)
            {
                var a = solid.At(x + (y > 0 ? 0.1f : 0), y);
                canvas.DrawOval(a.X, a.Y, unit * 0.1f, unit * 0.05f, stone);
            }
        }
    }
}
