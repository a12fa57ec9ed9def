using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A round tree, with the shadow that it throws on the grass.</summary>
/// <param name="Leaves">Their colour in the sun.</param>
public sealed record TreePicture(Color Leaves) : Picture
{
    public static readonly TreePicture Green = new(Color.Hex("#3FBF4E"));

    public static readonly TreePicture Blossoming = new(Color.Hex("#FF8FB4"));

    public override float Bleed => 24;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        canvas.Scale(size.X, size.Y);
        using (var shadow = Brush.Soft(Color.Hex("#0F5A32").WithAlpha(0.5f), 0.05f))
        {
            canvas.DrawOval(0.66f, 0.93f, 0.36f, 0.1f, shadow);
        }

        using (var trunk = Brush.Fill(Brush.Along(new(0.43f, 0), new(0.57f, 0), (0, Color.Hex("#B67C4C")), (1, Color.Hex("#6E3F3A")))))
        {
            canvas.DrawRoundRect(0.44f, 0.6f, 0.12f, 0.36f, 0.04f, 0.04f, trunk);
        }

        var shade = Color.Lerp(Leaves.Shade(6, 0.9f, 0.66f), Color.Hex("#4B3A9A"), 0.15f);
        foreach (var (x, y, radius) in new[] { (0.3f, 0.5f, 0.25f), (0.7f, 0.52f, 0.24f), (0.5f, 0.31f, 0.31f) })
        {
            var light = new Vector2(x, y) - new Vector2(0.35f, 0.45f) * radius;
            using var leaves = Brush.Fill(Brush.Around(light, radius * 1.5f, (0, Leaves.Lighter(0.5f)), (0.4f, Leaves), (1, shade)));
            canvas.DrawCircle(x, y, radius, leaves);
        }
    }
}
