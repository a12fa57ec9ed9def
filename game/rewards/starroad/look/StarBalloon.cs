/*
 * Joins a rounded box and a curved tail into one outline, which SpeechBalloon.PaintBalloon then
 * paints.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A white balloon whose tail points up to the road.</summary>
internal sealed record StarBalloon : Picture
{
    /// <summary>
    /// The tail's tip lies 22 above the top edge, outside the given size.
    /// </summary>
    public override float Bleed => 36;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var middle = size.X / 2;
        using var body = Shapes.Build(path => path.AddRoundRect(new(0, 0, size.X, size.Y), 24, 24));
        using var tail = Shapes.Build(path =>
        {
            // The tail starts 4 inside the box, so the union leaves no seam.
            path.MoveTo(middle - 16, 4);
            path.QuadTo(middle - 4, -6, middle, -22);
            path.QuadTo(middle + 4, -6, middle + 16, 4);
            path.Close();
        });
        using var balloon = body.Op(tail, SKPathOp.Union);
        SpeechBalloon.PaintBalloon(canvas, balloon, size.Y, Color.Hex("#1A0F55").WithAlpha(0.5f));
    }
}
