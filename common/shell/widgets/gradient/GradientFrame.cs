/*
 * Paints another picture into a layer of its own and multiplies it by a vertical gradient, so
 * white takes the full colour and darker parts stay darker. Unless both border intensities are 0,
 * PaintBorder then adds a light along the outline. For that it paints the same picture twice more,
 * so Frame must draw the same thing each time.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Any picture, coloured by a gradient, with a light along the edges of its shape.</summary>
public sealed record GradientFrame(Picture Frame, KVGradientSlicedImageColors Colors) : Picture
{
    private const float BorderWidth = 2.5f;

    public override float Bleed => Frame.Bleed;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        // The layer keeps the blending below to this picture; without it the gradient would also
        // tint what the canvas already holds.
        canvas.SaveLayer();
        Frame.Paint(canvas, size);
        using (var colors = Brush.Fill(Brush.Down(0, size.Y, (0, Colors.FillTopColor), (1, Colors.FillBottomColor))))
        {
            colors.BlendMode = SKBlendMode.Modulate;
            // It covers the whole layer, yet Modulate multiplies alpha too, so what is transparent
            // stays so.
            canvas.DrawPaint(colors);
        }

        if (Colors is not { TopBorderIntensity: 0, BottomBorderIntensity: 0 })
        {
            PaintBorder(canvas, size);
        }

        canvas.Restore();
    }

    /// <summary>The shape without its own inside.</summary>
    private void PaintBorder(SKCanvas canvas, Vector2 size)
    {
        // A second layer, so that cutting out the inside does not cut into the coloured picture
        // beneath.
        canvas.SaveLayer();
        Frame.Paint(canvas, size);
        using (var inside = new SKPaint { BlendMode = SKBlendMode.DstOut, ImageFilter = SKImageFilter.CreateErode(BorderWidth, BorderWidth) })
        {
            // The erosion and DstOut take effect at the matching Restore: the shape, made 2.5
            // smaller on each side, is erased from the full one, and a thin band along the edge is
            // left.
            canvas.SaveLayer(inside);
            Frame.Paint(canvas, size);
            canvas.Restore();
        }

        using var light = Brush.Fill(Brush.Down(0, size.Y, (0, Light(Colors.TopBorderIntensity)), (1, Light(Colors.BottomBorderIntensity))));
        // SrcIn puts the light in place of the band's own colours and keeps it to where the band
        // is.
        light.BlendMode = SKBlendMode.SrcIn;
        canvas.DrawPaint(light);
        canvas.Restore();

        // An intensity of 1 gives an alpha of 0.6; greater values give no more, and negative ones
        // give 0.
        static Color Light(float intensity) => Color.White.WithAlpha(0.6f * Math.Clamp(intensity, 0, 1));
    }
}
