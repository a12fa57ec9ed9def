/*
 * Builds the booster icons as reliefs: each field lists its layers from the bottom up, and each
 * layer holds a delegate that paints on a canvas with coordinates of about 0 to 100. The delegates
 * share small painters that take colours and a width or rim, so that one shape drawn first wide
 * and dark, then narrow and light, gets an edge. The painters keep no state between calls.
 */
using System.Numerics;
using Rackmoor;
using SkiaSharp;

namespace Tests.Common.Shell;

public static partial class ReliefIcons
{
    private const string Ivory = "#F7F4EC";

    /// <summary>A longer aim: a golden sight on a ball.</summary>
    public static readonly Relief AimBoost = new(
        new ReliefLayer(PaintSight, 5) { Height = 0.9f, Gloss = 0.9f },
        new ReliefLayer(canvas => Dot(canvas, 50, 50, 19, Ivory), 19) { Height = 1, Gloss = 1, Warmth = 0, Shadow = 0.5f },
        new ReliefLayer(canvas => Dot(canvas, 50, 50, 5.5f, "#F0254F"), 5) { Height = 0.6f, Gloss = 0.6f, Shadow = 0.1f });

    /// <summary>
    /// The dark stroke is 22 wide and the light one 13, which leaves 4.5 of dark on either side;
    /// the rim of 5 does the same for the arrow head.
    /// </summary>
    public static readonly Relief Undo = new(
        new ReliefLayer(canvas => PaintTurn(canvas, "#1251C8", "#0D3E9F", 22, 5), 5) { Gloss = 0.4f, Warmth = 0 },
        new ReliefLayer(canvas => PaintTurn(canvas, "#63C1FF", "#2A7DF0", 13, 0), 9) { Gloss = 0.9f, Warmth = 0, Shadow = 0.25f });

    /// <summary>The cue ball may be laid elsewhere.</summary>
    public static readonly Relief MoveBall = new(
        new ReliefLayer(canvas => PaintArrows(canvas, "#23A83C", "#128030", 6), 5) { Gloss = 0.4f, Warmth = 0 },
        new ReliefLayer(canvas => PaintArrows(canvas, "#7BE36A", "#2FB84A", 0), 7) { Gloss = 0.9f, Warmth = 0, Shadow = 0.25f },
        new ReliefLayer(canvas => Dot(canvas, 50, 50, 24, Ivory), 24) { Height = 1, Gloss = 1, Warmth = 0, Shadow = 0.5f },
        new ReliefLayer(canvas => Dots(canvas, "#F0254F", (50, 50, 5), (32, 43, 3), (66, 62, 3)), 4) { Height = 0.3f, Gloss = 0.3f, Shadow = 0 });

    /// <summary>More shots: the cue ball that stands for a shot, and a plus.</summary>
    public static readonly Relief ExtraShots = new(
        new ReliefLayer(canvas => Dot(canvas, 43, 45, 38, "#8192CC"), 5) { Height = 0.6f, Gloss = 0.3f, Warmth = 0 },
        new ReliefLayer(canvas => Dot(canvas, 43, 45, 34, Ivory), 34) { Height = 1, Gloss = 1, Warmth = 0, Shadow = 0.2f },
        new ReliefLayer(canvas => Dot(canvas, 43, 45, 8.5f, "#F0254F"), 8) { Height = 0.3f, Gloss = 0.3f, Shadow = 0 },
        new ReliefLayer(canvas => PaintPlus(canvas, "#168A34", "#0E6B2A", 22), 5) { Gloss = 0.4f, Warmth = 0, Shadow = 0.5f },
        new ReliefLayer(canvas => PaintPlus(canvas, "#7BE36A", "#2FB84A", 13), 8) { Gloss = 0.9f, Warmth = 0, Shadow = 0.2f });

    public static readonly Relief Rack = new(
        new ReliefLayer(canvas => Fill(canvas, RackShape(46), "#C9753A", "#8E4120"), 7) { Height = 0.9f, Gloss = 0.6f, Warmth = 0.047f },
        new ReliefLayer(canvas => Fill(canvas, RackShape(34), "#0E9C8E", "#066A66"), 4) { Height = 0.7f, Gloss = 0.1f, Shadow = 0, IsCarved = true },
        new ReliefLayer(PaintRackedBalls, 9) { Height = 1, Gloss = 1, Warmth = 0.02f, Shadow = 0.55f });

