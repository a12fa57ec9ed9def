using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A cue ball: it stands for a turn.</summary>
public sealed record TurnBall : Picture
{
    public override float Bleed => 6;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        PaintLayer(canvas, new BallBadge.Background(), size);
        using (var dot = Brush.Fill(Color.Hex("#F0254F")))
        {
            canvas.DrawOval(size.X * 0.5f, size.Y * 0.52f, size.X * 0.11f, size.Y * 0.11f, dot);
        }

        using (var blue = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(Color.Hex("#6E7FB8").ToSkia(), SKBlendMode.SrcIn) })
        {
            canvas.SaveLayer(blue);
            PaintLayer(canvas, new BallBadge.Shade(), size);
            canvas.Restore();
        }

        PaintLayer(canvas, new BallBadge.Light(), size);
    }

    private static void PaintLayer(SKCanvas canvas, BallBadge layer, Vector2 size)
    {
        canvas.Save();
        layer.Paint(canvas, size);
        canvas.Restore();
    }
}
