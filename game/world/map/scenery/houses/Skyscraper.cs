/*
 * Paints one tower as a stack of boxes, each set back from the one below, and then puts a single
 * ornament on the roof. Paint first draws colour, style and a window seed from the shared random,
 * and hands the local Front to solid.Box, which calls it to decorate the walls. The setback loop
 * leaves x0, y0 and s describing the topmost box, and the whole roof is laid out from these. The
 * same random goes on to choose the ornament, so adding or removing a draw changes what is painted
 * after it.
 */
using System.Collections.Immutable;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A tower on one lot of a block.</summary>
internal static class Skyscraper
{
    private static readonly ImmutableArray<Color> Walls = [
        Color.Hex("#6E9AF5"), Color.Hex("#A67CE8"), Color.Hex("#F0955C"), Color.Hex("#EE7484"), Color.Hex("#F8DCA6"), Color.Hex("#5CBFCB"),
        Color.Hex("#F5EEF2"), Color.Hex("#7FB4F0"), Color.Hex("#F3B45E")
    ];
    private static readonly ImmutableArray<Color> Bricks = [
        Color.Hex("#C9644C"), Color.Hex("#B5523F"), Color.Hex("#E09A66"), Color.Hex("#D67F58"), Color.Hex("#F2DCC0")
    ];
    private static readonly Color Gold = Color.Hex("#FFC233");

