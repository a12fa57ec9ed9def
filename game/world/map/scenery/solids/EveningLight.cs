using SkiaSharp;

namespace Rackmoor;

/// <summary>The low sun of a southern evening.</summary>
internal static class EveningLight
{
    public static readonly Color Shadow = Color.Hex("#7A4A1C");

    /// <param name="sun">How much of it the place gets, from 0 to 1.</param>
    public static Color Mix(float sun, string dark, string light) => Color.Lerp(Color.Hex(dark), Color.Hex(light), sun);

    /// <summary>Lies over land and sea between two places, and fades out beside them.</summary>
    public static void Paint(SKCanvas canvas, float from, float to)
    {
        const float Fade = 260;
        var area = new SKRect(from - Fade, 0, to + Fade, TourPlan.Height);
        var edge = Fade / area.Width;
        var gold = Color.Hex("#FFB95E");
        using var warm = Brush.Fill(Brush.Along(
            new(area.Left, 0), new(area.Right, 0), (0, gold.WithAlpha(0)), (edge, gold.WithAlpha(0.34f)), (1 - edge, gold.WithAlpha(0.34f)),
            (1, gold.WithAlpha(0))));
        warm.BlendMode = SKBlendMode.SoftLight;
        canvas.DrawRect(area, warm);
    }
}
