/*
 * Offers an additional prize for watching a video, within a limited time. Create builds the card,
 * and OnWake listens for the video's end and starts the countdown. A tap on the card or its button
 * stops the countdown and starts the video; when that is dismissed, Answer waits for the box
 * screen to have the focus and then turns the card over or disables it. The tap, the end of the
 * time and the clean-up all go through StopOffer.
 */
using System.Collections;
using System.Numerics;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>One more card, for a video. The player has a while to decide; then it turns grey, or shows what it has brought.</summary>
public sealed class CardPrizeAdsExtraCard : CardPrizeCoinAndConsumable
{
    private const float TurnTime = 0.16f;

    private readonly Label countdownText = new() { Style = TextStyles.Counter with { Size = 19, HasEvenDigits = true } };
    private readonly SceneNode timeBar = ProgressBar.Create(1, ProgressFill.Gold, Place.At(0.5f, 0, 186, 26, 0, 18));
    private readonly SceneNode watchAdButton;
    private readonly ParticleSystem uiExplosion = new() { Effect = FlyingRewards.Burst with { Burst = 20, Speed = new(160, 560), Size = new(18, 46) }, PlaysAtOnce = false };
    private readonly Button adCardButton = new();

    private Routine? updateCollectTimerRoutine;

    /// <summary>
    /// The button is made here and not beside its field, because a field initializer can't refer to
    /// the instance method OnWatchAdClicked.
    /// </summary>
    private CardPrizeAdsExtraCard() =>
        watchAdButton = GameButton.Create(LocalizationKeys.PROGRESSIVE_VIDEO_REWARDS_WATCH_BUTTON_LABEL, ButtonColor.Green, OnWatchAdClicked, Place.At(0.5f, 0, 186, 62, 0, 52)).WithSign(Glyphs.Play);

    /// <summary>It lies in the box until the player opens that.</summary>
    private static bool IsOffered => Popup.GetInstance<OpenBoxAnimation>(StateIdentifier.OpenBoxState) is { State: >= OpenBoxAnimation.States.ShowingPrizes };

    private static ExtraCardRewardedVideoAd Video => RewardedVideoAd.ExtraCardRewardedVideo;

    public static new SceneNode Create(RectTransform place)
    {
        var card = new CardPrizeAdsExtraCard();
        card.SetTitle(LocalizationKeys.EXTRA_CARD_TITLE.Localize());
        card.SetSprite(new(Icons.Gift, new(256)));
        card.PlacePicture(92, 22);
        card.adCardButton.Clicked += card.OnWatchAdClicked;
        card.timeBar.Add(new SceneNode("Seconds", Place.Fill()) { card.countdownText });
        var node = card.Compose(place, PrizeCardFace.Purple);
        node.Add(card.adCardButton);
        node.Add(card.watchAdButton);
        node.Add(card.timeBar);
        node.Add(new SceneNode("Burst", Place.Centre(0, 0)) { card.uiExplosion, new ParticleGraphic() });
        return node;
    }

    protected override void OnWake()
    {
        Video.OnAdDismissed += OnAdDismissed;
        // The video is reached through a static property and isn't the card's own, so the card
        // must take its handler back, or a later dismissal would still reach it.
        AtEnd(() =>
        {
            StopOffer();
            Video.OnAdDismissed -= OnAdDismissed;
        });
        ResumableSurrogate.StopAndStart(ref updateCollectTimerRoutine, UpdateCollectTimer(), this);
    }

    private IEnumerator UpdateCollectTimer()
    {
        var bar = timeBar.GetComponent<ProgressBar>()!;
        // Until the box shows its prizes each step takes away 0, so the full time stays on
        // display. The step is taken after the yield, with the time of the new frame. A limit of 0
        // skips the loop and disables the card at once.
        for (float left = Video.TimeLimitToCollect; left > 0; left -= IsOffered ? Application.Time.DeltaTime : 0)
        {
            // Rounded to the nearest second: with 0.4 seconds left the text says 0 already, while
            // the offer still stands.
            countdownText.Text = LocalizationKeys.OUT_OF_TURNS_ADPOPUP_TIME_LEFT.FormatLocalized((int)MathF.Round(left));
            bar.Value = left / Video.TimeLimitToCollect;
            yield return null;
        }

        bar.Value = 0;
        // Stops the very routine that runs here, by way of StopOffer, so it has to remain the last
        // step.
        DisableCard();
    }

    private void OnWatchAdClicked()
    {
        // Comes before the video, so that the countdown can't run out behind it and a second tap
        // finds both buttons dead.
        StopOffer();
        Video.Watch(DisableCard);
    }

    private void OnAdDismissed(bool rewardGiven) => StartRoutine(Answer(rewardGiven));

    /// <summary>The video may still cover the card.</summary>
    private IEnumerator Answer(bool rewardGiven)
    {
        while (!StateIdentifier.OpenBoxState.IsFocused())
        {
            yield return null;
        }

        if (rewardGiven)
        {
            // Halfway round it shows its other side.
            Transform.ScaleTo(new Vector3(0, 1, 1), TurnTime).WithEase(Ease.InQuad).Then(() =>
            {
                // The card has no width at this moment, so its face, picture and prize change
                // unseen. It closes in 0.16 seconds and opens again in 0.32.
                RevealCardPrize();
                Transform.ScaleTo(1, 2 * TurnTime).WithEase(Ease.OutBack);
            });
        }
        else
        {
            DisableCard();
        }
    }

    private void RevealCardPrize()
    {
        watchAdButton.IsActive = timeBar.IsActive = false;
        SetFace(PrizeCardFace.Blue);
        PlacePicture(128, 4);
        SetPrize(Video.CardSetting.RewardVisualData);
        uiExplosion.Play();
        AudioEvents.DailyBonusRevealAudioEvent.Trigger(1);
    }

    private void StopOffer()
    {
        // May run several times for one card, for example at the tap and again in DisableCard. The
        // field is cleared, so later calls find no routine to stop.
        ResumableSurrogate.StopAndClear(ref updateCollectTimerRoutine);
        adCardButton.Interactable = watchAdButton.GetComponent<Button>()!.Interactable = false;
    }

    /// <summary>
    /// Hides the time, but leaves the watch button visible and dead; only RevealCardPrize hides
    /// that too.
    /// </summary>
    private void DisableCard()
    {
        StopOffer();
        timeBar.IsActive = false;
    }
}