    /// <summary>A tower on a lot, its corner at x, y; storeys are 0.37 high.</summary>
    public static void Paint(SolidPainter solid, SKCanvas canvas, float x, float y, float side, int storeys, Random random, bool brick = false)
    {
        const float Storey = 0.37f;
        // The draws run from left to right: colour, style, seed. A brick tower takes no draw for
        // its style and has style 0, so it uses one number fewer than the others.
        var (wall, style, seed) = (
            brick ? Bricks[random.Next(Bricks.Length)] : Walls[random.Next(Walls.Length)], brick ? 0 : random.Next(4), random.Next());
        void Front(SKCanvas c, float w, float h, bool sun)
        {
            // Starting again from the seed on every call makes the lit windows repeatable and
            // leaves the shared random alone, however many walls and windows there are.
            var r = new Random(seed);
            var (frame, glass, warm) = sun ? (Color.White, Color.Hex("#B5E2FF"), Color.Hex("#FFE48F")) : (
                Color.Hex("#B7AEDB"), Color.Hex("#6981CC"), Color.Hex("#F0B070"));
            // Columns are about 0.29 wide, with at least two on a narrow wall. A wall 0.9 wide
            // gives 3.1, so 3 columns, and a step of 0.78 / 3 = 0.26 between margins of 0.06.
            var columns = Math.Max(2, (int)MathF.Round(w / 0.29f));
            var step = (w - 0.12f) / columns;
            if (style == 2)
            {
                // Glass all over, with the sky in it.
                var sky = sun ? (Color.Hex("#D8F5FF"), Color.Hex("#6FB6F0")) : (Color.Hex("#7FA0E4"), Color.Hex("#4A58AE"));
                // The stops at 0.45 and 0.5 lie close together, which makes a sharp slanting edge
                // like a reflection instead of an even fade.
                using (var g = Brush.Fill(Brush.Along(new(0, 0), new(w, h), (0, sky.Item1), (0.45f, sky.Item2), (0.5f, sky.Item1), (1, sky.Item2))))
                {
                    c.DrawRect(0.06f, 0.1f, w - 0.12f, h, g);
                }

                using var l = Brush.Line(frame.WithAlpha(0.75f), 0.03f);
                for (var k = 1; k < columns; k++)
                {
                    c.DrawLine(0.06f + k * step, 0.1f, 0.06f + k * step, h, l);
                }

                for (var v = 0.1f + Storey; v < h; v += Storey)
                {
                    c.DrawLine(0.06f, v, w - 0.06f, v, l);
                }
            }
            else
            {
                for (var k = 0; k < columns; k++)
                {
                    if (style == 1)
                    {
                        c.Panel(0.06f + k * step + step * 0.2f, 0.14f, step * 0.6f, h, SolidPainter.Lit(sun, wall.Darker(0.25f)));
                    }

                    // Rows are set from the top down, and a row is begun only while more than 0.2
                    // of wall is left below it. A window fills the middle 0.6 of its column; in
                    // style 1 it lies on the dark strip painted just before.
                    for (var v = 0.13f; v + 0.2f < h; v += Storey)
                    {
                        var lit = r.Next(4) == 0 ? warm : glass;
                        c.Panel(0.06f + k * step + step * 0.2f, v, step * 0.6f, style == 1 ? 0.27f : 0.22f, lit);
                    }
                }
            }

            c.Panel(0, 0, w, 0.06f, frame);
        }

        var top = 0.1f + storeys * Storey;
        // The tower starts at 0.08, the same height as the pavement in HouseBlock.
        var (x0, y0, s, z) = (x, y, side, 0.08f);
        // The taller, the more often it steps back.
        var steps = storeys > 6 && (style != 2 || side > 1.5f) ? (storeys > 9 || side > 1.5f ? 2 : 1) : 0;
        // Builds the lower boxes from the ground up, so that the next one is painted over the roof
        // of the last. Ten storeys give a top of 3.8 and two setbacks: the boxes end at 3.8 - 0.49
        // * 3.7 = 1.99 and 3.8 - 0.27 * 3.7 = 2.80. An inset of 0.09 on both sides leaves 0.82 of
        // the width, which keeps the boxes centred.
        for (var k = steps; k > 0; k--)
        {
            var to = top - (k * 0.22f + 0.05f) * (top - 0.1f);
            solid.Box(x0, y0, x0 + s, y0 + s, z, to, wall, Front);
            (x0, y0, s, z) = (x0 + s * 0.09f, y0 + s * 0.09f, s * 0.82f, to);
        }

        solid.Box(x0, y0, x0 + s, y0 + s, z, top, wall, Front, Color.Lerp(wall.Lighter(0.6f), Color.White, 0.4f));
        // The flat roof is inset by 0.09, so the lighter top of the box stays visible around it as
        // a rim.
        var (ri, re) = (0.09f, s - 0.09f);
        var flat = Color.Lerp(wall.Darker(0.12f), Color.Hex("#C3BFDC"), 0.55f);
        solid.Face(
            flat, flat.Lighter(0.2f), solid.At(x0 + ri, y0 + ri, top), solid.At(x0 + re, y0 + ri, top), solid.At(x0 + re, y0 + re, top),
            solid.At(x0 + ri, y0 + re, top));
        // This goes by the lot's side, not by s: a side of 2 after two setbacks leaves s at 1.34,
        // and the tower still counts as large.
        var large = side > 1.5f;
        // The first branch that fits wins, so their order matters. On a large tower, kinds above 4
        // give the landing place, 0 and 1 a tank (a plain box in style 2), 2 and 4 a garden, and 3
        // a mast above seven storeys, else a garden. Brick draws from ten kinds instead of seven,
        // which makes the kinds above 4 more likely.
        var kind = random.Next(brick ? 10 : 7);
        if (large && kind > 4)
        {
            // A place to land.
            SKPath Disc(float r) => Shapes.Polygon([.. Enumerable.Range(0, 40).Select(k =>
            {
                // The circle is laid out on the roof and each point is then projected, so it is
                // foreshortened like the roof itself.
                var (sin, cos) = MathF.SinCos(k * MathF.Tau / 40);
                return solid.At(x0 + s / 2 + cos * r, y0 + s / 2 + sin * r, top);
            })]);
            using (var d = Disc(s * 0.34f))
            using (var f = Brush.Fill(Color.Hex("#5C78C8")))
            using (var l = Brush.Line(Color.White, 2.6f))
            {
                canvas.DrawPath(d, f);
                canvas.DrawPath(d, l);
            }

            // The ends are given as fractions of s from the roof's middle. The three calls below
            // form an H inside the disc.
            void Bar(float ax, float ay, float bx, float by)
            {
                using var l = Brush.Line(Color.White, 3);
                var (p, q) = (solid.At(x0 + s / 2 + ax * s, y0 + s / 2 + ay * s, top), solid.At(x0 + s / 2 + bx * s, y0 + s / 2 + by * s, top));
                canvas.DrawLine(p.X, p.Y, q.X, q.Y, l);
            }

            Bar(-0.1f, -0.15f, -0.1f, 0.15f);
            Bar(0.1f, -0.15f, 0.1f, 0.15f);
            Bar(-0.1f, 0, 0.1f, 0);
        }
        else if (!large && storeys > 6 && style == 2 && kind < 4)
        {
            // A slanting roof.
            var glass = Color.Hex("#A9D8FF");
            // This triangle closes the right-hand side under the slope, which falls from 0.75
            // above the roof at the back edge to roof level at the front.
            solid.Face(
                SolidPainter.Shaded(wall), SolidPainter.Shaded(wall), solid.At(x0 + s, y0, top + 0.75f), solid.At(x0 + s, y0 + s, top),
                solid.At(x0 + s, y0, top));
            solid.Face(
                Color.White, glass, solid.At(x0, y0, top + 0.75f), solid.At(x0 + s, y0, top + 0.75f), solid.At(x0 + s, y0 + s, top),
                solid.At(x0, y0 + s, top));
        }
        else if (!large && storeys > 7 && kind > 4)
        {
            // A steep hat of copper, or of gold.
            solid.Pyramid(
                x0 + 0.04f, y0 + 0.04f, x0 + s - 0.04f, y0 + s - 0.04f, top, top + 1.15f, random.Next(3) == 0 ? Gold : Color.Hex("#45C2A4"),
                0.04f);
        }
        else if (kind < 2 && style != 2)
        {
            WaterTank.Paint(canvas, solid.At(x0 + s * 0.48f, y0 + s * 0.5f, top), solid.Unit * 0.68f);
        }
        else if (kind == 3 && storeys > 7)
        {
            solid.Box(x0 + s * 0.3f, y0 + s * 0.3f, x0 + s * 0.7f, y0 + s * 0.7f, top, top + 0.25f, wall.Lighter(0.2f));
            var (a, b) = (solid.At(x0 + s / 2, y0 + s / 2, top + 0.25f), solid.At(x0 + s / 2, y0 + s / 2, top + 1.3f));
            using (var l = Brush.Line(Color.Hex("#F2F4FF"), 2.4f))
            {
                canvas.DrawLine(a.X, a.Y, b.X, b.Y, l);
            }

            using (var l = Brush.Fill(Color.Hex("#FF4B5C")))
            {
                canvas.DrawCircle(b.X, b.Y, 2.8f, l);
            }
        }
        else if (kind == 4 || (large && kind > 1))
        {
            // A garden, with a pool if there is room.
            solid.Face(
                Color.Hex("#8FE06A"), Color.Hex("#4DBB57"), solid.At(x0 + ri, y0 + ri, top), solid.At(x0 + re, y0 + ri, top),
                solid.At(x0 + re, y0 + re, top), solid.At(x0 + ri, y0 + re, top));
            if (large)
            {
                // Growing the pool by g gives its border: the white shape with 0.08 goes first,
                // and the blue one with 0 leaves a white edge showing.
                SKPath Pool(float g) => Shapes.Rounded(
                    4, solid.At(x0 + s * 0.3f - g, y0 + s * 0.34f - g, top), solid.At(x0 + s * 0.72f + g, y0 + s * 0.34f - g, top),
                    solid.At(x0 + s * 0.72f + g, y0 + s * 0.62f + g, top), solid.At(x0 + s * 0.3f - g, y0 + s * 0.62f + g, top));
                using (var p = Pool(0.08f))
                using (var f = Brush.Fill(Color.White))
                {
                    canvas.DrawPath(p, f);
                }

                using (var p = Pool(0))
                using (var f = Brush.Fill(Color.Hex("#4FC3F5")))
                {
                    canvas.DrawPath(p, f);
                }
            }

            for (var k = 0; k < (large ? 9 : 3); k++)
            {
                // Bushes alternate between two edges of the roof. Three of them get t = 0.17, 0.5
                // and 0.83; on a large roof the last three instead stand in a row at 0.82, at 0.3,
                // 0.56 and 0.82 along it.
                var t = (k + 0.5f) / (large ? 9 : 3);
                var (bx, by) = k % 2 == 0 ? (t, 0.17f) : (0.16f, t);
                if (large && k > 5)
                {
                    (bx, by) = (0.3f + (k - 6) * 0.26f, 0.82f);
                }

                solid.Ball(
                    x0 + s * bx, y0 + s * by, top + 0.12f, large ? 0.15f : 0.13f,
                    random.Next(3) == 0 ? Color.Hex("#F09A3A") : Color.Hex("#3FBF4E"));
            }
        }
        else
        {
            solid.Box(x0 + s * 0.25f, y0 + s * 0.3f, x0 + s * 0.55f, y0 + s * 0.65f, top, top + 0.2f, Color.Hex("#D5D6EA"));
        }
    }
}
