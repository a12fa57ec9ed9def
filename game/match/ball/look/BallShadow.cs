using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>
/// Two shadows of a ball whose width is the picture's: a wide soft one away from the lamp, and a tight one that sets the ball
/// on the cloth.
/// </summary>
public sealed record BallShadow(float Diameter) : Picture
{
    public override float Bleed => Diameter * 0.75f;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var radius = size.X / 2;
        Draw(canvas, radius, 0.34f, 0.36f, new(0.42f, 0.58f), new(1.02f, 0.92f));
        Draw(canvas, radius, 0.50f, 0.13f, new(0.10f, 0.18f), new(1, 0.97f));
    }

    private static void Draw(SKCanvas canvas, float radius, float strength, float blur, Vector2 offset, Vector2 stretch)
    {
        using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, radius * blur);
        using var paint = new SKPaint { IsAntialias = true, MaskFilter = filter, Color = SKColors.Black.WithAlpha((byte)(strength * 255)) };
        canvas.DrawOval(radius * (1 + offset.X), radius * (1 + offset.Y), radius * stretch.X, radius * stretch.Y, paint);
    }
}
