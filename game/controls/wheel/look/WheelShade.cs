using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Darkens the ends of the aim wheel, where it turns away, and marks its middle.</summary>
public sealed record WheelShade : Picture
{
    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var dark = Color.Hex("#0A1240");
        using (var shade = Brush.Fill(Brush.Down(
            0, size.Y, (0, dark), (0.12f, dark.WithAlpha(0.75f)), (0.36f, dark.WithAlpha(0)), (0.64f, dark.WithAlpha(0)), (0.88f, dark.WithAlpha(0.75f)), (1, dark))))
        {
            canvas.DrawRect(0, 0, size.X, size.Y, shade);
        }

        using var mark = Brush.Fill(Color.Hex("#FFC62B"));
        foreach (var (edge, inwards) in new[] { (0, 1), (size.X, -1) })
        {
            using var tip = Shapes.Rounded(1.5f, new(edge, size.Y / 2 - 9), new(edge + inwards * 12, size.Y / 2), new(edge, size.Y / 2 + 9));
            canvas.DrawPath(tip, mark);
        }
    }
}
