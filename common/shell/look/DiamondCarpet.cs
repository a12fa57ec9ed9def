/*
 * Paints a radial light over the whole area and lays a faint checkerboard of diamonds on it. Paint
 * hands the work to Strips, which calls PaintAll from several threads at once, each with its own
 * canvas, so PaintAll must not change anything shared.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The quiet carpet of diamonds behind everything, lit in the middle.</summary>
public sealed record DiamondCarpet(Color Lit, Color Dark) : Picture
{
    /// <summary>
    /// The step of the grid, not the width of a diamond.
    /// </summary>
    private const float Diamond = 60;

    public static readonly DiamondCarpet Blue = new(Color.Hex("#4FB2F2"), Color.Hex("#1B56B8"));

    public static readonly DiamondCarpet Navy = new(Color.Hex("#4A5FC0"), Color.Hex("#171F56"));

    public static readonly DiamondCarpet Purple = new(Color.Hex("#5A3F8E"), Color.Hex("#22123F"));

    public override void Paint(SKCanvas canvas, Vector2 size) => Strips.Paint(canvas, strip => PaintAll(strip, size));

    private void PaintAll(SKCanvas canvas, Vector2 size)
    {
        // The light reaches 62% of the width from a point a little above the middle; farther out,
        // everything is Dark.
        using var light = Brush.Fill(Brush.Around(size * new Vector2(0.5f, 0.42f), size.X * 0.62f, (0, Lit), (1, Dark)));
        canvas.DrawRect(0, 0, size.X, size.Y, light);

        using var diamonds = Shapes.Build(path =>
        {
            // The pattern grows from the middle, so that it stays when the window's shape changes.
            for (var y = -(int)(size.Y / Diamond / 2) - 2; y * Diamond < size.Y / 2 + Diamond; y++)
            {
                // At a width of 600, x runs from -7 to 5: the columns begin beyond the left edge,
                // and the last is centred on the right one.
                for (var x = -(int)(size.X / Diamond / 2) - 2; x * Diamond < size.X / 2 + Diamond; x++)
                {
                    // Leaves out every other cell: (0,0) and (1,1) are drawn, (1,0) is not.
                    if ((x + y) % 2 == 0)
                    {
                        AddDiamond(path, size / 2 + new Vector2(x, y) * Diamond);
                    }
                }
            }
        });
        using var shine = Brush.Fill(Color.White.WithAlpha(0.028f));
        canvas.DrawPath(diamonds, shine);
    }

    private static void AddDiamond(SKPathBuilder path, Vector2 centre)
    {
        // This is 56, so neighbours in a row, 120 apart, leave a gap of 8 between their tips.
        const float Reach = Diamond - 4;
        path.AddPoly(
            [
                new(centre.X, centre.Y - Reach),
                new(centre.X + Reach, centre.Y),
                new(centre.X, centre.Y + Reach),
                new(centre.X - Reach, centre.Y),
            ],
            true);
    }
}
