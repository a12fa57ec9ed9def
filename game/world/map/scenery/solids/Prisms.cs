/*
 * Builds solids from plan points and heights, which SolidPainter.At turns into canvas points.
 * Prism raises walls over a plan and closes them with a top, and Canopy spreads cloth gores from a
 * peak to a ring made by Circle. Both draw their faces through Solid and tint them by the
 * direction they look in. Nothing tests depth, so hidden walls are skipped and the rest are
 * painted in order.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Solids over any plan.</summary>
internal static class Prisms
{
    /// <summary>The plan is convex; a wall's light follows from where it looks.</summary>
    public static void Prism(SKCanvas c, SolidPainter solid, Vector2[] plan, float z0, float z1, Color color, Color top, float flare = 1)
    {
        var mid = plan.Aggregate(Vector2.Zero, (a, b) => a + b) / plan.Length;
        // Moves a corner of the top away from the middle: 1 leaves the walls upright, 1.2 widens
        // the top by a fifth.
        Vector2 G(Vector2 v) => mid + (v - mid) * flare;
        for (var k = 0; k < plan.Length; k++)
        {
            var (a, b) = (plan[k], plan[(k + 1) % plan.Length]);
            var n = new Vector2(b.Y - a.Y, a.X - b.X);
            // Turns the normal outwards, so the corners may run either way round. This relies on
            // the middle lying inside the plan.
            if (Vector2.Dot(n, (a + b) / 2 - mid) < 0)
            {
                n = -n;
            }

            // The viewer looks from the side of +x and +y, so walls turned away are left out. Two
            // equal corners in a row give a zero normal and drop out here too, before Tone would
            // divide by its length.
            if (n.X + n.Y <= 0)
            {
                continue;
            }

            var f = Tone(color, n);
            var (a1, b1) = (G(a), G(b));
            Solid(c, f.Lighter(0.06f), f.Darker(0.1f), solid.At(a1.X, a1.Y, z1), solid.At(b1.X, b1.Y, z1), solid.At(b.X, b.Y, z0), solid.At(a.X, a.Y, z0));
        }

        Solid(c, top.Lighter(0.12f), top, [.. plan.Select(G).Select(v => solid.At(v.X, v.Y, z1))]);
    }

    /// <summary>
    /// A wall that looks along +y is fully lit, one along +x fully shaded, and one halfway between
    /// gets an even mix.
    /// </summary>
    private static Color Tone(Color c, Vector2 n) => Color.Lerp(
        SolidPainter.Shaded(c), SolidPainter.Lit(c), Math.Clamp(0.5f + (n.Y - n.X) / n.Length() * 0.5f, 0, 1));

    /// <summary>Cloth in the shade: rosy, never grey.</summary>
    private static Color Cloth(Color c, Vector2 n) => Color.Lerp(
        Color.Lerp(c, Color.Hex("#E0608E"), 0.3f).Darker(0.07f), SolidPainter.Lit(c), Math.Clamp(0.5f + (n.Y - n.X) / n.Length() * 0.5f, 0, 1));

    /// <summary>A face that closes the hairline to its neighbours.</summary>
    public static void Solid(SKCanvas c, Color a, Color b, params Vector2[] k)
    {
        using var f = Shapes.Polygon(k);
        // The extra 0.01 keeps the gradient from having no height when all points lie level. At
        // least one point is needed, as Min throws on an empty array.
        using var p = Brush.Fill(Brush.Down(k.Min(v => v.Y), k.Max(v => v.Y) + 0.01f, (0, a), (1, b)));
        p.Style = SKPaintStyle.StrokeAndFill;
        p.StrokeWidth = 0.7f;
        p.StrokeJoin = SKStrokeJoin.Round;
        c.DrawPath(f, p);
    }

    /// <summary>
    /// Starts at (x + r, y) and turns towards +y; n = 4 gives the right, +y, left and -y points.
    /// </summary>
    public static Vector2[] Circle(float x, float y, float r, int n = 28) => [.. Enumerable.Range(0, n).Select(k =>
    {
        var (s, o) = MathF.SinCos(k * MathF.Tau / n);
        return new Vector2(x + r * o, y + r * s);
    })];

    /// <summary>A striped roof of cloth, with scallops hanging from its rim.</summary>
    public static void Canopy(
        SKCanvas c, SolidPainter solid, float x, float y, float z, float r, float height, Color a, Color b, int gores = 16, float hem = 0.3f)
    {
        var ring = Circle(x, y, r, gores);
        // Gores with the smallest x + y are farthest away and come first, so the near ones cover
        // them.
        foreach (var k in Enumerable.Range(0, gores).OrderBy(k => ring[k].X + ring[k].Y + ring[(k + 1) % gores].X + ring[(k + 1) % gores].Y))
        {
            var (p, q) = (ring[k], ring[(k + 1) % gores]);
            var n = (p + q) / 2 - new Vector2(x, y);
            // Colours alternate by index, so an odd number of gores puts two of colour a side by
            // side where the ring closes.
            var f = Cloth(k % 2 == 0 ? a : b, n);
            if (n.X + n.Y > -0.2f * r && hem > 0)
            {
                var (h0, h1, h2, h3) = (solid.At(p.X, p.Y, z), solid.At(q.X, q.Y, z), solid.At(q.X, q.Y, z - hem), solid.At(p.X, p.Y, z - hem));
                using var scallop = Shapes.Build(s =>
                {
                    s.MoveTo(h0.X, h0.Y);
                    s.LineTo(h1.X, h1.Y);
                    s.LineTo((h1.X + h2.X) / 2, (h1.Y + h2.Y) / 2);
                    // The sides go down half the hem. The control point lies at one and a half
                    // hems, so the middle of the curve hangs just one hem below the rim.
                    s.QuadTo((h2.X + h3.X) / 2, h2.Y + (h3.Y - h2.Y) / 2 + (h2.Y - h1.Y) * 0.5f, (h0.X + h3.X) / 2, (h0.Y + h3.Y) / 2);
                    s.Close();
                });
                using var hp = Brush.Fill(f.Darker(0.12f));
                c.DrawPath(scallop, hp);
            }

            Solid(c, f.Lighter(0.28f), f, solid.At(x, y, z + height), solid.At(p.X, p.Y, z), solid.At(q.X, q.Y, z));
        }
    }
}
