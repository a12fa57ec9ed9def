using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Ochre houses under red tiles, around a yard.</summary>
internal static class TiledHouses
{
    public static void Paint(SKCanvas canvas, Vector2 centre, float unit, int px, int py, Random random, List<Vector2> chimneys)
    {
        var solid = SolidPainter.InEvening(canvas, centre, unit);
        var (ox, oy) = (-px / 2f, -py / 2f);
        solid.Shadow(ox, oy, ox + px + 0.5f, oy + py + 0.38f, 0.14f, 0.5f);
        Color[] walls = [Color.Hex("#F7BE6C"), Color.Hex("#EFA257"), Color.Hex("#FBDDA2"), Color.Hex("#EC8C62"), Color.Hex("#F4AE84")];
        Color[] roofs = [Color.Hex("#D9623A"), Color.Hex("#CB5431"), Color.Hex("#E67B48")];
        new HouseBlock(
            Color.Hex("#D2AA86"), Color.Hex("#FFF0D4"), 7, place => Cypress.Paint(canvas, place, unit * 1.5f),
            (x, y, row) => House(
                canvas, solid, x + 0.06f, y + 0.06f, 0.88f, Math.Max(1, 1 + random.Next(3) + (row < px - 1 ? 1 : 0) - (row > px ? 1 : 0)),
                walls[random.Next(5)], roofs[random.Next(3)], random, chimneys)).Paint(solid, px, py, random);
    }

    private static void House(
        SKCanvas canvas, SolidPainter solid, float x, float y, float s, int storeys, Color wall, Color roof, Random random,
        List<Vector2> chimneys)
    {
        var top = 0.14f + storeys * 0.4f;
        var (seed, green) = (random.Next(), random.Next(3) > 0);
        solid.Box(x, y, x + s, y + s, 0.08f, top, wall, (c, w, h, sun) =>
        {
            var r = new Random(seed);
            var shutter = green ? (sun ? Color.Hex("#3F9A6B") : Color.Hex("#33607F")) : sun ? Color.Hex("#B5533A") : Color.Hex("#7A3A62");
            var (frame, glass, warm) = sun ? (
                Color.Hex("#FFF8E4"), Color.Hex("#7FB6E6"), Color.Hex("#FFE08A")) : (Color.Hex("#D9B4BE"), Color.Hex("#5E6CB4"), Color.Hex("#FFC56A"));
            for (var f = 0; f < storeys; f++)
            {
                for (var k = 0; k < 2; k++)
                {
                    var (wx, wy) = (0.16f + k * 0.38f, 0.12f + f * 0.4f);
                    if (f == storeys - 1 && k == 1)
                    {
                        c.Panel(wx - 0.02f, h - 0.29f, 0.23f, 0.29f, frame, 0.11f);
                        c.Panel(wx + 0.01f, h - 0.26f, 0.17f, 0.26f, sun ? Color.Hex("#8C4A2E") : Color.Hex("#5A2F60"), 0.08f);
                        continue;
                    }

                    c.Panel(wx - 0.06f, wy, 0.3f, 0.22f, shutter, 0.015f);
                    c.Panel(wx + 0.01f, wy - 0.01f, 0.16f, 0.24f, frame);
                    c.Panel(wx + 0.03f, wy + 0.02f, 0.12f, 0.19f, r.Next(3) == 0 ? warm : glass);
                }
            }

            c.Panel(0, 0, w, 0.05f, frame);
        });
        var (e, z) = (0.07f, top + 0.32f);
        solid.Pyramid(x - e, y - e, x + s + e, y + s + e, top, z, roof, 0.12f);
        // Tiles, down both sides.
        using var tiles = Brush.Line(Color.Hex("#8E2F2A").WithAlpha(0.36f), solid.Unit * 0.028f);
        var (mx, my) = (x + s / 2, y + s / 2);
        for (var k = -3; k <= 3; k++)
        {
            var t = k / 3.6f;
            var (a, b) = (solid.At(mx + t * 0.12f, my + 0.12f, z), solid.At(mx + t * (s / 2 + e), y + s + e, top));
            canvas.DrawLine(a.X, a.Y, b.X, b.Y, tiles);
            (a, b) = (solid.At(mx + 0.12f, my + t * 0.12f, z), solid.At(x + s + e, my + t * (s / 2 + e), top));
            canvas.DrawLine(a.X, a.Y, b.X, b.Y, tiles);
        }

        if (random.Next(3) == 0)
        {
            solid.Box(x + 0.5f, y + 0.12f, x + 0.66f, y + 0.28f, top + 0.12f, top + 0.46f, Color.Hex("#E59A62"));
        }
    }
}
