/*
 * Builds a car from a body and a cabin, turned by swapping the half length and half width of both
 * boxes. Which wall is the flank depends on the direction, so the callbacks compare sun with along
 * instead of testing sun alone. Leaving paint out makes it a taxi, with chequers and a roof sign;
 * passing a colour, even yellow, drops both.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A yellow taxi, or a car of another colour.</summary>
internal static class Taxi
{
    /// <param name="along">Whether it drives to the lower right, else to the lower left.</param>
    public static void Paint(SKCanvas canvas, Vector2 foot, float unit, bool along, Color? paint = null)
    {
        var solid = new SolidPainter(canvas, foot, unit);
        var yellow = paint ?? Color.Hex("#FFC81E");
        var (l, w) = (1.25f, 0.56f);
        var (a, b) = along ? (l, w) : (w, l);
        solid.Shadow(-a, -b, a + 0.4f, b + 0.3f, 0.12f, 0.5f);
        void Body(SKCanvas c, float wide, float h, bool sun)
        {
            // True on the flank either way: driving along x the long wall is the sunny one, along
            // y the shaded one.
            if (sun == along)
            {
                if (paint is null)
                {
                    for (var k = 0; k < 10; k++)
                    {
                        // Every second check drops by 0.09, which makes two staggered rows. The
                        // tenth ends at 2.305 of a wall 2.5 wide.
                        c.Panel(0.12f + k * 0.23f, 0.07f + k % 2 * 0.09f, 0.115f, 0.09f, Color.Hex("#2B2B44"));
                    }
                }

                foreach (var x in new[] { 0.5f, wide - 0.5f })
                {
                    using var t = Brush.Fill(Color.Hex("#24243A"));
                    c.DrawCircle(x, h, 0.28f, t);
                    using var r = Brush.Fill(Color.Hex("#D5DAEE"));
                    c.DrawCircle(x, h, 0.13f, r);
                }
            }
            else
            {
                c.Panel(0.08f, 0.12f, 0.24f, 0.17f, Color.White, 0.06f);
                c.Panel(wide - 0.32f, 0.12f, 0.24f, 0.17f, Color.White, 0.06f);
                c.Panel(0.1f, h - 0.14f, wide - 0.2f, 0.1f, Color.Hex("#51547A"));
            }
        }

        solid.Box(-a, -b, a, b, 0.2f, 0.72f, yellow, Body, yellow.Lighter(0.25f));
        var (ca, cb) = along ? (0.68f, 0.46f) : (0.46f, 0.68f);
        solid.Box(-ca, -cb, ca, cb, 0.72f, 1.16f, yellow, (c, wide, h, sun) =>
        {
            var glass = sun ? Color.Hex("#BFEBFF") : Color.Hex("#6F8FD6");
            if (sun == along)
            {
                // On a cabin 1.36 wide, both windows are 0.56, with 0.08 at the ends and between
                // them.
                c.Panel(0.08f, 0.07f, wide / 2 - 0.12f, h - 0.1f, glass, 0.05f);
                c.Panel(wide / 2 + 0.04f, 0.07f, wide / 2 - 0.12f, h - 0.1f, glass, 0.05f);
            }
            else
            {
                c.Panel(0.07f, 0.07f, wide - 0.14f, h - 0.1f, glass, 0.05f);
            }
        }, yellow.Lighter(0.35f));
        if (paint is null)
        {
            // Stands on the cabin's roof at 1.16, so it has to be painted last.
            solid.Box(-0.16f, -0.16f, 0.16f, 0.16f, 1.16f, 1.34f, Color.White);
        }
    }
}
