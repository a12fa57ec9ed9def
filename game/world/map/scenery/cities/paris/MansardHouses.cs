using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Cream houses under mansard roofs, around a corner of a street.</summary>
internal static class MansardHouses
{
    private static readonly Color Trim = Color.Hex("#FFF8E4");

    public static void Paint(SKCanvas canvas, Vector2 centre, float unit, int px, int py, Random random, List<Vector2> chimneys)
    {
        var solid = new SolidPainter(canvas, centre, unit);
        var (ox, oy) = (-px / 2f, -py / 2f);
        solid.Shadow(ox, oy, ox + px + 0.45f, oy + py + 0.35f);
        Color[] walls = [Color.Hex("#FBE2AE"), Color.Hex("#F6D398"), Color.Hex("#FFEDC6"), Color.Hex("#F2CB92"), Color.Hex("#FBDDB8")];
        Color[] roofs = [Color.Hex("#7C93C4"), Color.Hex("#6E84B5"), Color.Hex("#8AA0CF")];
        new HouseBlock(
            Color.Hex("#CDBFD0"), Color.Hex("#F3EADF"), 8,
            place => RoundTree.Paint(canvas, place, unit * 1.15f, random.Next(3) > 0 ? Color.Hex("#FFA3C4") : Color.Hex("#3FBF4E")),
            (x, y, row) => House(
                canvas, solid, x + 0.06f, y + 0.06f, 0.88f, Math.Max(2, 3 + random.Next(2) - (row > px ? 1 : 0)), walls[random.Next(5)], roofs[random.Next(3)],
                random, chimneys)).Paint(solid, px, py, random);
    }

    private static void House(
        SKCanvas canvas, SolidPainter solid, float x, float y, float s, int storeys, Color wall, Color roof, Random random,
        List<Vector2> chimneys)
    {
        const float F = 0.34f;
        var top = 0.14f + storeys * F;
        var shop = random.Next(4) switch
        {
            0 => Color.Hex("#4A5F9E"),
            1 => Color.Hex("#3F8F86"),
            2 => Color.Hex("#A8505E"),
            _ => Color.Hex("#8A6250")
        };
        var (seed, awning) = (random.Next(), random.Next(5) switch
        {
            0 => Color.Hex("#F0455A"),
            1 => Color.Hex("#3F8FE0"),
            2 => Color.Hex("#2FA86A"),
            _ => Color.Clear
        });
        solid.Box(x, y, x + s, y + s, 0.08f, top, wall, (c, w, h, sun) =>
        {
            var r = new Random(seed);
            var (frame, glass, warm, iron) = sun ? (
                Color.Hex("#FFFAEC"), Color.Hex("#9CC0EC"), Color.Hex("#FFD98A"), Color.Hex("#94A0C4")) : (
                    Color.Hex("#D8C3CF"), Color.Hex("#5A69B4"), Color.Hex("#E0A36A"), Color.Hex("#443F7A"));
            if (!sun)
            {
                c.Panel(0, 0, w, h, Color.Hex("#FFA37A").WithAlpha(0.26f));
            }

            for (var f = 0; f < storeys; f++)
            {
                var wy = 0.08f + f * F;
                if (f == storeys - 1)
                {
                    c.Panel(0.08f, h - 0.25f, w - 0.16f, 0.25f, SolidPainter.Lit(sun, shop), 0.02f);
                    c.Panel(0.14f, h - 0.2f, 0.25f, 0.14f, sun ? Color.Hex("#FFE9A8") : warm);
                    c.Panel(w - 0.38f, h - 0.2f, 0.22f, 0.14f, sun ? Color.Hex("#FFE9A8") : warm);
                    if (awning.A > 0)
                    {
                        c.Panel(0.03f, h - 0.32f, w - 0.06f, 0.14f, SolidPainter.Lit(sun, awning), 0.02f);
                        c.Panel(0.03f, h - 0.21f, w - 0.06f, 0.035f, frame);
                    }

                    continue;
                }

                for (var k = 0; k < 3; k++)
                {
                    var wx = 0.09f + k * 0.26f;
                    c.Panel(wx + 0.01f, wy - 0.01f, 0.16f, 0.25f, frame);
                    c.Panel(wx + 0.035f, wy + 0.03f, 0.11f, 0.2f, r.Next(4) == 0 ? warm : glass);
                }

                if (f == 0)
                {
                    c.Panel(0.04f, wy + 0.19f, w - 0.08f, 0.06f, iron);
                }
            }
        });
        solid.Box(x - 0.05f, y - 0.05f, x + s + 0.05f, y + s + 0.05f, top, top + 0.06f, Color.Hex("#FFF3DA"));
        // Steep below, flat above, with windows in the slope.
        var (z0, z1, b) = (top + 0.06f, top + 0.4f, 0.14f);
        Vector2 A(float u, float t, bool sun) => sun ? solid.At(x + u * s + (0.5f - u) * 2 * b * t, y + s - b * t, z0 + (z1 - z0) * t) : solid.At(
            x + s - b * t, y + s - u * s - (0.5f - u) * 2 * b * t, z0 + (z1 - z0) * t);
        foreach (var sun in new[] { true, false })
        {
            var tone = sun ? SolidPainter.Lit(roof) : SolidPainter.Shaded(roof);
            Prisms.Solid(canvas, tone.Lighter(0.16f), tone, A(0, 1, sun), A(1, 1, sun), A(1, 0, sun), A(0, 0, sun));
            foreach (var u in new[] { 0.2f, 0.6f })
            {
                Prisms.Solid(
                    canvas, sun ? Trim : Color.Hex("#CDBBD2"), sun ? Trim : Color.Hex("#CDBBD2"), A(u, 0.86f, sun), A(u + 0.22f, 0.86f, sun),
                    A(u + 0.22f, 0.12f, sun), A(u, 0.12f, sun));
                var g = sun ? Color.Hex("#5F86CC") : Color.Hex("#4A549E");
                solid.Face(g, g, A(u + 0.05f, 0.7f, sun), A(u + 0.17f, 0.7f, sun), A(u + 0.17f, 0.14f, sun), A(u + 0.05f, 0.14f, sun));
            }
        }

        var lid = roof.Lighter(0.3f);
        solid.Flat(lid.Lighter(0.15f), lid, x + b, y + b, x + s - b, y + s - b, z1);
        if (random.Next(2) == 0)
        {
            solid.Box(x + 0.22f, y + 0.2f, x + 0.36f, y + 0.56f, z1, z1 + 0.24f, Color.Hex("#EBCBA0"), null, Color.Hex("#D2694A"));
            chimneys.Add(solid.At(x + 0.3f, y + 0.36f, z1 + 0.3f));
        }
    }
}
