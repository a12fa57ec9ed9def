using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>What shows between clouds: more of them, far away.</summary>
public sealed record CloudHaze : Picture
{
    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using var haze = Brush.Fill(Brush.Along(Vector2.Zero, size, (0, Color.Hex("#F6F4F2")), (0.5f, Color.Hex("#DCE4FB")), (1, Color.Hex("#B4BDF2"))));
        canvas.DrawRect(0, 0, size.X, size.Y, haze);
    }
}
