using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A golden ring on a ball that counts. It stays within the ball: in a rack the neighbours touch.</summary>
public sealed record BallMark : Picture
{
    private const float Width = 0.17f;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        // The ball has a radius of 1 around the origin.
        canvas.Translate(size.X / 2, size.Y / 2);
        canvas.Scale(size.X / 2);

        // Without the dark edge gold would be lost on yellow and white.
        using (var edge = Brush.Line(Color.Hex("#3A1A00").WithAlpha(0.85f), 0.17f))
        {
            canvas.DrawCircle(0, 0, 1 - Width, edge);
        }

        using (var gold = Brush.Line(Brush.Along(new(-0.7f, -0.7f), new(0.7f, 0.7f), (0, Color.Hex("#FFFFF0")), (0.55f, Color.Hex("#FFEFA0")), (1, Color.Hex("#FFC928"))), Width))
        {
            canvas.DrawCircle(0, 0, 1 - Width / 2, gold);
        }
    }
}
