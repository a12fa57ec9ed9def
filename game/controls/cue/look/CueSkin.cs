using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>
/// The cue's skin, unrolled and flat: colours on one sheet, what they are made of on another. <see cref="CuePicture"/> wraps
/// it around the stick.
/// </summary>
internal sealed class CueSkin : IDisposable
{
    private readonly SKSurface colors, stuffs;

    /// <param name="size">The whole cue's length, and once around it.</param>
    /// <param name="scale">Pixels for a unit.</param>
    /// <param name="from">Only what lies from here, counted from the tip, is painted.</param>
    /// <param name="to">To here.</param>
    public CueSkin(Vector2 size, float scale, float from, float to)
    {
        (Size, Scale, From, To) = (size, scale, from, to);
        (Width, Height) = ((int)MathF.Ceiling((to - from) * scale), (int)MathF.Ceiling(size.Y * scale));
        var info = new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Opaque);
        (colors, stuffs) = (SKSurface.Create(info), SKSurface.Create(info));
        foreach (var canvas in new[] { colors.Canvas, stuffs.Canvas })
        {
            canvas.Clear(SKColors.Black);
            canvas.Scale(scale);
            canvas.Translate(-from, 0);
        }
    }

    public Vector2 Size { get; }

    public float Scale { get; }

    public float From { get; }

    public float To { get; }

    /// <summary>In pixels.</summary>
    public int Width { get; }

    public int Height { get; }

    public SKCanvas Colors => colors.Canvas;

    public SKCanvas Stuffs => stuffs.Canvas;

    public ReadOnlySpan<SkinPixel> ColorPixels => Read(colors);

    /// <summary>Red is how much it shines, green how much of a metal it is, blue how high it lies.</summary>
    public ReadOnlySpan<SkinPixel> StuffPixels => Read(stuffs);

    public bool Shows(SKRect area) => area.Left < To && area.Right > From;

    public void Clip(SKRect area)
    {
        Colors.Save();
        Stuffs.Save();
        Colors.ClipRect(area);
        Stuffs.ClipRect(area);
    }

    public void Unclip()
    {
        Colors.Restore();
        Stuffs.Restore();
    }

    public void Fill(SKPath path, SKPaint paint, Stuff stuff)
    {
        Colors.DrawPath(path, paint);
        using var under = new SKPaint
        {
            IsAntialias = true,
            Color = stuff.ToSkia(),
            Style = paint.Style,
            StrokeWidth = paint.StrokeWidth,
            StrokeCap = paint.StrokeCap,
            StrokeJoin = paint.StrokeJoin,
        };
        Stuffs.DrawPath(path, under);
    }

    public void Fill(SKPath path, Color color, Stuff stuff)
    {
        using var paint = Brush.Fill(color);
        Fill(path, paint, stuff);
    }

    public void Line(SKPath path, Color color, float width, Stuff stuff)
    {
        using var paint = Brush.Line(color, width);
        Fill(path, paint, stuff);
    }

    /// <summary>Set into the wood: a dark seam, then the piece, lighter towards the lamp.</summary>
    public void Inlay(SKPath path, Color color, Stuff stuff, float seam = 2.4f, float dark = 0.5f)
    {
        using (var gap = Brush.Line(Color.Black.WithAlpha(dark), seam))
        {
            Colors.DrawPath(path, gap);
        }

        Fill(path, color, stuff);
    }

    public void Fill(SKRect area, Color color, Stuff stuff)
    {
        using var path = Shapes.Build(b => b.AddRect(area));
        Fill(path, color, stuff);
    }

    /// <summary>A ring that bulges.</summary>
    public void Ring(float from, float to, Color color, Stuff stuff)
    {
        const float Reach = 4000;
        Fill(new SKRect(from, -1, to, Reach), color, stuff);
        var low = (stuff with { Height = stuff.Height - 0.42f }).ToSkia();
        var high = (stuff with { Height = Math.Min(1, stuff.Height + 0.25f) }).ToSkia();
        using var round = SKShader.CreateLinearGradient(new(from, 0), new(to, 0), [low, high, high, low], [0, 0.3f, 0.7f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = round };
        Stuffs.DrawRect(from, -1, to - from, Reach, paint);
        using var groove = Brush.Fill(Color.Black.WithAlpha(0.55f));
        Colors.DrawRect(from - 0.9f, -1, 1.4f, Reach, groove);
        Colors.DrawRect(to - 0.5f, -1, 1.4f, Reach, groove);
    }

    /// <summary>A round thing that bulges from its rim to its middle.</summary>
    public void Dome(Vector2 centre, float radius, Color color, Stuff stuff, float rise = 0.4f)
    {
        using (var seam = Brush.Soft(Color.Black.WithAlpha(0.5f), radius * 0.09f))
        {
            Colors.DrawCircle(centre.X + radius * 0.06f, centre.Y + radius * 0.1f, radius * 1.1f, seam);
        }

        using var face = Brush.Fill(color);
        Colors.DrawCircle(centre.X, centre.Y, radius, face);
        var low = (stuff with { Height = stuff.Height - rise / 2 }).ToSkia();
        var high = (stuff with { Height = Math.Min(1, stuff.Height + rise / 2) }).ToSkia();
        using var round = SKShader.CreateRadialGradient(new(centre.X, centre.Y), radius, [high, high, low], [0, 0.35f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = round };
        Stuffs.DrawCircle(centre.X, centre.Y, radius, paint);
    }

    public void Transform(Action<SKCanvas> change)
    {
        change(Colors);
        change(Stuffs);
    }

    public void Dispose()
    {
        colors.Dispose();
        stuffs.Dispose();
    }

    /// <summary>The surface's own: a copy of a whole cue would take much memory.</summary>
    private static ReadOnlySpan<SkinPixel> Read(SKSurface surface)
    {
        using var pixels = surface.PeekPixels();
        return pixels.GetPixelSpan<SkinPixel>();
    }
}

/// <summary>As it lies in memory.</summary>
internal readonly record struct SkinPixel(byte Red, byte Green, byte Blue, byte Alpha);
