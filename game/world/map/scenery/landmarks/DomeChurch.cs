/*
 * Paints a church with a dome over its nave and a two-storey front, in warm or pale colours. Paint
 * works from back to front: shadow, steps, nave and roof, then drum, dome, lantern and cross, and
 * last the front, which may cover parts of all these. Boxes and round walls take callbacks that
 * decorate a wall in its own coordinates, with y running down from its top edge and sun telling
 * which side is being painted.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A church under a dome.</summary>
internal static class DomeChurch
{
    private static readonly Color Cream = Color.Hex("#FFF0CE");
    private static readonly Color Tile = Color.Hex("#E47444");
    private static readonly Color Gold = Color.Hex("#FFC233");

    /// <param name="isSouthern">Ochre under tiles in the evening sun, else pale stone under slate.</param>
    public static void Paint(SKCanvas canvas, Vector2 foot, float unit, bool isSouthern = true)
    {
        var solid = isSouthern ? SolidPainter.InEvening(canvas, foot, unit) : new SolidPainter(canvas, foot, unit);
        var wall = isSouthern ? Color.Hex("#F8D6A4") : Color.Hex("#F6ECDF");
        var roof = isSouthern ? Tile : Color.Hex("#7C8FC0");
        var lead = isSouthern ? Color.Hex("#7FA6D6") : Color.Hex("#A9C4E6");
        // X and Y are half the nave's width and length, and H is the height of its walls. Much of
        // the rest is placed relative to them.
        const float X = 1.9f, Y = 2.7f, H = 2.7f;
        solid.Shadow(-X, -Y, X + 2.3f, Y + 1, 0.3f, 0.5f);
        solid.Box(-X - 0.5f, -Y - 0.4f, X + 0.5f, Y + 0.8f, 0, 0.22f, Color.Hex("#E3C6AC"), null, Color.Hex("#FFF1DA"));
        // Side chapels, nave, crossing.
        solid.Box(-X, -Y, X, Y, 0.22f, H, wall, (c, w, h, sun) =>
        {
            // The sunlit wall is skipped because the front, wider and taller than the nave, is
            // later painted over it.
            if (sun)
            {
                return;
            }

            for (var k = 0; k < 5; k++)
            {
                // The bays are spaced for this length: the fifth window starts at 0.35 + 4 * 1.02
                // = 4.43 and ends at 4.99 on a wall 5.4 long. Another Y needs another count or
                // spacing.
                var x = 0.35f + k * 1.02f;
                c.Panel(x, 0.55f, 0.56f, 1.3f, Color.Hex("#CDA7B8"), 0.28f);
                c.Panel(x + 0.1f, 0.66f, 0.36f, 1.1f, Color.Hex("#4B4F96"), 0.18f);
                c.Panel(x - 0.3f, 0.25f, 0.14f, h, Color.Hex("#D9B4BE"));
            }

            c.Panel(0, 0, w, 0.16f, Color.Hex("#E6C6CC"));
        });
        solid.Pyramid(-X - 0.12f, -Y - 0.12f, X + 0.12f, Y, H, H + 0.75f, roof, 0.45f);
        // The shared axis of drum, dome, lantern and cross, set 0.75 back from the middle of the
        // nave.
        Vector2 m = new(0, -0.75f);
        RoundPainter.Disc(canvas, solid, m.X, m.Y, H + 0.5f, 1.72f, 1.72f, Cream, Color.Hex("#D9A87C"));
        RoundPainter.Wall(canvas, solid, m, 1.55f, 1.55f, H + 0.5f, H + 1.95f, 24, wall, (c, w, h, sun, k) =>
        {
            // Of the 24 wall pieces the even ones get a window and the odd ones a pair of
            // pilasters, so the two alternate around the drum.
            if (k % 2 == 0)
            {
                c.Panel(w * 0.12f, 0.3f, w * 0.76f, 0.92f, EveningLight.Mix(sun, "#C9A0B4", "#FFF8E6"), w * 0.3f);
                c.Panel(w * 0.28f, 0.42f, w * 0.44f, 0.72f, EveningLight.Mix(sun, "#44509C", "#5E86CF"), w * 0.2f);
            }
            else
            {
                c.Panel(w * 0.08f, 0.16f, w * 0.3f, h, EveningLight.Mix(sun, "#D9B4BE", "#FFFBEE"));
                c.Panel(w * 0.58f, 0.16f, w * 0.3f, h, EveningLight.Mix(sun, "#D9B4BE", "#FFFBEE"));
            }
        });
        RoundPainter.Disc(canvas, solid, m.X, m.Y, H + 1.95f, 1.72f, 1.72f, Color.White, Color.Hex("#C9A0B4"));
        RoundPainter.Dome(canvas, solid, m, 1.52f, H + 2.02f, 2.15f, lead, Color.Hex("#DCEBFF"), 7);
        // The lantern, its small dome, the ball and the cross are all measured from here, so they
        // move together; the great dome does not follow.
        var top = H + 4.05f;
        RoundPainter.Wall(canvas, solid, m, 0.34f, 0.34f, top, top + 0.62f, 12, Cream, (c, w, h, sun, k) =>
        {
            if (k % 2 == 0)
            {
                c.Panel(0.02f, 0.1f, w - 0.04f, h, EveningLight.Mix(sun, "#4B4F96", "#A86A3C"), 0.05f);
            }
        });
        RoundPainter.Dome(canvas, solid, m, 0.42f, top + 0.62f, 0.5f, lead, lead, 0);
        solid.Ball(m.X, m.Y, top + 1.28f, 0.13f, Gold);
        using (var cross = Brush.Line(Gold, unit * 0.09f))
        {
            var p = solid.At(m.X, m.Y, top + 1.36f);
            // The cross is drawn straight on the canvas, where a smaller y is higher, so it faces
            // the viewer and is not foreshortened.
            canvas.DrawLine(p.X, p.Y, p.X, p.Y - unit * 0.5f, cross);
            canvas.DrawLine(p.X - unit * 0.15f, p.Y - unit * 0.34f, p.X + unit * 0.15f, p.Y - unit * 0.34f, cross);
        }

        // The front: a wide storey with three doors, a narrow one with a window and a pediment.
        solid.Box(-X - 0.18f, Y - 0.1f, X + 0.18f, Y + 0.35f, 0.22f, H + 0.2f, Cream, (c, w, h, sun) =>
        {
            if (!sun)
            {
                return;
            }

            // Doors stand on the ground because y starts at h - dh. With w = 4.16 they begin at
            // 0.5, 1.68 and 3.16, which leaves 0.5 free at both ends.
            foreach (var (x, dw, dh) in new[] { (0.5f, 0.5f, 1.2f), (w / 2 - 0.4f, 0.8f, 1.65f), (w - 1, 0.5f, 1.2f) })
            {
                c.Panel(x - 0.09f, h - dh - 0.1f, dw + 0.18f, dh + 0.1f, Color.Hex("#E9A868"), 0.1f);
                c.DeepArchway(x, h - dh, dw, dh, 1);
            }

            for (var k = 0; k < 6; k++)
            {
                // The six columns mirror each other around the middle: 0.1 on the left answers w -
                // 0.26 on the right, as a column is 0.16 wide.
                var x = new[] { 0.1f, 1.13f, 1.36f, w - 1.52f, w - 1.29f, w - 0.26f }[k];
                c.Panel(x, 0.32f, 0.16f, h, Color.White);
                c.Panel(x + 0.12f, 0.32f, 0.05f, h, Color.Hex("#E3B07C"));
            }

            c.Panel(0, 0, w, 0.16f, Color.White);
            c.Panel(0, 0.16f, w, 0.07f, Color.Hex("#E3B07C"));
        });
        solid.Box(-1.05f, Y - 0.05f, 1.05f, Y + 0.3f, H + 0.2f, H + 1.35f, Cream, (c, w, h, sun) =>
        {
            if (!sun)
            {
                return;
            }

            using (var ring = Brush.Fill(Color.Hex("#E9A868")))
            {
                // The glass painted next is 0.1 smaller in radius, and what remains of this circle
                // is the window's frame.
                c.DrawCircle(w / 2, 0.62f, 0.36f, ring);
            }

            using (var glass = Brush.Fill(Color.Hex("#5E86CF")))
            {
                c.DrawCircle(w / 2, 0.62f, 0.26f, glass);
            }

            foreach (var x in new[] { 0.1f, 0.4f, w - 0.54f, w - 0.24f })
            {
                c.Panel(x, 0.1f, 0.14f, h, Color.White);
            }
        });
        solid.Face(Color.White, Cream, solid.At(-1.25f, Y + 0.3f, H + 1.35f), solid.At(0, Y + 0.3f, H + 2.0f), solid.At(1.25f, Y + 0.3f, H + 1.35f));
        // A smaller triangle in the same plane as the last, so the pale one shows around it as a
        // moulding.
        solid.Face(
            Color.Hex("#E9A868"), Color.Hex("#F6CB94"), solid.At(-0.8f, Y + 0.3f, H + 1.44f), solid.At(0, Y + 0.3f, H + 1.85f),
            solid.At(0.8f, Y + 0.3f, H + 1.44f));
    }
}
