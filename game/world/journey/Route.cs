using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The dotted way across an island, from one level to the next.</summary>
public sealed record Route : Picture
{
    private const float DotsPerUnit = 1 / 26f;

    /// <param name="share">Of the way, from 0 to 1.</param>
    /// <returns>A place on the picture, from its lower left corner.</returns>
    public static Vector2 At(float share, Vector2 size) => size * new Vector2(share, 0.5f - 0.5f * MathF.Sin(share * 2.5f * MathF.Tau - 0.6f));

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using var shadow = Brush.Fill(Color.Hex("#1B5E37").WithAlpha(0.35f));
        using var dot = Brush.Fill(Color.Hex("#FFF3CF"));
        var (last, way) = (At(0, size), 0f);
        for (var share = 0f; share <= 1; share += 0.0005f)
        {
            var here = At(share, size);
            way += Vector2.Distance(last, here) * DotsPerUnit;
            last = here;
            if (way >= 1)
            {
                way -= 1;
                canvas.DrawCircle(here.X, size.Y - here.Y + 3, 7, shadow);
                canvas.DrawCircle(here.X, size.Y - here.Y, 7, dot);
            }
        }
    }
}
