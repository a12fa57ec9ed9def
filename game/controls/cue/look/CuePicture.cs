using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A cue whose tip touches the middle of the right edge. Lengths count from the tip, as shares of the whole.</summary>
public sealed record CuePicture(CueColors Colors) : Picture
{
    private const float TipWidth = 0.4f;
    private const float Joint = 0.56f;
    private const float Grip = 0.70f;
    private const float Butt = 0.93f;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        canvas.Translate(size.X, size.Y / 2);
        canvas.Scale(-1, 1);
        PaintPart(canvas, size, 0, 0.011f, Color.Hex("#2F86D8"), 0.25f);
        PaintPart(canvas, size, 0.011f, 0.031f, Color.Hex("#FFFBEF"), 0.8f);
        PaintPart(canvas, size, 0.031f, Joint, Colors.Shaft);
        PaintGrain(canvas, size);

        PaintRing(canvas, size, Joint);
        PaintPart(canvas, size, Joint + 0.011f, Joint + 0.022f, Color.Hex("#20222C"));
        PaintRing(canvas, size, Joint + 0.022f);
        PaintPart(canvas, size, Joint + 0.028f, Grip, Colors.Sleeve);
        PaintInlays(canvas, size);

        PaintRing(canvas, size, Grip);
        PaintPart(canvas, size, Grip + 0.011f, Butt, Colors.Wrap, 0.35f);
        PaintWrap(canvas, size);
        PaintRing(canvas, size, Butt);
        PaintPart(canvas, size, Butt + 0.011f, 0.985f, Colors.Sleeve);
        PaintPart(canvas, size, 0.985f, 1, Color.Hex("#3A3D4C"));
    }

    /// <summary>The whole cue's outline, for its shadow.</summary>
    internal static SKPath CreateOutline(Vector2 size) => Shapes.Polygon(
        new(size.X, size.Y / 2 * (1 - TipWidth)), new(size.X, size.Y / 2 * (1 + TipWidth)), new(0, size.Y), new(0, 0));

    /// <summary>Half the cue's width there: it grows towards the butt.</summary>
    private static float GetHalf(Vector2 size, float at) => size.Y / 2 * float.Lerp(TipWidth, 1, at);

    private static void PaintPart(SKCanvas canvas, Vector2 size, float from, float to, Color color, float shine = 0.55f)
    {
        var (start, end) = (GetHalf(size, from), GetHalf(size, to));
        using var part = Shapes.Polygon(new(from * size.X, -start), new(from * size.X, start), new(to * size.X, end), new(to * size.X, -end));
        using var paint = Brush.Fill(LightRound(color, end, shine));
        canvas.DrawPath(part, paint);
    }

    /// <summary>One long highlight on a round stick.</summary>
    private static SKShader LightRound(Color color, float half, float shine) => Brush.Down(
        -half,
        half,
        (0, color.Darker(0.30f)), (0.22f, color.Lighter(0.18f)), (0.34f, color.Lighter(shine)), (0.46f, color), (0.78f, color.Darker(0.30f)), (1, color.Darker(0.62f)));

    private void PaintRing(SKCanvas canvas, Vector2 size, float at) => PaintPart(canvas, size, at, at + 0.011f, Colors.Metal, 0.8f);

    private void PaintGrain(SKCanvas canvas, Vector2 size)
    {
        using var grain = Brush.Line(Colors.Shaft.Shade(-8, 1, 0.55f).WithAlpha(0.16f), 0.7f);
        for (var i = 0; i < 9; i++)
        {
            var y = size.Y * (i - 4) / 28;
            canvas.DrawLine(size.X * (0.04f + i * 0.02f), y, size.X * (Joint - i * 37 % 9 * 0.01f), y * 1.6f, grain);
        }
    }

    /// <summary>Diamonds in a frame of metal, and small ones between them that reach around the stick.</summary>
    private void PaintInlays(SKCanvas canvas, Vector2 size)
    {
        const int Count = 3;
        const float Step = 0.034f;
        var half = GetHalf(size, (Joint + Grip) / 2);
        using var pearl = Brush.Fill(LightRound(Colors.Inlay, half, 0.4f));
        using var metal = Brush.Fill(LightRound(Colors.Metal, half, 0.7f));
        using var sleeve = Brush.Fill(LightRound(Colors.Sleeve, half, 0.4f));
        for (var i = 0; i < Count; i++)
        {
            var x = size.X * (Joint + 0.053f + i * Step);
            PaintDiamond(x, 0, 0.26f, metal);
            PaintDiamond(x, 0, 0.21f, pearl);
            PaintDiamond(x, 0, 0.09f, sleeve);
            if (i > 0)
            {
                var (between, edge) = (x - size.X * Step / 2, GetHalf(size, x / size.X));
                canvas.Save();
                canvas.ClipRect(new(0, -edge, size.X, edge));
                PaintDiamond(between, -edge, 0.13f, metal);
                PaintDiamond(between, edge, 0.13f, metal);
                canvas.Restore();
            }
        }

        void PaintDiamond(float x, float y, float height, SKPaint paint)
        {
            var (reach, rise) = (size.Y * height * 2.1f, size.Y * height);
            using var diamond = Shapes.Polygon(new(x - reach, y), new(x, y - rise), new(x + reach, y), new(x, y + rise));
            canvas.DrawPath(diamond, paint);
        }
    }

    private void PaintWrap(SKCanvas canvas, Vector2 size)
    {
        using var thread = Brush.Line(Colors.Wrap.Lighter(0.4f).WithAlpha(0.35f), 1);
        for (var at = Grip + 0.02f; at < Butt - 0.01f; at += 0.008f)
        {
            var half = GetHalf(size, at) - 1;
            canvas.DrawLine(size.X * at, -half, size.X * at + 3, half, thread);
        }
    }
}
