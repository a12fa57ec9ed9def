/*
 * Renders each layer into a square bitmap of its own, lights it pixel by pixel and stacks the
 * results in array order, the first undermost. Paint picks the resolution and scales the finished
 * stack into the middle of its area. For each layer Add draws the flat shape, casts its shadow and
 * only then has it lit, with slopes from a HeightField made of the shape's alpha.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Rackmoor;

/// <summary>
/// Turns flat drawings into puffy things under the game's lamp. Each layer's edges are rounded, lit, and throw a shadow on
/// the layers below. That takes a while: the icons are painted beforehand, see <see cref="Icons"/>.
/// </summary>
public sealed record Relief(params ReliefLayer[] Layers) : Picture
{
    private const float Units = 100;

    /// <summary>Painted larger and shrunk, since the light is reckoned for whole pixels.</summary>
    private const int Oversampling = 2;

    /// <summary>
    /// Y points down, so the lamp stands at the upper left, in front of the picture. Its length is
    /// about 0.998: the dot product with a normal serves as a cosine without normalizing.
    /// </summary>
    private static readonly Vector3 Lamp = new(-0.42f, -0.66f, 0.62f);

    /// <summary>
    /// Halfway between the lamp and a viewer straight ahead; a surface facing this way shines most.
    /// </summary>
    private static readonly Vector3 Glint = Vector3.Normalize(Lamp + Vector3.UnitZ);

    public override bool IsSlow => true;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var side = Math.Min(size.X, size.Y);
        // Follows the canvas's scale: a side of 50 drawn at double size gives 100 * 2 = 200
        // pixels, hence 2 pixels a unit in Add.
        var pixels = (int)MathF.Ceiling(canvas.TotalMatrix.MapRadius(side)) * Oversampling;
        var info = new SKImageInfo(pixels, pixels, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var surface = SKSurface.Create(info);
        for (var i = 0; i < Layers.Length; i++)
        {
            Add(surface.Canvas, Layers[i], info, isFirst: i == 0);
        }

        using var whole = surface.Snapshot();
        var corner = (size - new Vector2(side)) / 2;
        canvas.DrawImage(whole, SKRect.Create(corner.X, corner.Y, side, side), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }

    private static void Add(SKCanvas canvas, ReliefLayer layer, SKImageInfo info, bool isFirst)
    {
        var scale = info.Width / Units;
        using var flat = new SKBitmap(info);
        using (var drawing = new SKCanvas(flat))
        {
            drawing.Clear(SKColors.Transparent);
            drawing.Scale(scale);
            layer.Draw(drawing);
        }

        if (!isFirst && layer.Shadow > 0)
        {
            // It falls only on what is there already.
            var color = Color.Hex("#3A0A20").WithAlpha(layer.Shadow).ToSkia();
            using var shadow = SKImageFilter.CreateDropShadowOnly(scale, 2.2f * scale, 1.8f * scale, 1.8f * scale, color);
            using var onto = new SKPaint { BlendMode = SKBlendMode.SrcATop, ImageFilter = shadow };
            canvas.DrawBitmap(flat, 0, 0, SKSamplingOptions.Default, onto);
        }

        Light(flat, layer, scale);
        canvas.DrawBitmap(flat, 0, 0, SKSamplingOptions.Default);
    }

    private static void Light(SKBitmap flat, ReliefLayer layer, float scale)
    {
        var size = flat.Width;
        var pixels = flat.GetPixelSpan().ToArray();
        var field = new HeightField(pixels, size, layer.Bevel * scale, layer.IsCarved ? -layer.Height : layer.Height);
        // Rows can run in parallel because each writes only its own pixels and the field, finished
        // by now, is only read.
        Parallel.For(0, size, y =>
        {
            for (var x = 0; x < size; x++)
            {
                var pixel = pixels.AsSpan((y * size + x) * 4, 4);
                if (pixel[3] != 0)
                {
                    var (slopeX, slopeY) = field.GetSlope(x, y);
                    // A level top has slope 0 and gives (0, 0, 1), straight at the viewer.
                    Light(pixel, Vector3.Normalize(new(-slopeX, -slopeY, 1)), layer);
                }
            }
        });
        Marshal.Copy(pixels, 0, flat.GetPixels(), pixels.Length);
    }

    private static void Light(Span<byte> pixel, Vector3 normal, ReliefLayer layer)
    {
        var alpha = pixel[3] / 255f;
        // Takes the premultiplied alpha out again; the caller skips pixels of alpha 0, which would
        // divide by zero here.
        var paint = new Vector3(pixel[0], pixel[1], pixel[2]) / (255 * alpha);
        var light = Vector3.Dot(normal, Lamp);
        // Light of -0.5 or less gives 0. A level top has 0.62, so 1.12 / 1.18 = 0.95, which the
        // smoothing curve below lifts to 0.99: nearly the full bright tone.
        var share = Math.Clamp((light + 0.5f) / 1.18f, 0, 1);
        share = share * share * (3 - 2 * share);

        var dark = paint * paint * 0.58f + paint * 0.22f + new Vector3(1, 0, 0.6f) * layer.Warmth;
        var bright = paint + (Vector3.One - paint) * 0.07f;
        var color = Vector3.Lerp(dark, bright, share);

        // The high power keeps the highlight small: even a level top, at a cosine of 0.9, gets
        // only about 0.012 from it.
        var glint = MathF.Pow(Math.Max(0, Vector3.Dot(normal, Glint)), 42) + MathF.Pow(Math.Max(0, light), 5) * 0.13f;
        color = Vector3.Lerp(color, Vector3.One, Math.Min(1, glint * layer.Gloss));

        // Light that the ground throws back from below.
        var bounce = MathF.Pow(1 - normal.Z, 1.6f) * Math.Max(0, normal.X * 0.3f + normal.Y * 0.95f);
        color += paint * new Vector3(0.3f, 0.1f, 0.22f) * bounce;

        // Clamped before alpha is multiplied back in, so no channel exceeds alpha and the rounded
        // value fits a byte.
        color = Vector3.Clamp(color, Vector3.Zero, Vector3.One) * (alpha * 255);
        pixel[0] = (byte)(color.X + 0.5f);
        pixel[1] = (byte)(color.Y + 0.5f);
        pixel[2] = (byte)(color.Z + 0.5f);
    }
}
