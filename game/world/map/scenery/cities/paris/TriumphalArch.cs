using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The triumphal arch.</summary>
internal static class TriumphalArch
{
    private static readonly Color Trim = Color.Hex("#FFF8E4");

    public static void Paint(SKCanvas canvas, Vector2 foot, float unit)
    {
        var solid = new SolidPainter(canvas, foot, unit);
        Color stone = Color.Hex("#F2D29A");
        Color relief = Color.Hex("#D9A766");
        Color cut = Color.Hex("#B27C4C");
        Color dusk = Color.Hex("#A77F95");
        Color duskCut = Color.Hex("#74527F");
        const float W = 2.15f, D = 1.15f, H = 3.55f;
        solid.Shadow(-W, -D, W + 2.3f, D + 0.7f, 0.22f, 0.5f);
        solid.Box(-W - 0.22f, -D - 0.22f, W + 0.22f, D + 0.22f, 0, 0.22f, Color.Hex("#D5C6CF"), null, Color.Hex("#FFF5E2"));

        // Looking into a passage one sees the jamb that faces us, the floor and the dark of the vault.
        void Passage(SKCanvas c, float x, float y, float w, float h, float depth, bool sun)
        {
            using var hole = ArchwayPainter.Outline(x, y, w, h);
            c.Save();
            c.ClipPath(hole, SKClipOperation.Intersect, true);
            var jamb = sun ? Color.Hex("#9C6F80") : Color.Hex("#C99262");
            using (var p = Brush.Fill(Brush.Down(y, y + h, (0, Color.Hex("#5A3A66")), (0.5f, jamb), (1, jamb.Lighter(0.12f)))))
            {
                c.DrawRect(x, y, w, h, p);
            }

            using var floor = sun ? Shapes.Polygon(
                new(x, y + h), new(x + depth, y + h - depth), new(x + w + 1, y + h - depth), new(x + w + 1, y + h)) : Shapes.Polygon(
                    new(x + w, y + h), new(x + w - depth, y + h - depth), new(x - 1, y + h - depth), new(x - 1, y + h));
            using (var f = Brush.Fill(sun ? Color.Hex("#E9CFA6") : Color.Hex("#C7A4A0")))
            {
                c.DrawPath(floor, f);
            }

            if (sun)
            {
                for (var k = 0; k < 3; k++)
                {
                    c.Panel(
                        x + 0.46f + k * 0.27f, y + 0.42f + k * 0.03f, 0.275f, 1.25f,
                        k == 0 ? Color.Hex("#3565D8") : k == 1 ? Color.Hex("#FFF6F0") : Color.Hex("#EE3A4E"));
                }
            }

            c.Restore();
            using var rim = Brush.Line(sun ? Trim : Color.Hex("#DDC0C8"), 0.09f);
            c.DrawPath(hole, rim);
        }

        solid.Box(-W, -D, W, D, 0.22f, H, stone, (c, w, h, sun) =>
        {
            var (light, mid, dark) = sun ? (Trim, relief, cut) : (Color.Hex("#DDC0C8"), dusk, duskCut);
            c.Panel(0, 0, w, h, sun ? Color.Hex("#FFC47E").WithAlpha(0.22f) : Color.Hex("#FF9C7A").WithAlpha(0.24f));
            if (sun)
            {
                foreach (var x in new[] { 0.2f, w - 1.12f })
                {
                    c.Panel(x, 0.3f, 0.92f, 0.62f, dark, 0.05f);
                    c.Panel(x + 0.06f, 0.36f, 0.8f, 0.5f, mid, 0.04f);
                    // A group of robed figures at each pillar, the middle one with wings.
                    c.Panel(x, 1.2f, 0.92f, 1.72f, dark, 0.06f);
                    c.Panel(x + 0.07f, 1.27f, 0.78f, 1.58f, mid, 0.05f);
                    void Figure(float dx, float dy, float half, Color tone)
                    {
                        using var f = Brush.Fill(tone);
                        c.DrawCircle(x + dx, dy, 0.1f, f);
                        using var robe = Shapes.Build(p =>
                        {
                            p.MoveTo(x + dx - 0.07f, dy + 0.1f);
                            p.QuadTo(x + dx - half * 0.7f, dy + 0.3f, x + dx - half, 2.78f);
                            p.LineTo(x + dx + half, 2.78f);
                            p.QuadTo(x + dx + half * 0.7f, dy + 0.3f, x + dx + 0.07f, dy + 0.1f);
                            p.Close();
                        });
                        c.DrawPath(robe, f);
                    }

                    using (var wing = Brush.Fill(Color.Lerp(mid, light, 0.55f)))
                    {
                        foreach (var side in new[] { -1, 1 })
                        {
                            using var f = Shapes.Polygon(
                                new(x + 0.46f, 1.86f), new(x + 0.46f + side * 0.33f, 1.38f), new(x + 0.46f + side * 0.27f, 1.98f));
                            c.DrawPath(f, wing);
                        }
                    }

                    Figure(0.24f, 2.04f, 0.14f, Color.Lerp(mid, light, 0.62f));
                    Figure(0.68f, 2.04f, 0.14f, Color.Lerp(mid, light, 0.62f));
                    Figure(0.46f, 1.62f, 0.17f, light);
                }

                Passage(c, w / 2 - 0.82f, 0.66f, 1.64f, h - 0.66f, 2 * D, true);
            }
            else
            {
                c.Panel(0.2f, 0.3f, w - 0.4f, 0.62f, dark, 0.05f);
                c.Panel(0.26f, 0.36f, w - 0.52f, 0.5f, mid, 0.04f);
                Passage(c, w / 2 - 0.5f, 1.24f, 1, h - 1.24f, 1.4f, false);
            }

            c.Panel(0, h - 0.16f, w, 0.16f, light.WithAlpha(0.8f));
        });
        solid.Box(-W - 0.16f, -D - 0.16f, W + 0.16f, D + 0.16f, H, H + 0.2f, Trim);
        solid.Box(-W - 0.02f, -D - 0.02f, W + 0.02f, D + 0.02f, H + 0.2f, H + 0.95f, stone, (c, w, h, sun) =>
        {
            var (light, dark) = sun ? (Trim, relief) : (Color.Hex("#DDC0C8"), duskCut);
            var n = (int)(w / 0.46f);
            for (var k = 0; k < n; k++)
            {
                c.Panel(0.08f + k * (w - 0.08f) / n, 0.16f, (w - 0.08f) / n - 0.1f, h - 0.3f, dark, 0.04f);
                using var s = Brush.Fill(light);
                c.DrawCircle(0.03f + (k + 0.5f) * (w - 0.08f) / n, 0.37f, 0.11f, s);
            }
        });
        solid.Box(-W - 0.14f, -D - 0.14f, W + 0.14f, D + 0.14f, H + 0.95f, H + 1.12f, Trim, null, Color.Hex("#FFEFD0"));
        solid.Box(-W + 0.35f, -D + 0.35f, W - 0.35f, D - 0.35f, H + 1.12f, H + 1.3f, stone, null, Color.Hex("#F8E2B8"));
    }
}
