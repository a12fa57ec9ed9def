using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A ball without a number: on displays it stands for a thing that balls have in common.</summary>
public abstract record BallSign(Color Shade) : Picture
{
    public override float Bleed => 6;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        PaintLayer(canvas, new BallBadge.Background(), size);
        PaintFace(canvas, size);
        using (var tint = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(Shade.ToSkia(), SKBlendMode.SrcIn) })
        {
            canvas.SaveLayer(tint);
            PaintLayer(canvas, new BallBadge.Shade(), size);
            canvas.Restore();
        }

        PaintLayer(canvas, new BallBadge.Light(), size);
    }

    /// <summary>What tells this ball from a plain white one.</summary>
    protected abstract void PaintFace(SKCanvas canvas, Vector2 size);

    protected static void PaintLayer(SKCanvas canvas, Picture layer, Vector2 size)
    {
        canvas.Save();
        layer.Paint(canvas, size);
        canvas.Restore();
    }
}
