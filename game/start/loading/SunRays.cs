/*
 * Paints sixteen faint triangles of light around the centre and a round glow on top. Both take
 * their radius from half the width, so the height moves the centre but does not change their
 * reach.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Light that spreads from the middle.</summary>
public sealed record SunRays : Picture
{
    private const int Count = 16;

    private static readonly Color Light = Color.Hex("#C8F6FF");

    /// <summary>Where a ray has faded, as a share of the way to the edge.</summary>
    private const float Reach = 0.86f;

    private const float GlowReach = 0.62f;

    public override int Coarseness => 3;

    public override void Paint(SKCanvas canvas, Vector2 size) => Strips.Paint(canvas, strip => PaintAll(strip, size));

    private static void PaintAll(SKCanvas canvas, Vector2 size)
    {
        var centre = size / 2;
        using var rays = Shapes.Build(path =>
        {
            for (var i = 0; i < Count; i++)
            {
                // The half step keeps rays off the axes: the first points at 11.25 degrees, the
                // next at 33.75.
                var angle = MathF.Tau * (i + 0.5f) / Count;
                path.MoveTo(centre.X, centre.Y);
                // 0.09 radians to each side makes a ray about 10 degrees wide, with 12 free before
                // the next.
                path.LineTo(On(angle - 0.09f).X, On(angle - 0.09f).Y);
                path.LineTo(On(angle + 0.09f).X, On(angle + 0.09f).Y);
                path.Close();
            }
        });
        // The gradient reaches zero at the tips' own radius, so their ends show no edge.
        using var beam = Brush.Fill(Brush.Around(centre, centre.X * Reach, (0, Light.WithAlpha(0.62f)), (0.45f, Light.WithAlpha(0.2f)), (1, Light.WithAlpha(0))));
        canvas.DrawPath(rays, beam);
        using var glow = Brush.Fill(Brush.Around(centre, centre.X * GlowReach, (0, Light.WithAlpha(0.6f)), (1, Light.WithAlpha(0))));
        canvas.DrawCircle(centre.X, centre.Y, centre.X * GlowReach, glow);

        Vector2 On(float angle) => centre + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * centre.X * Reach;
    }
}
