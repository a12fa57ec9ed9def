using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The tall clock of the parliament.</summary>
internal static class ClockTower
{
    private static readonly Color Stone = Color.Hex("#EBC98C");
    private static readonly Color Trim = Color.Hex("#FFF0CF");
    private static readonly Color Slate = Color.Hex("#5C6FA8");
    private static readonly Color Gold = Color.Hex("#FFC233");

    public static void Paint(SKCanvas canvas, Vector2 foot, float unit)
    {
        var solid = new SolidPainter(canvas, foot, unit);
        solid.Shadow(-1.3f, -1.3f, 3.4f, 1.9f, 0.25f, 0.5f);
        solid.Box(-1.55f, -1.55f, 1.55f, 1.55f, 0, 0.28f, Color.Hex("#C9BFD8"));
        solid.Box(-1.22f, -1.22f, 1.22f, 1.22f, 0.28f, 1.5f, Stone, (c, w, h, sun) =>
        {
            var dark = sun ? Color.Hex("#B07A45") : Color.Hex("#6A4A78");
            for (var k = 0; k < 3; k++)
            {
                c.Panel(0.28f + k * 0.66f, 0.36f, 0.5f, h, dark, 0.25f);
            }

            c.Panel(0, 0, w, 0.16f, SolidPainter.Lit(sun, Trim));
        });
        // Shaft: three tall bays between pilasters, bands across.
        solid.Box(-1, -1, 1, 1, 1.5f, 6.4f, Stone, (c, w, h, sun) =>
        {
            var (dark, light) = sun ? (Color.Hex("#C48F55"), Trim) : (Color.Hex("#80598A"), SolidPainter.Shaded(Trim));
            for (var k = 0; k < 3; k++)
            {
                for (var s = 0; s < 4; s++)
                {
                    c.Panel(0.26f + k * 0.54f, 0.26f + s * 1.2f, 0.38f, 0.94f, dark, 0.19f);
                    c.Panel(0.35f + k * 0.54f, 0.40f + s * 1.2f, 0.2f, 0.74f, sun ? Color.Hex("#6C86C8") : Color.Hex("#4B4F96"), 0.1f);
                }
            }

            for (var s = 0; s < 4; s++)
            {
                c.Panel(0, s * 1.2f, w, 0.13f, light);
            }

            c.Panel(0, 0, 0.13f, h, light.WithAlpha(0.7f));
            c.Panel(w - 0.13f, 0, 0.13f, h, light.WithAlpha(0.7f));
        });
        solid.Box(-1.22f, -1.22f, 1.22f, 1.22f, 6.4f, 6.62f, Trim);
        solid.Box(-1.12f, -1.12f, 1.12f, 1.12f, 6.62f, 8.8f, Stone, Dial);
        solid.Box(-1.28f, -1.28f, 1.28f, 1.28f, 8.8f, 9.02f, Gold);
        solid.Pyramid(-1.18f, -1.18f, 1.18f, 1.18f, 9.02f, 10.1f, Slate, 0.62f);
        solid.Box(-0.56f, -0.56f, 0.56f, 0.56f, 10.1f, 10.75f, Gold, (c, w, h, sun) =>
        {
            for (var k = 0; k < 3; k++)
            {
                c.Panel(0.14f + k * 0.32f, 0.14f, 0.2f, h, sun ? Color.Hex("#8C5417") : Color.Hex("#5A2F60"), 0.1f);
            }
        });
        solid.Pyramid(-0.68f, -0.68f, 0.68f, 0.68f, 10.75f, 12.9f, Slate);
        solid.Ball(0, 0, 13, 0.15f, Gold);
        foreach (var (x, y) in new[] { (-1.15f, 1.15f), (1.15f, -1.15f), (1.15f, 1.15f) })
        {
            solid.Pyramid(x - 0.16f, y - 0.16f, x + 0.16f, y + 0.16f, 9.02f, 9.85f, Gold);
        }
    }

    /// <summary>Ten past ten, as all clocks that want to please.</summary>
    private static void Dial(SKCanvas c, float w, float h, bool sun)
    {
        var (cx, cy, r) = (w / 2, h / 2, 0.92f);
        c.Panel(0.1f, 0.1f, w - 0.2f, h - 0.2f, sun ? Color.Hex("#A86A2C") : Color.Hex("#6A4378"), 0.12f);
        using (var ring = Brush.Fill(sun ? Gold : Color.Lerp(Gold, Color.Hex("#7A3E8A"), 0.3f)))
        {
            c.DrawCircle(cx, cy, r, ring);
        }

        using (var dial = Brush.Fill(Brush.Around(
            new(cx - 0.2f, cy - 0.3f), 1.3f, (0, Color.White), (1, sun ? Color.Hex("#FFF0C8") : Color.Hex("#CFC4E8")))))
        {
            c.DrawCircle(cx, cy, r * 0.84f, dial);
        }

        using var ink = Brush.Line(Color.Hex("#24316E"), 0.05f);
        for (var k = 0; k < 12; k++)
        {
            var (s, o) = MathF.SinCos(k * MathF.Tau / 12);
            c.DrawLine(cx + s * 0.6f, cy - o * 0.6f, cx + s * 0.69f, cy - o * 0.69f, ink);
        }

        ink.StrokeWidth = 0.11f;
        foreach (var (a, l) in new[] { (-58f, 0.36f), (60f, 0.54f) })
        {
            var (s, o) = MathF.SinCos(a * MathF.PI / 180);
            c.DrawLine(cx, cy, cx + s * l, cy - o * l, ink);
        }
    }
}
