/*
 * Paints a paved court with basins, one large glass pyramid between two small ones, and a doorway.
 * Everything stands at height Z, the top of the court's slab. Glass works out a pyramid's corners
 * and calls Side for the two faces that can be seen, the shaded one first. The order of the calls
 * in Paint is the only thing that settles overlaps, so the doorway must follow the large pyramid
 * it leans against.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A pyramid of glass in a court.</summary>
internal static class GlassPyramid
{
    public static void Paint(SKCanvas canvas, Vector2 foot, float unit)
    {
        var solid = new SolidPainter(canvas, foot, unit);
        const float Z = 0.16f;
        solid.Shadow(-3.2f, -3.2f, 3.7f, 3.6f, 0.2f, 0.35f);
        solid.Box(-3.3f, -3.3f, 3.3f, 3.3f, 0, Z, Color.Hex("#CFC3D6"), null, Color.Hex("#F6ECDD"));
        using (var seam = Brush.Line(Color.Hex("#DCCDC4"), unit * 0.045f))
        {
            for (var k = -3; k <= 3; k++)
            {
                var (a, b, c, d) = (solid.At(k, -3.3f, Z), solid.At(k, 3.3f, Z), solid.At(-3.3f, k, Z), solid.At(3.3f, k, Z));
                canvas.DrawLine(a.X, a.Y, b.X, b.Y, seam);
                canvas.DrawLine(c.X, c.Y, d.X, d.Y, seam);
            }
        }

        // Basins of water at its feet.
        foreach (var k in new[] {
            new[] { new Vector2(-2.5f, 2.5f), new(-0.85f, 2.5f), new(-0.85f, 3.05f), new(-2.5f, 3.05f) },
            [new(0.85f, 2.5f), new(3.05f, 2.5f), new(3.05f, 3.05f), new(0.85f, 3.05f)],
            [new(2.5f, -1.9f), new(3.05f, -1.9f), new(3.05f, 2.1f), new(2.5f, 2.1f)]
        })
        {
            var q = k.Select(v => solid.At(v.X, v.Y, Z)).ToArray();
            solid.Face(Color.Hex("#8FE2FF"), Color.Hex("#3DA8EC"), q);
            using var f = Shapes.Polygon(q);
            using var rim = Brush.Line(Color.White, unit * 0.08f);
            canvas.DrawPath(f, rim);
        }

        void Glass(float x, float y, float half, float height, int cells)
        {
            Vector2 top = solid.At(x, y, Z + height);
            // The back corner is left out, as both faces that meet there are turned away from the
            // viewer.
            Vector2 left = solid.At(x - half, y + half, Z);
            Vector2 front = solid.At(x + half, y + half, Z);
            Vector2 right = solid.At(x + half, y - half, Z);
            using (var s = Brush.Soft(Color.Hex("#3A4C9A").WithAlpha(0.4f), unit * 0.16f))
            {
                using var f = Shapes.Polygon(
                    solid.At(x - half, y - half, Z), solid.At(x + half * 1.5f, y - half * 0.5f, Z),
                    solid.At(x + half * 1.5f, y + half * 1.15f, Z), solid.At(x - half, y + half, Z));
                canvas.DrawPath(f, s);
            }

            void Side(Vector2 a, Vector2 b, Color high, Color mid, Color low, Color line, bool sun)
            {
                using var f = Shapes.Polygon(top, a, b);
                using (var p = Brush.Fill(Brush.Along(top, (a + b) / 2, (0, high), (0.5f, mid), (1, low))))
                {
                    canvas.DrawPath(f, p);
                }

                canvas.Save();
                // Bands and lattice are confined to the triangle, because the bands are drawn as
                // slanted strips that run past its edges.
                canvas.ClipPath(f, SKClipOperation.Intersect, true);
                if (sun)
                {
                    // The sky lies in the glass as two slanting bands.
                    foreach (var (t, w) in new[] { (0.16f, 0.2f), (0.46f, 0.08f) })
                    {
                        using var g = Brush.Fill(Color.White.WithAlpha(0.42f));
                        Vector2 Q(float v) => a + (b - a) * v;
                        // Each strip stands on the base edge from t to t + w; its upper end is
                        // moved 0.45 of the edge along and raised by the height of the tip.
                        using var band = Shapes.Polygon(
                            Q(t), Q(t + w), Q(t + w + 0.45f) + new Vector2(0, top.Y - a.Y), Q(t + 0.45f) + new Vector2(0, top.Y - a.Y));
                        canvas.DrawPath(band, g);
                    }
                }

                using var l = Brush.Line(line, unit * 0.05f);
                for (var k = 1; k < cells; k++)
                {
                    // Without the cast the division would be between whole numbers and give 0 for
                    // each k.
                    var t = k / (float)cells;
                    // From p on the base one line runs parallel to the edge from a to the tip, the
                    // other parallel to the edge from b, which together make diamonds. With 7
                    // cells there are 6 such points, the first at 1/7.
                    var (p, q, r) = (a + (b - a) * t, Vector2.Lerp(a, top, t), Vector2.Lerp(b, top, 1 - t));
                    canvas.DrawLine(p.X, p.Y, r.X, r.Y, l);
                    canvas.DrawLine(p.X, p.Y, q.X, q.Y, l);
                }

                canvas.Restore();
                // The outline waits until the clip is gone, or its outer half would be cut off.
                using var e = Brush.Line(Color.White, unit * 0.09f);
                canvas.DrawPath(f, e);
            }

            Side(front, right, Color.Hex("#6FB0F0"), Color.Hex("#4C7FDB"), Color.Hex("#5B62C4"), Color.Hex("#BFD8FF").WithAlpha(0.75f), false);
            Side(left, front, Color.Hex("#E6FBFF"), Color.Hex("#8FDDFF"), Color.Hex("#49B4F2"), Color.White.WithAlpha(0.9f), true);
        }

        Glass(-2.7f, 2.72f, 0.42f, 0.66f, 3);
        Glass(0, 0, 2.25f, 3.15f, 7);
        Glass(2.72f, -2.65f, 0.42f, 0.66f, 3);
        // The way in.
        solid.Box(-0.4f, 1.8f, 0.4f, 2.4f, Z, Z + 0.72f, Color.Hex("#BFEFFF"), (c, w, h, sun) =>
        {
            // Only the sunlit face gets the dark opening: it is 0.8 wide, and 0.14 off each side
            // leaves 0.52.
            if (sun)
            {
                c.Panel(0.14f, 0.16f, w - 0.28f, h, Color.Hex("#2F5FB8"), 0.04f);
            }
        }, Color.White);
    }
}
