using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The dark groove of a progress bar or a slider.</summary>
public sealed record ProgressTrack(Color? Rim = null) : Picture
{
    /// <summary>Turned on the screen, its edges stay smooth.</summary>
    public override float Bleed => 1;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var whole = new SKRect(0, 0, size.X, size.Y);
        var radius = Math.Min(size.X, size.Y) / 2;
        using (var groove = Brush.Fill(Brush.Down(0, Math.Min(size.X, size.Y), (0, Color.Hex("#070D30")), (0.4f, Color.Hex("#0C1546")))))
        {
            canvas.DrawRoundRect(whole, radius, radius, groove);
        }

        if (Rim is { } rim)
        {
            using var line = Brush.Line(rim, 2.5f);
            canvas.DrawRoundRect(whole.Shrink(1.25f), radius - 1.25f, radius - 1.25f, line);
        }
    }
}