    /// <summary>
    /// The ring covers radii 29 to 39, and each line runs from 42 to 26 from the centre, so it
    /// crosses the ring and sticks out on both sides.
    /// </summary>
    private static void PaintSight(SKCanvas canvas)
    {
        using var gold = Brush.Line(Brush.Down(5, 95, (0, Color.Hex("#FFDD55")), (1, Color.Hex("#F79A0E"))), 10);
        canvas.DrawCircle(50, 50, 34, gold);
        canvas.DrawLine(50, 8, 50, 24, gold);
        canvas.DrawLine(50, 76, 50, 92, gold);
        canvas.DrawLine(8, 50, 24, 50, gold);
        canvas.DrawLine(76, 50, 92, 50, gold);
    }

    private static void PaintTurn(SKCanvas canvas, string upper, string lower, float width, float rim)
    {
        var shade = Brush.Down(10, 90, (0, Color.Hex(upper)), (1, Color.Hex(lower)));
        using var paint = Brush.Line(shade, width);
        // The sweep of 220 degrees runs clockwise from just left of the top, near (46, 28), where
        // the flat side of the head at x = 45 meets it.
        canvas.DrawArc(new(22, 28, 80, 84), -100, 220, false, paint);
        using var head = Shapes.Polygon(new(17, 33), new(45, 13), new(45, 53));
        // The same paint now draws the head, so its width may change only after the arc is drawn.
        // The stroke widens the triangle by half of this value: 7.5 with a rim of 5, 2.5 without.
        paint.StrokeWidth = 5 + 2 * rim;
        paint.Style = SKPaintStyle.StrokeAndFill;
        canvas.DrawPath(head, paint);
    }

    private static void PaintArrows(SKCanvas canvas, string upper, string lower, float rim)
    {
        using var paint = Brush.Line(Brush.Down(5, 95, (0, Color.Hex(upper)), (1, Color.Hex(lower))), 4 + 2 * rim);
        paint.Style = SKPaintStyle.StrokeAndFill;
        for (var i = 0; i < 4; i++)
        {
            // Quarter turns from the right: for i = 0 the tip is at (89, 50) and the base corners
            // at (77, 63) and (77, 37).
            var way = Vector2.TransformNormal(Vector2.UnitX, Matrix3x2.CreateRotation(i * MathF.PI / 2));
            var side = new Vector2(-way.Y, way.X);
            var middle = new Vector2(50);
            using var arrow = Shapes.Polygon(middle + way * 39, middle + way * 27 + side * 13, middle + way * 27 - side * 13);
            canvas.DrawPath(arrow, paint);
        }
    }

    private static void PaintPlus(SKCanvas canvas, string upper, string lower, float width)
    {
        using var paint = Brush.Line(Brush.Down(50, 95, (0, Color.Hex(upper)), (1, Color.Hex(lower))), width);
        canvas.DrawLine(72, 57, 72, 83, paint);
        canvas.DrawLine(59, 70, 85, 70, paint);
    }

    /// <summary>
    /// For a radius of 46 the tip lies at y = 3.7 and the base at 90.2, from x = 1.2 to 98.8,
    /// before the corners are rounded.
    /// </summary>
    private static SKPath RackShape(float radius)
    {
        var centre = new Vector2(50, 58);
        return Shapes.Rounded(10, centre + new Vector2(0, -radius * 1.18f), centre + new Vector2(radius * 1.06f, radius * 0.7f), centre + new Vector2(-radius * 1.06f, radius * 0.7f));
    }

    private static void PaintRackedBalls(SKCanvas canvas)
    {
        // One colour for each ball: rows of 1, 2 and 3 use up the six, so another row needs more
        // colours or the index runs past the end.
        string[] colors = ["#FFC21A", "#EE2D2D", "#1763E8", "#7A35D8", "#FF7A12", "#11A354"];
        var ball = 0;
        for (var row = 0; row < 3; row++)
        {
            for (var i = 0; i <= row; i++)
            {
                // Subtracting row / 2f centres a row: the last has x = 31.4, 50 and 68.6. Rows are
                // 16.2 apart, close to 18.6 times 0.866, so neighbours are about equally far from
                // each other in all directions, with a gap of 1.
                Dot(canvas, 50 + (i - row / 2f) * 18.6f, 36.5f + row * 16.2f, 8.8f, colors[ball++]);
            }
        }
    }
}
