/*
 * Paints a rounded box with a pointed tail on its top edge. Body and tail become one path, which
 * then serves for shadow, face and outline in turn.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A white balloon whose tail points up to the road.</summary>
internal sealed record StarBalloon : Picture
{
    public override float Bleed => 36;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var middle = size.X / 2;
        using var body = Shapes.Build(path => path.AddRoundRect(new(0, 0, size.X, size.Y), 24, 24));
        using var tail = Shapes.Build(path =>
        {
            // The tail starts 4 below the top edge, so it overlaps the body, and its tip stands 22
            // above it, outside the given size.
            path.MoveTo(middle - 16, 4);
            path.QuadTo(middle - 4, -6, middle, -22);
            path.QuadTo(middle + 4, -6, middle + 16, 4);
            path.Close();
        });
        // Without the union the outline would also run across the foot of the tail.
        using var balloon = body.Op(tail, SKPathOp.Union);
        canvas.Save();
        canvas.Translate(0, 7);
        using (var shadow = Brush.Soft(Color.Hex("#1A0F55").WithAlpha(0.5f), 7))
        {
            canvas.DrawPath(balloon, shadow);
        }

        // Takes back the shift by 7, which is meant for the shadow alone.
        canvas.Restore();
        using (var face = Brush.Fill(Brush.Down(0, size.Y, (0, Color.White), (1, Color.Hex("#E3EEFF")))))
        {
            canvas.DrawPath(balloon, face);
        }

        using var edge = Brush.Line(Color.Hex("#3A63C8"), 3);
        canvas.DrawPath(balloon, edge);
    }
}
