/*
 * Builds the tournament icons and gives them their names in CupIcons. Badge, Medal and FatArrow
 * make several icons each from colours and positions, while the other reliefs are single pieces.
 * Their layers call painters that work in coordinates of about 0 to 100, often by parsing path
 * data with Svg and filling or stroking it. Some painters flip the canvas and leave it flipped, so
 * they count on starting from an unflipped one.
 */
using System.Numerics;
using Rackmoor;
using SkiaSharp;

namespace Tests.Common.Shell;

/// <summary>What tournaments need: the leagues' badges, medals, a cup, laurel.</summary>
public static partial class ReliefIcons
{
    /// <summary>
    /// The field keeps 11 inside the shield at the sides and bottom and 12 at the top, and that
    /// margin is the metal rim of Badge.
    /// </summary>
    private const string Shield = "M50 3 C60 10 76 12 90 11 C93 11 95 13 95 16 V47 C95 72 75 89 50 98 C25 89 5 72 5 47 V16 C5 13 7 11 10 11 C24 12 40 10 50 3Z";
    private const string ShieldField = "M50 15 C60 20 72 22 84 21.5 V47 C84 66 69 79 50 87 C31 79 16 66 16 47 V21.5 C28 22 40 20 50 15Z";
    /// <summary>
    /// Runs from the foot at the bottom centre up the left side, so PaintLeaves measures its
    /// distances from the foot; the right twig is the mirror image.
    /// </summary>
    private const string Twig = "M50 95 C30 92 14 74 14 47 C14 34 17 25 23 17";
    /// <summary>
    /// Points up and spans y = 14 to 86, evenly about 50, so the flip for a falling arrow keeps it
    /// in the same place.
    /// </summary>
    private const string Arrow = "M50 14 L84 50 H66 V86 H34 V50 H16Z";

    /// <summary>
    /// The more gems, the smaller their radius has to be. With a radius of 12.6 and a mount 2.6
    /// wider, gold's upper two take 15.2 each at a distance of 30, so their mounts just meet.
    /// </summary>
    private static IEnumerable<KeyValuePair<string, Relief>> CupIcons => new Dictionary<string, Relief>
    {
        ["leagues/bronze"] = Badge("#F2B07A", "#A2562A", "#8E4A24", "#B86A38", "#FF9A5C", 19, (50, 50)),
        ["leagues/silver"] = Badge("#F2F7FF", "#7F94BE", "#5F77A8", "#8FA6CF", "#6FB8FF", 13.4f, (33, 48), (67, 48)),
        ["leagues/gold"] = Badge("#FFE980", "#F0930E", "#C86A08", "#F2A21E", "#FF5468", 12.6f, (35, 40), (65, 40), (50, 64)),
        ["leagues/emerald"] = Badge("#A6F5CF", "#0F8A5A", "#0B6B48", "#18A06C", "#4DF0A8", 11, (50, 31), (31, 50), (69, 50), (50, 69)),
        ["leagues/diamond"] = Badge("#E2F9FF", "#3FA6DC", "#1F74BE", "#48B4EC", "#DDF8FF", 10.5f, (50, 30), (29, 45), (71, 45), (38, 68), (62, 68)),
        ["leagues/blackdiamond"] = Badge("#8C90B8", "#1B1D36", "#14162A", "#34375C", "#C08CFF", 10, (35, 31), (65, 31), (25, 52), (50, 52), (75, 52), (50, 74)),
        ["medal_gold"] = Medal("#FFE468", "#F7980F", "#E0820C"),
        ["medal_silver"] = Medal("#FFFFFF", "#A3B4D2", "#8FA3C8"),
        ["medal_bronze"] = Medal("#FFC08A", "#B96632", "#A85A2A"),
        ["cup"] = Cup,
        ["laurel"] = Laurel,
        ["rise"] = FatArrow("#7BF08C", "#17A23C", isDown: false),
        ["fall"] = FatArrow("#C01744", "#FF8A92", isDown: true),
        ["stopwatch"] = Stopwatch,
        ["race"] = RaceFlag,
    };

