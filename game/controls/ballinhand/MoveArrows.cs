using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Four arrows that point away from a ball in their middle.</summary>
public sealed record MoveArrows : Picture
{
    private static readonly Color Green = Color.Hex("#3CC24A");

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var unit = size.X / 100;
        canvas.Translate(size.X / 2, size.Y / 2);
        using var arrow = Shapes.Polygon(new(0, -46 * unit), new(17 * unit, -27 * unit), new(0, -30 * unit), new(-17 * unit, -27 * unit));
        using var shadow = Brush.Soft(Color.Black.WithAlpha(0.5f), 2.5f * unit);
        using var rim = Brush.Line(Color.White, 5 * unit);
        using var face = Brush.Fill(Brush.Down(-46 * unit, -28 * unit, (0, Green.Lighter(0.25f)), (1, Green)));
        rim.StrokeJoin = SKStrokeJoin.Round;
        for (var i = 0; i < 4; i++)
        {
            canvas.DrawPath(arrow, shadow);
            canvas.DrawPath(arrow, rim);
            canvas.DrawPath(arrow, face);
            canvas.RotateDegrees(90);
        }
    }
}
