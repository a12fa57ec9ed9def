using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The light that a rocket draws behind it while it climbs.</summary>
internal sealed record CometTail(Color Light) : Picture
{
    private static readonly Color Ember = Color.Hex("#FF9A2E");

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var (left, right) = (size.X * 0.2f, size.X * 0.8f);
        using var tail = Shapes.Build(path =>
        {
            path.MoveTo(size.X / 2, size.Y);
            path.LineTo(left, size.X / 2);
            path.ArcTo(new SKRect(left, left, right, right), 180, 180, false);
            path.Close();
        });
        using var light = Brush.Fill(Brush.Down(0, size.Y, (0, Color.White), (0.14f, Light), (0.5f, Ember.WithAlpha(0.4f)), (1, Ember.WithAlpha(0))));
        canvas.DrawPath(tail, light);
    }
}
