using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The white ball on which the player picks the spin.</summary>
/// <param name="HasRings">Rings show how far off the middle a mark lies.</param>
public sealed record SpinBall(bool HasRings = false) : Picture
{
    public override float Bleed => 60;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var radius = size.X / 2;
        using (var shadow = Brush.Soft(Color.Black.WithAlpha(0.4f), radius * 0.14f))
        {
            canvas.DrawCircle(radius * 1.04f, radius * 1.12f, radius * 0.98f, shadow);
        }

        var light = new Vector2(radius * 0.72f, radius * 0.62f);
        using (var body = Brush.Fill(Brush.Around(
            light, radius * 1.5f, (0, Color.White), (0.45f, Color.Hex("#F7F4EC")), (0.75f, Color.Hex("#D9D8E2")), (1, Color.Hex("#8E93B8")))))
        {
            canvas.DrawCircle(radius, radius, radius, body);
        }

        if (HasRings)
        {
            PaintRings(canvas, radius);
        }

        using var shine = Brush.Soft(Color.White.WithAlpha(0.9f), radius * 0.06f);
        canvas.DrawOval(radius * 0.66f, radius * 0.42f, radius * 0.2f, radius * 0.12f, shine);
    }

    private static void PaintRings(SKCanvas canvas, float radius)
    {
        using var line = Brush.Line(Color.Hex("#5A66A8").WithAlpha(0.3f), 2);
        canvas.DrawCircle(radius, radius, radius * SpinPicker.Reach / 2, line);
        canvas.DrawCircle(radius, radius, radius * SpinPicker.Reach, line);
        var end = radius * SpinPicker.Reach;
        canvas.DrawLine(radius - end, radius, radius + end, radius, line);
        canvas.DrawLine(radius, radius - end, radius, radius + end, line);
    }
}
