/*
 * Draws a blurred golden glow and over it a hollow-sided star, which pales from yellowish tips to
 * a white middle. Twinkle uses the same picture for particles that swell and shrink along half a
 * sine wave.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A four-pointed spark of light.</summary>
public sealed record Spark : Picture
{
    /// <summary>Sparks that come and go around something precious, over an area as large as this.</summary>
    public static ParticleEffect Twinkle(Vector2 area, float rate) => new()
    {
        Picture = new Spark(),
        Rate = rate,
        Loops = true,
        Area = area,
        Life = new(0.7f, 1.5f),
        Size = new(18, 46),
        SizeOverLife = age => MathF.Sin(age * MathF.PI),
    };

    public override float Bleed => 14;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var (middle, reach) = (size / 2, size.X / 2);
        // The glow can pass the picture's edge: at a width of 40, its circle of 8.4 plus three
        // blurs of 6 reaches 26.4 from the middle.
        using (var glow = Brush.Soft(Color.Hex("#FFC52E").WithAlpha(0.8f), reach * 0.3f))
        {
            canvas.DrawCircle(middle.X, middle.Y, reach * 0.42f, glow);
        }

        using var star = Shapes.Spark(middle, reach);
        using var light = Brush.Fill(Brush.Around(middle, reach, (0, Color.White), (1, Color.Hex("#FFE98A"))));
        canvas.DrawPath(star, light);
    }
}
