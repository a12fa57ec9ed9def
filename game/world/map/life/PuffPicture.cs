using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A soft white ball: smoke when it is large, a drop when it is small.</summary>
internal sealed record PuffPicture : Picture
{
    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using var soft = Brush.Fill(Brush.Around(size * 0.45f, size.X / 2, (0, Color.White), (0.45f, Color.White.WithAlpha(0.85f)), (1, Color.White.WithAlpha(0))));
        canvas.DrawCircle(size.X / 2, size.Y / 2, size.X / 2, soft);
    }
}

/// <summary>A small star of light on the water.</summary>
internal sealed record GlintPicture : Picture
{
    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using var star = Shapes.Spark(size / 2, size.X / 2);
        using var white = Brush.Fill(Color.White);
        canvas.DrawPath(star, white);
    }
}
