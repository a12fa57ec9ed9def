using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>One layer of a ball as displays show it: seen from the front, with the number upright. Each gets its own colour.</summary>
public abstract record BallBadge : Picture
{
    /// <summary>The disc around the number, as a share of the ball's radius.</summary>
    private const float Disc = 0.52f;

    public override float Bleed => 6;

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        // The ball has a radius of 1 around the origin.
        var radius = Math.Min(size.X, size.Y) / 2;
        canvas.Translate(size.X / 2, size.Y / 2);
        canvas.Scale(radius);
        PaintLayer(canvas);
    }

    protected abstract void PaintLayer(SKCanvas canvas);

    /// <summary>The white ball below the colour.</summary>
    public sealed record Background : BallBadge
    {
        protected override void PaintLayer(SKCanvas canvas)
        {
            using var shadow = Brush.Soft(Color.Hex("#0A1233").WithAlpha(0.55f), 0.08f);
            canvas.DrawCircle(0.03f, 0.09f, 1, shadow);
            using var ivory = Brush.Fill(Color.Hex("#FBF8F0"));
            canvas.DrawCircle(0, 0, 0.98f, ivory);
        }
    }

    /// <summary>The colour, all over or as a band. It leaves the disc free.</summary>
    public sealed record Body(bool IsStriped) : BallBadge
    {
        protected override void PaintLayer(SKCanvas canvas)
        {
            using var ball = Shapes.Build(path => path.AddCircle(0, 0, 1));
            using var disc = Shapes.Build(path => path.AddCircle(0, 0, Disc));
            canvas.ClipPath(disc, SKClipOperation.Difference, true);
            canvas.ClipPath(ball, SKClipOperation.Intersect, true);
            using var color = Brush.Fill(Color.White);
            canvas.DrawRect(-1, IsStriped ? -0.66f : -1, 2, IsStriped ? 1.32f : 2, color);
        }
    }

    /// <summary>Away from the lamp.</summary>
    public sealed record Shade : BallBadge
    {
        protected override void PaintLayer(SKCanvas canvas)
        {
            using var shade = Brush.Fill(Brush.Around(new(-0.35f, -0.45f), 1.6f, (0.45f, Color.White.WithAlpha(0)), (0.8f, Color.White.WithAlpha(0.4f)), (1, Color.White.WithAlpha(0.85f))));
            canvas.DrawCircle(0, 0, 1, shade);
        }
    }

    public sealed record Light : BallBadge
    {
        protected override void PaintLayer(SKCanvas canvas)
        {
            canvas.RotateDegrees(-38);
            using var spot = Brush.Soft(Color.White.WithAlpha(0.9f), 0.05f);
            canvas.DrawOval(0, -0.76f, 0.3f, 0.11f, spot);
        }
    }

    public sealed record Number(int Value) : BallBadge
    {
        protected override void PaintLayer(SKCanvas canvas)
        {
            // Letters are drawn larger than they are: fonts measure badly below a pixel.
            const float Scale = 100;
            using var font = new SKFont(Application.Fonts["heading"].Faces[0].Typeface, Disc * Scale * (Value > 9 ? 1.35f : 1.6f)) { Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None };
            var text = Value.ToString();
            font.MeasureText(text, out var bounds);
            canvas.Scale(1 / Scale);
            using var color = Brush.Fill(Color.White);
            canvas.DrawText(text, -bounds.MidX, -bounds.MidY, SKTextAlign.Left, font, color);
        }
    }
}
