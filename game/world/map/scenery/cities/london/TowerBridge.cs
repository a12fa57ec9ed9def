using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Two towers that hold a street over the river.</summary>
internal static class TowerBridge
{
    private static readonly Color Gold = Color.Hex("#FFC233");

    public static void Paint(SKCanvas canvas, Vector2 middle, float unit)
    {
        var solid = new SolidPainter(canvas, middle, unit);
        var (stone, blue, roof) = (Color.Hex("#EAD9BC"), Color.Hex("#3E9BE8"), Color.Hex("#5B7BC0"));
        const float End = 6.4f, T = 2.5f, S = 0.78f, D = 0.62f;
        using (var sh = Brush.Soft(Color.Hex("#0B4A86").WithAlpha(0.5f), unit * 0.2f))
        {
            using var f = Shapes.Polygon(solid.At(-3.4f, 0.4f), solid.At(4.4f, 0.4f), solid.At(4.4f, 2), solid.At(-3.4f, 2));
            canvas.DrawPath(f, sh);
        }

        void Deck(float from, float to)
        {
            solid.Box(from, -D, to, D, 1.05f, 1.32f, blue, (c, w, h, sun) => c.Panel(0, 0, w, 0.08f, Color.White.WithAlpha(0.8f)), Color.Hex("#D9D3E6"));
            using var lane = Brush.Line(Color.White, unit * 0.07f);
            lane.PathEffect = SKPathEffect.CreateDash([unit * 0.3f, unit * 0.3f], 0);
            var (a, b) = (solid.At(from + 0.2f, 0, 1.32f), solid.At(to - 0.1f, 0, 1.32f));
            canvas.DrawLine(a.X, a.Y, b.X, b.Y, lane);
        }

        void Rail(float from, float to, float y)
        {
            using var r = Brush.Line(Color.White, unit * 0.06f);
            for (var x = from; x <= to; x += 0.3f)
            {
                var (a, b) = (solid.At(x, y, 1.32f), solid.At(x, y, 1.6f));
                canvas.DrawLine(a.X, a.Y, b.X, b.Y, r);
            }

            var (p, q) = (solid.At(from, y, 1.6f), solid.At(to, y, 1.6f));
            r.StrokeWidth = unit * 0.09f;
            canvas.DrawLine(p.X, p.Y, q.X, q.Y, r);
        }

        void Chain(float tower, float end, float y)
        {
            Vector2 C(float t)
            {
                var z = 1.5f + 3.0f * (1 - t) * (1 - t);
                return solid.At(tower + (end - tower) * t, y, z);
            }

            using var hang = Brush.Line(Color.Hex("#DCEBFF"), unit * 0.05f);
            for (var t = 0.12f; t < 0.98f; t += 0.11f)
            {
                var a = C(t);
                var b = solid.At(tower + (end - tower) * t, y, 1.32f);
                canvas.DrawLine(a.X, a.Y, b.X, b.Y, hang);
            }

            using var path = Shapes.Build(p =>
            {
                var a = C(0);
                p.MoveTo(a.X, a.Y);
                for (var t = 0.05f; t <= 1.001f; t += 0.05f)
                {
                    a = C(t);
                    p.LineTo(a.X, a.Y);
                }
            });
            using (var l = Brush.Line(Color.Hex("#1F5FB8"), unit * 0.2f))
            {
                canvas.DrawPath(path, l);
            }

            using (var l = Brush.Line(Color.Hex("#6CC0FF"), unit * 0.11f))
            {
                canvas.DrawPath(path, l);
            }
        }

        void Tower(float x)
        {
            solid.Box(x - S - 0.25f, -S - 0.3f, x + S + 0.25f, S + 0.45f, -0.1f, 0.75f, Color.Hex("#B9AFC6"));
            void Front(SKCanvas c, float w, float h, bool sun)
            {
                var (dark, trim, glass) = sun ? (
                    Color.Hex("#A98C62"), Color.Hex("#FFF8E6"), Color.Hex("#5E86CF")) : (Color.Hex("#6E5E93"), Color.Hex("#CDBFE0"), Color.Hex("#44509C"));
                for (var s = 0; s < 3; s++)
                {
                    c.Panel(0, 0.05f + s * 1.36f, w, 0.12f, trim);
                    for (var k = 0; k < 2; k++)
                    {
                        c.Panel(0.3f + k * 0.54f, 0.38f + s * 1.36f, 0.4f, 0.8f, trim, 0.2f);
                        c.Panel(0.37f + k * 0.54f, 0.46f + s * 1.36f, 0.26f, 0.68f, glass, 0.13f);
                    }
                }

                if (!sun)
                {
                    c.Panel(0.3f, h - 1.25f, w - 0.6f, 1.25f, Color.Hex("#3A2F63"), 0.4f);
                }
            }

            solid.Box(x - S, -S, x + S, S, 0.75f, 5.3f, stone, Front);
            solid.Box(x - S - 0.1f, -S - 0.1f, x + S + 0.1f, S + 0.1f, 5.3f, 5.5f, Color.Hex("#FFF6E0"));
            void Turret(float tx, float ty)
            {
                solid.Box(tx - 0.17f, ty - 0.17f, tx + 0.17f, ty + 0.17f, 5.2f, 6.05f, stone);
                solid.Pyramid(tx - 0.23f, ty - 0.23f, tx + 0.23f, ty + 0.23f, 6.05f, 6.95f, roof);
            }

            Turret(x - S, -S);
            solid.Pyramid(x - S + 0.05f, -S + 0.05f, x + S - 0.05f, S - 0.05f, 5.5f, 7.6f, roof, 0.12f);
            solid.Ball(x, 0, 7.75f, 0.13f, Gold);
            Turret(x + S, -S);
            Turret(x - S, S);
            Turret(x + S, S);
        }

        void Walk() => solid.Box(-T + S, -0.4f, T - S, 0.4f, 3.95f, 4.5f, Color.Hex("#F3F7FF"), (c, w, h, sun) =>
        {
            var tone = SolidPainter.Lit(sun, blue);
            using var b = Brush.Line(tone, 0.075f);
            c.Panel(0, 0, w, 0.1f, tone);
            c.Panel(0, h - 0.1f, w, 0.1f, tone);
            for (var x = 0f; x < w - 0.2f; x += 0.42f)
            {
                c.DrawLine(x, 0.05f, x + 0.42f, h - 0.05f, b);
                c.DrawLine(x + 0.42f, 0.05f, x, h - 0.05f, b);
            }
        }, Color.Hex("#BFD9FF"));
        // Abutments on the banks.
        solid.Box(-End - 0.3f, -D - 0.25f, -End + 0.75f, D + 0.25f, 0, 1.32f, stone);
        Chain(-T - S, -End + 0.2f, -D);
        Deck(-End, -T - S);
        Rail(-End, -T - S, D);
        Chain(-T - S, -End + 0.2f, D);
        Tower(-T);
        Deck(-T + S, T - S);
        Rail(-T + S, T - S, D);
        Walk();
        Tower(T);
        Chain(T + S, End, -D);
        Deck(T + S, End + 0.2f);
        Rail(T + S, End, D);
        Chain(T + S, End, D);
    }
}
