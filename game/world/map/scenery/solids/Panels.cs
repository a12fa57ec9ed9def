using SkiaSharp;

namespace Rackmoor;

/// <summary>The small flat parts that walls, cars and people are made of.</summary>
internal static class Panels
{
    public static void Panel(this SKCanvas canvas, float x, float y, float width, float height, Color color, float radius = 0)
    {
        using var fill = Brush.Fill(color);
        if (radius > 0)
        {
            canvas.DrawRoundRect(x, y, width, height, radius, radius, fill);
        }
        else
        {
            canvas.DrawRect(x, y, width, height, fill);
        }
    }

    /// <summary>A rounded part of a small figure, lit from the left.</summary>
    public static void Limb(this SKCanvas canvas, float x, float y, float width, float height, float radius, string color)
    {
        var tone = Color.Hex(color);
        using var round = Brush.Fill(Brush.Along(new(x, 0), new(x + width, 0), (0, tone.Lighter(0.28f)), (0.4f, tone), (1, tone.Shade(-6, 1, 0.63f))));
        canvas.DrawRoundRect(x, y, width, height, radius, radius, round);
    }
}
