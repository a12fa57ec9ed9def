using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Grows upwards with the power of the stroke, from gentle green to red. It is as long as its groove at full power.</summary>
public sealed record PowerFill(float Length) : Picture
{
    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var radius = Math.Min(size.X, size.Y) / 2;
        var heat = Brush.Down(size.Y - Length, size.Y, (0, Color.Hex("#FF3B4E")), (0.5f, Color.Hex("#FFC62B")), (1, Color.Hex("#3ED06A")));
        using (var body = Brush.Fill(heat))
        {
            canvas.DrawRoundRect(0, 0, size.X, size.Y, radius, radius, body);
        }

        using var gloss = Brush.Fill(Color.White.WithAlpha(0.28f));
        canvas.DrawRoundRect(size.X * 0.16f, radius * 0.5f, size.X * 0.22f, size.Y - radius, size.X * 0.11f, size.X * 0.11f, gloss);
    }
}
