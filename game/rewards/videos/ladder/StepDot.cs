using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The disc at the foot of a stair, for its number or a tick.</summary>
internal sealed record StepDot(Color Color, float Rim) : Picture
{
    public static readonly StepDot Done = new(ButtonColor.Green, 1);

    public static readonly StepDot Open = new(Color.Hex("#0B1238").WithAlpha(0.28f), 0.75f);

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var (middle, radius) = (size / 2, size.X / 2);
        using (var face = Brush.Fill(Brush.Down(0, size.Y, (0, Color.Lighter(0.2f)), (1, Color))))
        {
            canvas.DrawCircle(middle.X, middle.Y, radius - 2, face);
        }

        using var rim = Brush.Line(Color.White.WithAlpha(Rim), 4);
        canvas.DrawCircle(middle.X, middle.Y, radius - 2, rim);
    }
}
