/*
 * Paints a wooden water tank on a roof, in a small coordinate system of its own where the foot is
 * the origin and up is negative. Paint sets up that system, draws shadow, legs, barrel, hoops and
 * hat in this order so that each hides the joints of the one before, and then restores the canvas.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A barrel of planks on legs, under a hat.</summary>
internal static class WaterTank
{
    private static readonly Color Dusk = Color.Hex("#4B3A9A");

    public static void Paint(SKCanvas c, Vector2 foot, float s)
    {
        c.Save();
        c.Translate(foot.X, foot.Y);
        // The numbers below are twentieths of s. The scale comes after the move, so the foot
        // itself is not scaled.
        c.Scale(s / 20);
        using (var sh = Brush.Fill(Dusk.WithAlpha(0.35f)))
        {
            c.DrawOval(5, 1, 11, 4.5f, sh);
        }

        using (var leg = Brush.Line(Color.Hex("#5B4368"), 2))
        {
            foreach (var x in new[] { -7f, 0, 7 })
            {
                // The middle leg starts lower on the canvas, so it seems to stand nearer. All end
                // at -9, behind the barrel's lower edge.
                c.DrawLine(x, x == 0 ? 3 : 0, x, -9, leg);
            }
        }

        using (var wood = Brush.Fill(Brush.Along(
            new(-9, 0), new(9, 0), (0, Color.Hex("#E9A468")), (0.3f, Color.Hex("#C97B45")), (1, Color.Hex("#7A3F45")))))
        using (var barrel = Shapes.Build(b =>
        {
            b.MoveTo(-9, -24);
            b.LineTo(-9, -8);
            b.QuadTo(0, -3, 9, -8);
            b.LineTo(9, -24);
            b.Close();
        }))
        {
            c.DrawPath(barrel, wood);
        }

        using (var hoop = Brush.Line(Color.Hex("#6B3A42").WithAlpha(0.8f), 1.3f))
        {
            foreach (var y in new[] { -18f, -12 })
            {
                using var h = Shapes.Build(b =>
                {
                    b.MoveTo(-9, y);
                    // The control point hangs 5 lower, so the hoop sags by 2.5 in its middle.
                    b.QuadTo(0, y + 5, 9, y);
                });
                c.DrawPath(h, hoop);
            }
        }

        using (var hat = Shapes.Build(b =>
        {
            b.MoveTo(-11, -23);
            b.LineTo(0, -34);
            b.LineTo(11, -23);
            b.QuadTo(0, -17, -11, -23);
            b.Close();
        }))
        using (var f = Brush.Fill(Brush.Along(
            new(-11, 0), new(11, 0), (0, Color.Hex("#B8C4EA")), (0.4f, Color.Hex("#7C87BE")), (1, Color.Hex("#474A86")))))
        {
            c.DrawPath(hat, f);
        }

        c.Restore();
    }
}
