using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Two basins full of jets.</summary>
internal static class MarbleFountain
{
    private static readonly Color Marble = Color.Hex("#F6E8DA");

    public static void Paint(SKCanvas canvas, Vector2 foot, float unit)
    {
        var solid = SolidPainter.InEvening(canvas, foot, unit);
        using (var s = Brush.Soft(EveningLight.Shadow.WithAlpha(0.45f), unit * 0.16f))
        {
            canvas.DrawOval(RoundPainter.Oval(solid, 0.35f, 0.2f, 0, 1.75f, 1.75f), s);
        }

        void Basin(float r, float z0, float z1, Color stone)
        {
            RoundPainter.Wall(
                canvas, solid, Vector2.Zero, r, r, z0, z1, 24, stone,
                (c, w, h, sun, k) => c.Panel(0, 0, w + 0.04f, 0.12f, EveningLight.Mix(sun, "#D9C2CE", "#FFFFFF")));
            RoundPainter.Disc(canvas, solid, 0, 0, z1, r, r, Color.White, Color.Hex("#E6CFC0"));
            RoundPainter.Disc(canvas, solid, 0, 0, z1, r - 0.16f, r - 0.16f, Color.Hex("#1F86D6"), Color.Hex("#7FE0FF"));
            using var ripple = Brush.Line(Color.White.WithAlpha(0.6f), unit * 0.05f);
            canvas.DrawOval(RoundPainter.Oval(solid, 0, 0, z1, r * 0.6f, r * 0.6f), ripple);
        }

        Basin(1.6f, 0, 0.5f, Marble);
        RoundPainter.Column(canvas, solid, 0, 0, 0.5f, 1.35f, 0.2f, Marble);
        var (under, over) = (RoundPainter.Oval(solid, 0, 0, 1.3f, 0.3f, 0.3f), RoundPainter.Oval(solid, 0, 0, 1.6f, 0.85f, 0.85f));
        using (var bowl = Shapes.Build(b =>
        {
            b.MoveTo(over.Left, over.MidY);
            b.QuadTo(over.Left + 4, under.Bottom, under.MidX, under.Bottom);
            b.QuadTo(over.Right - 4, under.Bottom, over.Right, over.MidY);
            b.Close();
        }))
        using (var f = Brush.Fill(Brush.Along(new(over.Left, 0), new(over.Right, 0), (0, Color.White), (0.4f, Marble), (1, solid.Shade(Marble)))))
        {
            canvas.DrawPath(bowl, f);
        }

        RoundPainter.Disc(canvas, solid, 0, 0, 1.6f, 0.85f, 0.85f, Color.White, Color.Hex("#E6CFC0"));
        RoundPainter.Disc(canvas, solid, 0, 0, 1.6f, 0.72f, 0.72f, Color.Hex("#2E9BE6"), Color.Hex("#9BEBFF"));
        void Jet(float angle, float from, float to, float z0, float rise, float z1, float width, float alpha)
        {
            var (g, t) = (RoundPainter.On(angle, from, from), RoundPainter.On(angle, to, to));
            var (a, b) = (solid.At(g.X, g.Y, z0), solid.At(t.X, t.Y, z1));
            var high = solid.At((g.X + t.X) / 2, (g.Y + t.Y) / 2, z0 + rise * 2);
            using var path = Shapes.Build(p =>
            {
                p.MoveTo(a.X, a.Y);
                p.QuadTo(high.X, high.Y, b.X, b.Y);
            });
            using var l = Brush.Line(Color.Hex("#DFF7FF").WithAlpha(alpha), unit * width);
            canvas.DrawPath(path, l);
            using var w = Brush.Line(Color.White, unit * width * 0.4f);
            canvas.DrawPath(path, w);
            using var foam = Brush.Soft(Color.White.WithAlpha(0.85f), unit * 0.05f);
            canvas.DrawOval(b.X, b.Y, unit * 0.17f, unit * 0.09f, foam);
        }

        for (var k = 0; k < 8; k++)
        {
            Jet(k * MathF.Tau / 8 + 0.2f, 0.75f, 1.18f, 1.62f, 0.12f, 0.52f, 0.1f, 0.8f);
        }

        for (var k = 0; k < 6; k++)
        {
            Jet(k * MathF.Tau / 6, 0.02f, 0.5f, 1.65f, 0.72f, 1.62f, 0.1f, 0.85f);
        }
    }
}
