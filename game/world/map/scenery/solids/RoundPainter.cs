/*
 * Turns round shapes into flat pieces on the canvas, working from an angle to a ground point, to a
 * canvas point, to a tone. On gives the ground point, SolidPainter.At projects it, and Tone mixes
 * the colour for the way a piece faces. Wall and Rim step through the same bays from left to
 * right, so one height function can serve both and keep a broken wall and its top in line. Later
 * pieces cover earlier ones and nothing is sorted, so the order of calls decides what lies in
 * front.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>
/// Round things among the houses: walls of flat bays, each lit by the way it faces. Angles run from the right (0) over the
/// front (a quarter) to the left.
/// </summary>
internal static class RoundPainter
{
    /// <summary>
    /// Turns the ellipse by an eighth so that a runs across the canvas and b in depth. Through At,
    /// a point lands 1.2247 * a * cos to the right and 0.7071 * b * sin down, in units; at a
    /// quarter turn it is straight below the middle.
    /// </summary>
    public static Vector2 On(float angle, float a, float b)
    {
        var (s, c) = MathF.SinCos(angle);
        return new((a * c + b * s) * 0.7071f, (b * s - a * c) * 0.7071f);
    }

    public static Color Tone(SolidPainter solid, Color color, float angle)
    {
        // The left (cos -1) gives 1.16, clamped to 1 and fully lit; the front gives 0.5; the right
        // gives -0.16, clamped to 0 and fully shaded. The cubic on the next line eases both ends,
        // so no edge shows where the clamp sets in.
        var k = Math.Clamp(0.5f - MathF.Cos(angle) * 0.66f, 0, 1);
        return Color.Lerp(solid.Shade(color), SolidPainter.Lit(color), k * k * (3 - 2 * k));
    }

    /// <summary>The half that shows: from outside the near one, from inside the far one.</summary>
    /// <param name="draw">Gets each bay's canvas, width, height, light (0 to 1) and number.</param>
    /// <param name="top">Breaks the wall off at a height.</param>
    public static void Wall(
        SKCanvas canvas, SolidPainter solid, Vector2 m, float a, float b, float z0, float z1, int bays, Color color, Action<SKCanvas, float,
        float, float, int>? draw = null, bool inside = false, Func<float, float>? top = null)
    {
        // Counts the bays of the full round but paints half: 12 bays give 6 of 30 degrees. An odd
        // number rounds down and stops short of the right end.
        for (var k = 0; k < bays / 2; k++)
        {
            // Both ways start at the left. Outside, the angle falls from pi over the front to 0;
            // inside, it rises over the back to a full turn.
            var step = MathF.Tau / bays * (inside ? 1 : -1);
            var (from, to) = (MathF.PI + k * step, MathF.PI + (k + 1) * step);
            var (p, q) = (m + On(from, a, b), m + On(to, a, b));
            // What is missing from the top of this bay, as top returns a height on the z scale and
            // not a length. With z1 = 3 and a top of 2.2, 0.8 is cut away; a bay with nothing left
            // is skipped.
            var h0 = z1 - (top?.Invoke((from + to) / 2) ?? z1);
            var (l, r, w, h) = (solid.At(p.X, p.Y, z1), solid.At(q.X, q.Y, z1), Vector2.Distance(p, q), z1 - z0);
            if (h0 >= h)
            {
                continue;
            }

            canvas.Save();
            // Maps the bay's flat canvas onto its slanted place: x from 0 to w runs from l to r, y
            // from 0 to h runs straight down from z1 to z0. It divides by w, so a bay must have
            // some width.
            var matrix = new SKMatrix((r.X - l.X) / w, 0, l.X, (r.Y - l.Y) / w, solid.Unit, l.Y, 0, 0, 1);
            canvas.Concat(in matrix);
            if (top != null)
            {
                // Clips instead of shortening the bay, so the gradient and whatever draw paints
                // keep their heights beside bays that are broken off elsewhere.
                canvas.ClipRect(new(-0.01f, h0 - 0.03f, w + 0.03f, h + 0.02f), SKClipOperation.Intersect, true);
            }

            // A far bay seen from inside shows its back, half a turn from its place on the round.
            // So the left end is bright outside and dark inside.
            var facing = (from + to) / 2 + (inside ? MathF.PI : 0);
            var tone = Tone(solid, color, facing);
            using (var f = Brush.Fill(Brush.Down(0, h, (0, tone.Lighter(0.1f)), (1, tone.Darker(0.12f)))))
            {
                // Reaches a little past the bay, so no gap shows at the joint; the next bay then
                // covers the surplus on the right.
                canvas.DrawRect(-0.005f, -0.03f, w + 0.04f, h + 0.04f, f);
            }

            draw?.Invoke(canvas, w, h, Math.Clamp(0.5f - MathF.Cos(facing) * 0.66f, 0, 1), k);
            canvas.Restore();
        }
    }

    /// <summary>The top of a thick wall, and its cut where the next bay is lower.</summary>
    public static void Rim(
        SolidPainter solid, Vector2 m, float a, float b, float thick, int bays, Color color, bool far, Func<float, float> top, float least = 0)
    {
        for (var k = 0; k < bays / 2; k++)
        {
            var step = MathF.Tau / bays * (far ? 1 : -1);
            var (from, to) = (MathF.PI + k * step, MathF.PI + (k + 1) * step);
            // Samples the middle of this bay and of the next, as Wall does. On the last bay the
            // second sample lies half a bay past the end, so top must accept that angle too.
            var (h, next) = (top(from + step / 2), Math.Max(least, top(to + step / 2)));
            if (h <= least)
            {
                continue;
            }

            // A point on the wall's crown at angle t, drawn in from the outer edge by less on both
            // radii.
            Vector2 P(float t, float less, float z)
            {
                var g = m + On(t, a - less, b - less);
                return solid.At(g.X, g.Y, z);
            }

            // On the near side a cut left of the front turns towards the viewer, and one right of
            // it turns away and is left out.
            if (next < h && (far || MathF.Cos(to) < 0))
            {
                var cut = solid.Shade(color).Darker(0.06f);
                solid.Face(cut.Lighter(0.14f), cut, P(to, 0, h), P(to, thick, h), P(to, thick, next), P(to, 0, next));
            }

            // Runs 4% of a bay too far, so that the joint with the next piece stays closed.
            solid.Face(color.Lighter(0.2f), color, P(from, 0, h), P(to + step * 0.04f, 0, h), P(to + step * 0.04f, thick, h), P(from, thick, h));
        }
    }

    /// <summary>
    /// The box around a flat ellipse as the canvas shows it, with the factors that On and At give
    /// together. Radii of 1 at unit 10 make it about 24.5 wide and 14.1 high.
    /// </summary>
    public static SKRect Oval(SolidPainter solid, float x, float y, float z, float a, float b)
    {
        var (p, w, h) = (solid.At(x, y, z), a * 1.2247f * solid.Unit, b * 0.7071f * solid.Unit);
        return new(p.X - w, p.Y - h, p.X + w, p.Y + h);
    }

    public static void Disc(SKCanvas canvas, SolidPainter solid, float x, float y, float z, float a, float b, Color high, Color low)
    {
        var o = Oval(solid, x, y, z, a, b);
        using var f = Brush.Fill(Brush.Along(new(o.Left, o.Top), new(o.Right, o.Bottom), (0, high), (1, low)));
        canvas.DrawOval(o, f);
    }

    /// <summary>A dome: its slices make one outline, which one light rounds; ribs run over it.</summary>
    public static void Dome(SKCanvas canvas, SolidPainter solid, Vector2 m, float radius, float z, float height, Color color, Color rib, int ribs)
    {
        using var shape = Shapes.Build(b =>
        {
            // Stacks 41 level ovals from the foot to the pole, a quarter turn in all. The least
            // radius of 0.02 keeps the last one from shrinking to nothing.
            for (var t = 0; t <= 40; t++)
            {
                var (s, c) = MathF.SinCos(t * MathF.PI / 80);
                b.AddOval(Oval(solid, m.X, m.Y, z + height * s, Math.Max(0.02f, radius * c), Math.Max(0.02f, radius * c)));
            }
        });
        var middle = solid.At(m.X, m.Y, z + height * 0.4f);
        var r = radius * 1.2247f * solid.Unit;
        using (var f = Brush.Fill(Brush.Around(
            middle - new Vector2(0.42f, 0.4f) * r, r * 1.75f, (0, color.Lighter(0.62f)), (0.4f, color), (1, solid.Shade(color).Darker(0.12f)))))
        {
            canvas.DrawPath(shape, f);
        }

        // Draws ribs + 1 lines, spread over the near half and clear of its ends: 4 gives 18, 54,
        // 90, 126 and 162 degrees. Below 0 there are none.
        for (var k = 0; k <= ribs; k++)
        {
            var angle = MathF.PI * (k + 0.5f) / (ribs + 1);
            using var line = Shapes.Build(b =>
            {
                for (var t = 0; t <= 14; t++)
                {
                    var (s, c) = MathF.SinCos(t * MathF.PI / 28);
                    var g = m + On(angle, radius * c, radius * c);
                    var p = solid.At(g.X, g.Y, z + height * s);
                    if (t == 0)
                    {
                        b.MoveTo(p.X, p.Y);
                    }
                    else
                    {
                        b.LineTo(p.X, p.Y);
                    }
                }
            });
            using var l = Brush.Line(Tone(solid, rib, angle), solid.Unit * radius * 0.06f);
            canvas.DrawPath(line, l);
        }
    }

    public static void Column(SKCanvas canvas, SolidPainter solid, float x, float y, float z0, float z1, float r, Color stone, bool whole = true)
    {
        var (a, b, w) = (solid.At(x, y, z0), solid.At(x, y, z1), r * 1.2247f * solid.Unit);
        // Half the height of the shaft's round foot, 0.7071 / 1.2247 of its half width. That is
        // about 0.707 * r in units, almost the 0.7 * r of the base block, so the shaft's sides
        // start level with the middle of the block's top.
        var e = w * 0.577f;
        solid.Box(x - r * 1.25f, y - r * 1.25f, x + r * 1.25f, y + r * 1.25f, z0, z0 + r * 0.7f, stone);
        using (var shaft = Shapes.Build(p =>
        {
            p.MoveTo(a.X - w, a.Y - e);
            p.LineTo(b.X - w * 0.86f, b.Y);
            p.LineTo(b.X + w * 0.86f, b.Y);
            p.LineTo(a.X + w, a.Y - e);
            p.QuadTo(a.X, a.Y + e * 0.6f, a.X - w, a.Y - e);
            p.Close();
        }))
        {
            using var f = Brush.Fill(Brush.Along(
                new(a.X - w, 0), new(a.X + w, 0), (0, SolidPainter.Lit(stone)), (0.3f, SolidPainter.Lit(stone).Lighter(0.4f)), (0.62f, stone),
                (1, solid.Shade(stone).Darker(0.1f))));
            canvas.DrawPath(shaft, f);
            // The least width of 0.7 keeps the grooves visible on small columns.
            using var flute = Brush.Line(Color.Hex("#8A5A6A").WithAlpha(0.35f), Math.Max(0.7f, w * 0.12f));
            foreach (var k in new[] { -0.42f, 0.05f, 0.5f })
            {
                canvas.DrawLine(a.X + k * w, a.Y - e * 0.8f, b.X + k * w * 0.86f, b.Y + 1, flute);
            }
        }

        if (whole)
        {
            // The capital overlaps the shaft's end and rises 0.7 * r above z1, so a whole column
            // is taller than z1 says.
            solid.Box(x - r * 1.3f, y - r * 1.3f, x + r * 1.3f, y + r * 1.3f, z1 - r * 0.2f, z1 + r * 0.7f, stone.Lighter(0.3f));
            return;
        }

        using var broken = Shapes.Polygon(
            new(b.X - w * 0.86f, b.Y + e * 0.2f), new(b.X - w * 0.3f, b.Y - e * 1.5f), new(b.X + w * 0.2f, b.Y - e * 0.5f),
            new(b.X + w * 0.86f, b.Y - e * 1.1f), new(b.X + w * 0.86f, b.Y + e * 0.5f), new(b.X, b.Y + e));
        using var light = Brush.Fill(stone.Lighter(0.55f));
        canvas.DrawPath(broken, light);
    }
}
