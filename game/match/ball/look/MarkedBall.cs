using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Any of the balls that wear the golden ring: it has neither number nor colour.</summary>
public sealed record MarkedBall() : BallSign(Color.Hex("#2B3A6E"))
{
    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        base.Paint(canvas, size);
        PaintLayer(canvas, new BallMark(), size);
    }

    protected override void PaintFace(SKCanvas canvas, Vector2 size)
    {
        using var body = Brush.Fill(Color.Hex("#A9B6E0"));
        canvas.DrawOval(size.X / 2, size.Y / 2, size.X / 2, size.Y / 2, body);
    }
}
