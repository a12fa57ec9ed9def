/*
 * Stacks a table and its parasol on foot by height: leg to 0.5, table top to 0.6, pole to 1.6,
 * then the canopy and a gold ball. Since nothing sorts the parts, the calls must stay in this
 * order.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A table under a parasol.</summary>
internal static class Parasol
{
    private static readonly Color Gold = Color.Hex("#FFC233");

    public static void Paint(SKCanvas canvas, Vector2 foot, float unit, Color color)
    {
        var solid = new SolidPainter(canvas, foot, unit);
        // Repeats the colour SolidPainter keeps privately for its daylight shadows, so a change
        // there has to be made here too.
        using (var s = Brush.Soft(Color.Hex("#0F5A32").WithAlpha(0.45f), unit * 0.14f))
        {
            canvas.DrawOval(foot.X + unit * 0.4f, foot.Y + unit * 0.1f, unit * 1.1f, unit * 0.55f, s);
        }

        // The last stool stands in front, 0.55 of a unit below foot on the canvas, low enough that
        // the table painted later doesn't cover it.
        foreach (var (x, y) in new[] { (-0.75f, 0.15f), (0.2f, -0.8f), (0.75f, 0.35f) })
        {
            Prisms.Prism(canvas, solid, Prisms.Circle(x, y, 0.17f, 8), 0, 0.26f, Color.Hex("#D9A066"), Color.Hex("#FFE2B4"));
        }

        Prisms.Prism(canvas, solid, Prisms.Circle(0, 0, 0.12f, 6), 0, 0.5f, Color.Hex("#8A5A4A"), Color.White);
        Prisms.Prism(canvas, solid, Prisms.Circle(0, 0, 0.45f, 14), 0.5f, 0.6f, Color.Hex("#E4D4E4"), Color.White);
        var (p, q) = (solid.At(0, 0, 0.6f), solid.At(0, 0, 1.6f));
        using (var l = Brush.Line(Color.Hex("#B0784E"), unit * 0.1f))
        {
            canvas.DrawLine(p.X, p.Y, q.X, q.Y, l);
        }

        Prisms.Canopy(canvas, solid, 0, 0, 1.35f, 1.05f, 0.55f, color, Color.Hex("#FFF8E8"), 10, 0.16f);
        solid.Ball(0, 0, 1.95f, 0.08f, Gold);
    }
}
