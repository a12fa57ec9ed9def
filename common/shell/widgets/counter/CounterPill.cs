/*
 * Paints a pill in three passes, each over the one before: a soft shadow lowered by 3, a glass
 * that brightens downwards, and a thin light rim.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The dark glass behind a counter.</summary>
public sealed record CounterPill : Picture
{
    public override float Bleed => 16;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var whole = new SKRect(0, 0, size.X, size.Y);
        // Half the height makes each end a half circle: a pill 44 high gets a radius of 22.
        var radius = size.Y / 2;
        using (var shadow = Brush.Soft(Color.Black.WithAlpha(0.35f), 4))
        {
            canvas.DrawRoundRect(whole.Lower(3), radius, radius, shadow);
        }

        using (var glass = Brush.Fill(Brush.Down(0, size.Y, (0, Color.Hex("#0B1640")), (1, Color.Hex("#24377F")))))
        {
            canvas.DrawRoundRect(whole, radius, radius, glass);
        }

        using var rim = Brush.Line(Color.Hex("#8FB4FF").WithAlpha(0.55f), 2);
        // The rim is 2 wide and centred on its path, so drawing it 1 further in keeps it from
        // sticking out.
        canvas.DrawRoundRect(whole.Shrink(1), radius - 1, radius - 1, rim);
    }
}
