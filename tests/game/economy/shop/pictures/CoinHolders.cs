/*
 * Builds crate, case, safe and flag as reliefs, each from layers that pair a drawing with a number
 * and settings such as gloss and shadow. Coordinates lie between 0 and 100, and the parts of one
 * holder share them, so that back and front fit together with coins in between. Box, Fill and Line
 * do the common drawing; whoever changes an edge must check the parts that overlap it.
 */
using Rackmoor;
using SkiaSharp;

namespace Tests.Game.Economy;

/// <summary>What holds the larger sums: a crate, a case and a safe, in parts between which coins lie. And the flag on the mountain.</summary>
internal static class CoinHolders
{
    /// <summary>
    /// Reaches down to 60, while the front begins at 48 with its rim, so no gap opens between the
    /// two.
    /// </summary>
    public static readonly Relief CrateBack = new(new ReliefLayer(c => Box(c, 9, 38, 91, 60, 4, "#6E3A1A", "#3D1C10"), 3) { Gloss = 0.1f });

    public static readonly Relief Crate = new(
        new ReliefLayer(c =>
        {
            Box(c, 9, 52, 91, 94, 5, "#E8A85F", "#B06A30");
            // The two lines divide the front, from 52 to 94, into three boards of 14 each.
            Line(c, 9, 66, 91, 66, "#7A4018");
            Line(c, 9, 80, 91, 80, "#7A4018");
        }, 5)
        { Gloss = 0.4f },
        new ReliefLayer(c => Box(c, 5, 48, 95, 58, 4, "#FFC97F", "#C9803C"), 4) { Shadow = 0.5f, Gloss = 0.6f },
        new ReliefLayer(c =>
        {
            Box(c, 5, 47, 19, 95, 4, "#FFE27A", "#F09A12");
            // Mirrors the left post about the middle at 50: 5 to 19 becomes 81 to 95.
            Box(c, 81, 47, 95, 95, 4, "#FFE27A", "#F09A12");
        }, 4)
        { Shadow = 0.5f },
        new ReliefLayer(c =>
        {
            using var star = Shapes.Star(new(50, 76), 14, 0.56f, 3);
            // The gradient spans the star exactly: its middle at 76, less and plus its radius of
            // 14.
            Fill(c, star, "#FFE56A", "#F7A315", 62, 90);
        }, 6)
        { Shadow = 0.5f });

    /// <summary>
    /// The lining runs to 60, past the lid's own edge at 56, and ends behind the top of CaseFront
    /// at 58.
    /// </summary>
    public static readonly Relief CaseLid = new(
        new ReliefLayer(c => Box(c, 6, 7, 94, 56, 9, "#D8584A", "#8E2A38"), 5) { Gloss = 0.5f },
        new ReliefLayer(c => Box(c, 13, 14, 87, 60, 5, "#FFE7BE", "#E2A868"), 4) { IsCarved = true, Shadow = 0, Gloss = 0.1f });

    public static readonly Relief CaseFront = new(
        new ReliefLayer(c => Box(c, 4, 58, 96, 92, 8, "#E9685A", "#9A2C3C"), 7) { Gloss = 0.6f },
        new ReliefLayer(c =>
        {
            // The clasps begin at 56, above the front's edge at 58, so they seem to grip the lid.
            Box(c, 20, 56, 31, 69, 3, "#FFE27A", "#F09A12");
            Box(c, 69, 56, 80, 69, 3, "#FFE27A", "#F09A12");
        }, 4)
        { Shadow = 0.5f },
        new ReliefLayer(c =>
        {
            // The grip's path runs from 67 to 80. With a stroke of 5.5 it spreads almost 3
            // further, which the gradient from 64 to 82 allows for.
            using var grip = Brush.Line(Brush.Down(64, 82, (0, Color.Hex("#8A3A2A")), (1, Color.Hex("#5A1C1C"))), 5.5f);
            using var arc = SKPath.ParseSvgPathData("M38 67 L40 77 Q41 80 44 80 L56 80 Q59 80 60 77 L62 67")!;
            c.DrawPath(arc, grip);
        }, 3)
        { Shadow = 0.5f, Gloss = 0.7f });

