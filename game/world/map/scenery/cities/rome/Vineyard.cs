using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Rows of vines.</summary>
internal static class Vineyard
{
    public static void Paint(SKCanvas canvas, Vector2 foot, float unit, int rows, float length, int seed)
    {
        var solid = SolidPainter.InEvening(canvas, foot, unit);
        var random = new Random(seed);
        var (x, y) = (length / 2, rows * 0.55f);
        solid.Flat(Color.Hex("#EDB268"), Color.Hex("#CF8A48"), -x - 0.35f, -y - 0.25f, x + 0.35f, y + 0.15f);
        Color[] leaves = [Color.Hex("#4E9A3A"), Color.Hex("#6DB43C"), Color.Hex("#8CC84A"), Color.Hex("#3F8A40")];
        void Dot(Vector2 p, float r, Color color)
        {
            using var f = Brush.Fill(color);
            canvas.DrawCircle(p.X, p.Y, r * unit, f);
        }

        for (var r = 0; r < rows; r++)
        {
            var at = -y + 0.45f + r * 1.1f;
            using (var s = Brush.SoftLine(Color.Hex("#7A3A1C").WithAlpha(0.55f), unit * 0.42f, unit * 0.08f))
            {
                var (a, b) = (solid.At(-x + 0.25f, at + 0.3f), solid.At(x + 0.2f, at + 0.3f));
                canvas.DrawLine(a.X, a.Y, b.X, b.Y, s);
            }

            using (var body = Brush.Line(Color.Hex("#2F7440"), unit * 0.46f))
            {
                var (a, b) = (solid.At(-x + 0.1f, at, 0.38f), solid.At(x - 0.1f, at, 0.38f));
                canvas.DrawLine(a.X, a.Y, b.X, b.Y, body);
            }

            for (var p = -x; p <= x; p += 0.13f)
            {
                var up = random.NextSingle();
                Dot(
                    solid.At(p, at, 0.28f + up * 0.42f), 0.12f + random.NextSingle() * 0.07f,
                    Color.Lerp(leaves[random.Next(4)], Color.Hex("#C6E86A"), up * up * 0.55f));
            }

            for (var p = -x + 0.3f + random.NextSingle() * 0.4f; p < x; p += 0.75f + random.NextSingle() * 0.3f)
            {
                var q = solid.At(p, at + 0.16f, 0.42f);
                foreach (var (dx, dy) in new[] { (-0.13f, 0f), (0, 0), (0.13f, 0), (-0.065f, 0.11f), (0.065f, 0.11f), (0, 0.22f) })
                {
                    Dot(q + new Vector2(dx, dy) * unit, 0.085f, Color.Hex("#7A2FB4"));
                    Dot(q + new Vector2(dx - 0.02f, dy - 0.025f) * unit, 0.042f, Color.Hex("#C88CF0"));
                }
            }

            foreach (var end in new[] { -x - 0.1f, x + 0.1f })
            {
                using var post = Brush.Line(Color.Hex("#9A5A34"), unit * 0.1f);
                var (a, b) = (solid.At(end, at), solid.At(end, at, 0.85f));
                canvas.DrawLine(a.X, a.Y, b.X, b.Y, post);
            }
        }
    }
}
