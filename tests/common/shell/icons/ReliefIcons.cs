/*
 * Draws icons with Skia as stacks of ReliefLayer objects, each pairing a paint callback with
 * settings such as height, gloss, warmth and shadow. Paths and brushes are made inside the
 * callbacks, so a field holds only the recipe for its picture. Helpers such as StarShape, Disc and
 * Box build a new path, which Fill paints and then disposes. ByName builds a new dictionary on
 * each read: a name repeated among the spread chest and cup entries throws, while one listed again
 * below them replaces the earlier entry.
 */
using Rackmoor;
using SkiaSharp;

namespace Tests.Common.Shell;

/// <summary>
/// The painters of the game's own puffy icons, in squares of 100 units. The game shows them from files, see
/// <see cref="Icons"/>: a test compares the two, and leaves a new file when a painter has changed.
/// </summary>
public static partial class ReliefIcons
{
    public static readonly Relief Heart = new(
        new ReliefLayer(canvas => Fill(canvas, HeartShape, "#FF4A5E", "#F0134E"), 30) { Height = 0.85f, Gloss = 0.75f, Warmth = 0.08f },
        new ReliefLayer(PaintHeartGlint, 4) { Height = 0, Gloss = 0, Shadow = 0 });

    public static readonly Relief EmptyHeart = new(
        new ReliefLayer(canvas => Fill(canvas, HeartShape, "#4468B4", "#33519A"), 6) { Height = 0.5f, Gloss = 0.2f, Warmth = 0 },
        new ReliefLayer(PaintHeartHollow, 8) { Height = 0.6f, Gloss = 0.1f, Warmth = 0, Shadow = 0, IsCarved = true });

    /// <summary>
    /// The two stars differ in radius, 47 against 40, and nearly share a middle, so the darker one
    /// shows as a rim of about 7 units at the points.
    /// </summary>
    public static readonly Relief Star = new(
        new ReliefLayer(canvas => Fill(canvas, StarShape(53, 47, 9), "#F59A12", "#E87808"), 8) { Gloss = 0.4f, Warmth = 0.047f },
        new ReliefLayer(canvas => Fill(canvas, StarShape(52.5f, 40, 8), "#FFE14A", "#FFB711"), 22) { Height = 0.75f, Gloss = 0.9f, Shadow = 0.25f });

    public static readonly Relief EmptyStar = new(
        new ReliefLayer(canvas => Fill(canvas, StarShape(53, 47, 9), "#3C5A9C", "#2E4780"), 6) { Height = 0.5f, Gloss = 0.2f, Warmth = 0 },
        new ReliefLayer(canvas => Fill(canvas, StarShape(52.5f, 39, 8), "#25396C", "#2C447E"), 8) { Height = 0.5f, Gloss = 0.1f, Warmth = 0, Shadow = 0, IsCarved = true });

    /// <summary>
    /// The first disc has the radius of the second but sits 4.5 units lower, so only a crescent of
    /// it shows below, as the coin's edge. The carved disc of radius 34 leaves a raised rim 11
    /// units wide.
    /// </summary>
    public static readonly Relief Coin = new(
        new ReliefLayer(canvas => Fill(canvas, Disc(53.5f, 45), "#C9720B", "#C9720B"), 7) { Height = 0.5f, Gloss = 0.3f, Warmth = 0.047f },
        new ReliefLayer(canvas => Fill(canvas, Disc(49, 45), "#FFD23E", "#FFAE12"), 8) { Gloss = 0.9f, Shadow = 0 },
        new ReliefLayer(canvas => Fill(canvas, Disc(49, 34), "#F49A10", "#FBB326"), 5) { Height = 0.9f, Gloss = 0.5f, Shadow = 0, IsCarved = true },
        new ReliefLayer(canvas => Fill(canvas, Shapes.Star(new(50, 50.5f), 24, 0.55f, 4), "#FFE25E", "#FFC02B"), 9) { Height = 0.9f, Gloss = 0.9f, Shadow = 0.5f },
        new ReliefLayer(PaintCoinGlint, 4) { Height = 0, Gloss = 0, Shadow = 0 });

    /// <summary>
    /// The band passes its own gradient limits, 73 and 88. With the defaults of 5 and 95 it would
    /// show only the stretch from about 76 to 92 percent of the way between its two colours.
    /// </summary>
    public static readonly Relief Crown = new(
        new ReliefLayer(canvas => Fill(canvas, CrownShape(), "#FFD94A", "#F7980F"), 13) { Warmth = 0.047f },
        new ReliefLayer(PaintCrownTips, 8) { Height = 1, Gloss = 0.9f, Warmth = 0.03f, Shadow = 0.3f },
        new ReliefLayer(canvas => Fill(canvas, Box(15, 73, 85, 88, 6), "#FFE468", "#F9A51A", 73, 88), 6) { Height = 0.9f, Gloss = 0.9f },
        new ReliefLayer(canvas => Dot(canvas, 50, 60, 8, "#F0254F"), 8) { Height = 1, Gloss = 1, Warmth = 0.03f, Shadow = 0.5f },
        new ReliefLayer(canvas => Dots(canvas, "#2C8DF8", (30, 62, 5), (70, 62, 5)), 5) { Height = 1, Gloss = 1, Warmth = 0, Shadow = 0.5f });

