/*
 * Builds the cart from the ground up: shadow, box, pole, then the umbrella over the pole's end.
 * The cart is projected through SolidPainter, but the umbrella is drawn straight on the canvas
 * around the projected top of the pole, so its numbers are canvas distances in units.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A cart with sausages, under a striped umbrella.</summary>
internal static class HotDogCart
{
    public static void Paint(SKCanvas canvas, Vector2 foot, float unit)
    {
        var solid = new SolidPainter(canvas, foot, unit);
        solid.Shadow(-0.8f, -0.5f, 1.4f, 0.9f, 0.12f, 0.5f);
        solid.Box(-0.75f, -0.45f, 0.75f, 0.45f, 0.25f, 1, Color.Hex("#FF5A4F"), (c, w, h, sun) =>
        {
            c.Panel(0, 0, w, 0.12f, Color.White);
            if (sun)
            {
                c.Panel(0.32f, 0.3f, w - 0.64f, 0.26f, Color.Hex("#FFD78A"), 0.13f);
                c.Panel(0.24f, 0.36f, w - 0.48f, 0.13f, Color.Hex("#B8352C"), 0.06f);
                using var t = Brush.Fill(Color.Hex("#2B2B44"));
                // The box starts 0.25 above the ground; 0.05 lower and a radius of 0.2 bring the
                // wheel down to exactly 0.
                c.DrawCircle(0.32f, h + 0.05f, 0.2f, t);
                c.DrawCircle(w - 0.32f, h + 0.05f, 0.2f, t);
            }
        }, Color.Hex("#E9ECFA"));
        var (a, top) = (solid.At(0, 0, 1), solid.At(0, 0, 2.5f));
        using (var pole = Brush.Line(Color.Hex("#E9ECFA"), unit * 0.09f))
        {
            canvas.DrawLine(a.X, a.Y, top.X, top.Y, pole);
        }

        for (var k = 0; k < 6; k++)
        {
            // Six strips of 0.3667 cover -1.1 to 1.1, and neighbours share an edge.
            var (x0, x1) = (-1.1f + k * 0.3667f, -1.1f + (k + 1) * 0.3667f);
            // How far the rim hangs below the top: 0.72 in the middle, 0.544 at the ends, which
            // makes it look round.
            float Drop(float x) => 0.72f - 0.16f * MathF.Abs(x);
            var c = k % 2 == 0 ? Color.Hex("#FFC81E") : Color.White;
            using var gore = Shapes.Build(b =>
            {
                b.MoveTo(top.X, top.Y - 0.1f * unit);
                b.QuadTo(top.X + x0 * 0.85f * unit, top.Y + 0.08f * unit, top.X + x0 * unit, top.Y + Drop(x0) * unit);
                b.QuadTo(top.X + (x0 + x1) / 2 * unit, top.Y + (Drop((x0 + x1) / 2) + 0.14f) * unit, top.X + x1 * unit, top.Y + Drop(x1) * unit);
                b.QuadTo(top.X + x1 * 0.85f * unit, top.Y + 0.08f * unit, top.X, top.Y - 0.1f * unit);
                b.Close();
            });
            // Shade grows from 0 on the left to 0.8 on the right. The 5f matters, as whole numbers
            // would give 0 for the first five strips.
            using var f = Brush.Fill(Color.Lerp(c, SolidPainter.Shaded(c), k / 5f * 0.8f));
            canvas.DrawPath(gore, f);
        }
    }
}
