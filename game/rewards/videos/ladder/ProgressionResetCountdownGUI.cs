/*
 * Puts a clock on the ladder's panel with the time that is left until the reset. The text is
 * written anew at each update, while the ladder's events decide whether the clock is seen at all.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Tells when a new ladder comes. It begins with the first video.</summary>
public sealed class ProgressionResetCountdownGUI : SceneComponent
{
    private readonly Counter timerText;

    private ProgressionResetCountdownGUI(Counter timerText) => this.timerText = timerText;

    private static ProgressiveRewardVideoAd Ladder => RewardedVideoAd.ProgressiveRewardRewardedVideo;

    public static SceneNode Create(RectTransform place)
    {
        var clock = Counter.Create(Icons.AlarmClock, "", place: place);
        // Sits on the counter's own node, so Refresh hides picture and text together.
        clock.Add(new ProgressionResetCountdownGUI(clock.GetComponent<Counter>()!));
        return clock;
    }

    /// <summary>From a minute on in hours and minutes.</summary>
    internal static string Write(TimeSpan time) =>
        time < TimeSpan.Zero ? LocalizationKeys.TIME_SECOND_SINGLE_TEXT.FormatLocalized("00")
        : time.TotalSeconds > 60 ? $"{LocalizationKeys.TIME_HOUR_TEXT.FormatLocalized($"{time.Hours:D2}")} {LocalizationKeys.TIME_MINUTE_SINGLE_TEXT.FormatLocalized($"{time.Minutes:D2}")}"
        : LocalizationKeys.TIME_SECOND_SINGLE_TEXT.FormatLocalized($"{time.Seconds:D2}");

    protected override void OnWake()
    {
        Ladder.OnRewarded += Refresh;
        Ladder.OnResetEvent += Refresh;
        // The ladder is reached through a static property and would go on calling a clock that is
        // gone.
        AtEnd(() =>
        {
            Ladder.OnRewarded -= Refresh;
            Ladder.OnResetEvent -= Refresh;
        });
        Refresh();
    }

    /// <summary>
    /// With 3725 seconds left Write gives hours "01" and minutes "02" and drops the seconds; with
    /// 45 left it gives "45".
    /// </summary>
    protected override void OnUpdate() =>
        timerText.Text = $"{LocalizationKeys.PROGRESSIVE_VIDEO_REWARDS_RESETS_IN_ENTRY_BUTTON_LABEL.Localize()} {Write(Ladder.TimeLeftToResetWithOffset)}";

    private void Refresh() => Node.IsActive = Ladder.HasBeganProgression;
}
