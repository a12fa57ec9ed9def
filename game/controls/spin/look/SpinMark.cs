using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The red mark where the cue will meet the ball.</summary>
public sealed record SpinMark : Picture
{
    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var radius = size.X / 2;
        using var body = Brush.Fill(Brush.Around(
            new(radius * 0.7f, radius * 0.6f), radius * 1.5f, (0, Color.Hex("#FF6A78")), (0.5f, Color.Hex("#E9233C")), (1, Color.Hex("#A90F2C"))));
        canvas.DrawCircle(radius, radius, radius, body);
    }
}
