using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The white disc with a ball's number.</summary>
public sealed record BallNumber(int Number) : Picture
{
    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        // The rim stays free, so that the disc's edge fades out inside the picture.
        var radius = size.X * 0.477f;
        canvas.Translate(size.X / 2, size.Y / 2);
        using var paint = new SKPaint { IsAntialias = true, Color = new(255, 253, 246) };
        canvas.DrawCircle(0, 0, radius, paint);

        using var font = new SKFont(Application.Fonts["heading"].Faces[0].Typeface, radius * (Number > 9 ? 1.5f : 1.9f)) { Edging = SKFontEdging.Antialias };
        var text = Number.ToString();
        font.MeasureText(text, out var bounds);
        canvas.Scale(Number > 9 ? 0.9f : 1, 1);
        paint.Color = new(20, 21, 28);
        canvas.DrawText(text, -bounds.MidX, -bounds.MidY, SKTextAlign.Left, font, paint);
    }
}
