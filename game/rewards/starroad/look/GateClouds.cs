using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The gate of the star road stands in them, and the coach.</summary>
internal sealed record GateClouds : Picture
{
    /// <summary>Between the far clouds and the near ones.</summary>
    private static readonly CloudFloor Middle = new(Color.Hex("#E4D0FF"), Color.Hex("#9C6EE2"), 0);

    public override float Bleed => 130;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        canvas.SaveLayer();
        PaintRow(canvas, size, Middle, (0.05f, 0.44f, 34), (0.19f, 0.3f, 44), (0.36f, 0.4f, 38), (0.52f, 0.34f, 42), (0.69f, 0.46f, 32), (0.84f, 0.4f, 30));
        PaintRow(canvas, size, CloudFloor.Near, (0.32f, 1.02f, 66), (0.58f, 1.1f, 60), (0.02f, 0.98f, 78), (0.2f, 1.16f, 82), (0.45f, 1.3f, 74));

        // Below they melt into the clouds behind them.
        using var fade = Brush.Fill(Brush.Down(size.Y * 0.9f, size.Y * 1.5f, (0, Color.White), (1, Color.White.WithAlpha(0))));
        fade.BlendMode = SKBlendMode.DstIn;
        canvas.DrawRect(-Bleed, -Bleed, size.X + 2 * Bleed, size.Y + 2 * Bleed, fade);
        canvas.Restore();
    }

    private static void PaintRow(SKCanvas canvas, Vector2 size, CloudFloor clouds, params ReadOnlySpan<(float X, float Y, float Radius)> balls)
    {
        foreach (var (x, y, radius) in balls)
        {
            clouds.PaintBall(canvas, size * new Vector2(x, y), radius);
        }
    }
}
