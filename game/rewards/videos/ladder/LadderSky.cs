/*
 * Paints the backdrop from back to front: two gradients over the whole area, a fan of rays, four
 * clouds and at last an outline. All but the outline is clipped to a rounded rectangle, so rays
 * and clouds may run past the edges. Lamp is a point in the picture's own coordinates, the centre
 * of both the glow and the rays. The clouds stand at fixed coordinates and don't move when the
 * size changes.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A bright sky behind the ladder. The light comes from its last prize.</summary>
/// <param name="Lamp">Where that stands.</param>
public sealed record LadderSky(Vector2 Lamp) : Picture
{
    private const int Rays = 24;
    private const float Radius = 24;

    public override void Paint(SKCanvas canvas, Vector2 size) => Strips.Paint(canvas, strip => PaintAll(strip, size));

    private void PaintAll(SKCanvas canvas, Vector2 size)
    {
        var all = new SKRect(0, 0, size.X, size.Y);
        canvas.Save();
        using (var clip = new SKRoundRect(all, Radius))
        {
            canvas.ClipRoundRect(clip, SKClipOperation.Intersect, true);
        }

        Fill(canvas, all, Brush.Down(0, size.Y, (0, Color.Hex("#3C9BF2")), (0.55f, Color.Hex("#8FD4FF")), (1, Color.Hex("#DDF4FF"))));
        // Fades to nothing at half the width from the lamp, so the blue below shows again.
        Fill(canvas, all, Brush.Around(Lamp, size.X * 0.5f, (0, Color.Hex("#FFFDF0")), (0.16f, Color.Hex("#FFFBEA").WithAlpha(0.9f)), (0.42f, Color.Hex("#E9F6FF").WithAlpha(0.5f)), (1, Color.Hex("#DFF3FF").WithAlpha(0))));
        // At 1238 by 628 this is 1485.6, longer than the diagonal of about 1388, so no ray ends
        // inside the picture.
        PaintRays(canvas, size.X * 1.2f);
        PaintCloud(canvas, 236, 210, 1.1f);
        PaintCloud(canvas, 500, 138, 0.66f);
        PaintCloud(canvas, 842, 116, 0.56f);
        PaintCloud(canvas, 36, 318, 0.72f);
        // Lifts the clip, which would otherwise shave the outline.
        canvas.Restore();

        using var edge = Brush.Line(Color.Hex("#1D56C4"), 3);
        // Half of the line's width of 3 inwards, so that its outer side falls on the area's edge.
        canvas.DrawRoundRect(all.Shrink(1.5f), Radius - 1.5f, Radius - 1.5f, edge);
    }

    private void PaintRays(SKCanvas canvas, float reach)
    {
        using var light = Brush.Fill(Brush.Around(Lamp, reach * 0.8f, (0, Color.Hex("#FFE9A0").WithAlpha(0.95f)), (0.14f, Color.Hex("#FFF3C8").WithAlpha(0.8f)), (0.34f, Color.White.WithAlpha(0.34f)), (1, Color.White.WithAlpha(0.05f))));
        for (var i = 0; i < Rays; i++)
        {
            // The rays are 15 degrees apart and about 7.6 wide, so light and gap are nearly equal.
            // The 0.4 turns the fan by 6 degrees.
            var angle = MathF.Tau * (i + 0.4f) / Rays;
            using var ray = Shapes.Polygon(Lamp, End(angle - 0.066f), End(angle + 0.066f));
            canvas.DrawPath(ray, light);
        }

        Vector2 End(float angle) => Lamp + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * reach;
    }

    private static void PaintCloud(SKCanvas canvas, float x, float y, float scale)
    {
        // Offsets from the cloud's middle at scale 1. Negative Y is up.
        ReadOnlySpan<(float X, float Y, float Radius)> puffs = [(-88, 0, 24), (-53, -17, 38), (-18, -25, 44), (18, -25, 46), (53, -17, 36), (88, 0, 25)];
        using var builder = new SKPathBuilder();
        builder.AddRoundRect(new(x - 112 * scale, y - 8 * scale, x + 112 * scale, y + 26 * scale), 17 * scale, 17 * scale);
        foreach (var puff in puffs)
        {
            builder.AddCircle(x + puff.X * scale, y + puff.Y * scale, puff.Radius * scale);
        }

        // One path for all the parts: the half-transparent shadow would be darker where single
        // shapes overlap.
        using var cloud = builder.Detach();
        using (var shadow = Brush.Soft(Color.Hex("#2C6FC8").WithAlpha(0.28f), 9))
        {
            canvas.DrawPath(cloud, shadow, 8, 14);
        }

        using var wool = Brush.Fill(Brush.Down(y - 70 * scale, y + 30 * scale, (0, Color.White), (0.6f, Color.Hex("#F4FAFF")), (1, Color.Hex("#B5D8F8"))));
        canvas.DrawPath(cloud, wool);
    }

    private static void Fill(SKCanvas canvas, SKRect area, SKShader gradient)
    {
        using var paint = Brush.Fill(gradient);
        canvas.DrawRect(area, paint);
    }
}
