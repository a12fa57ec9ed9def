using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The groove in which a knob or a thumb slides.</summary>
public sealed record Groove(Color Color) : Picture
{
    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var whole = new SKRect(0, 0, size.X, size.Y);
        var radius = size.Y / 2;
        using (var edge = Brush.Fill(Color.Shade(5, 1.05f, 0.55f)))
        {
            canvas.DrawRoundRect(whole, radius, radius, edge);
        }

        // Sunk in: dark at the top, where its own edge keeps the lamp off.
        using var groove = Brush.Fill(Brush.Down(0, size.Y, (0, Color.Shade(4, 1, 0.72f)), (0.35f, Color.Shade(2, 1, 0.92f)), (1, Color.Shade(-4, 1, 1.12f))));
        canvas.DrawRoundRect(whole.Shrink(2.5f), radius - 2.5f, radius - 2.5f, groove);
    }
}
