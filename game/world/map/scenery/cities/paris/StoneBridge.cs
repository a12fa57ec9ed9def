using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A street on arches.</summary>
internal static class StoneBridge
{
    private static readonly Color Trim = Color.Hex("#FFF8E4");

    /// <summary>It lies level with the banks: its wall shows only above the water.</summary>
    public static void Paint(SKCanvas canvas, Vector2 middle, float unit, float half, CityPlan city)
    {
        using var bed = Brush.Line(Color.White, 128);
        using var line = Paper.Line(city.River);
        using var water = bed.GetFillPath(line)!;
        var solid = new SolidPainter(canvas, middle, unit);
        Color stone = Color.Hex("#F3DCB2");
        const float D = 1.05f, Deep = 1.7f, Kerb = 0.34f;
        canvas.Save();
        canvas.ClipPath(water, SKClipOperation.Intersect, true);
        using (var sh = Brush.Soft(Color.Hex("#083B78").WithAlpha(0.55f), unit * 0.22f))
        {
            using var f = Shapes.Polygon(
                solid.At(-half, D, -Deep), solid.At(half, D, -Deep), solid.At(half, D + 1.1f, -Deep), solid.At(-half, D + 1.1f, -Deep));
            canvas.DrawPath(f, sh);
        }

        solid.Box(-half, -D, half, D, -Deep, 0, stone, (c, w, h, sun) =>
        {
            if (!sun)
            {
                return;
            }

            // The arches share what lies between the banks.
            var (from, span) = (w * 0.2f, w * 0.66f / 3);
            for (var k = 0; k < 3; k++)
            {
                var x = from + k * span + 0.14f;
                c.Archway(x - 0.1f, 0.12f, span - 0.08f, h, Color.Hex("#FFF8E4"));
                c.Archway(x, 0.22f, span - 0.28f, h, Color.Hex("#C08F84"));
                using var hole = ArchwayPainter.Outline(x, 0.22f, span - 0.28f, h);
                c.Save();
                c.ClipPath(hole, SKClipOperation.Intersect, true);
                using (var under = Brush.Fill(Brush.Down(0.22f, h, (0, Color.Hex("#3B3F8E")), (1, Color.Hex("#2F86D8")))))
                {
                    using var q = Shapes.Build(b =>
                    {
                        b.MoveTo(x + 0.26f, h + 1);
                        b.LineTo(x + 0.26f, 0.7f);
                        b.QuadTo(x + 0.46f, 0.2f, x + span, 0.05f);
                        b.LineTo(x + span, h + 1);
                        b.Close();
                    });
                    c.DrawPath(q, under);
                }

                c.Restore();
            }
        });
        for (var k = 0; k < 4; k++)
        {
            var x = -half + 2 * half * (0.2f + k * 0.66f / 3);
            Prisms.Prism(
                canvas, solid, [new(x - 0.17f, D), new(x + 0.17f, D), new(x + 0.08f, D + 0.36f), new(x - 0.08f, D + 0.36f)], -Deep, -0.4f, stone,
                Trim);
        }

        canvas.Restore();
        solid.Flat(Color.Hex("#FFF4DE"), Color.Hex("#F3E2C6"), -half, -D, half, D);
        solid.Flat(Color.Hex("#C3BCD4"), Color.Hex("#B9B2CC"), -half, -D + 0.33f, half, D - 0.33f);
        using (var lane = Brush.Line(Color.White, unit * 0.08f))
        {
            lane.PathEffect = SKPathEffect.CreateDash([unit * 0.32f, unit * 0.32f], 0);
            var (a, b) = (solid.At(-half + 0.2f, 0), solid.At(half, 0));
            canvas.DrawLine(a.X, a.Y, b.X, b.Y, lane);
        }

        void Balusters(SKCanvas c, float w, float h, bool sun)
        {
            for (var x = 0.12f; x < w - 0.1f; x += 0.26f)
            {
                c.Panel(x, 0.1f, 0.12f, h - 0.16f, sun ? Color.Hex("#C9A478") : Color.Hex("#8A6A94"), 0.05f);
            }
        }

        var inset = half * 0.2f;
        solid.Box(-half + inset, -D - 0.06f, half - inset, -D + 0.1f, 0, Kerb, stone, Balusters, Trim);
        for (var k = 0; k < 4; k++)
        {
            Lamp.Paint(canvas, solid.At(-half + inset + k * 2 * (half - inset) / 3, -D, Kerb), unit);
        }

        solid.Box(-half + inset, D - 0.1f, half - inset, D + 0.06f, 0, Kerb, stone, Balusters, Trim);
        for (var k = 0; k < 4; k++)
        {
            Lamp.Paint(canvas, solid.At(-half + inset + k * 2 * (half - inset) / 3, D, Kerb), unit);
        }
    }
}
