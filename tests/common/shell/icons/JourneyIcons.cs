/*
 * Builds icons as stacks of layers, each painting on a canvas of about 0 to 100. EndlessHeart adds
 * to the layers of Heart, while Done and Padlock are complete in themselves. Line strokes path
 * data for them, with colours that run from top to bottom.
 */
using Rackmoor;
using SkiaSharp;

namespace Tests.Common.Shell;

/// <summary>What the player meets on his journey: a prize that is fetched, a city that is closed, lives without an end.</summary>
public static partial class ReliefIcons
{
    private const string Infinity = "M50 45 C43 34 37 32 32 32 C24 32 19 38 19 45 C19 52 24 58 32 58 C37 58 43 56 50 45 C57 34 63 32 68 32 C76 32 81 38 81 45 C81 52 76 58 68 58 C63 58 57 56 50 45Z";

    /// <summary>
    /// The sign's closed outline is stroked 15 wide and then 8.4, which leaves 3.3 of dark on
    /// either side.
    /// </summary>
    public static Relief EndlessHeart => new(
    [
        .. Heart.Layers,
        new ReliefLayer(canvas => Line(canvas, Infinity, "#9E0F3C", "#8A0A34", 15), 4) { Gloss = 0.3f, Shadow = 0.2f },
        new ReliefLayer(canvas => Line(canvas, Infinity, "#FFFFFF", "#FFE3EA", 8.4f), 4.4f) { Height = 0.9f, Gloss = 0.9f, Warmth = 0, Shadow = 0.1f },
    ]);

    public static readonly Relief Done = new(
        new ReliefLayer(canvas => Fill(canvas, Disc(50, 47), "#FFFFFF", "#DDF5E2"), 6) { Height = 0.5f, Gloss = 0.3f, Warmth = 0 },
        new ReliefLayer(canvas => Fill(canvas, Disc(50, 40), "#6BE07C", "#22A540"), 14) { Height = 0.6f, Gloss = 0.9f, Warmth = 0, Shadow = 0.2f },
        new ReliefLayer(canvas => Line(canvas, "M30 52 L44 66 L70 36", "#FFFFFF", "#FFFFFF", 13), 4) { Height = 0.8f, Gloss = 0.6f, Warmth = 0, Shadow = 0.5f });

    /// <summary>
    /// The bow comes first, since its ends reach down to y = 52 and the body, from 43, has to hide
    /// them.
    /// </summary>
    public static readonly Relief Padlock = new(
        new ReliefLayer(canvas => Line(canvas, "M29 52 V33 C29 4 71 4 71 33 V52", "#F4F8FF", "#8FA2C8", 11), 6) { Height = 1, Gloss = 0.9f, Warmth = 0 },
        new ReliefLayer(canvas => Fill(canvas, Box(15, 43, 85, 95, 13), "#FFDD55", "#F4930E", 43, 95), 9) { Gloss = 0.9f },
        new ReliefLayer(canvas => Fill(canvas, Box(22, 50, 78, 88, 9), "#FFC93A", "#FFB21E", 50, 88), 3) { Height = 0.6f, Gloss = 0.3f, Shadow = 0, IsCarved = true },
        new ReliefLayer(PaintPadlockHole, 3) { Height = 0.6f, Gloss = 0, Warmth = 0, Shadow = 0, IsCarved = true });

    /// <summary>
    /// The colours run from y = 8 to 66 wherever the path lies, so a path that covers less of that
    /// height shows only part of the range.
    /// </summary>
    private static void Line(SKCanvas canvas, string path, string top, string bottom, float width)
    {
        using var line = Brush.Line(Brush.Down(8, 66, (0, Color.Hex(top)), (1, Color.Hex(bottom))), width);
        using var way = SKPath.ParseSvgPathData(path)!;
        canvas.DrawPath(way, line);
    }

    private static void PaintPadlockHole(SKCanvas canvas)
    {
        Dot(canvas, 50, 64, 7.5f, "#6B3208");
        Fill(canvas, Shapes.Polygon(new(47, 66), new(53, 66), new(56, 81), new(44, 81)), "#6B3208", "#6B3208");
    }
}
