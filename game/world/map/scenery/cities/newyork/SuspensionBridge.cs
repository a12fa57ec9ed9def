/*
 * Paints a suspension bridge in slanted projection, running along x from the upper left to the
 * lower right. Nothing sorts the parts by depth: Paint calls its local functions from far to near,
 * and each call covers what lies behind it. For a span that means far cable, deck, near cable,
 * then the next gate. The parts share one SolidPainter, whose origin is the bridge's middle, and
 * the heights Road and Top, by which they meet.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A street that hangs from two stone gates.</summary>
internal static class SuspensionBridge
{
    private static readonly Color Granite = Color.Hex("#E3AE7C");

    /// <summary>The middle is on the water, the ends on the banks.</summary>
    public static void Paint(SKCanvas canvas, Vector2 middle, float unit, float end = 7.6f, float gate = 3.7f)
    {
        var solid = new SolidPainter(canvas, middle, unit);
        const float D = 0.95f, Road = 1.5f, Top = 6.5f;
        var (deck, cable) = (Color.Hex("#4F86DE"), Color.Hex("#FFF4DC"));
        using (var sh = Brush.Soft(Color.Hex("#0B3F7C").WithAlpha(0.5f), unit * 0.2f))
        {
            using var f = Shapes.Polygon(solid.At(-end + 1, 1.2f), solid.At(end - 0.6f, 1.2f), solid.At(end - 0.6f, 3), solid.At(-end + 1, 3));
            canvas.DrawPath(f, sh);
        }

        void Deck(float from, float to)
        {
            solid.Box(from, -D, to, D, Road - 0.32f, Road, deck, (c, w, h, sun) =>
            {
                c.Panel(0, 0, w, 0.09f, SolidPainter.Lit(sun, Color.Hex("#DDEBFF")));
                using var b = Brush.Line(SolidPainter.Lit(sun, Color.Hex("#B9D4FF")), 0.05f);
                // One zigzag is 0.32 long, up over 0.16 and down over 0.16, between the face's
                // lower edge h and the light strip, which ends at 0.09.
                for (var x = 0f; x < w - 0.1f; x += 0.32f)
                {
                    c.DrawLine(x, h, x + 0.16f, 0.09f, b);
                    c.DrawLine(x + 0.16f, 0.09f, x + 0.32f, h, b);
                }
            }, Color.Hex("#A3A3BE"));
            using var lane = Brush.Line(Color.Hex("#FFE27A"), unit * 0.07f);
            // Dash lengths are measured on the canvas, so they need the factor unit to keep pace
            // with the bridge.
            lane.PathEffect = SKPathEffect.CreateDash([unit * 0.3f, unit * 0.3f], 0);
            var (a, z) = (solid.At(from + 0.2f, 0, Road), solid.At(to - 0.1f, 0, Road));
            canvas.DrawLine(a.X, a.Y, z.X, z.Y, lane);
        }

        void Cable(float from, float to, float y, Func<float, float> height)
        {
            using (var hang = Brush.Line(cable.WithAlpha(0.9f), unit * 0.045f))
            {
                for (var x = MathF.Min(from, to) + 0.32f; x < MathF.Max(from, to) - 0.1f; x += 0.36f)
                {
                    var (a, b) = (solid.At(x, y, height(x)), solid.At(x, y, Road));
                    canvas.DrawLine(a.X, a.Y, b.X, b.Y, hang);
                }
            }

            using var path = Shapes.Build(p =>
            {
                for (var k = 0; k <= 24; k++)
                {
                    var x = from + (to - from) * k / 24;
                    var a = solid.At(x, y, height(x));
                    if (k == 0)
                    {
                        p.MoveTo(a.X, a.Y);
                    }
                    else
                    {
                        p.LineTo(a.X, a.Y);
                    }
                }
            });
            // The dark stroke is 0.1 units wider, so 0.05 of it stays visible on either side of
            // the light one drawn over it.
            using (var l = Brush.Line(Color.Hex("#7A4A5E"), unit * 0.23f))
            {
                canvas.DrawPath(path, l);
            }

            using (var l = Brush.Line(cable, unit * 0.13f))
            {
                canvas.DrawPath(path, l);
            }
        }

        float Side(float x)
        {
            // t is 0 at the gate and 1 at end - 0.3, so the cable falls from Top - 0.15 = 6.35 to
            // Road + 0.15 = 1.65. This needs end to be greater than gate + 0.3.
            var t = (MathF.Abs(x) - gate) / (end - 0.3f - gate);
            return Road + 0.15f + (Top - 0.3f - Road) * (1 - t) * (1 - t * 0.35f);
        }

        float Main(float x)
        {
            // A parabola, lowest in the middle at Road + 0.55 = 2.05. At a gate t * t is 1 and the
            // height 6.35, the same as Side gives there, so the cables seem to run on through the
            // gate.
            var t = x / gate;
            return Road + 0.55f + (Top - 0.7f - Road) * t * t;
        }

        void Gate(float x)
        {
            const float T = 0.42f, W = 1.5f;
            solid.Box(x - T - 0.3f, -W - 0.3f, x + T + 0.3f, W + 0.3f, -0.25f, 0.5f, Color.Hex("#B79BB0"));
            void Pillar(float y0, float y1) => solid.Box(x - T, y0, x + T, y1, 0.5f, Top - 1.1f, Granite, (c, w, h, sun) =>
            {
                for (var y = 0.3f; y < h; y += 0.42f)
                {
                    c.Panel(0, y, w, 0.045f, SolidPainter.Lit(sun, Color.Hex("#B97F56")));
                }
            });
            Pillar(-W, -W + 0.52f);
            Pillar(-0.26f, 0.26f);
            Pillar(W - 0.52f, W);
            // Above the two pointed arches the gate is whole.
            solid.Box(
                x - T, -W, x + T, W, Top - 1.1f, Top, Granite,
                (c, w, h, sun) => c.Panel(0, h - 0.1f, w, 0.05f, SolidPainter.Lit(sun, Color.Hex("#B97F56"))));
            var corner = solid.At(x + T, W, Top - 1.1f);
            canvas.Save();
            // Local x runs along the gate's face to the upper right and local y straight down,
            // both in units from the corner below the top block. Thus 0.5 to 1.26 and 1.74 to 2.5
            // span the two gaps between the pillars, with an overlap of 0.02 on each side.
            var m = new SKMatrix(0.866f * unit, 0, corner.X, -0.5f * unit, unit, corner.Y, 0, 0, 1);
            canvas.Concat(in m);
            foreach (var a in new[] { 0.5f, 1.74f })
            {
                using var spandrel = Shapes.Build(b =>
                {
                    b.MoveTo(a, -0.02f);
                    b.LineTo(a + 0.76f, -0.02f);
                    b.LineTo(a + 0.76f, 0.95f);
                    b.QuadTo(a + 0.74f, 0.35f, a + 0.38f, 0.1f);
                    b.QuadTo(a + 0.02f, 0.35f, a, 0.95f);
                    b.Close();
                });
                using var f = Brush.Fill(SolidPainter.Shaded(Granite));
                canvas.DrawPath(spandrel, f);
                using var l = Brush.Line(Color.Hex("#D9B4C8"), 0.07f);
                using var edge = Shapes.Build(b =>
                {
                    b.MoveTo(a + 0.76f, 0.95f);
                    b.QuadTo(a + 0.74f, 0.35f, a + 0.38f, 0.1f);
                    b.QuadTo(a + 0.02f, 0.35f, a, 0.95f);
                });
                canvas.DrawPath(edge, l);
            }

            canvas.Restore();
            solid.Box(x - T - 0.14f, -W - 0.14f, x + T + 0.14f, W + 0.14f, Top, Top + 0.26f, Color.Hex("#FFE7C4"));
        }

        solid.Box(-end - 0.7f, -D - 0.3f, -end + 0.7f, D + 0.3f, 0, Road, Granite, null, Color.Hex("#A3A3BE"));
        Cable(-end + 0.5f, -gate, -D, Side);
        Deck(-end + 0.2f, -gate);
        Cable(-end + 0.5f, -gate, D, Side);
        Gate(-gate);
        // This end starts 0.4 past the gate's centre, because that gate is already painted and
        // must not be crossed. The other end may run to the centre of the next gate, which then
        // covers it.
        Cable(-gate + 0.4f, gate, -D, Main);
        Deck(-gate + 0.42f, gate);
        // The taxis come after the deck and before the near cable, whose hangers pass in front of
        // them.
        Taxi.Paint(canvas, solid.At(-0.9f, 0.45f, Road), unit * 0.58f, true);
        Taxi.Paint(canvas, solid.At(1.5f, -0.45f, Road), unit * 0.58f, true, Color.Hex("#FF6B6B"));
        Cable(-gate + 0.4f, gate, D, Main);
        Gate(gate);
        Cable(gate + 0.4f, end - 0.3f, -D, Side);
        Deck(gate + 0.42f, end);
        Cable(gate + 0.4f, end - 0.3f, D, Side);
        solid.Box(end - 0.1f, -D - 0.3f, end + 1, D + 0.3f, 0, Road, Granite, (c, w, h, sun) =>
        {
            if (!sun)
            {
                c.Panel(w / 2 - 0.5f, 0.35f, 1, h, Color.Hex("#6E4668"), 0.45f);
            }
        }, Color.Hex("#A3A3BE"));
    }
}
