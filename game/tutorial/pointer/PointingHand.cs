/*
 * Paints the hand from two glyph paths, first as a shadow and then as a relief with a blue layer
 * under a white one. Draw makes the shape each time, with other colours and another edge, so the
 * outlines always match.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The white hand of the lessons, with a blue edge.</summary>
public sealed record PointingHand : Picture
{
    /// <summary>
    /// The side of the glyph's own square: Draw scales by 100 / 50 = 2 to fill its 100 units.
    /// </summary>
    private const float Square = 50;
    private const float Edge = 4.4f;

    public override float Bleed => 20;

    public override bool IsSlow => true;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        // The filter keeps only the shadow, so the black hand itself isn't seen. It is drawn with
        // the edge to match the outer outline.
        using (var shadow = SKImageFilter.CreateDropShadowOnly(4, 8, 5, 5, Color.Black.WithAlpha(0.5f).ToSkia()))
        using (var layer = new SKPaint { ImageFilter = shadow })
        {
            canvas.SaveLayer(layer);
            canvas.Scale(size.X / 100);
            Draw(canvas, Edge, Color.Black, Color.Black);
            // Applies the filter and also takes back the scale, without which the relief would be
            // painted too large or too small.
            canvas.Restore();
        }

        new Relief(
            new ReliefLayer(layer => Draw(layer, Edge, Color.Hex("#2A62D8"), Color.Hex("#173C9C")), 3) { Gloss = 0.3f, Warmth = 0 },
            new ReliefLayer(layer => Draw(layer, 0, Color.White, Color.Hex("#E6EEFF")), 6) { Gloss = 0.6f, Warmth = 0, Shadow = 0.2f }).Paint(canvas, size);
    }

    /// <param name="canvas">A square of 100 units.</param>
    /// <param name="edge">How much wider than the hand itself.</param>
    private static void Draw(SKCanvas canvas, float edge, Color upper, Color lower)
    {
        canvas.Scale(100 / Square);
        using var palm = SKPath.ParseSvgPathData(Glyphs.Hand.Solid)!;
        using var fingers = SKPath.ParseSvgPathData(Glyphs.Hand.Lines)!;
        // The edge widens the stroke on both sides: 5.2 + 4.4 = 9.6 leaves 2.2 glyph units of blue
        // on either side of the white fingers.
        using var paint = Brush.Line(Brush.Down(5, 42, (0, upper), (1, lower)), 5.2f + edge);
        canvas.DrawPath(fingers, paint);
        paint.StrokeWidth = 2.4f + edge;
        paint.Style = SKPaintStyle.StrokeAndFill;
        canvas.DrawPath(palm, paint);
    }
}