    /// <summary>A place stands on its belly.</summary>
    private static Relief Cup => new(
        new ReliefLayer(canvas => CupLine(canvas, "M27 17 H13 C8 17 7 21 8 26 C10 39 20 46 34 48 M73 17 H87 C92 17 93 21 92 26 C90 39 80 46 66 48"), 5) { Height = 1, Gloss = 0.9f },
        new ReliefLayer(canvas => Fill(canvas, Svg("M45 56 H55 C55 64 57 70 61 74 H39 C43 70 45 64 45 56Z"), "#F08C0A", "#C46406", 56, 76), 7) { Height = 1, Gloss = 0.8f },
        new ReliefLayer(canvas => Fill(canvas, Svg("M22 9 H78 C79 36 71 55 57 60 C52 62 48 62 43 60 C29 55 21 36 22 9Z"), "#FFE468", "#F08C0A", 8, 64), 20) { Height = 0.95f, Gloss = 0.95f, Shadow = 0.5f },
        new ReliefLayer(canvas => Fill(canvas, Box(18, 5, 82, 14, 4.5f), "#FFF0A0", "#F08C0A", 4, 15), 4.5f) { Height = 1, Gloss = 1, Shadow = 0.4f },
        new ReliefLayer(canvas => Fill(canvas, Box(42, 58, 58, 65, 3.5f), "#FFF0A0", "#F08C0A", 57, 66), 3.5f) { Height = 1, Gloss = 1, Shadow = 0.4f },
        new ReliefLayer(canvas => Fill(canvas, Svg("M31 76 C31 73 33 72 36 72 H64 C67 72 69 73 69 76 L72 92 H28Z"), "#4A6BE0", "#1E2F94", 72, 95), 6) { Gloss = 0.7f, Warmth = 0, Shadow = 0.4f },
        new ReliefLayer(canvas => Fill(canvas, Box(23, 89, 77, 97, 4), "#5F82F2", "#24389E", 88, 98), 4) { Height = 0.9f, Warmth = 0, Shadow = 0.4f },
        new ReliefLayer(canvas => Fill(canvas, Box(38, 78, 62, 86, 2), "#FFF0A0", "#F08C0A", 77, 87), 2.5f) { Gloss = 0.9f, Shadow = 0.4f },
        new ReliefLayer(canvas => Fill(canvas, Disc(33, 14.5f), "#C46406", "#F08C0A", 18, 48), 4) { Gloss = 0.3f, Shadow = 0, IsCarved = true });

    /// <summary>A twig on each side, growing from the bottom.</summary>
    private static Relief Laurel => new(
        new ReliefLayer(PaintTwigs, 1.5f) { Height = 1 },
        new ReliefLayer(canvas => PaintLeaves(canvas, 0, -18), 3) { Height = 0.9f, Gloss = 0.9f, Shadow = 0.5f },
        new ReliefLayer(canvas => PaintLeaves(canvas, 4.4f, 30), 3) { Height = 0.9f, Gloss = 0.9f, Shadow = 0.5f });

    /// <summary>
    /// The hands meet at (50, 54), the centre of case and face; the face's radius is 11 smaller,
    /// which leaves the ring.
    /// </summary>
    private static Relief Stopwatch => new(
        new ReliefLayer(PaintWatchCase, 9) { Gloss = 0.9f },
        new ReliefLayer(canvas => Fill(canvas, Disc(54, 31), "#E4ECFA", "#FFFFFF", 20, 88), 4) { Height = 0.5f, Gloss = 0.2f, Warmth = 0, Shadow = 0, IsCarved = true },
        new ReliefLayer(canvas => Line(canvas, "M50 35 V54 L63 62", "#24377F", "#24377F", 7), 2) { Gloss = 0.4f, Warmth = 0, Shadow = 0.3f });

    /// <summary>For the first over the line.</summary>
    private static Relief RaceFlag => new(
        new ReliefLayer(canvas => Fill(canvas, Box(13, 6, 22, 97, 4.5f), "#FFE468", "#E07A0A", 6, 97), 5) { Height = 1, Gloss = 0.9f },
        new ReliefLayer(PaintChequers, 7) { Height = 0.55f, Gloss = 0.5f, Warmth = 0, Shadow = 0.5f },
        new ReliefLayer(canvas => Fill(canvas, Shapes.Build(path => path.AddCircle(17.5f, 9, 7.5f)), "#FFF0A0", "#F08C0A", 1, 18), 7) { Height = 1, Gloss = 1 });

    /// <summary>A shield with one more gem in each league.</summary>
    private static Relief Badge(string metal, string metalLow, string field, string fieldLow, string gem, float radius, params (float X, float Y)[] gems) => new(
    [
        new ReliefLayer(canvas => Fill(canvas, Svg(Shield), metal, metalLow), 8) { Height = 0.9f, Gloss = 0.95f, Warmth = 0.01f },
        new ReliefLayer(canvas => Fill(canvas, Svg(ShieldField), field, fieldLow), 6) { Height = 0.7f, Gloss = 0.3f, Warmth = 0, Shadow = 0, IsCarved = true },
        .. gems.SelectMany(at => new[]
        {
            new ReliefLayer(canvas => Fill(canvas, Shapes.Build(path => path.AddCircle(at.X, at.Y, radius + 2.6f)), metal, metalLow, at.Y - radius, at.Y + radius), 3) { Warmth = 0, Shadow = 0.4f },
            new ReliefLayer(canvas => PaintGem(canvas, new(at.X, at.Y), radius, Color.Hex(gem)), 2) { Height = 0.4f, Gloss = 0.25f, Warmth = 0, Shadow = 0 },
        }),
    ]);

