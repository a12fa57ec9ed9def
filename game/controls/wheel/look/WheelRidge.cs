using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>One ridge of the aim wheel, lit from above.</summary>
public sealed record WheelRidge : Picture
{
    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var radius = size.Y * 0.4f;
        using (var ridge = Brush.Fill(Brush.Down(0, size.Y, (0, Color.Hex("#DCE9FF")), (0.35f, Color.Hex("#8FB2FF")), (1, Color.Hex("#2C479F")))))
        {
            canvas.DrawRoundRect(0, 0, size.X, size.Y, radius, radius, ridge);
        }
    }
}
