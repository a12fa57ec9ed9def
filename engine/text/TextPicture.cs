/*
 * Paints a laid-out text onto a canvas in layers, each over the last. Paint first turns the lines
 * into pieces whose glyphs already stand at their final positions, so that shadow, outline and
 * fill draw the same blobs. One SKPaint serves all steps: each sets the style it needs and puts it
 * back to fill for the next. The pieces live only as long as one call of Paint.
 */
using System.Numerics;
using SkiaSharp;

namespace Runa;

/// <summary>Paints a text that was laid out: shadow, outline, the outline once more for thickness, then the letters.</summary>
internal sealed record TextPicture(TextLayout Layout, TextAlign Align) : Picture
{
    /// <summary>Letters of some scripts reach far above and below their line.</summary>
    private const float Overhang = 0.3f;

    /// <summary>
    /// A stroke is centred on the letter's edge, so only half its width lies outside: size 30 with
    /// an outline of 0.16 gives 30 * (0.3 + 0.08) = 11.4.
    /// </summary>
    public override float Bleed => Layout.FontSize * (Overhang + (Layout.Style.Outline is null ? 0 : Layout.Style.OutlineWidth / 2));

    public override bool IsFleeting => true;

    public override string ToString() => $"text \"{Layout.Source.Text}\"";

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var style = Layout.Style;
        var pieces = new List<TextPiece>();
        try
        {
            foreach (var line in Layout.Lines)
            {
                TextPiece.Add(pieces, Layout, line, TextLayout.Indent(size.X - line.Width, Align));
            }

            using var paint = new SKPaint { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round };
            if (style.Shadow is { } shadow)
            {
                PaintShadow(canvas, pieces, shadow, paint);
            }

            if (style.Outline is { } outline)
            {
                // The lower copy, darker, looks like the thickness of the letters.
                paint.Style = SKPaintStyle.Stroke;
                paint.StrokeWidth = Layout.FontSize * style.OutlineWidth;
                paint.Color = (Color.Lerp(outline, Color.Black, 0.25f) with { A = outline.A * 0.9f }).ToSkia();
                // Comes before the outline proper, which then lies over it and leaves mainly the
                // lower edge to see: 30 * 0.065 = 1.95 at size 30.
                Draw(canvas, pieces, Layout.FontSize * style.Thickness, paint);
                paint.Color = outline.ToSkia();
                Draw(canvas, pieces, 0, paint);
                paint.Style = SKPaintStyle.Fill;
            }

            foreach (var piece in pieces)
            {
                piece.Fill(canvas, style, paint);
            }
        }
        finally
        {
            // The blobs hold native memory, so they are released even when painting throws.
            pieces.ForEach(piece => piece.Dispose());
        }
    }

    private static void Draw(SKCanvas canvas, List<TextPiece> pieces, float below, SKPaint paint)
    {
        foreach (var piece in pieces)
        {
            canvas.DrawText(piece.Letters, 0, below, paint);
        }
    }

    private void PaintShadow(SKCanvas canvas, List<TextPiece> pieces, Color color, SKPaint paint)
    {
        var style = Layout.Style;
        var blur = Layout.FontSize * style.ShadowBlur;
        using var layer = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(blur, blur), ColorF = color.ToSkiaF() };
        // Whatever is drawn until Restore gathers in this layer and is blurred as a whole.
        canvas.SaveLayer(layer);
        paint.Color = color.ToSkia();
        // An outlined text casts a shadow as wide as its outline.
        if (style.Outline is not null)
        {
            paint.Style = SKPaintStyle.StrokeAndFill;
            paint.StrokeWidth = Layout.FontSize * style.OutlineWidth;
        }

        Draw(canvas, pieces, Layout.FontSize * style.ShadowOffset, paint);
        canvas.Restore();
        paint.Style = SKPaintStyle.Fill;
    }
}
