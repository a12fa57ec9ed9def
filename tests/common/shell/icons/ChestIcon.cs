/*
 * Builds, for each colour set in Chests, a front, a closed lid and an open lid under the names
 * that ChestParts gives them. The parts are separate pictures that fit together, so they share one
 * coordinate system: the straps of front and closed lid both stand at x = 17 to 29 and 71 to 83,
 * and the lid's shadow is cut to the front's box. Moving a shape in one part means moving its
 * counterpart in the other.
 */
using Rackmoor;
using SkiaSharp;

namespace Tests.Common.Shell;

/// <summary>One chest in many colours, in three parts that fit each other: front, closed lid and open lid.</summary>
public static partial class ReliefIcons
{
    /// <summary>
    /// Each key goes into three names, such as chests/teal_front, chests/teal_lid and
    /// chests/teal_open_lid. Metal and keyhole colours are given only where they differ from the
    /// record's defaults.
    /// </summary>
    private static readonly Dictionary<string, ChestColors> Chests = new()
    {
        ["blue"] = new("#56B4FF", "#1C5CD8"),
        ["purple"] = new("#B77BFF", "#6A2BD0"),
        ["green"] = new("#5EE08A", "#149A55"),
        ["red"] = new("#FF6B7A", "#C01744"),
        ["wood"] = new("#C98A4B", "#7A4520") { Metal = "#E8EEF6", MetalLow = "#93A4BC", Keyhole = "#2C3A58" },
        ["white"] = new("#FFFFFF", "#C3D4EE"),
        ["gold"] = new("#FFE07A", "#D98E12") { Metal = "#FFFFFF", MetalLow = "#C3D4EE" },
        ["silver"] = new("#F2F6FC", "#93A8C8") { Metal = "#FFFFFF", MetalLow = "#C3D4EE" },
        ["bronze"] = new("#F0B184", "#A0522A") { Metal = "#FFFFFF", MetalLow = "#C3D4EE" },
        ["teal"] = new("#6FE3E1", "#128894"),
        ["slate"] = new("#A9B8D0", "#53658A"),
    };

    /// <summary>
    /// Parsed afresh at each read, so a caller has a path of its own to dispose of, as PaintLidBand
    /// does.
    /// </summary>
    private static SKPath Lid => SKPath.ParseSvgPathData(
        "M6 53 L6 38 C6 20 18 10 34 10 L66 10 C82 10 94 20 94 38 L94 53 C94 56 92 58 89 58 L11 58 C8 58 6 56 6 53Z")!;

    private static SKPath OpenLid => SKPath.ParseSvgPathData(
        "M5 54 L5 30 C5 12 18 2 34 2 L66 2 C82 2 95 12 95 30 L95 54Z")!;

    /// <summary>
    /// Keeps 8 inside the open lid at the sides and top, and reaches 4 below its lower edge at 54.
    /// </summary>
    private static SKPath Lining => SKPath.ParseSvgPathData(
        "M13 58 L13 32 C13 17 23 10 36 10 L64 10 C77 10 87 17 87 32 L87 58Z")!;

    private static IEnumerable<KeyValuePair<string, Relief>> ChestParts => Chests.SelectMany(chest => new Dictionary<string, Relief>
    {
        [$"chests/{chest.Key}_front"] = ChestFront(chest.Value),
        [$"chests/{chest.Key}_lid"] = ChestLid(chest.Value),
        [$"chests/{chest.Key}_open_lid"] = ChestOpenLid(chest.Value),
    });

    private static Relief ChestFront(ChestColors colors) => new(
        new ReliefLayer(canvas => PaintBox(canvas, colors), 9) { Gloss = 0.5f, Warmth = 0 },
        new ReliefLayer(canvas => PaintMetal(canvas, Box(17, 45, 29, 93, 3), colors), 4) { Height = 0.9f, Shadow = 0.4f },
        new ReliefLayer(canvas => PaintMetal(canvas, Box(71, 45, 83, 93, 3), colors), 4) { Height = 0.9f, Shadow = 0.4f },
        new ReliefLayer(canvas => PaintMetal(canvas, Box(4, 46, 96, 57, 5), colors), 5) { Height = 0.9f, Gloss = 0.9f, Shadow = 0.5f });

