using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The sea around the cities, with small waves.</summary>
internal static class SeaPainter
{
    private const float CellWidth = 150;
    private const float CellHeight = 90;

    public static readonly Color Blue = Color.Hex("#1F86E0");
    public static readonly Color Green = Color.Hex("#1B9CCB");

    /// <param name="canvas">Takes the drawing.</param>
    /// <param name="from">The left end of what is painted.</param>
    /// <param name="to">Its right end.</param>
    /// <param name="color">Of the water at half the map's height.</param>
    public static void Paint(SKCanvas canvas, float from, float to, Color color)
    {
        var (deep, bright) = (Color.Lerp(color, Color.Hex("#123F9E"), 0.5f), Color.Lerp(color, Color.Hex("#4FD6F6"), 0.42f));
        using (var water = Brush.Fill(Brush.Down(0, TourPlan.Height, (0.05f, deep), (0.32f, color), (0.78f, bright), (1, color))))
        {
            canvas.DrawRect(from, 0, to - from, TourPlan.Height, water);
        }

        using var wave = Brush.Line(Color.White.WithAlpha(0.24f), 2.6f);
        for (var column = (int)MathF.Floor(from / CellWidth) - 1; column * CellWidth < to + CellWidth; column++)
        {
            // The same waves for all who paint a part of this column.
            var random = new Random(column);
            for (var y = 0f; y < TourPlan.Height; y += CellHeight)
            {
                var at = new Vector2((column + random.NextSingle()) * CellWidth, y + random.NextSingle() * CellHeight);
                PaintWave(canvas, at, 8 + random.NextSingle() * 5, wave);
            }
        }
    }

    public static void PaintWave(SKCanvas canvas, Vector2 at, float width, SKPaint paint)
    {
        using var crest = Shapes.Build(path =>
        {
            path.MoveTo(at.X - 2 * width, at.Y + 3);
            path.QuadTo(at.X - width, at.Y - 6, at.X, at.Y + 3);
            path.QuadTo(at.X + width, at.Y - 6, at.X + 2 * width, at.Y + 3);
        });
        canvas.DrawPath(crest, paint);
    }
}