    /// <summary>By the names of their files.</summary>
    public static IReadOnlyDictionary<string, Relief> ByName => new Dictionary<string, Relief>([.. ChestParts, .. CupIcons])
    {
        ["heart"] = Heart,
        ["empty_heart"] = EmptyHeart,
        ["star"] = Star,
        ["empty_star"] = EmptyStar,
        ["coin"] = Coin,
        ["crown"] = Crown,
        ["aim_boost"] = AimBoost,
        ["undo"] = Undo,
        ["move_ball"] = MoveBall,
        ["extra_shots"] = ExtraShots,
        ["rack"] = Rack,
        ["combination"] = Combination,
        ["cushion_shot"] = CushionShot,
        ["multi_shot"] = MultiShot,
        ["endless_heart"] = EndlessHeart,
        ["done"] = Done,
        ["padlock"] = Padlock,
        ["padlock_shackle"] = new(Padlock.Layers[0]),
        ["padlock_body"] = new(Padlock.Layers[1..]),
    };

    /// <summary>
    /// Parsed anew on every read, because Fill disposes the path it is given. A path kept in a
    /// field would be unusable after the first painting.
    /// </summary>
    private static SKPath HeartShape => SKPath.ParseSvgPathData(
        "M50 91 C24 71 7 53 7 33 C7 17 18 8 30 8 C39 8 46 13 50 21 C54 13 61 8 70 8 C82 8 93 17 93 33 C93 53 76 71 50 91Z")!;

    private static SKPath StarShape(float middle, float radius, float rounding) => Shapes.Star(new(50, middle), radius, 0.56f, rounding);

    private static SKPath CrownShape() =>
        Shapes.Rounded(5, new(10, 30), new(31, 50), new(50, 16), new(69, 50), new(90, 30), new(82, 84), new(18, 84));

    /// <summary>
    /// The centres lie within a few units of the upper corners in CrownShape, so moving a corner
    /// there means moving its ball here.
    /// </summary>
    private static void PaintCrownTips(SKCanvas canvas) => Dots(canvas, "#FFC531", (12, 33, 7), (50, 17, 8), (88, 33, 7));

    private static void PaintHeartHollow(SKCanvas canvas)
    {
        // Shrinks about the heart's middle, so the rim is nearly even: the left edge moves from 7
        // to 15.6 and the top from 8 to 16.2. It has to precede Fill, and it shrinks the gradient
        // along with the shape.
        canvas.Scale(0.8f, 0.8f, 50, 49);
        Fill(canvas, HeartShape, "#25396C", "#30498A");
    }

    private static void PaintHeartGlint(SKCanvas canvas)
    {
        using var glint = Brush.Soft(Color.White.WithAlpha(0.55f), 1.6f);
        // Turns the canvas before drawing, so the oval's long axis rises to the right, along the
        // heart's left lobe.
        canvas.RotateDegrees(-38, 28, 27);
        canvas.DrawOval(28, 24, 11, 5.5f, glint);
    }

    private static void PaintCoinGlint(SKCanvas canvas)
    {
        // One unit smaller than the carved disc of the coin, so the glint stays off the rim.
        using var face = Disc(49, 33);
        using var glint = Brush.Fill(Color.White.WithAlpha(0.16f));
        canvas.ClipPath(face, SKClipOperation.Intersect, true);
        canvas.RotateDegrees(32, 50, 49);
        // The bars reach from -10 to 110, beyond the disc at both ends even when turned, so the
        // clip alone shapes their ends. A gap of 3 units parts them.
        canvas.DrawRect(30, -10, 9, 120, glint);
        canvas.DrawRect(42, -10, 4, 120, glint);
    }

    private static SKPath Disc(float middle, float radius) => Shapes.Build(path => path.AddCircle(50, middle, radius));

    /// <summary>
    /// Takes edges, not a size: Box(15, 73, 85, 88, 6) is 70 wide and 15 high.
    /// </summary>
    private static SKPath Box(float left, float top, float right, float bottom, float radius) =>
        Shapes.Build(path => path.AddRoundRect(new(left, top, right, bottom), radius, radius));

    /// <summary>Fills the shape, which it disposes, from one colour at the top to another at the bottom.</summary>
    private static void Fill(SKCanvas canvas, SKPath shape, string upper, string lower, float top = 5, float bottom = 95)
    {
        using (shape)
        {
            // The limits are in canvas units and not relative to the shape, so a small shape shows
            // only part of the run of colours unless it passes its own.
            using var paint = Brush.Fill(Brush.Down(top, bottom, (0, Color.Hex(upper)), (1, Color.Hex(lower))));
            canvas.DrawPath(shape, paint);
        }
    }

    private static void Dot(SKCanvas canvas, float x, float y, float radius, string color)
    {
        using var paint = Brush.Fill(Color.Hex(color));
        canvas.DrawCircle(x, y, radius, paint);
    }

    private static void Dots(SKCanvas canvas, string color, params ReadOnlySpan<(float X, float Y, float Radius)> dots)
    {
        foreach (var (x, y, radius) in dots)
        {
            Dot(canvas, x, y, radius, color);
        }
    }
}
