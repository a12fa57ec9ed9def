using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The groove in which a switch's knob slides: green when it is on.</summary>
public sealed record SwitchTrack(bool IsOn) : Picture
{
    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var color = IsOn ? ButtonColor.Green : Color.Hex("#8796B8");
        var whole = new SKRect(0, 0, size.X, size.Y);
        var radius = size.Y / 2;
        using (var edge = Brush.Fill(color.Shade(5, 1.05f, 0.55f)))
        {
            canvas.DrawRoundRect(whole, radius, radius, edge);
        }

        // Sunk in: dark at the top, where its own edge keeps the lamp off.
        using var groove = Brush.Fill(Brush.Down(0, size.Y, (0, color.Shade(4, 1, 0.72f)), (0.35f, color.Shade(2, 1, 0.92f)), (1, color.Shade(-4, 1, 1.12f))));
        canvas.DrawRoundRect(whole.Shrink(2.5f), radius - 2.5f, radius - 2.5f, groove);
    }
}
