using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Of something that flies.</summary>
public sealed record SoftShadow : Picture
{
    private static readonly Color Dark = Color.Hex("#1B2F7A");

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        canvas.Scale(size.X, size.Y);
        using var shadow = Brush.Fill(Brush.Around(new(0.5f), 0.5f, (0, Dark.WithAlpha(0.42f)), (0.5f, Dark.WithAlpha(0.22f)), (1, Dark.WithAlpha(0))));
        canvas.DrawRect(0, 0, 1, 1, shadow);
    }
}
