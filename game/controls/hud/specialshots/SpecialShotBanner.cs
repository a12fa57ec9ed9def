/*
 * Builds the banner's nodes and plays one sweep for each special shot. Create puts the animator
 * and a SpecialShotAnimation on the root and the ribbon with its number below.
 * SpecialShotAnimation calls Show, which fills in texts and colours and then sets a trigger. The
 * sweep's End event tells it to go on to the next shot, so a sweep without that event would stop
 * the queue.
 */
namespace Rackmoor;

/// <summary>What the player sees of a special shot: a ribbon that sweeps in over the table, with the number of balls.</summary>
public sealed class SpecialShotBanner
{
    /// <summary>The event at which the banner has left.</summary>
    internal const string End = "OnAnimationEnd";

    /// <summary>
    /// The second at which the banner begins to fade, counted from the start of the clip; it has
    /// left at 1.05 + 0.25 = 1.3.
    /// </summary>
    private const float Stay = 1.05f;
    private const float Length = Stay + 0.25f;

    private readonly Image band = new() { IsHitTarget = false };
    private readonly Image burst = new() { Picture = new StarBurst(), IsHitTarget = false };
    private readonly Label textLabel = new() { MinSize = 20 };
    private readonly Label numberLabel = new() { Style = TextStyles.Heading(52, Color.White, Color.Hex("#A33B00")) with { OutlineWidth = 0.18f }, MinSize = 20 };

    /// <summary>
    /// Private, so that a banner comes only from Create, together with the nodes its clips address.
    /// </summary>
    private SpecialShotBanner()
    {
    }

    /// <summary>
    /// Show forms the trigger from the name of the shot's type, so a new type needs a clip and a
    /// transition here. Hidden keeps the whole group at alpha 0.
    /// </summary>
    internal Animator Animator { get; } = new()
    {
        { "Hidden", new("Hidden") { { "", Animated.GroupAlpha, AnimationCurve.Constant(0) } } },
        { "Combo", CreateSweep("Combo", from: -700, angle: -4) },
        { "Consecutive", CreateSweep("Consecutive", from: 0, angle: 8) },
        { "Cushion", CreateSweep("Cushion", from: 700, angle: 4) },
        { "Multi", CreateSweep("Multi", from: 0, angle: -8) },
        new Transition(Transition.AnyState, "Combo") { When = "StartCombo" },
        new Transition(Transition.AnyState, "Consecutive") { When = "StartConsecutive" },
        new Transition(Transition.AnyState, "Cushion") { When = "StartCushion" },
        new Transition(Transition.AnyState, "Multi") { When = "StartMulti" },
    };

    public static SceneNode Create(RectTransform place)
    {
        var banner = new SpecialShotBanner();
        return new("Special shots", place)
        {
            new CanvasGroup { BlocksInput = false },
            banner.Animator,
            new SpecialShotAnimation(banner),
            new SceneNode("Ribbon", Place.Centre(380, 84))
            {
                banner.band,
                new RibbonWidth(banner.textLabel, 380),
                new SceneNode("Text", Place.Fill(30, 0, 30, 0)) { banner.textLabel },
                new SceneNode("Number", Place.At(1, 0.5f, 124, 124, 98, 0)) { banner.burst, new SceneNode("Text", Place.Fill(20, 20, 20, 20)) { banner.numberLabel } },
            },
        };
    }

    internal void Show(SpecialShotAnimationDefinition shot)
    {
        var color = ColorOf(shot.Type);
        band.Picture = new RibbonBand(color);
        textLabel.Style = TextStyles.OnRibbon(color, 50);
        textLabel.Text = shot.TextLabel;
        numberLabel.Text = shot.NumberLabel;
        // Without a number the star goes, and the number's label with it, since that lies on a
        // child node.
        burst.Node.IsActive = shot.NumberLabel.Length > 0;
        // Consecutive, for example, gives StartConsecutive. Set last, when the banner already has
        // its new content.
        Animator.SetTrigger($"Start{shot.Type}");
    }

    private static Color ColorOf(SpecialShotType type) => type switch
    {
        SpecialShotType.Combo => ButtonColor.Purple,
        SpecialShotType.Consecutive => RibbonBand.Red.Color,
        SpecialShotType.Cushion => ButtonColor.Blue,
        _ => ButtonColor.Green,
    };

    /// <summary>
    /// The ribbon swings a little past its place before it rests: from -700 it goes to 21 and then
    /// to 0, and an angle of -4 passes through 1. With a start of 0 it only grows and turns on the
    /// spot. The number waits 0.2 seconds, until the ribbon is nearly there. Paths are relative to
    /// the animator's node, which the empty one stands for.
    /// </summary>
    private static AnimationClip CreateSweep(string name, float from, float angle) => new(name)
    {
        { "", Animated.GroupAlpha, AnimationCurve.Lines((0, 0), (0.1f, 1), (Stay, 1), (Length, 0)) },
        { "Ribbon", Animated.X, AnimationCurve.Smooth((0, from), (0.22f, -from * 0.03f), (0.32f, 0)) },
        { "Ribbon", Animated.Scale, AnimationCurve.Smooth((0, 0.4f), (0.18f, 1.14f), (0.3f, 1), (Stay, 1), (Length, 0.8f)) },
        { "Ribbon", Animated.Angle, AnimationCurve.Smooth((0, angle), (0.2f, -angle / 4), (0.32f, 0)) },
        { "Ribbon/Number", Animated.Scale, AnimationCurve.Smooth((0, 0), (0.2f, 0), (0.36f, 1.3f), (0.48f, 1)) },
        { Length, End },
    };
}
