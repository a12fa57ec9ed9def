/*
 * Paints a rounded plate in three passes: a soft shadow lowered by 7, a glass that darkens
 * downwards, and a bright rim just inside the edge.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Blue glass with a bright rim, for what the player reads during play.</summary>
public sealed record GlassPlate : Picture
{
    public override float Bleed => 32;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var whole = new SKRect(0, 0, size.X, size.Y);
        // Low plates become pills: 44 high gives 22, while 60 and more keep 30.
        var radius = Math.Min(30, size.Y / 2);
        using (var shadow = Brush.Soft(Color.Black.WithAlpha(0.4f), 8))
        {
            canvas.DrawRoundRect(whole.Lower(7), radius, radius, shadow);
        }

        using (var glass = Brush.Fill(Brush.Down(0, size.Y, (0, Color.Hex("#2E4BB0")), (1, Color.Hex("#1A2C78")))))
        {
            canvas.DrawRoundRect(whole, radius, radius, glass);
        }

        using var rim = Brush.Line(Color.Hex("#9CC0FF").WithAlpha(0.7f), 2.5f);
        // The rim is 2.5 wide and 2 units in, so it covers 0.75 to 3.25 from the edge and leaves a
        // hair of glass outside it.
        canvas.DrawRoundRect(whole.Shrink(2), radius - 2, radius - 2, rim);
    }
}
