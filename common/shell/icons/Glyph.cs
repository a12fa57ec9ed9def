using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>
/// A plain white sign for buttons, drawn in a square of 48 units. <see cref="Glyphs"/> lists them all. The image that shows
/// one gives it another colour.
/// </summary>
public sealed record Glyph : Picture
{
    private const float Square = 48;

    /// <summary>SVG path data of its solid parts. A shape inside another is a hole.</summary>
    public string Solid { get; init; } = "";

    /// <summary>SVG path data of its lines.</summary>
    public string Lines { get; init; } = "";

    public float LineWidth { get; init; } = 6;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var scale = Math.Min(size.X, size.Y) / Square;
        canvas.Translate((size.X - Square * scale) / 2, (size.Y - Square * scale) / 2);
        canvas.Scale(scale);

        // The shadow is the sign's own shape, so the sign is put together on a layer first.
        using var shadow = SKImageFilter.CreateDropShadow(0, 2.6f, 0.4f, 0.4f, Color.Black.WithAlpha(0.3f).ToSkia());
        using var layer = new SKPaint { ImageFilter = shadow };
        canvas.SaveLayer(layer);
        if (Solid.Length > 0)
        {
            using var solid = SKPath.ParseSvgPathData(Solid)!;
            solid.FillType = SKPathFillType.EvenOdd;
            using var fill = Brush.Fill(Color.White);
            canvas.DrawPath(solid, fill);
            Draw(canvas, Solid, 2.4f);
        }

        Draw(canvas, Lines, LineWidth);
        canvas.Restore();
    }

    private static void Draw(SKCanvas canvas, string data, float width)
    {
        if (data.Length > 0)
        {
            using var path = SKPath.ParseSvgPathData(data)!;
            using var line = Brush.Line(Color.White, width);
            canvas.DrawPath(path, line);
        }
    }
}
