/*
 * Popup that offers a rental again after it has run out. Compose builds it, and Setup must fill in
 * the cue and the callback before the player can answer. Renting goes through the video and comes
 * back by OnAdRewarded; declining first checks the cue in use. Both answers end in
 * ClosePopupAndExecuteCallback, which closes the popup and passes the callback on.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Asks whether the player wants a cue again that he has rented.</summary>
public sealed class PromptCueRentalPopup : Popup
{
    private readonly SceneNode card = BaseCueUIFrame.Create(Place.At(0, 0, 284, 600, 30, 36));
    private readonly Label title = new() { Style = TextStyles.Headline with { Size = 46 }, Wraps = true, MinSize = 28 };
    private readonly Label subtitle = new() { Style = TextStyles.Body with { Size = 28 }, Wraps = true, MinSize = 20 };

    private CueData? cueToKeepRentingData;
    private Action? callbackOnPopupClose;

    private static RentalCuesService Rentals => RentalCuesService.Instance;

    public static SceneNode Compose()
    {
        // The buttons' actions and the labels belong to this one object, so it has to exist before
        // the panel is built.
        var popup = new PromptCueRentalPopup();
        return PopupScreen.Create(popup, Panel.Create(LocalizationKeys.CUE_CATEGORY_RENTAL, popup.ClosePopup, Place.Centre(880, 728, 0, -16),
            popup.card,
            new SceneNode("Title", Place.At(1, 1, 470, 130, -32, -104)) { popup.title },
            new SceneNode("Subtitle", Place.At(1, 1, 470, 110, -32, -246)) { popup.subtitle },
            GameButton.Create(LocalizationKeys.CUE_RENTAL_RENT_AGAIN_POPUP_BUTTON, ButtonColor.Green, popup.RentCue, Place.At(1, 0, 380, 96, -77, 176)).WithSign(Glyphs.Play),
            GameButton.Create(LocalizationKeys.GDPR_PRIVACY_POPUP_BUTTON_NO_THANKS, ButtonColor.Blue, popup.DoNotRentCueAndClosePopup, Place.At(1, 0, 380, 80, -77, 72))));
    }

    /// <param name="cue">The one that has gone back.</param>
    /// <param name="hasJustEnded">Else it was before the game was started.</param>
    /// <param name="onPopupCloseAction">Runs when the player has answered.</param>
    public void Setup(CueData cue, bool hasJustEnded, Action onPopupCloseAction)
    {
        (cueToKeepRentingData, callbackOnPopupClose) = (cue, onPopupCloseAction);
        card.GetComponent<BaseCueUIFrame>()!.SetData(cue);
        title.Text = (hasJustEnded ? LocalizationKeys.CUE_RENTAL_KEEP_RENTING_POPUP_TITLE : LocalizationKeys.CUE_RENTAL_RENT_AGAIN_POPUP_TITLE).Localize();
        // After a rental that has just ended, one more sentence stands before the common one,
        // parted by a space.
        subtitle.Text = (hasJustEnded ? LocalizationKeys._CUE_RENTAL_KEEP_RENTING_POPUP_SUBTITLE.Localize() + " " : "") + LocalizationKeys.CUE_RENTAL_RENT_AGAIN_POPUP_SUBTITLE.Localize();
    }

    /// <summary>However it closes, the player isn't asked again.</summary>
    public override void ClosePopup(Action? endAction, float duration)
    {
        // Clears the cue both in the service and in the profile; otherwise
        // TryToPromptKeepRentingCue would find it there and ask again.
        Rentals.DiscardCueToPromptKeepRenting();
        base.ClosePopup(endAction, duration);
    }

    protected override void OnWake()
    {
        base.OnWake();
        Rentals.OnAdRewarded += ClosePopupAndExecuteCallback;
        // The service outlives the popup: without this, a later reward would call one that is
        // already closed.
        AtEnd(() => Rentals.OnAdRewarded -= ClosePopupAndExecuteCallback);
    }

    /// <summary>
    /// Only starts the video. The popup stays open until the reward comes, and by then the service
    /// has set the matches and put the cue in the player's hand.
    /// </summary>
    private void RentCue() => Rentals.RentCueWithAd(cueToKeepRentingData!);

    /// <summary>He may have chosen another cue since: that one he keeps.</summary>
    private void DoNotRentCueAndClosePopup()
    {
        // A cue of his own, or a rental with matches left, passes the check; a rental without any
        // is replaced by the last cue he owned, or by the beginner's cue.
        if (CuesService.Instance.TryGetCueInUse(out var cue))
        {
            Rentals.ValidateCueUsability(cue);
        }

        ClosePopupAndExecuteCallback();
    }

    private void ClosePopupAndExecuteCallback() => ClosePopup(callbackOnPopupClose, FadeDuration);
}
