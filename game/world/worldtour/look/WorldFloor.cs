using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A quiet map of the world. It fills any window, and shows as much of the world as fits.</summary>
internal sealed record WorldFloor : Picture
{
    private const string Outlines = "cities/world.txt";

    private static readonly Vector2 Drawn = new(1600, 900);

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using var land = SKPath.ParseSvgPathData(Application.Content.ReadText(Outlines)) ?? throw new ContentException(Outlines, "it can't be drawn");
        var scale = Math.Max(size.X / Drawn.X, size.Y / Drawn.Y);
        Strips.Paint(canvas, strip =>
        {
            strip.Translate((size.X - Drawn.X * scale) / 2, (size.Y - Drawn.Y * scale) / 2);
            strip.Scale(scale);
            PaintSea(strip);
            PaintLand(strip, land);
        });
    }

    private static void PaintSea(SKCanvas canvas)
    {
        using (var sea = Brush.Fill(Brush.Around(Drawn * new Vector2(0.42f, 0.36f), Drawn.X * 0.66f, (0, Color.Hex("#46B8F4")), (0.5f, Color.Hex("#2A86E2")), (1, Color.Hex("#184CAE")))))
        {
            canvas.DrawPaint(sea);
        }

        using var grid = Brush.Line(Color.White.WithAlpha(0.07f), 2);
        for (var at = -1900; at < 3500; at += 200)
        {
            canvas.DrawLine(at, -2000, at, 3000, grid);
            canvas.DrawLine(-2000, at + 50, 3600, at + 50, grid);
        }
    }

    private static void PaintLand(SKCanvas canvas, SKPath land)
    {
        using (var surf = Brush.Line(Color.White.WithAlpha(0.09f), 30))
        {
            canvas.DrawPath(land, surf);
        }

        using (var shadow = Brush.Soft(Color.Hex("#0B2F86").WithAlpha(0.35f), 6))
        {
            canvas.DrawPath(land, shadow, 4, 7);
        }

        using (var shore = Brush.Line(Color.Hex("#8CD4FF"), 7))
        {
            canvas.DrawPath(land, shore);
        }

        using var ground = Brush.Fill(Brush.Down(0, Drawn.Y, (0, Color.Hex("#8FD8FF")), (1, Color.Hex("#4FA4F0"))));
        canvas.DrawPath(land, ground);
    }
}
