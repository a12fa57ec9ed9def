/*
 * Paints a lattice tower with four legs, arches, two galleries, a shaft and a flag. Waist gives
 * half the tower's width at a height, in three curved pieces that change at 3.4 and 6.6, and legs,
 * arches and shaft all take their outline from it. Lattice paints one face from a function that
 * maps a fraction across and a height to a canvas point; Legs calls it for two faces of each leg.
 * Nothing sorts by depth, so the order of the calls at the end of Paint decides what covers what.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The iron tower.</summary>
internal static class IronTower
{
    private static readonly Color Gold = Color.Hex("#FFC233");

    /// <summary>Half its width at a height, from 0 to 16.6.</summary>
    private static float Waist(float z) => z < 3.4f ? 2.3f - 0.95f * MathF.Pow(z / 3.4f, 0.8f) : z < 6.6f ? 1.3f - 0.5f * MathF.Pow((z - 3.4f) / 3.2f, 0.85f) : 0.1f + 0.66f * MathF.Pow(
        1 - (z - 6.6f) / 8.6f, 1.55f);

    public static void Paint(SKCanvas canvas, Vector2 foot, float unit)
    {
        var solid = new SolidPainter(canvas, foot, unit);
        var iron = Color.Hex("#C98A55");
        Color lit = Color.Hex("#F4B877");
        Color beam = Color.Hex("#FFE9BC");
        Color deep = Color.Hex("#BA7242");
        Color dusk = Color.Hex("#8A5570");
        Color duskBeam = Color.Hex("#D3A0A4");
        Color duskDeep = Color.Hex("#603B66");

        // A long soft shadow, then the square it stands on.
        using (var s = Brush.Soft(Color.Hex("#0F5A32").WithAlpha(0.42f), unit * 0.3f))
        {
            using var f = Shapes.Polygon(solid.At(-1.2f, -2), solid.At(6.6f, -0.7f), solid.At(6.6f, 0.5f), solid.At(2, 3));
            canvas.DrawPath(f, s);
        }

        solid.Box(-2.8f, -2.8f, 2.8f, 2.8f, 0, 0.14f, Color.Hex("#D8C3A8"), null, Color.Hex("#FBEFD6"));
        // The lawn goes on top of the base at 0.14, then two paths over it that cross in the
        // middle.
        solid.Flat(Color.Hex("#8FDA6E"), Color.Hex("#5FC35C"), -1.5f, -1.5f, 1.5f, 1.5f, 0.14f);
        solid.Flat(Color.Hex("#FBEFD6"), Color.Hex("#F3E2C2"), -0.32f, -1.5f, 0.32f, 1.5f, 0.14f);
        solid.Flat(Color.Hex("#FBEFD6"), Color.Hex("#F3E2C2"), -1.5f, -0.32f, 1.5f, 0.32f, 0.14f);

        // One face of a leaning leg between two heights: x runs from a to b, y is the plane's distance.
        void Lattice(Func<float, float, Vector2> at, float z0, float z1, float step, bool sun, float frame)
        {
            var (f0, f1, line) = sun ? (lit, deep, beam) : (dusk, duskDeep, duskBeam);
            List<Vector2> left = [], right = [];
            // Thirteen samples per edge let the face follow the curve of Waist; two end points
            // would give straight legs.
            for (var k = 0; k <= 12; k++)
            {
                var z = z0 + (z1 - z0) * k / 12;
                left.Add(at(0, z));
                right.Add(at(1, z));
            }

            // The outline must run up the left edge and down the right one, or it would cross
            // itself. The list is then turned back, since the edge lines below use it too.
            right.Reverse();
            Prisms.Solid(canvas, Color.Lerp(f0, f1, 0.25f), Color.Lerp(f0, f1, 0.8f), [.. left, .. right]);
            right.Reverse();
            using var thin = Brush.Line(line.WithAlpha(0.88f), unit * frame * 0.55f);
            // Each cell is as high as it is wide, so they shrink towards the top.
            for (float a = z0, b; a < z1 - 0.02f; a = b)
            {
                // The width is measured on the canvas and divided by unit. The step is a lower
                // limit that keeps cells from vanishing where the tower is thin, and it also makes
                // sure the loop moves on.
                b = Math.Min(z1, a + Math.Max(step, Vector2.Distance(at(0, a), at(1, a)) / unit * 0.62f));
                // A leftover of less than half a step joins this cell. With a step of 0.34 and an
                // end at 14.6, a b of 14.45 leaves 0.15, less than 0.17, and becomes 14.6.
                if (z1 - b < step * 0.5f)
                {
                    b = z1;
                }

                var (p, q, r, s) = (at(0, a), at(1, a), at(0, b), at(1, b));
                canvas.DrawLine(p.X, p.Y, s.X, s.Y, thin);
                canvas.DrawLine(q.X, q.Y, r.X, r.Y, thin);
                canvas.DrawLine(r.X, r.Y, s.X, s.Y, thin);
            }

            using var edge = Brush.Line(line, unit * frame);
            foreach (var side in new[] { left, right })
            {
                using var path = Shapes.Build(b =>
                {
                    b.MoveTo(side[0].X, side[0].Y);
                    foreach (var v in side)
                    {
                        b.LineTo(v.X, v.Y);
                    }
                });
                canvas.DrawPath(path, edge);
            }
        }

        // Thickness runs evenly from thick0 at z0 to thick1 at z1: the lower legs, 0.86 to 0.6,
        // are 0.73 thick halfway up.
        void Legs(float z0, float z1, float thick0, float thick1, float step)
        {
            float Thick(float z) => thick0 + (thick1 - thick0) * (z - z0) / (z1 - z0);
            // From the back leg to the front one, so that nearer legs cover farther ones.
            foreach (var (sx, sy) in new[] { (-1, -1), (-1, 1), (1, -1), (1, 1) })
            {
                // Outer and inner edge of the leg on each axis.
                float Far(int s, float z) => s > 0 ? Waist(z) : -Waist(z) + Thick(z);
                // On either side of the tower Far is the greater coordinate and Near the lesser,
                // one thickness apart. At height 3.4 with thickness 0.6 a leg spans 0.7 to 1.3, or
                // -1.3 to -0.7. The two faces painted below lie at Far, towards the viewer.
                float Near(int s, float z) => s > 0 ? Waist(z) - Thick(z) : -Waist(z);
                Lattice((t, z) => solid.At(Near(sx, z) + (Far(sx, z) - Near(sx, z)) * t, Far(sy, z), z), z0, z1, step, true, 0.07f);
                Lattice((t, z) => solid.At(Far(sx, z), Far(sy, z) + (Near(sy, z) - Far(sy, z)) * t, z), z0, z1, step, false, 0.07f);
            }
        }

        // The great arches, from leg to leg.
        void Bow(bool sun, int side)
        {
            Vector2 P(float t, float lift)
            {
                // Half an ellipse: for a lift of 0 it rises from 0.9 at the ends to 2.95 at t =
                // 0.5. The maximum with 0 keeps rounding from putting a negative number under the
                // root. Taking the depth from Waist at this height makes the arch lean with the
                // legs.
                var z = 0.9f + lift + 2.05f * MathF.Sqrt(Math.Max(0, 1 - (2 * t - 1) * (2 * t - 1)));
                var w = Waist(z);
                var x = (2 * t - 1) * (1.2f + lift * 0.3f);
                return sun ? solid.At(x, side * w, z) : solid.At(side * w, -x, z);
            }

            var (c0, c1) = sun ? (deep, beam) : (duskDeep, duskBeam);
            SKPath Line(float lift) => Shapes.Build(b =>
            {
                var a = P(0.01f, lift);
                b.MoveTo(a.X, a.Y);
                for (var t = 0.04f; t <= 0.995f; t += 0.03f)
                {
                    a = P(t, lift);
                    b.LineTo(a.X, a.Y);
                }
            });
            using var mid = Line(0.14f);
            using var low = Line(0);
            using var high = Line(0.3f);
            // One thick line along the middle curve fills the band between low and high.
            using (var l = Brush.Line(side > 0 ? Color.Lerp(c0, sun ? lit : dusk, 0.4f) : c0, unit * 0.34f))
            {
                l.StrokeCap = SKStrokeCap.Butt;
                canvas.DrawPath(mid, l);
            }

            // The arches at the back are done here; only the near ones get bright edges and
            // struts.
            if (side < 0)
            {
                return;
            }

            using var e = Brush.Line(c1, unit * 0.075f);
            canvas.DrawPath(low, e);
            canvas.DrawPath(high, e);
            // The same brush is made thinner for the struts, so both edges must be drawn before
            // this.
            e.StrokeWidth = unit * 0.045f;
            for (var t = 0.06f; t < 0.97f; t += 0.055f)
            {
                var (a, b) = (P(t, 0), P(t + 0.02f, 0.3f));
                canvas.DrawLine(a.X, a.Y, b.X, b.Y, e);
            }
        }

        // A box wider than the tower at its height, with a row of dark arched openings between two
        // bright rails. It also hides the joint between two sections of the tower.
        void Gallery(float z, float half, float height)
        {
            solid.Box(-half, -half, half, half, z, z + height, iron, (c, w, h, sun) =>
            {
                c.Panel(0, 0, w, 0.09f, sun ? beam : duskBeam);
                c.Panel(0, h - 0.08f, w, 0.08f, sun ? beam : duskBeam);
                for (var x = 0.1f; x < w - 0.1f; x += 0.27f)
                {
                    c.Panel(x, 0.14f, 0.16f, h - 0.26f, sun ? Color.Hex("#7A4630") : Color.Hex("#4A2C58"), 0.07f);
                }
            }, Color.Hex("#E9B27C"));
        }

        foreach (var (x, y) in new[] { (-1, -1), (-1, 1), (1, -1), (1, 1) })
        {
            var (cx, cy) = (x * 1.86f, y * 1.86f);
            solid.Box(cx - 0.62f, cy - 0.62f, cx + 0.62f, cy + 0.62f, 0.14f, 0.5f, Color.Hex("#E3CDBE"), null, Color.Hex("#FFF7EA"));
        }

        // The far arches come before the legs and the near ones after, so the legs stand between
        // them. The gallery then covers the leg tops, which end at 3.4 inside its 3.2 to 3.82.
        Bow(true, -1);
        Bow(false, -1);
        Legs(0.5f, 3.4f, 0.86f, 0.6f, 0.58f);
        Bow(true, 1);
        Bow(false, 1);
        Gallery(3.2f, 1.52f, 0.62f);
        solid.Box(-1.2f, -1.2f, 1.2f, 1.2f, 3.82f, 4.0f, Color.Hex("#B7754A"), null, Color.Hex("#D99A62"));
        Legs(3.9f, 6.5f, 0.56f, 0.46f, 0.52f);
        Gallery(6.35f, 0.98f, 0.46f);
        // Above the second gallery the legs have merged into one shaft, so a face spans the full
        // width from -Waist to Waist. It starts at 6.8, just below that gallery's top at 6.81.
        Lattice((t, z) => solid.At(-Waist(z) + 2 * Waist(z) * t, Waist(z), z), 6.8f, 14.6f, 0.34f, true, 0.075f);
        Lattice((t, z) => solid.At(Waist(z), Waist(z) - 2 * Waist(z) * t, z), 6.8f, 14.6f, 0.34f, false, 0.075f);
        solid.Box(-0.36f, -0.36f, 0.36f, 0.36f, 14.3f, 14.5f, Gold);
        solid.Box(
            -0.25f, -0.25f, 0.25f, 0.25f, 14.5f, 14.95f, iron,
            (c, w, h, sun) => c.Panel(0.08f, 0.1f, w - 0.16f, 0.2f, sun ? Color.Hex("#FFF1B0") : Color.Hex("#E0A36A")));
        solid.Pyramid(-0.3f, -0.3f, 0.3f, 0.3f, 14.95f, 15.5f, Gold);
        // The mast starts a little below the pyramid's tip at 15.5, which leaves no gap. Its upper
        // end m1 is also the corner the flag hangs from.
        var (m0, m1) = (solid.At(0, 0, 15.4f), solid.At(0, 0, 17.1f));
        using (var mast = Brush.Line(Color.Hex("#8A4B36"), unit * 0.09f))
        {
            canvas.DrawLine(m0.X, m0.Y, m1.X, m1.Y, mast);
        }

        // Three stripes in the wind.
        for (var k = 0; k < 3; k++)
        {
            using var f = Shapes.Build(b =>
            {
                var (x, w, h) = (m1.X + k * unit * 0.36f, unit * 0.36f, unit * 0.62f);
                var y = m1.Y;
                // The wave depends on the distance from the mast, not on the stripe, so
                // neighbouring stripes share the same edge. It is 0 at the mast and about 0.07
                // units at the first seam.
                float D(float v) => MathF.Sin((v - m1.X) / unit * 4.2f) * unit * 0.07f;
                b.MoveTo(x, y + D(x));
                b.QuadTo(x + w / 2, y + D(x + w / 2) * 1.3f, x + w, y + D(x + w));
                b.LineTo(x + w, y + h + D(x + w));
                b.QuadTo(x + w / 2, y + h + D(x + w / 2) * 1.3f, x, y + h + D(x));
                b.Close();
            });
            using var p = Brush.Fill(k == 0 ? Color.Hex("#2F62D6") : k == 1 ? Color.White : Color.Hex("#F03A4C"));
            canvas.DrawPath(f, p);
        }
    }
}
