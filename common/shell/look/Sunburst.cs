/*
 * Paints a soft round glow over the whole area, then a fan of thin triangles that share its middle
 * as their tip. Both fade through gradients that end at alpha 0, the glow already at 70% of the
 * reach.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Rays of light behind something precious. They fade before they reach the edge.</summary>
public sealed record Sunburst(Color Light) : Picture
{
    private const int Rays = 14;

    public static readonly Sunburst Gold = new(Color.Hex("#FFE9A0"));

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var (centre, reach) = (size / 2, Math.Min(size.X, size.Y) / 2);
        using (var glow = Brush.Fill(Brush.Around(centre, reach * 0.7f, (0, Light.WithAlpha(0.75f)), (0.45f, Light.WithAlpha(0.28f)), (1, Light.WithAlpha(0)))))
        {
            canvas.DrawRect(0, 0, size.X, size.Y, glow);
        }

        PaintRays(canvas, centre, reach, Light.WithAlpha(0.5f), Light.WithAlpha(0));
    }

    /// <summary>Rays from the middle on, from one colour to another at their ends.</summary>
    public static void PaintRays(SKCanvas canvas, Vector2 centre, float reach, Color inner, Color outer)
    {
        using var shine = Brush.Fill(Brush.Around(centre, reach, (0, inner), (1, outer)));
        for (var i = 0; i < Rays; i++)
        {
            // The rays are 2π/14, about 0.449 radians, apart and each is 0.2 wide, so gaps of
            // about 0.249 stay between them. The added 0.1 puts one edge of the first ray at angle
            // 0.
            var angle = MathF.Tau * i / Rays + 0.1f;
            using var ray = Shapes.Polygon(centre, Reach(angle - 0.1f), Reach(angle + 0.1f));
            canvas.DrawPath(ray, shine);
        }

        Vector2 Reach(float angle) => centre + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * reach;
    }
}
