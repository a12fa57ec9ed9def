/*
 * Builds Skia paints and gradients in one place. The two Fill methods make the basic paint, and
 * AsLine and Blurred then alter that same paint and return it, so a single object passes through
 * to the caller, who owns it. Gradients come from Down, Along and Around and are meant to go
 * straight into Fill or Line, which dispose them.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The paints that the game's painters use. Whoever takes one disposes it.</summary>
public static class Brush
{
    public static SKPaint Fill(Color color) => new() { IsAntialias = true, Color = color.ToSkia() };

    /// <summary>Fills with a gradient, which it takes over.</summary>
    public static SKPaint Fill(SKShader gradient)
    {
        // The paint holds its own reference to the native shader, so the caller's can be released
        // here. The gradient must not be used for a second paint.
        using (gradient)
        {
            return new() { IsAntialias = true, IsDither = true, Shader = gradient };
        }
    }

    public static SKPaint Line(Color color, float width) => AsLine(Fill(color), width);

    public static SKPaint Line(SKShader gradient, float width) => AsLine(Fill(gradient), width);

    /// <summary>A blurred fill: a shadow or a glow.</summary>
    public static SKPaint Soft(Color color, float blur) => Blurred(Fill(color), blur);

    public static SKPaint SoftLine(Color color, float width, float blur) => Blurred(Line(color, width), blur);

    /// <summary>A gradient from the top down, between two heights.</summary>
    public static SKShader Down(float top, float bottom, params ReadOnlySpan<(float At, Color Color)> stops) =>
        Along(new(0, top), new(0, bottom), stops);

    /// <summary>
    /// Places run from 0 at the first point to 1 at the second. Beyond them, Clamp carries on the
    /// outermost colours.
    /// </summary>
    public static SKShader Along(Vector2 from, Vector2 to, params ReadOnlySpan<(float At, Color Color)> stops)
    {
        var (colors, places) = Split(stops);
        return SKShader.CreateLinearGradient(new(from.X, from.Y), new(to.X, to.Y), colors, places, SKShaderTileMode.Clamp);
    }

    public static SKShader Around(Vector2 centre, float radius, params ReadOnlySpan<(float At, Color Color)> stops)
    {
        var (colors, places) = Split(stops);
        return SKShader.CreateRadialGradient(new(centre.X, centre.Y), radius, colors, places, SKShaderTileMode.Clamp);
    }

    private static SKPaint AsLine(SKPaint paint, float width)
    {
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = width;
        // Round caps reach half the width past the ends of an open line: 5 units at a width of 10.
        paint.StrokeCap = SKStrokeCap.Round;
        paint.StrokeJoin = SKStrokeJoin.Round;
        return paint;
    }

    private static SKPaint Blurred(SKPaint paint, float blur)
    {
        // The blur is the sigma of a Gaussian, so the paint spreads well past the shape's edge.
        using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        paint.MaskFilter = filter;
        return paint;
    }

    /// <summary>
    /// Skia wants colours and places as two arrays of equal length, matched by index.
    /// </summary>
    private static (SKColor[] Colors, float[] Places) Split(ReadOnlySpan<(float At, Color Color)> stops)
    {
        var colors = new SKColor[stops.Length];
        var places = new float[stops.Length];
        for (var i = 0; i < stops.Length; i++)
        {
            (places[i], colors[i]) = (stops[i].At, stops[i].Color.ToSkia());
        }

        return (colors, places);
    }
}
