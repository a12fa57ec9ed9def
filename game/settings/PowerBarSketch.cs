/*
 * Paints a miniature match screen from back to front: shadow, frame, floor, table and at last the
 * bar. The two flags matter only to the bar: PlaceBar turns them into a rectangle, and PaintBar
 * uses the direction once more for its gradient. Positions mostly scale with the given size, while
 * corners, margins and line widths are fixed, so the proportions shift when it is drawn much
 * larger.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A small sketch of the screen in a match: the table, and the power bar at an edge.</summary>
public sealed record PowerBarSketch(bool IsRight, bool IsUpright) : Picture
{
    private const float Thickness = 15;

    public override float Bleed => 16;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var screen = new SKRect(0, 0, size.X, size.Y);
        using (var shadow = Brush.Soft(Color.Hex("#1B3A7A").WithAlpha(0.45f), 5))
        {
            canvas.DrawRoundRect(screen.Lower(5), 18, 18, shadow);
        }

        using (var frame = Brush.Fill(Color.Hex("#22306F")))
        {
            canvas.DrawRoundRect(screen, 18, 18, frame);
        }

        using (var floor = Brush.Fill(Brush.Around(size / 2, size.X * 0.6f, (0, Color.Hex("#5166C4")), (1, Color.Hex("#2A3788")))))
        {
            // Shrinking by 5 leaves the frame visible as a border, and the radius falls by the
            // same 5, from 18 to 13, to keep the corners parallel. The cloth on the table does
            // likewise with 7.
            canvas.DrawRoundRect(screen.Shrink(5), 13, 13, floor);
        }

        PaintTable(canvas, new(size.X * 0.2f, size.Y * 0.16f, size.X * 0.8f, size.Y * 0.78f));
        PaintBar(canvas, PlaceBar(size));
    }

    private SKRect PlaceBar(Vector2 size)
    {
        // An upright bar stands 20 from a side edge; a lying one stays 18 above the bottom, and
        // IsRight only moves its middle. At 252 by 142, lying and right, the middle is (176.4,
        // 124) and the bar spans about 133.6 to 219.2 across and 116.5 to 131.5 down.
        var middle = IsUpright
            ? new Vector2(IsRight ? size.X - 20 : 20, size.Y * 0.48f)
            : new Vector2(size.X * (IsRight ? 0.7f : 0.3f), size.Y - 18);
        var half = IsUpright ? new Vector2(Thickness, size.Y * 0.62f) / 2 : new Vector2(size.X * 0.34f, Thickness) / 2;
        return new(middle.X - half.X, middle.Y - half.Y, middle.X + half.X, middle.Y + half.Y);
    }

    private static void PaintTable(SKCanvas canvas, SKRect table)
    {
        using (var shadow = Brush.Soft(Color.Hex("#0B1238").WithAlpha(0.5f), 5))
        {
            canvas.DrawRoundRect(table.Lower(5), 12, 12, shadow);
        }

        using (var wood = Brush.Fill(Brush.Down(table.Top, table.Bottom, (0, Color.Hex("#C9803C")), (1, Color.Hex("#8A4A1E")))))
        {
            canvas.DrawRoundRect(table, 12, 12, wood);
        }

        var cloth = table.Shrink(7);
        using (var green = Brush.Fill(Brush.Around(new(cloth.MidX, cloth.MidY), cloth.Width * 0.6f, (0, Color.Hex("#35C06E")), (1, Color.Hex("#138A4B")))))
        {
            canvas.DrawRoundRect(cloth, 5, 5, green);
        }

        using var hole = Brush.Fill(Color.Hex("#10251B"));
        foreach (var x in new[] { cloth.Left, cloth.MidX, cloth.Right })
        {
            canvas.DrawCircle(x, cloth.Top, 4, hole);
            canvas.DrawCircle(x, cloth.Bottom, 4, hole);
        }

        using var ball = Brush.Fill(Color.White);
        canvas.DrawCircle(cloth.Left + cloth.Width * 0.3f, cloth.MidY, 4, ball);
    }

    private void PaintBar(SKCanvas canvas, SKRect bar)
    {
        var radius = Thickness / 2;
        using (var glow = Brush.Soft(Color.Hex("#FFE27A").WithAlpha(0.85f), 6))
        {
            canvas.DrawRoundRect(bar.Shrink(-2), radius, radius, glow);
        }

        // The colours run from red at the bottom or left to pale yellow at the top or right. The 0
        // is harmless, since the gradient varies along one axis only.
        var from = IsUpright ? new Vector2(0, bar.Bottom) : new(bar.Left, 0);
        var to = IsUpright ? new Vector2(0, bar.Top) : new(bar.Right, 0);
        using (var fill = Brush.Fill(Brush.Along(from, to, (0, Color.Hex("#FF5A3C")), (0.5f, Color.Hex("#FFC02B")), (1, Color.Hex("#FFE77A")))))
        {
            canvas.DrawRoundRect(bar, radius, radius, fill);
        }

        using var rim = Brush.Line(Color.White, 2.5f);
        // Moves the rim inwards by about half its width of 2.5, so that it hardly reaches past the
        // fill.
        canvas.DrawRoundRect(bar.Shrink(1.2f), radius - 1.2f, radius - 1.2f, rim);
    }
}
