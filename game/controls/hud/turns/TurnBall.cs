using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A cue ball: it stands for a turn.</summary>
public sealed record TurnBall() : BallSign(Color.Hex("#6E7FB8"))
{
    protected override void PaintFace(SKCanvas canvas, Vector2 size)
    {
        using var dot = Brush.Fill(Color.Hex("#F0254F"));
        canvas.DrawOval(size.X * 0.5f, size.Y * 0.52f, size.X * 0.11f, size.Y * 0.11f, dot);
    }
}