    /// <summary>Hangs on two ends of a ribbon. A place stands on it.</summary>
    private static Relief Medal(string top, string low, string deep) => new(
        new ReliefLayer(PaintMedalRibbon, 4) { Height = 0.6f, Gloss = 0.4f, Warmth = 0 },
        new ReliefLayer(canvas => Fill(canvas, Disc(42, 40), top, low, 2, 82), 7) { Gloss = 0.95f, Shadow = 0.6f },
        new ReliefLayer(canvas => Fill(canvas, Disc(42, 29.5f), deep, low, 12, 72), 4) { Gloss = 0.4f, Shadow = 0, IsCarved = true });

    /// <summary>
    /// The colours go with tip and foot, not with top and bottom: a falling arrow has its tip
    /// below, so its dark colour is given first to keep the light one on top.
    /// </summary>
    private static Relief FatArrow(string tip, string foot, bool isDown) => new(
        new ReliefLayer(canvas => PaintArrowRim(canvas, isDown), 5) { Height = 0.5f, Gloss = 0.2f, Warmth = 0 },
        new ReliefLayer(canvas => PaintArrow(canvas, tip, foot, isDown), 9) { Warmth = 0, Shadow = 0 });

    /// <summary>A cut stone: each facet has the tone that its slope gives it under the lamp.</summary>
    private static void PaintGem(SKCanvas canvas, Vector2 centre, float radius, Color color)
    {
        const int Facets = 8;
        for (var i = 0; i < Facets; i++)
        {
            // Facet i lies between corners i and i + 1, which stand at half steps, so its middle
            // is at the full step i + 1.
            var (sin, cos) = MathF.SinCos(MathF.Tau * (i + 1) / Facets);
            // Compares the facet's outward direction with a lamp at the upper left, y growing
            // downwards: 0.98 for the facet that faces it (i = 4), -0.98 for the opposite one (i =
            // 0). The first is lightened by 0.61, the second shaded with 0.51.
            var light = -(cos * 0.54f + sin * 0.84f);
            var tone = light > 0 ? color.Lighter(light * 0.62f) : color.Shade(4, 1.1f, 1 + light * 0.5f);
            using var facet = Shapes.Polygon(Corner(i, 1), Corner(i + 1, 1), Corner(i + 1, 0.56f), Corner(i, 0.56f));
            // The thin stroke in the facet's own tone covers the seams between neighbours.
            using var face = Brush.Line(tone, 0.4f);
            face.Style = SKPaintStyle.StrokeAndFill;
            canvas.DrawPath(facet, face);
        }

        // Slightly larger than the inner edge of the facets, 0.57 against 0.56, and drawn after
        // them, so no gap shows between.
        using var table = Shapes.Polygon([.. Enumerable.Range(0, Facets).Select(i => Corner(i, 0.57f))]);
        using var shine = Brush.Fill(Brush.Along(centre - new Vector2(radius * 0.4f), centre + new Vector2(radius * 0.4f), (0, color.Lighter(0.75f)), (0.5f, color.Lighter(0.2f)), (1, color.Shade(0, 1, 0.85f))));
        canvas.DrawPath(table, shine);

        Vector2 Corner(int i, float share)
        {
            // The half step turns the octagon so that it has flat sides at the top, bottom, left
            // and right.
            var (sin, cos) = MathF.SinCos(MathF.Tau * (i + 0.5f) / Facets);
            return centre + new Vector2(cos, sin) * radius * share;
        }
    }

    /// <summary>
    /// Both shapes are shaded over the same 4 to 96, so that knob and case look like one piece;
    /// they overlap from y = 12 to 16.
    /// </summary>
    private static void PaintWatchCase(SKCanvas canvas)
    {
        Fill(canvas, Disc(54, 42), "#FF8A92", "#C01744", 4, 96);
        Fill(canvas, Box(42, 2, 58, 16, 4), "#FF8A92", "#C01744", 4, 96);
    }

