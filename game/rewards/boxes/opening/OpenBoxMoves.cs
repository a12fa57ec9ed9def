/*
 * Builds the animator that takes a reward box from above the screen to the last card's exit. Its
 * states run Waiting, Drop, Idle, Open, Cards, Prizes, and then Leave or Fade out.
 * OpenBoxAnimation sets the triggers and flags; the clips report moments back, which move its
 * State on and start sounds and particles. Open and Cards are two parts of one movement, cut from
 * the same curves. Node paths start at the stage that carries the animator.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>How a box drops in, waits, opens, deals its cards and goes. Its objects are composed as they lie when all cards are out.</summary>
internal static class OpenBoxMoves
{
    // The animator's own.
    public const string Start = "Start";
    public const string Skip = "Skip";
    /// <summary>
    /// A flag, not a trigger: it keeps the box in Idle while true, and the tap that opens the box
    /// clears it.
    /// </summary>
    public const string WaitPlayerInputOnIdle = "WaitPlayerInputOnIdle";
    public const string FadeOutOnComplete = "FadeOutOnComplete";
    public const string FinishAnimation = "FinishAnimation";

    /// <summary>The state in which cards are on their way.</summary>
    public const string Cards = "Cards";

    // What it tells.
    public const string Falls = "Falls";
    public const string Lands = "Lands";
    public const string IsWaiting = "Is waiting";
    public const string Rattles = "Rattles";
    public const string SpringsOpen = "Springs open";
    public const string DealsCard = "Deals a card";
    public const string ShowsPrizes = "Shows prizes";
    public const string HasEnded = "Has ended";

    /// <summary>Where the closed chest stands, above the place of the open one.</summary>
    private const float Closed = 210;

    /// <summary>
    /// The drop covers 900 - 210 = 690 in 0.23. A body falling from rest lands at twice its mean
    /// speed, so the curve arrives with a slope of -2 * 690 / 0.23 = -6000. The first hop follows
    /// the same rule: 58 high in 0.08 gives 1450.
    /// </summary>
    private const float AboveScreen = 900;
    private const float RayLight = 0.85f;
    /// <summary>
    /// With these three, cards start at 0.28, 0.40, 0.52 and so on, counted from the start of the
    /// opening, and each needs 0.42 to come to rest.
    /// </summary>
    private const float FirstCard = 0.28f;
    private const float BetweenCards = 0.12f;
    private const float Flight = 0.42f;

    private const string Base = "Base";
    private const string Chest = "Base/Chest";

    /// <param name="cards">Where each card comes to rest.</param>
    /// <param name="mouth">Where they come from.</param>
    public static Animator CreateAnimator(IReadOnlyList<Vector2> cards, Vector2 mouth)
    {
        var opening = Open(cards, mouth);
        // The moment the last card lies still. Three cards give 0.28 + 2 * 0.12 + 0.42 = 0.94; no
        // card counts like one and gives 0.70, so ShowsPrizes is still reported.
        var opened = FirstCard + Math.Max(0, cards.Count - 1) * BetweenCards + Flight;
        var dealing = new AnimationClip(Cards, opened - FirstCard) { { opened - FirstCard, ShowsPrizes } };
        // The lid's moment at 0.2 must stay before FirstCard, as Open hands over to Cards at 0.28.
        var springing = new AnimationClip("Open") { { 0.2f, SpringsOpen } };
        foreach (var (path, number, curve) in opening)
        {
            springing.Add(path, number, curve);
            // Both clips get every curve, here moved back by 0.28, so the chest and title carry on
            // without a jump when Cards takes over.
            dealing.Add(path, number, Later(curve, FirstCard));
        }

        for (var i = 0; i < cards.Count; i++)
        {
            // Time 0 of this clip is the first card's start, so the sounds come at 0, 0.12, 0.24
            // and so on.
            dealing.Add(i * BetweenCards, DealsCard);
        }

        // ExitTime is a share of the clip, hence the division, which keeps the hand-over at 0.28
        // for any number of cards. Skip jumps over Cards and its ShowsPrizes, so Tap calls that
        // handler itself. When FadeOutOnComplete is false both ways out of Prizes match, so Leave
        // must stay listed before Fade out.
        return new()
        {
            { "Waiting", Close(new("Waiting"), cards.Count, AnimationCurve.Constant(AboveScreen)) },
            { "Drop", Drop(cards.Count) },
            { "Idle", Wait(cards.Count) },
            { "Open", springing },
            { Cards, dealing },
            { "Prizes", new("Prizes", loops: true) { { $"{Chest}/{OpeningChest.Glow}", Animated.GroupAlpha, AnimationCurve.Smooth((0, 1), (0.9f, 0.72f), (1.8f, 1)) } } },
            { "Leave", Leave(cards, fades: false) },
            { "Fade out", Leave(cards, fades: true) },
            new Transition("Waiting", "Drop") { When = Start },
            new Transition("Drop", "Idle"),
            new Transition("Idle", "Open") { Unless = WaitPlayerInputOnIdle, Blend = 0.06f },
            new Transition("Open", "Prizes") { When = Skip, Blend = 0.1f },
            new Transition("Open", Cards) { ExitTime = FirstCard / springing.Length },
            new Transition(Cards, "Prizes"),
            new Transition("Prizes", "Leave") { When = FinishAnimation, Unless = FadeOutOnComplete },
            new Transition("Prizes", "Fade out") { When = FinishAnimation },
        };
    }

    /// <summary>It falls, and hops twice.</summary>
    private static AnimationClip Drop(int cards) => Close(
        new("Drop")
        {
            { Chest, Animated.ScaleY, AnimationCurve.Smooth((0, 1.1f), (0.22f, 1.1f), (0.27f, 0.8f), (0.34f, 1.06f), (0.41f, 0.94f), (0.5f, 1)) },
            { Chest, Animated.ScaleX, AnimationCurve.Smooth((0, 0.94f), (0.22f, 0.94f), (0.27f, 1.14f), (0.34f, 0.97f), (0.41f, 1.04f), (0.5f, 1)) },
            { 0, Falls },
            { 0.23f, Lands },
            { 0.5f, IsWaiting },
        },
        cards,
        new(
            new(0, AboveScreen),
            new(0.23f, Closed, -2 * (AboveScreen - Closed) / 0.23f, 1450),
            new(0.31f, Closed + 58),
            new(0.39f, Closed, -1450, 520),
            new(0.445f, Closed + 14),
            new(0.5f, Closed, -520)));

    /// <summary>
    /// The curves end as they begin, at angle 0 and scale 1, so the loop has no visible seam. The
    /// box rests for most of a round and shakes towards its end.
    /// </summary>
    private static AnimationClip Wait(int cards) => Close(
        new("Idle", loops: true)
        {
            { Chest, Animated.Angle, AnimationCurve.Smooth((0, 0), (0.9f, 0), (0.98f, 4), (1.07f, -4), (1.16f, 3), (1.24f, -1.5f), (1.3f, 0)) },
            { Chest, Animated.ScaleY, AnimationCurve.Smooth((0, 1), (0.8f, 1), (0.9f, 0.95f), (1, 1.05f), (1.15f, 0.98f), (1.3f, 1)) },
            { 0.92f, Rattles },
        },
        cards,
        AnimationCurve.Constant(Closed));

    /// <summary>Adds what is the same as long as the chest is closed.</summary>
    private static AnimationClip Close(AnimationClip clip, int cards, AnimationCurve height)
    {
        // The nodes are composed with the chest open, so each closed clip has to hold the lid,
        // light, title and cards back. Leave one out and it would show too early.
        clip.Add(Base, Animated.Y, height);
        clip.Add($"{Base}/Rays", Animated.Alpha, AnimationCurve.Constant(0));
        clip.Add($"{Chest}/{OpeningChest.Lid}", Animated.ScaleY, AnimationCurve.Constant(1));
        clip.Add($"{Chest}/{OpeningChest.OpenLid}", Animated.ScaleY, AnimationCurve.Constant(0));
        clip.Add($"{Chest}/{OpeningChest.Glow}", Animated.GroupAlpha, AnimationCurve.Constant(0));
        clip.Add("Title", Animated.Scale, AnimationCurve.Constant(0));
        for (var i = 0; i < cards; i++)
        {
            clip.Add($"Card {i}", Animated.Scale, AnimationCurve.Constant(0));
        }

        return clip;
    }

    /// <summary>
    /// All times count from the start of the opening. The curves begin with the values of the
    /// closed box and end with those the nodes were composed with, because Prizes animates only the
    /// glow.
    /// </summary>
    private static List<(string Path, Animated Number, AnimationCurve Curve)> Open(IReadOnlyList<Vector2> cards, Vector2 mouth)
    {
        var moves = new List<(string, Animated, AnimationCurve)>
        {
            (Base, Animated.Y, AnimationCurve.Smooth((0, Closed), (0.16f, Closed), (0.42f, -14), (0.55f, 0))),
            (Chest, Animated.ScaleY, AnimationCurve.Smooth((0, 1), (0.16f, 0.84f), (0.3f, 1.12f), (0.45f, 0.97f), (0.55f, 1))),
            (Chest, Animated.ScaleX, AnimationCurve.Smooth((0, 1), (0.16f, 1.08f), (0.3f, 0.95f), (0.45f, 1.02f), (0.55f, 1))),
            ($"{Chest}/{OpeningChest.Lid}", Animated.ScaleY, AnimationCurve.Smooth((0, 1), (0.16f, 1), (0.24f, 0))),
            ($"{Chest}/{OpeningChest.OpenLid}", Animated.ScaleY, AnimationCurve.Smooth((0, 0), (0.22f, 0), (0.36f, 1.15f), (0.47f, 0.96f), (0.55f, 1))),
            ($"{Chest}/{OpeningChest.Glow}", Animated.GroupAlpha, AnimationCurve.Lines((0, 0), (0.18f, 0), (0.3f, 1))),
            ($"{Base}/Rays", Animated.Alpha, AnimationCurve.Lines((0, 0), (0.18f, 0), (0.5f, RayLight))),
            ("Title", Animated.Scale, AnimationCurve.Smooth((0, 0), (0.4f, 0), (0.62f, 1.08f), (0.72f, 1))),
        };
        for (var i = 0; i < cards.Count; i++)
        {
            // A card waits at the mouth with scale 0 until its start, then flies 46 above its
            // place and sinks back. The tilt depends on the side: at x = 300 it goes from 15 to
            // -1.8 to 0, and a card in the middle stays upright.
            var (card, place, start) = ($"Card {i}", cards[i], FirstCard + i * BetweenCards);
            moves.Add((card, Animated.Scale, AnimationCurve.Smooth((0, 0), (start, 0), (start + 0.3f, 1.1f), (start + Flight, 1))));
            moves.Add((card, Animated.X, AnimationCurve.Smooth((0, mouth.X), (start, mouth.X), (start + 0.32f, place.X))));
            moves.Add((card, Animated.Y, AnimationCurve.Smooth((0, mouth.Y), (start, mouth.Y), (start + 0.26f, place.Y + 46), (start + Flight, place.Y))));
            moves.Add((card, Animated.Angle, AnimationCurve.Smooth((0, 0), (start, place.X * 0.05f), (start + 0.34f, -place.X * 0.006f), (start + Flight, 0))));
        }

        return moves;
    }

    /// <summary>The cards rush up.</summary>
    private static AnimationClip Leave(IReadOnlyList<Vector2> cards, bool fades)
    {
        // The report at 0.3 closes the popup, so whatever should be seen must be over by then.
        var clip = new AnimationClip("Leave") { { 0.3f, HasEnded } };
        for (var i = 0; i < cards.Count; i++)
        {
            // The slope of -300 makes the card dip a little before it shoots up to 620 above its
            // place, still gathering speed at the end.
            clip.Add($"Card {i}", Animated.Y, new(new CurveKey(0, cards[i].Y, 0, -300), new CurveKey(0.3f, cards[i].Y + 620, 5200)));
        }

        if (fades)
        {
            // The empty path means the animator's own node, so the whole stage fades, not just the
            // cards.
            clip.Add("", Animated.GroupAlpha, AnimationCurve.Lines((0, 1), (0.1f, 1), (0.3f, 0)));
        }

        return clip;
    }

    /// <summary>
    /// Keys may get negative times, and that is needed: the chest's keys at 0.16 and 0.42 become
    /// -0.12 and 0.14, so at 0 it is already in the middle of its way down.
    /// </summary>
    private static AnimationCurve Later(AnimationCurve curve, float by) => new(curve.Keys.Select(key => key with { Time = key.Time - by }));
}
