/*
 * Paints a sky in two passes. The gradient and its glows go onto a small surface with fine colour
 * steps, which is rounded to eight bits and stretched over the whole size; the stars then go
 * straight onto the canvas, so they stay sharp. Nothing is kept between two paintings.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The evening sky above the clouds, with a band of stars.</summary>
internal sealed record StarSky : Picture
{
    /// <summary>The light has no edges: painted that small, it takes a hundredth of the time.</summary>
    private const int LightScale = 10;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using (var lights = PaintLights(size))
        {
            canvas.DrawImage(lights, SKRect.Create(size.X, size.Y), new SKSamplingOptions(SKFilterMode.Linear));
        }

        PaintStars(canvas, size);
    }

    /// <summary>Many lie over each other: they are added up finely, and rounded once.</summary>
    private static SKImage PaintLights(Vector2 size)
    {
        // Rounding up leaves at least one pixel for a positive size: a width of 1085 gives 109
        // pixels.
        var info = new SKImageInfo((int)MathF.Ceiling(size.X / LightScale), (int)MathF.Ceiling(size.Y / LightScale), SKColorType.RgbaF16, SKAlphaType.Premul);
        using var surface = SKSurface.Create(info);
        // The scale comes from the rounded size, here 109 / 1085 and not 1 / 10, so the light
        // fills the small surface right to its edges.
        surface.Canvas.Scale(info.Width / size.X, info.Height / size.Y);
        PaintLights(surface.Canvas, size);
        using var rounded = new SKBitmap(info.WithColorType(SKColorType.Rgba8888));
        surface.ReadPixels(rounded.Info, rounded.GetPixels(), rounded.RowBytes, 0, 0);
        return SKImage.FromBitmap(rounded);
    }

    private static void PaintLights(SKCanvas canvas, Vector2 size)
    {
        using (var sky = Brush.Fill(Brush.Down(0, size.Y, (0, Color.Hex("#171C66")), (0.4f, Color.Hex("#3A35A6")), (0.72f, Color.Hex("#7A4FD0")), (1, Color.Hex("#C774D8")))))
        {
            canvas.DrawRect(0, 0, size.X, size.Y, sky);
        }

        PaintLight(canvas, size, size * new Vector2(0.5f, 0.4f), size.X * 0.42f, Color.Hex("#9C8BFF").WithAlpha(0.55f));
        for (var i = 0; i < 7; i++)
        {
            var place = size * new Vector2(0.05f + 0.15f * i, 0.42f - 0.05f * i + 0.04f * MathF.Sin(i * 2));
            PaintLight(canvas, size, place, 220 + i * 37 % 110, Color.Hex(i % 2 == 0 ? "#7FB2FF" : "#E59CFF").WithAlpha(0.2f));
        }
    }

    private static void PaintLight(SKCanvas canvas, Vector2 size, Vector2 at, float radius, Color color)
    {
        using var light = Brush.Fill(Brush.Around(at, radius, (0, color), (1, color.WithAlpha(0))));
        canvas.DrawRect(0, 0, size.X, size.Y, light);
    }

    /// <summary>Most of them along a band that rises to the right.</summary>
    private static void PaintStars(SKCanvas canvas, Vector2 size)
    {
        // The fixed seed puts the stars in the same places at each painting. Another draw added in
        // the loop would move the stars after it.
        var random = new Random(11);
        using var glow = Brush.Soft(Color.Hex("#BFD4FF").WithAlpha(0.8f), 5);
        for (var i = 0; i < 260; i++)
        {
            var x = random.NextSingle();
            // Two stars in three follow the band, whose middle goes from 0.45 of the height at the
            // left to 0.15 at the right. The two added draws crowd them towards that middle, at
            // most 0.24 away.
            var y = random.Next(3) > 0 ? 0.45f - 0.3f * x + (random.NextSingle() + random.NextSingle() - 1) * 0.24f : random.NextSingle() * 0.8f;
            // The fifth power keeps large stars rare: a draw of 0.5 gives about 0.79, and only
            // draws above about 0.87 pass 2.2 and get a glow.
            var radius = 0.7f + MathF.Pow(random.NextSingle(), 5) * 3;
            if (radius > 2.2f)
            {
                canvas.DrawCircle(x * size.X, y * size.Y, radius * 1.8f, glow);
            }

            using var star = Brush.Fill(Color.White.WithAlpha(0.25f + random.NextSingle() * 0.6f));
            canvas.DrawCircle(x * size.X, y * size.Y, radius, star);
        }
    }
}