    /// <summary>Cloth that waves.</summary>
    private static void PaintChequers(SKCanvas canvas)
    {
        const int Across = 5, Down = 4, Bends = 8;
        for (var i = 0; i < Across * Down; i++)
        {
            var (column, row) = (i % Across, i / Across);
            // Takes the upper edge from left to right, then the lower one from right to left, so
            // that the outline does not cross itself. Neighbours get their shared edge from the
            // same At, and so fit each other.
            using var square = Shapes.Polygon([.. Enumerable.Range(0, Bends + 1).Select(bend => At(column + bend / (float)Bends, row)), .. Enumerable.Range(0, Bends + 1).Select(bend => At(column + 1 - bend / (float)Bends, row + 1))]);
            using var cloth = Brush.Fill((column + row) % 2 == 0 ? Color.White : Color.Hex("#2B3160"));
            canvas.DrawPath(square, cloth);
        }

        // A wave of height 6 makes 0.9 of a turn over the five columns, while the added column
        // lets the cloth sink by 1 a column: the upper edge starts at (20, 14) and ends near (97,
        // 22.5).
        static Vector2 At(float column, float row) => new(20 + column * 15.4f, 14 + row * 13.6f - MathF.Sin(column / Across * MathF.Tau * 0.9f) * 6 + column);
    }

    private static void PaintMedalRibbon(SKCanvas canvas)
    {
        Fill(canvas, Svg("M28 50 L12 92 L27 89 L37 99 L52 60Z"), "#5FA2FF", "#1C56D0", 50, 98);
        Fill(canvas, Svg("M72 50 L88 92 L73 89 L63 99 L48 60Z"), "#5FA2FF", "#1C56D0", 50, 98);
    }

    private static void PaintArrow(SKCanvas canvas, string tip, string foot, bool isDown)
    {
        // Neither this method nor PaintArrowRim turns the canvas back, so each flips it for itself
        // in its own layer.
        canvas.Scale(1, isDown ? -1 : 1, 50, 50);
        Fill(canvas, Svg(Arrow), tip, foot, 10, 90);
    }

    private static void PaintArrowRim(SKCanvas canvas, bool isDown)
    {
        canvas.Scale(1, isDown ? -1 : 1, 50, 50);
        // Half of the stroke falls outside the outline, so the white rim is 7 wide.
        using var rim = Brush.Line(Color.White, 14);
        rim.Style = SKPaintStyle.StrokeAndFill;
        using var arrow = Svg(Arrow);
        canvas.DrawPath(arrow, rim);
    }

    private static void PaintTwigs(SKCanvas canvas) => OnBothSides(canvas, () =>
    {
        using var twig = Svg(Twig);
        using var wood = Brush.Line(Brush.Down(10, 95, (0, Color.Hex("#FFE980")), (1, Color.Hex("#E0860C"))), 1.8f);
        canvas.DrawPath(twig, wood);
    });

    private static void PaintLeaves(SKCanvas canvas, float first, float degrees) => OnBothSides(canvas, () =>
    {
        using var twig = Svg(Twig);
        using var way = new SKPathMeasure(twig, false);
        // The stalk is at (0, 0), the point that is moved onto the twig and about which the leaf
        // turns.
        using var leaf = Svg("M0 0 C2.4 -5 7.6 -6.6 13 -4 C10 1 5 3.4 0 0Z");
        using var gold = Brush.Fill(Brush.Down(-8, 6, (0, Color.Hex("#FFEF9A")), (1, Color.Hex("#F09A12"))));
        // One leaf every 9.6, from 9 past the foot. The second layer sits 4.4 further on and leans
        // the other way, which fills the spaces of the first. There at + first may pass the end by
        // up to 2.4; SKPathMeasure then takes the end itself.
        for (var at = 9f; at < way.Length - 2; at += 9.6f)
        {
            way.GetPositionAndTangent(at + first, out var place, out var direction);
            // Without save and restore, each leaf would be placed from where the one before it
            // lies.
            canvas.Save();
            canvas.Translate(place.X, place.Y);
            canvas.RotateDegrees(float.RadiansToDegrees(MathF.Atan2(direction.Y, direction.X)) + degrees);
            canvas.DrawPath(leaf, gold);
            canvas.Restore();
        }
    });

    private static void OnBothSides(SKCanvas canvas, Action paint)
    {
        paint();
        // Maps x to 100 - x, so the twig's tip at (23, 17) appears at (77, 17) too. The delegate
        // runs twice and has to create what it disposes of in each run.
        canvas.Scale(-1, 1, 50, 0);
        paint();
    }

    private static void CupLine(SKCanvas canvas, string path)
    {
        using var metal = Brush.Line(Brush.Down(12, 50, (0, Color.Hex("#FFE468")), (1, Color.Hex("#F08C0A"))), 6.4f);
        using var way = Svg(path);
        canvas.DrawPath(way, metal);
    }

    /// <summary>
    /// ParseSvgPathData gives null for data it can't read, and the ! does not check for that, so
    /// broken data shows up only where the path is used.
    /// </summary>
    private static SKPath Svg(string data) => SKPath.ParseSvgPathData(data)!;
}
