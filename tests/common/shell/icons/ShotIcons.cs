/*
 * Adds three icons about shots to the shared set, built from the same Fill, Dot, Disc and Box
 * helpers as the others. Neighbouring balls of the combination have middles about 33 units apart
 * with radii of 21, so they overlap and the order of the layers matters. In the cushion shot the
 * cloth begins at 22, two units above the lower edge of the wood, which leaves no gap between
 * them.
 */
using Rackmoor;
using SkiaSharp;

namespace Tests.Common.Shell;

public static partial class ReliefIcons
{
    /// <summary>One ball drives the next.</summary>
    public static readonly Relief Combination = new(
        new ReliefLayer(canvas => Dot(canvas, 74, 26, 21, "#FFC21F"), 21) { Height = 1, Gloss = 1, Warmth = 0.03f },
        new ReliefLayer(canvas => Dot(canvas, 51, 50, 21, "#F0354F"), 21) { Height = 1, Gloss = 1, Warmth = 0.03f, Shadow = 0.5f },
        new ReliefLayer(canvas => Dot(canvas, 27, 74, 21, Ivory), 21) { Height = 1, Gloss = 1, Warmth = 0, Shadow = 0.5f });

    /// <summary>Into the cushion and out again.</summary>
    public static readonly Relief CushionShot = new(
        new ReliefLayer(canvas => Fill(canvas, Box(4, 6, 96, 24, 6), "#B9652F", "#8E4120", 6, 24), 6) { Gloss = 0.6f, Warmth = 0.04f },
        new ReliefLayer(canvas => Fill(canvas, Box(4, 22, 96, 35, 4), "#2CC7AE", "#0E9C8E", 22, 35), 6) { Gloss = 0.4f, Warmth = 0, Shadow = 0.3f },
        new ReliefLayer(PaintBounce, 5) { Gloss = 0.9f, Warmth = 0, Shadow = 0.35f },
        new ReliefLayer(canvas => Dot(canvas, 74, 73, 23, "#2F8BF5"), 23) { Height = 1, Gloss = 1, Warmth = 0, Shadow = 0.5f });

    /// <summary>Two balls in one stroke.</summary>
    public static readonly Relief MultiShot = new(
        new ReliefLayer(canvas => Fill(canvas, Disc(42, 38), "#FFDD55", "#E08A12"), 8) { Gloss = 0.9f, Warmth = 0.04f },
        new ReliefLayer(canvas => Fill(canvas, Disc(42, 29), "#11131F", "#1E2236"), 5) { Height = 0.8f, Gloss = 0.1f, Warmth = 0, Shadow = 0, IsCarved = true },
        new ReliefLayer(canvas => Dot(canvas, 25, 73, 20, "#3CC24A"), 21) { Height = 1, Gloss = 1, Warmth = 0, Shadow = 0.55f },
        new ReliefLayer(canvas => Dot(canvas, 75, 73, 20, "#9B4DF0"), 21) { Height = 1, Gloss = 1, Warmth = 0.02f, Shadow = 0.55f });

    private static void PaintBounce(SKCanvas canvas)
    {
        // The path turns at the fourth dot, whose top at 40.5 stays clear of the cushion's edge at
        // 35. The last dot ends about half a unit short of the blue ball at (74, 73).
        Dots(canvas, "#FFFFFF", (13, 87, 4.5f), (22, 73, 5), (31, 59, 5.5f), (41, 46.5f, 6), (53, 53, 5.5f));
    }
}