    /// <summary>
    /// The shadow comes first, under the lid itself, and the keyhole last, carved into the lock
    /// plate.
    /// </summary>
    private static Relief ChestLid(ChestColors colors) => new(
        new ReliefLayer(PaintLidShadow, 1) { Height = 0, Gloss = 0, Warmth = 0 },
        new ReliefLayer(canvas => Fill(canvas, Lid, colors.Top, colors.Bottom, 10, 70), 16) { Gloss = 0.75f, Warmth = 0, Shadow = 0 },
        new ReliefLayer(canvas => PaintLidBand(canvas, 17, colors), 5) { Height = 0.9f, Shadow = 0.4f },
        new ReliefLayer(canvas => PaintLidBand(canvas, 71, colors), 5) { Height = 0.9f, Shadow = 0.4f },
        new ReliefLayer(canvas => PaintMetal(canvas, Box(4, 48, 96, 60, 5), colors), 5) { Height = 0.9f, Gloss = 0.9f, Shadow = 0.5f },
        new ReliefLayer(canvas => PaintMetal(canvas, Box(37, 41, 63, 71, 8), colors), 7) { Height = 0.9f, Gloss = 0.9f, Shadow = 0.55f },
        new ReliefLayer(canvas => PaintKeyhole(canvas, colors.Keyhole), 3) { Height = 0.6f, Gloss = 0, Warmth = 0, Shadow = 0, IsCarved = true });

    private static Relief ChestOpenLid(ChestColors colors) => new(
        new ReliefLayer(canvas => PaintMetal(canvas, OpenLid, colors), 7) { Gloss = 0.75f, Warmth = 0 },
        new ReliefLayer(canvas => Fill(canvas, Lining, "#3A1530", colors.Bottom, 4, 70), 9) { Height = 0.7f, Gloss = 0.1f, Warmth = 0, Shadow = 0, IsCarved = true });

    private static void PaintBox(SKCanvas canvas, ChestColors colors)
    {
        Fill(canvas, Box(9, 46, 91, 92, 9), colors.Top, colors.Bottom, 34, 92);
        using var joint = Brush.Line(Color.Hex(colors.Bottom).Shade(4, 1, 0.62f).WithAlpha(0.55f), 1.4f);
        canvas.DrawLine(12, 61, 88, 61, joint);
        canvas.DrawLine(12, 76, 88, 76, joint);
    }

    /// <summary>It falls on the front, and so it is there only with the lid.</summary>
    private static void PaintLidShadow(SKCanvas canvas)
    {
        // The same box as in PaintBox; without the clip the shadow would also darken what lies
        // beside the front.
        using var front = Box(9, 46, 91, 92, 9);
        canvas.ClipPath(front, SKClipOperation.Intersect, true);
        using var shadow = Brush.Soft(Color.Hex("#3A0A20").WithAlpha(0.42f), 2);
        // These calls take x, y, width and height, unlike Box. The band reaches y = 63, 3 below
        // the lid's metal band, and the lock's shadow lies 2 to the right of its plate and ends 3
        // below it.
        canvas.DrawRect(4, 50, 94, 13, shadow);
        canvas.DrawRoundRect(39, 43, 26, 31, 8, 8, shadow);
    }

    /// <summary>
    /// Shades from the shape's own top to its bottom, so a low plate and a tall strap both run
    /// through the full range of colours.
    /// </summary>
    private static void PaintMetal(SKCanvas canvas, SKPath shape, ChestColors colors) =>
        Fill(canvas, shape, colors.Metal, colors.MetalLow, shape.Bounds.Top, shape.Bounds.Bottom);

    /// <summary>
    /// The strap is drawn from y = 5 to 62, beyond the lid's 10 to 58, and the clip gives it the
    /// curve of the lid.
    /// </summary>
    private static void PaintLidBand(SKCanvas canvas, float left, ChestColors colors)
    {
        using var lid = Lid;
        canvas.ClipPath(lid, SKClipOperation.Intersect, true);
        Fill(canvas, Box(left, 5, left + 12, 62, 1), colors.Metal, colors.MetalLow, 10, 58);
    }

    private static void PaintKeyhole(SKCanvas canvas, string color)
    {
        Dot(canvas, 50, 53, 4.6f, color);
        Fill(canvas, Box(47.8f, 53, 52.2f, 64, 2), color, color);
    }

    private sealed record ChestColors(string Top, string Bottom)
    {
        public string Metal { get; init; } = "#FFD84A";

        public string MetalLow { get; init; } = "#F79A0E";

        public string Keyhole { get; init; } = "#7A3A06";
    }
}
