/*
 * Paints a round fountain from the ground up: soft shadow, basin, water, column, bowl, jets. Later
 * shapes cover earlier ones, so the water must come before the column that stands in it. Sizes are
 * in units, and solid.At turns a place and a height into a canvas point.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A basin with a jet of water.</summary>
internal static class Fountain
{
    private static readonly Color Trim = Color.Hex("#FFF8E4");

    public static void Paint(SKCanvas canvas, Vector2 foot, float unit)
    {
        var solid = new SolidPainter(canvas, foot, unit);
        using (var s = Brush.Soft(Color.Hex("#0F5A32").WithAlpha(0.4f), unit * 0.12f))
        {
            canvas.DrawOval(foot.X + unit * 0.25f, foot.Y + unit * 0.12f, unit * 1.35f, unit * 0.8f, s);
        }

        Prisms.Prism(canvas, solid, Prisms.Circle(0, 0, 1), 0, 0.3f, Color.Hex("#E8D3B4"), Trim);
        // The water lies at 0.28, just under the rim at 0.3. The jets below use p again as the
        // level they fall to.
        var p = solid.At(0, 0, 0.28f);
        using (var w = Brush.Fill(Brush.Down(p.Y - unit * 0.6f, p.Y + unit * 0.6f, (0, Color.Hex("#3DA8EC")), (1, Color.Hex("#9FE6FF")))))
        {
            canvas.DrawOval(p.X, p.Y, unit, unit * 0.57f, w);
        }

        Prisms.Prism(canvas, solid, Prisms.Circle(0, 0, 0.16f, 8), 0.3f, 0.75f, Color.Hex("#E8D3B4"), Trim);
        Prisms.Prism(canvas, solid, Prisms.Circle(0, 0, 0.4f, 14), 0.75f, 0.88f, Color.Hex("#E8D3B4"), Color.Hex("#9FE6FF"));
        using var jet = Brush.Line(Color.White.WithAlpha(0.9f), unit * 0.09f);
        var top = solid.At(0, 0, 1.75f);
        // The inner jets (0.45) end 0.3 units lower on the canvas than the outer ones (0.85), so
        // they seem to land nearer the viewer.
        foreach (var x in new[] { -0.85f, -0.45f, 0.45f, 0.85f })
        {
            using var f = Shapes.Build(b =>
            {
                b.MoveTo(top.X, top.Y + unit * 0.75f);
                b.QuadTo(top.X + x * unit * 0.45f, top.Y - unit * 0.05f, top.X + x * unit * 0.8f, p.Y + (MathF.Abs(x) < 0.6f ? unit * 0.3f : 0));
            });
            canvas.DrawPath(f, jet);
        }

        canvas.DrawLine(top.X, top.Y, top.X, top.Y + unit * 0.8f, jet);
    }
}
