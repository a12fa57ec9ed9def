using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Lies over a photograph: it is sunk into its paper, and shines. That of a closed city is dark.</summary>
internal sealed record PhotoGloss(bool IsDark) : Picture
{
    private static readonly Color Ink = Color.Hex("#101A50");

    public override float Bleed => 2;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        if (IsDark)
        {
            using var night = Brush.Fill(Color.Hex("#1B2A6E").WithAlpha(0.55f));
            canvas.DrawRect(0, 0, size.X, size.Y, night);
        }

        using (var upper = Brush.Fill(Brush.Down(0, 12, (0, Ink.WithAlpha(0.5f)), (1, Ink.WithAlpha(0)))))
        {
            canvas.DrawRect(0, 0, size.X, 12, upper);
        }

        using (var left = Brush.Fill(Brush.Along(default, new(9, 0), (0, Ink.WithAlpha(0.4f)), (1, Ink.WithAlpha(0)))))
        {
            canvas.DrawRect(0, 0, 9, size.Y, left);
        }

        using var shine = Brush.Fill(Color.White.WithAlpha(0.11f));
        foreach (var (from, to) in new[] { (0.62f, 0.86f), (0.9f, 0.95f) })
        {
            using var band = Shapes.Polygon(new(size.X * from, 0), new(size.X * to, 0), new(size.X * (to - 0.4f), size.Y), new(size.X * (from - 0.4f), size.Y));
            canvas.DrawPath(band, shine);
        }
    }
}
