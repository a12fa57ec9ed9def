using System.Numerics;
using Rackmoor;
using SkiaSharp;
using Tests.Common.Shell;

namespace Tests.Game.Economy;

/// <summary>One lying and one standing coin, lit once and stamped many times.</summary>
internal static class CoinStamp
{
    private const int Pixels = 280;

    private static readonly Relief LyingCoin = new(
        new ReliefLayer(PaintEdge, 5) { Height = 0.6f, Gloss = 0.35f, Warmth = 0.047f },
        new ReliefLayer(canvas => Oval(canvas, 50, 40, 46, 27, "#FFE56A", "#FFB61E"), 5) { Gloss = 0.9f, Shadow = 0 },
        new ReliefLayer(canvas => Oval(canvas, 50, 40, 36, 20.5f, "#F2960F", "#FFBE36"), 4) { IsCarved = true, Height = 0.8f, Gloss = 0.4f, Shadow = 0 },
        new ReliefLayer(PaintStar, 6) { Height = 0.9f, Gloss = 0.9f, Shadow = 0.4f });

    private static readonly Lazy<SKImage> Lying = new(() => Bake(LyingCoin, Pixels));
    private static readonly Lazy<SKImage> Standing = new(() => Bake(ReliefIcons.Coin, Pixels));

    public static SKSamplingOptions Smooth => new(SKFilterMode.Linear, SKMipmapMode.Linear);

    public static SKImage Bake(Picture picture, int pixels)
    {
        using var surface = SKSurface.Create(new SKImageInfo(pixels, pixels, SKColorType.Rgba8888, SKAlphaType.Premul));
        picture.Paint(surface.Canvas, new(pixels));
        return surface.Snapshot();
    }

    public static void Lie(SKCanvas canvas, Vector2 at, float size, float angle = 0)
    {
        canvas.Save();
        canvas.Translate(at.X, at.Y);
        canvas.RotateDegrees(angle);
        using (var shadow = Brush.Soft(Color.Hex("#5A2408").WithAlpha(0.4f), size * 0.05f))
        {
            canvas.DrawOval(size * 0.03f, size * 0.08f, size * 0.46f, size * 0.31f, shadow);
        }

        canvas.DrawImage(Lying.Value, SKRect.Create(-size / 2, -size / 2, size, size), Smooth);
        canvas.Restore();
    }

    public static void Stand(SKCanvas canvas, Vector2 at, float size, float angle = 0)
    {
        using (var shadow = Brush.Soft(Color.Hex("#5A2408").WithAlpha(0.45f), size * 0.06f))
        {
            canvas.DrawCircle(at.X + size * 0.04f, at.Y + size * 0.07f, size * 0.45f, shadow);
        }

        canvas.Save();
        canvas.Translate(at.X, at.Y);
        canvas.RotateDegrees(angle);
        canvas.DrawImage(Standing.Value, SKRect.Create(-size / 2, -size / 2, size, size), Smooth);
        canvas.Restore();
    }

    private static void PaintEdge(SKCanvas canvas)
    {
        using var side = Shapes.Build(path =>
        {
            path.MoveTo(4, 40);
            path.LineTo(4, 54);
            path.ArcTo(new SKRect(4, 27, 96, 81), 180, -180, false);
            path.LineTo(96, 40);
            path.Close();
        });
        canvas.ClipPath(side, SKClipOperation.Intersect, true);
        using var gold = Brush.Fill(Brush.Along(new(4, 0), new(96, 0), (0, Color.Hex("#F5A01A")), (0.3f, Color.Hex("#FFC53A")), (1, Color.Hex("#B96108"))));
        canvas.DrawPath(side, gold);
        using var notch = Brush.Line(Color.Hex("#9A4C04").WithAlpha(0.26f), 1.8f);
        for (var i = 1; i < 18; i++)
        {
            var x = 50 - 46 * MathF.Cos(MathF.PI * i / 18);
            canvas.DrawLine(x, 30, x, 84, notch);
        }
    }

    private static void PaintStar(SKCanvas canvas)
    {
        const float Flat = 0.58f;
        canvas.Translate(0, 41 - 50 * Flat);
        canvas.Scale(1, Flat);
        using var star = Shapes.Star(new(50, 51), 25, 0.55f, 4);
        using var gold = Brush.Fill(Brush.Down(25, 75, (0, Color.Hex("#FFEC8A")), (1, Color.Hex("#FFC02B"))));
        canvas.DrawPath(star, gold);
    }

    private static void Oval(SKCanvas canvas, float x, float y, float width, float height, string upper, string lower)
    {
        using var paint = Brush.Fill(Brush.Down(y - height, y + height, (0, Color.Hex(upper)), (1, Color.Hex(lower))));
        canvas.DrawOval(x, y, width, height, paint);
    }
}
