/*
 * Counts down while it offers the video, and closes when the time is up or the player declines.
 * Watch stops the countdown, fades the popup out and asks for a connection before ShowVideo starts
 * the video. From there GiveShot answers a reward, and OnDismissed a dismissal or a video that
 * couldn't start. Every way out ends in ClosePopup, whose last step, OfferMore, decides by the
 * match's state whether the next popup appears.
 */
using System.Collections;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Offers a video for one more shot, for some seconds. Whoever doesn't want it, or doesn't watch it to its end, is asked what else to do.</summary>
public sealed class OutOfTurnsAdPopup : Popup
{
    private readonly Label countdownText = new() { Style = TextStyles.Headline with { Size = 34, HasEvenDigits = true } };
    private readonly ProgressBar timeBar;
    private float timeLeft = Video.TimeLimitToCollect;
    /// <summary>
    /// Not set back: once the video is asked for, only its outcome closes the popup.
    /// </summary>
    private bool isWatching;

    private OutOfTurnsAdPopup(ProgressBar timeBar) => this.timeBar = timeBar;

    private static StateIdentifier Notice => StateIdentifier.NoAdsAvailablePopupState;

    private static RewardedVideoAd Video => RewardedVideoAd.OutOfTurnsRewardedVideo;

    /// <summary>What the player has, and still can win, stays in sight above the popup.</summary>
    private static HighlightableObject? Readings => UIMark.GetComponentInTag<HighlightableObject>(UITag.InMatchObjectiveHud);

    public static SceneNode Compose()
    {
        var bar = ProgressBar.Create(1, place: Place.Centre(430, 28, -34, -64));
        var popup = new OutOfTurnsAdPopup(bar.GetComponent<ProgressBar>()!);
        var screen = PopupScreen.Create(popup, Panel.Create(LocalizationKeys.OUT_OF_TURNS_ADPOPUP_TITLE, popup.ClosePopup, Place.Centre(700, 560, 0, -20),
            new SceneNode("Balls", Place.Centre(190, 190, 0, 132)) { new Image { Picture = Icons.ExtraShots } },
            new SceneNode("Offer", Place.Centre(530, 60, 0, 4)) { new Label { Style = TextStyles.Body with { Size = 32 }, MinSize = 20 }, new GTX_LocalizedKey(LocalizationKeys.OUT_OF_TURNS_ADPOPUP_SUBTITLE) },
            bar,
            new SceneNode("Time", Place.Centre(70, 44, 222, -64)) { popup.countdownText },
            GameButton.Create(LocalizationKeys.OUT_OF_TURNS_ADPOPUP_ADBUTTON_TEXT, ButtonColor.Green, popup.Watch, Place.Centre(340, 100, 0, -158)).WithSign(Glyphs.Play)));
        // Escape takes the same way as the panel's close button, so it too leads to OfferMore.
        screen.Add(new EscapeAction(StateIdentifier.OutOfTurnsAdState, popup.ClosePopup));
        return screen;
    }

    public override void ShowPopup()
    {
        base.ShowPopup();
        Readings?.AdjustCanvasOrderAndHighlight(OrderAbove);
    }

    /// <summary>Then the match goes on with one more shot, or offers what else there is.</summary>
    public override void ClosePopup()
    {
        // Undoes the highlight of ShowPopup. Watch has already done so if the video was asked for.
        Readings?.ResetCanvasOrder();
        ClosePopup(OfferMore, FadeDuration);
    }

    protected override void OnWake()
    {
        base.OnWake();
        Video.OnRewarded += GiveShot;
        // The video object is shared and outlives the popup, so both handlers must be taken off at
        // the end.
        AtEnd(() => Video.OnRewarded -= GiveShot);
        Video.OnAdDismissed += OnDismissed;
        AtEnd(() => Video.OnAdDismissed -= OnDismissed);
        // Fills in the text and the bar before the first regular update.
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        // Without this the time could run out during the video and close the popup before the
        // outcome is known.
        if (isWatching)
        {
            return;
        }

        timeLeft -= Application.Time.DeltaTime;
        // Rounded, not cut: 2.6 seconds read as 3, and below half a second it reads 0 while the
        // popup is still open.
        countdownText.Text = LocalizationKeys.OUT_OF_TURNS_ADPOPUP_TIME_LEFT.FormatLocalized((int)MathF.Round(Math.Max(0, timeLeft)));
        timeBar.Value = timeLeft / Video.TimeLimitToCollect;
        if (timeLeft <= 0)
        {
            ClosePopup();
        }
    }

    /// <summary>The popup makes room, and waits unseen for what becomes of the video.</summary>
    private void Watch()
    {
        isWatching = true;
        // Keeps the buttons from being pressed again during the fade.
        SetInteractive(false);
        Fade(0, FadeDuration, () =>
        {
            Readings?.ResetCanvasOrder();
            AdsService.Instance.CheckIfConnected(ShowVideo, showOfflinePopup: false);
        });
    }

    private void ShowVideo(bool isConnected)
    {
        if (!isConnected)
        {
            // Entered before OnDismissed, so that CloseEnumerator finds the notice open and waits
            // until it has been left.
            Notice.Enter();
        }

        // ShowAd is tried only with a connection. If it returns false, the popup is closed here as
        // if the video had been dismissed.
        if (!isConnected || !Video.ShowAd())
        {
            OnDismissed(rewardGiven: false);
        }
    }

    private void GiveShot()
    {
        // Runs before closing, so OfferMore sees the match's state as the command has left it.
        new GiveExtraTurnCommand().Execute();
        ClosePopup();
    }

    /// <summary>
    /// The flag isn't read, since a reward arrives through GiveShot.
    /// </summary>
    private void OnDismissed(bool rewardGiven) => StartRoutine(CloseEnumerator());

    /// <summary>He may have to read first that there is no video.</summary>
    private IEnumerator CloseEnumerator()
    {
        yield return Notice.WaitExitEnumerator();
        ClosePopup();
    }

    private static void OfferMore()
    {
        // Any other state, or no match at all, means that nothing more is offered.
        if (GameplayService.Instance is { CurrentMatch: { } match, CurrentMatchState: MatchState.OutOfTurnsAd or MatchState.LossOutOfTurns })
        {
            match.outOfTurnsPopup?.Enter();
        }
    }
}
