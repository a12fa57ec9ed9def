using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The slot in which the aim wheel turns, and the wheel's smooth part between its ridges.</summary>
public sealed record WheelFrame : Picture
{
    private const float Radius = 16;
    private const float Rim = 7;

    public override float Bleed => 20;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var whole = new SKRect(0, 0, size.X, size.Y);
        using (var shadow = Brush.Soft(Color.Black.WithAlpha(0.35f), 6))
        {
            canvas.DrawRoundRect(whole.Lower(5), Radius, Radius, shadow);
        }

        using (var slot = Brush.Fill(Color.Hex("#0A1240")))
        {
            canvas.DrawRoundRect(whole, Radius, Radius, slot);
        }

        using (var body = Brush.Fill(Brush.Down(0, size.Y, (0.05f, Color.Hex("#0A1240")), (0.5f, Color.Hex("#2C4FC4")), (0.95f, Color.Hex("#0A1240")))))
        {
            canvas.DrawRect(whole.Shrink(Rim + 2), body);
        }

        using var rim = Brush.Line(Color.Hex("#9CC0FF").WithAlpha(0.6f), 2.5f);
        canvas.DrawRoundRect(whole.Shrink(1.25f), Radius - 1.25f, Radius - 1.25f, rim);
    }
}
