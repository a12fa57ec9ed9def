/*
 * Paints a whole ribbon from the back to the front: first both tails, then the cloth that covers
 * their inner ends. Paint only sets the order and the positions, while PaintFront and PaintTail do
 * the drawing from their arguments alone. RibbonPiece calls the same two methods to paint a ribbon
 * in quarters, so a change to either of them alters both kinds of ribbon.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A ribbon's front, as large as the picture; its two tails hang out behind it.</summary>
public sealed record RibbonBand(Color Color) : Picture
{
    private const float Tail = 46;
    /// <summary>
    /// Each tail runs this far in under the front, so its inner end has to be covered by a front
    /// painted later.
    /// </summary>
    private const float Hidden = 34;
    private const float Drop = 17;

    public static readonly RibbonBand Red = new(Color.Hex("#F03E60"));

    /// <summary>
    /// The tails reach 46 past the sides and 17 below the lower edge, and their soft shadows spread
    /// further still.
    /// </summary>
    public override float Bleed => 66;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        PaintTail(canvas, size.Y, 0, -1, Color);
        PaintTail(canvas, size.Y, size.X, 1, Color);
        PaintFront(canvas, size, Color);
    }

    internal static void PaintFront(SKCanvas canvas, Vector2 size, Color color)
    {
        var front = new SKRect(0, 0, size.X, size.Y);
        using (var shadow = Brush.Soft(Color.Black.WithAlpha(0.35f), 6))
        {
            canvas.DrawRoundRect(front.Lower(6), 10, 10, shadow);
        }

        using (var cloth = Brush.Fill(Brush.Down(0, size.Y, (0, color.Shade(1, 1.17f, 1.28f)), (0.12f, color.Shade(1, 1.17f, 1.15f)), (0.85f, color.Shade(-2, 0.92f, 0.87f)), (1, color.Shade(-3, 0.95f, 0.73f)))))
        {
            canvas.DrawRoundRect(front, 10, 10, cloth);
        }

        using var seam = Brush.Line(Color.Hex("#FFD9A0").WithAlpha(0.85f), 2);
        canvas.DrawLine(9, 8, size.X - 9, 8, seam);
        canvas.DrawLine(9, size.Y - 8, size.X - 9, size.Y - 8, seam);
    }

    /// <param name="canvas">Where to paint.</param>
    /// <param name="height">The ribbon's.</param>
    /// <param name="edge">Where the front ends.</param>
    /// <param name="side">-1 on the left, 1 on the right.</param>
    /// <param name="color">The cloth's.</param>
    internal static void PaintTail(SKCanvas canvas, float height, float edge, float side, Color color)
    {
        // The side's sign mirrors the shape: on the left, with edge 0, outer is -46 and inner 34;
        // on the right, with edge 300, they are 346 and 266.
        var (outer, inner) = (edge + side * Tail, edge - side * Hidden);
        // The second point lies 16 nearer to the front than the outer corners, which cuts the
        // notch into the tail's end.
        using var tail = Shapes.Polygon(
            new(outer, Drop), new(edge + side * (Tail - 16), Drop + height / 2), new(outer, Drop + height), new(inner, Drop + height), new(inner, Drop));
        using (var shadow = Brush.Soft(Color.Black.WithAlpha(0.3f), 5))
        {
            canvas.DrawPath(tail, shadow, 0, 5);
        }

        using (var cloth = Brush.Fill(Brush.Along(new(outer, 0), new(inner, 0), (0, color.Shade(-2, 0.95f, 0.88f)), (1, color.Shade(-4, 1, 0.56f)))))
        {
            canvas.DrawPath(tail, cloth);
        }

        // The dark triangle joins the front's lower edge to the tail's, which hangs 17 lower. It
        // starts 2 higher, under the front, so that no gap shows between them.
        using var fold = Shapes.Polygon(new(edge, height - 2), new(inner, height - 2), new(inner, height + Drop));
        using var dark = Brush.Fill(color.Shade(-4, 1, 0.36f));
        canvas.DrawPath(fold, dark);
    }
}
