/*
 * Builds the nodes of the star road's button and switches them between locked and unlocked.
 * StarRoadButton owns it, calls Compose once to join the parts into one node, and then drives it:
 * it sets the counter and the bar, fills the prize's place, and calls ShowLocked, ShowUnlocked or
 * JumpStar as stars arrive. What state the button is in is decided there, not here.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>What is on the star road's button.</summary>
internal sealed class StarRoadButtonLook(Action pressed)
{
    /// <summary>
    /// Also turns a share of the bar into units for the speed of its growth: from 0.25 to 0.75 is
    /// 56 units, which takes 0.56 seconds at 100 units per second.
    /// </summary>
    public const float BarWidth = 112;

    /// <summary>
    /// Each name serves as key, clip name, end of a transition and argument of Play, so all of them
    /// must agree.
    /// </summary>
    private const string Locked = "Prize Locked";
    private const string UnlockedStart = "Prize Unlocked Start";
    private const string UnlockedSilent = "Prize Unlocked Silent";

    public readonly Label progressCounter = new() { Style = TextStyles.Counter with { Size = 22 }, MinSize = 12 };
    /// <summary>
    /// StarRoadButton destroys all children of this node whenever it sets the next prize, so
    /// nothing lasting may be put in it.
    /// </summary>
    public readonly SceneNode prizeIcon = new("Prize", Place.Centre(80, 80, 0, 13));
    public readonly SceneNode starIcon = new("Star", Place.At(0, 0.5f, 44, 44, -24, 1)) { new Image { Picture = Icons.Star, IsHitTarget = false }, new UIMark(UITag.StarRoadButtonStar) };

    private readonly KVGradientSlicedImage frame = new(new TileFace(), TileFace.Blue);
    private readonly SceneNode bar = ProgressBar.Create(0, ProgressFill.Gold, Place.At(0.5f, 0, BarWidth, 28, 8, 14));
    private readonly SceneNode glow = new("Glow", Place.Centre(300, 300))
    {
        new CanvasGroup { Alpha = 0.8f },
        new FadeLooping { minimumIntensity = 0.45f, maximumIntensity = 1 },
        new SceneNode("Light", Place.Fill()) { new Image { Picture = Sunburst.Gold, IsHitTarget = false } },
    };

    private readonly SceneNode collectNow = new("Collect", Place.At(0.5f, 1, 122, 40, 0, 20)) { new Image { Picture = new ButtonFace(ButtonColor.Green, ControlState.Normal, false), IsHitTarget = false } };
    /// <summary>
    /// The start clip swells the prize to 1.45, dips to 0.92 and rests at 1 after 0.6 seconds; the
    /// silent one then loops between 1 and 1.1. Both begin and end at 1, so the scale doesn't jump
    /// where they meet.
    /// </summary>
    private readonly Animator animator = new()
    {
        { Locked, new(Locked) { { "Prize", Animated.Scale, AnimationCurve.Constant(1) } } },
        { UnlockedStart, new(UnlockedStart) { { "Prize", Animated.Scale, AnimationCurve.Smooth((0, 1), (0.15f, 1.45f), (0.4f, 0.92f), (0.6f, 1)) } } },
        { UnlockedSilent, new(UnlockedSilent, loops: true) { { "Prize", Animated.Scale, AnimationCurve.Smooth((0, 1), (0.6f, 1.1f), (1.2f, 1)) } } },
        new Transition(UnlockedStart, UnlockedSilent),
    };

    public ProgressBar Bar => bar.GetComponent<ProgressBar>()!;

    public SceneNode Compose(RectTransform place, StarRoadButton button)
    {
        bar.Add(new SceneNode("Text", Place.Fill(20, 0, 6)) { progressCounter });
        bar.Add(starIcon);
        collectNow.Add(new SceneNode("Text", Place.Fill(10, 4, 10)) { new Label { Style = TextStyles.OnButton(ButtonColor.Green, 20), MinSize = 12 }, new GTX_LocalizedKey(LocalizationKeys.STAR_ROAD_SAGAMAP_BUTTON_COLLECT_LABEL) });
        // StarRoadButton calls ShowUnlocked only when the prize becomes ready, so a state lost
        // while the button is hidden wouldn't be played again.
        animator.KeepsStateWhileInactive = true;
        var press = new KVTintTransitionButton { Graphics = [frame] };
        press.Clicked += pressed;
        return new("Star road", place)
        {
            new UIMark(UITag.StarRoadButton),
            press,
            new ButtonBase(),
            button,
            animator,
            glow,
            new SceneNode("Frame", Place.Fill()) { frame },
            prizeIcon,
            bar,
            collectNow,
        };
    }

    public void ShowLocked() => Show(false, Locked);

    /// <summary>
    /// Without animation the bounce is skipped and the quiet loop begins directly, as when the
    /// button appears with a prize already waiting.
    /// </summary>
    public void ShowUnlocked(bool animate) => Show(true, animate ? UnlockedStart : UnlockedSilent);

    public void JumpStar()
    {
        // Stars may land faster than the 0.25 seconds of a jump: the old tween has to end first,
        // or two would pull at the same scale.
        starIcon.Transform.KillTweens();
        starIcon.Transform.LocalScale = new(1.5f);
        starIcon.Transform.ScaleTo(1, 0.25f).WithEase(Ease.OutBack);
    }

    private void Show(bool isUnlocked, string state)
    {
        frame.Skin = isUnlocked ? TileFace.Gold : TileFace.Blue;
        glow.IsActive = collectNow.IsActive = isUnlocked;
        animator.Play(state);
    }
}