    /// <summary>
    /// The feet start at 86, above the body's lower edge at 91, so they join it without a gap. The
    /// hollow is darker at the top, the reverse of the body's face, which makes it look sunk in.
    /// </summary>
    public static readonly Relief SafeBody = new(
        new ReliefLayer(c =>
        {
            Box(c, 14, 86, 26, 96, 3, "#5B73A8", "#33477A");
            Box(c, 58, 86, 70, 96, 3, "#5B73A8", "#33477A");
        }, 3)
        { Gloss = 0.3f, Warmth = 0 },
        new ReliefLayer(c => Box(c, 5, 8, 79, 91, 9, "#B4C8EE", "#5F7DBE"), 7) { Gloss = 0.8f, Warmth = 0 },
        new ReliefLayer(c => Box(c, 14, 17, 70, 82, 5, "#131B40", "#2B3A78"), 5) { IsCarved = true, Gloss = 0.1f, Warmth = 0, Shadow = 0 });

    public static readonly Relief SafeDoor = new(
        new ReliefLayer(c =>
        {
            // The left side is 81 high and the right one 65, so the door seems to stand open and
            // turned away. It starts at 72, just right of the hollow's edge at 70, and leaves the
            // inside free for coins.
            using var door = Shapes.Rounded(5, new(72, 10), new(97, 19), new(97, 84), new(72, 91));
            Fill(c, door, "#D2E0FA", "#7592CE", 8, 91);
        }, 5)
        { Gloss = 0.8f, Warmth = 0 },
        new ReliefLayer(c =>
        {
            using var inner = Shapes.Rounded(3, new(76, 19), new(93, 25), new(93, 77), new(76, 82));
            Fill(c, inner, "#7E9AD6", "#A9C0EC", 15, 82);
        }, 3)
        { IsCarved = true, Gloss = 0.3f, Warmth = 0, Shadow = 0 },
        new ReliefLayer(c =>
        {
            using var wheel = Brush.Line(Color.Hex("#FFC531"), 3.4f);
            // The wheel is narrowed like the door, and centred between its sides: 84.5 is the
            // middle of 72 and 97. The spokes reach beyond the rim on all four ends.
            c.DrawOval(84.5f, 51, 5.4f, 11.5f, wheel);
            c.DrawLine(84.5f, 36, 84.5f, 66, wheel);
            c.DrawLine(77.5f, 51, 91.5f, 51, wheel);
        }, 2.4f)
        { Shadow = 0.5f });

    public static readonly Relief Flag = new(
        new ReliefLayer(c =>
        {
            // The gradient runs across the pole, which is 6 wide around 38, and so makes it look
            // round.
            using var pole = Brush.Line(Brush.Along(new(34, 0), new(42, 0), (0, Color.Hex("#FFFFFF")), (1, Color.Hex("#A9B8DE"))), 6);
            c.DrawLine(38, 8, 38, 96, pole);
        }, 3)
        { Gloss = 0.5f, Warmth = 0 },
        new ReliefLayer(c =>
        {
            // Starts at 39, within the pole's width of 35 to 41, so that no gap shows between the
            // two.
            using var cloth = SKPath.ParseSvgPathData("M39 10 C54 2 62 20 92 9 C88 22 88 32 92 47 C64 57 56 39 39 48Z")!;
            Fill(c, cloth, "#FF5A6E", "#D81C48", 6, 52);
        }, 9)
        { Gloss = 0.7f, Warmth = 0.04f },
        new ReliefLayer(c => { using var star = Shapes.Star(new(64, 29), 11, 0.56f, 2); Fill(c, star, "#FFF3A8", "#FFC531", 18, 40); }, 4) { Shadow = 0.4f });

    public static void Box(SKCanvas canvas, float left, float top, float right, float bottom, float radius, string upper, string lower)
    {
        using var box = Shapes.Build(path => path.AddRoundRect(new(left, top, right, bottom), radius, radius));
        Fill(canvas, box, upper, lower, top, bottom);
    }

    /// <summary>
    /// The gradient's ends are given apart from the shape, since a path such as the star or the
    /// cloth does not state them. The shape still belongs to the caller, who disposes of it.
    /// </summary>
    public static void Fill(SKCanvas canvas, SKPath shape, string upper, string lower, float top, float bottom)
    {
        using var paint = Brush.Fill(Brush.Down(top, bottom, (0, Color.Hex(upper)), (1, Color.Hex(lower))));
        canvas.DrawPath(shape, paint);
    }

    private static void Line(SKCanvas canvas, float x1, float y1, float x2, float y2, string color)
    {
        // Partly transparent, so the shading of the wood shows through the joint.
        using var line = Brush.Line(Color.Hex(color).WithAlpha(0.6f), 1.3f);
        canvas.DrawLine(x1, y1, x2, y2, line);
    }
}
