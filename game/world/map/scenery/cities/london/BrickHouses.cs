using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Terraced houses of brick around a corner of a street.</summary>
internal static class BrickHouses
{
    public static void Paint(SKCanvas canvas, Vector2 centre, float unit, int px, int py, Random random, List<Vector2> chimneys)
    {
        var solid = new SolidPainter(canvas, centre, unit);
        var (ox, oy) = (-px / 2f, -py / 2f);
        solid.Shadow(ox, oy, ox + px + 0.45f, oy + py + 0.35f);
        Color[] walls = [Color.Hex("#C75B4E"), Color.Hex("#B9483F"), Color.Hex("#A94A44"), Color.Hex("#D98A5B"), Color.Hex("#E7DDD3")];
        Color[] roofs = [Color.Hex("#5F6784"), Color.Hex("#707A99"), Color.Hex("#8A5A58")];
        new HouseBlock(
            Color.Hex("#C4BCD6"), Color.Hex("#E6E1EE"), 8, place => RoundTree.Paint(canvas, place, unit * 1.15f, Color.Hex("#3FBF4E")),
            (x, y, row) => House(
                solid, x + 0.07f, y + 0.07f, 0.86f, Math.Max(2, 2 + random.Next(3) - (row > px ? 1 : 0)), walls[random.Next(5)], roofs[random.Next(3)], random,
                chimneys)).Paint(solid, px, py, random);
    }

    private static void House(SolidPainter solid, float x, float y, float s, int storeys, Color wall, Color roof, Random random, List<Vector2> chimneys)
    {
        var top = 0.12f + storeys * 0.37f;
        var seed = random.Next();
        solid.Box(x, y, x + s, y + s, 0.08f, top, wall, (c, w, h, sun) =>
        {
            var r = new Random(seed);
            var (frame, glass, warm) = sun ? (
                Color.Hex("#FFF8EA"), Color.Hex("#A9DCFF"), Color.Hex("#FFE08A")) : (Color.Hex("#BDAFD4"), Color.Hex("#6E86CC"), Color.Hex("#E0A36A"));
            for (var f = 0; f < storeys; f++)
            {
                for (var k = 0; k < 2; k++)
                {
                    var (wx, wy) = (0.13f + k * 0.36f, 0.09f + f * 0.37f);
                    if (f == storeys - 1 && k == 1)
                    {
                        c.Panel(wx + 0.02f, h - 0.27f, 0.2f, 0.27f, sun ? Color.Hex("#2F5FB8") : Color.Hex("#2C3C86"), 0.03f);
                        continue;
                    }

                    c.Panel(wx, wy, 0.24f, 0.23f, frame);
                    c.Panel(wx + 0.035f, wy + 0.035f, 0.17f, 0.16f, r.Next(3) == 0 ? warm : glass);
                }
            }

            c.Panel(0, 0, w, 0.045f, frame);
        });
        solid.Pyramid(x - 0.05f, y - 0.05f, x + s + 0.05f, y + s + 0.05f, top, top + 0.36f, roof, 0.1f);
        if (random.Next(2) == 0)
        {
            solid.Box(x + 0.5f, y + 0.1f, x + 0.66f, y + 0.26f, top + 0.15f, top + 0.55f, Color.Hex("#A8503F"));
            chimneys.Add(solid.At(x + 0.58f, y + 0.18f, top + 0.6f));
        }
    }
}
