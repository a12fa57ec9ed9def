/*
 * Builds the map's button for the video ladder and keeps it up to date. OnStart decides whether
 * the button is there at all and starts a routine that picks Ready or Countdown once a second.
 * Show applies a change of state to text, sign and timer, while OnUpdate only writes the running
 * time. A press opens the ladder, or the popup for missing ads while the ladder isn't initialized.
 */
using System.Collections;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Leads from the map to the ladder of videos, and says when a new one comes.</summary>
public sealed class ProgressiveVideoRewardsEntryButton : SceneComponent
{
    private const string StartState = "Start";
    private const string DisableState = "Disabled";

    /// <summary>Where the text lies: alone, or with the time below it.</summary>
    private const float ReadyY = 17;
    private const float CountdownY = 34;

    private readonly Label mainText = new() { Style = TextStyles.Counter with { Size = 24 }, MinSize = 12 };
    private readonly Label timerText = new() { Style = TextStyles.Counter with { Size = 24, HasEvenDigits = true }, MinSize = 12 };
    private readonly SceneNode readySign = new("Ready", Place.Fill()) { new Image { Picture = new ButtonFace(ButtonColor.Green, ControlState.Normal, false), IsHitTarget = false } };
    /// <summary>
    /// The names are paths from the icon: "" is the icon itself, and "Chest" must match the node in
    /// CreatePicture. While looping, the chest rests for 2 seconds, then wags for 0.4.
    /// </summary>
    private readonly Animator iconAnimator = new()
    {
        {
            StartState, new(StartState, loops: true)
            {
                { "", Animated.Scale, AnimationCurve.Smooth((0, 1), (0.6f, 1.07f), (1.2f, 1)) },
                { "Chest", Animated.Angle, AnimationCurve.Smooth((0, 0), (2, 0), (2.1f, 7), (2.22f, -7), (2.34f, 4), (2.4f, 0)) },
            }
        },
        { DisableState, new(DisableState) { { "", Animated.Scale, AnimationCurve.Constant(0.94f) }, { "Chest", Animated.Alpha, AnimationCurve.Constant(0.55f) } } },
    };

    private readonly SceneNode text;

    /// <summary>
    /// None until the first Show, which therefore differs from either real state and sets up text,
    /// sign and timer.
    /// </summary>
    private State state;

    private ProgressiveVideoRewardsEntryButton() =>
        text = new("Text", Place.At(0.5f, 0, 114, 42, 0, ReadyY)) { readySign, new SceneNode("Label", Place.Fill(8, 3, 8)) { mainText } };

    public enum State
    {
        None = 0,
        Ready = 1,
        Countdown = 2,
    }

    private static ProgressiveRewardVideoAd Ladder => RewardedVideoAd.ProgressiveRewardRewardedVideo;

    public static SceneNode Create(RectTransform place)
    {
        var button = new ProgressiveVideoRewardsEntryButton();
        var frame = new KVGradientSlicedImage(new TileFace(), TileFace.Blue);
        var press = new KVTintTransitionButton { Graphics = [frame] };
        press.Clicked += Open;
        var icon = CreatePicture();
        // Added here and not in CreatePicture, which so gives a still picture to its other
        // callers.
        icon.Add(button.iconAnimator);
        return new("Video gifts", place)
        {
            press,
            new ButtonBase(),
            button,
            new SceneNode("Frame", Place.Fill()) { frame },
            icon,
            button.text,
            new SceneNode("Time", Place.At(0.5f, 0, 116, 28, 0, 12)) { button.timerText },
        };
    }

    /// <summary>A chest that a film opens.</summary>
    public static SceneNode CreatePicture() => new("Icon", Place.At(0.5f, 1, 100, 100, 0, -6))
    {
        new SceneNode("Chest", Place.Fill()) { new Image { Picture = Chest.Green, IsHitTarget = false } },
        new SceneNode("Sign", Place.At(1, 1, 40, 40, 12, -2))
        {
            new Image { Picture = new BadgeDot(ButtonColor.Red), IsHitTarget = false },
            new SceneNode("Play", Place.Fill(8, 7, 5, 7)) { new Image { Picture = Glyphs.Play, IsHitTarget = false } },
        },
    };

    protected override void OnStart()
    {
        // Asked just once, at the start. Below the level neither the language event nor the
        // routine is set up.
        Node.IsActive = Ladder.IsMeetingUnlockedLevelRequirement();
        if (Node.IsActive)
        {
            var options = PlayerDataService.Instance.PlayerData.Options;
            options.OnLanguageChangedEvent += Write;
            // The options belong to the player's data, and would otherwise go on calling Write on
            // a button that is gone.
            AtEnd(() => options.OnLanguageChangedEvent -= Write);
            StartRoutine(UpdateAvailability());
        }
    }

    protected override void OnUpdate()
    {
        if (state == State.Countdown)
        {
            var left = Ladder.TimeLeftToResetWithOffset;
            // The state is checked once a second, so the time may run out a little before
            // Countdown ends. Without the clamp, one second past the end would read "-01" in the
            // seconds.
            left = left < TimeSpan.Zero ? TimeSpan.Zero : left;
            timerText.Text = $"{left.Hours:D2}:{left.Minutes:D2}:{left.Seconds:D2}";
        }
    }

    private static void Open() =>
        (Ladder.IsInitialized ? StateIdentifier.ProgressiveVideoRewardsPopupState : StateIdentifier.NoAdsAvailablePopupState).Enter();

    private IEnumerator UpdateAvailability()
    {
        while (true)
        {
            // Countdown needs a ladder that has begun and whose time isn't past; exactly zero
            // still counts.
            Show(Ladder.HasBeganProgression && Ladder.TimeLeftToResetWithOffset >= TimeSpan.Zero ? State.Countdown : State.Ready);
            yield return new WaitForSeconds(1);
        }
    }

    private void Show(State now)
    {
        // Stands before the early return because the last video may be paid while the state stays
        // Countdown. Steps count from 1, so with 5 views step 6 means that all are used up. Asking
        // for the state first keeps the clip from being started again each second.
        if (now == State.Countdown && Ladder.CurrentProgressionStep > Ladder.MaximumViews && !iconAnimator.IsInState(DisableState))
        {
            iconAnimator.Play(DisableState);
        }

        if (now == state)
        {
            return;
        }

        // Wakes the icon after a ladder has ended. On the first Show the earlier state is None,
        // and nothing is played here.
        if (now == State.Ready && state == State.Countdown)
        {
            iconAnimator.Play(StartState);
        }

        // Must come before Write, which picks the text by this field.
        state = now;
        Write();
        readySign.IsActive = state == State.Ready;
        text.Rect.AnchoredPosition = new(0, state == State.Ready ? ReadyY : CountdownY);
        timerText.Enabled = state == State.Countdown;
    }

    /// <summary>
    /// Called by Show and when the language changes, so it depends on the current state alone.
    /// </summary>
    private void Write() => mainText.Text =
        (state == State.Ready ? LocalizationKeys.PROGRESSIVE_VIDEO_REWARDS_READY_ENTRY_BUTTON_LABEL : LocalizationKeys.PROGRESSIVE_VIDEO_REWARDS_RESETS_IN_ENTRY_BUTTON_LABEL).Localize();
}
