/*
 * Draws a column of open arrowheads, sized by the width and set a fixed step apart.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Arrows one below the other, that point down.</summary>
public sealed record PowerArrows : Picture
{
    /// <summary>From one arrow to the next.</summary>
    public const float Step = 36;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using var line = Brush.Line(Color.White, 6);
        var (middle, reach) = (size.X / 2, size.X * 0.29f);
        // The step does not stretch with the height, so a picture moved by 36 puts its arrows
        // where their neighbours were.
        for (var top = Step * 0.3f; top < size.Y; top += Step)
        {
            using var arrow = Shapes.Build(path =>
            {
                path.MoveTo(middle - reach, top);
                path.LineTo(middle, top + reach * 0.62f);
                path.LineTo(middle + reach, top);
            });
            canvas.DrawPath(arrow, line);
        }
    }
}
