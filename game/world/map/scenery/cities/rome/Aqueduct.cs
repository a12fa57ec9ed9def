using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Two rows of arches that carried water; the ends are ruins.</summary>
internal static class Aqueduct
{
    private static readonly Color Cream = Color.Hex("#FFF0CE");

    public static void Paint(SKCanvas canvas, Vector2 foot, float unit, int arches)
    {
        var solid = SolidPainter.InEvening(canvas, foot, unit);
        const float Each = 1.25f, High = 3.3f, Mid = 1.2f, Thick = 0.3f;
        var brick = Color.Hex("#EE9A5E");
        var length = arches * Each;
        var x0 = -length / 2;
        solid.Shadow(x0 + 0.3f, 0, -x0 + 0.6f, 1, 0.2f, 0.36f);
        // Steps of the broken ends: from where, to where, how high.
        (float From, float To, float Top)[] parts = [
            (0, 0.5f, 1.9f), (0.5f, Each, 2.7f), (Each, length - Each, High), (length - Each, length - 0.6f, 2.3f), (length - 0.6f, length, 1.5f)
        ];
        foreach (var (a, b, top) in parts)
        {
            solid.Flat(Cream.Lighter(0.4f), Cream, x0 + a, -Thick / 2, x0 + b, Thick / 2, top);
            var end = solid.Shade(brick);
            solid.Face(
                end.Lighter(0.1f), end, solid.At(x0 + b, -Thick / 2, top), solid.At(x0 + b, Thick / 2, top), solid.At(x0 + b, Thick / 2, 0),
                solid.At(x0 + b, -Thick / 2, 0));
        }

        using var holes = Shapes.Build(p =>
        {
            void Opening(float x, float y, float w, float bottom)
            {
                p.MoveTo(x, bottom);
                p.LineTo(x, y + w / 2);
                p.ArcTo(new(x, y, x + w, y + w), 180, 180, false);
                p.LineTo(x + w, bottom);
                p.Close();
            }

            for (var k = 0; k < arches; k++)
            {
                Opening(k * Each + 0.17f, Mid + 0.26f, Each - 0.34f, High + 0.02f);
                if (k > 0 && k < arches - 1)
                {
                    Opening(k * Each + 0.25f, 0.3f, Each - 0.5f, Mid - 0.02f);
                }
            }
        });
        using var outline = Shapes.Build(p =>
        {
            foreach (var (a, b, top) in parts)
            {
                p.AddRect(new(a, High - top, b + 0.004f, High));
            }
        });
        using var wall = outline.Op(holes, SKPathOp.Difference)!;
        var corner = solid.At(x0, Thick / 2, High);
        canvas.Save();
        var matrix = new SKMatrix(0.866f * unit, 0, corner.X, 0.5f * unit, unit, corner.Y, 0, 0, 1);
        canvas.Concat(in matrix);
        // Through an opening one sees its left side: the opening less itself, moved back by the wall's thickness.
        canvas.Save();
        canvas.ClipPath(outline);
        using (var moved = Shapes.Build(p =>
        {
            for (var d = 0f; d <= Thick + 0.01f; d += Thick / 4)
            {
                var back = SKMatrix.CreateTranslation(Thick, -Thick + d);
                p.AddPath(holes, in back);
            }
        }))
        using (var side = holes.Op(moved, SKPathOp.Difference)!)
        using (var f = Brush.Fill(Brush.Down(0, High, (0, Color.Hex("#8A3F58")), (1, Color.Hex("#A8584E")))))
        {
            canvas.DrawPath(side, f);
        }

        canvas.Restore();
        using (var f = Brush.Fill(Brush.Down(0, High, (0, SolidPainter.Lit(brick).Lighter(0.12f)), (1, Color.Hex("#D87F48")))))
        {
            canvas.DrawPath(wall, f);
        }

        canvas.ClipPath(wall, SKClipOperation.Intersect, true);
        foreach (var y in new[] { 0f, Mid })
        {
            canvas.Panel(0, y, length, 0.13f, Color.Hex("#FFF4D6"));
            canvas.Panel(0, y + 0.13f, length, 0.05f, Color.Hex("#B9744A").WithAlpha(0.6f));
        }

        using (var ring = Brush.Line(Color.Hex("#FFE9BE"), 0.13f))
        {
            canvas.DrawPath(holes, ring);
        }

        var random = new Random(4);
        for (var k = 0; k < arches * 7; k++)
        {
            canvas.Panel(random.NextSingle() * length, 0.2f + random.NextSingle() * High, 0.2f, 0.08f, Color.Hex("#B5603A").WithAlpha(0.55f), 0.02f);
        }

        canvas.Restore();
    }
}
