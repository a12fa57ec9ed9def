/*
 * Asks for a yes or no and passes it on; coins and cue are left to whoever called. Ask opens the
 * popup and Setup fills it with the cue, the price and the callback. Buy notes the consent and
 * closes, and ClosePopup gives the answer when the closing is done.
 */
using System.Collections;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Asks whether the player really gives so many coins for a cue: there is no way back.</summary>
public sealed class BuyCuePopup : Popup
{
    /// <summary>
    /// Made empty, as Compose builds the popup before the cue is known; Setup fills it.
    /// </summary>
    private readonly SceneNode card = BaseCueUIFrame.Create(Place.At(0, 0, 284, 480, 30, 36));
    private readonly Label price = new() { Style = TextStyles.Headline with { Size = 78 }, MinSize = 40 };
    private readonly Label remains = new() { Style = TextStyles.Body, Wraps = true, MinSize = 18 };

    private Action<bool>? answered;
    private bool isWanted;

    public static SceneNode Compose()
    {
        var popup = new BuyCuePopup();
        return PopupScreen.Create(popup, Panel.Create(LocalizationKeys.CUE_BUY_TITLE, popup.ClosePopup, Place.Centre(820, 608, 0, -16),
            popup.card,
            new SceneNode("Coin", Place.At(1, 1, 92, 92, -322, -66)) { new Image { Picture = Icons.Coin, IsHitTarget = false } },
            new SceneNode("Price", Place.At(1, 1, 260, 100, -48, -62)) { popup.price },
            Card.Create(Place.At(1, 1, 400, 84, -38, -186), new SceneNode("Text", Place.Fill(16, 6, 16, 6)) { popup.remains }),
            GameButton.Create(LocalizationKeys.STORE_BUY, ButtonColor.Green, popup.Buy, Place.At(1, 0, 400, 96, -38, 144)),
            GameButton.Create(LocalizationKeys.STORE_REFUSE, ButtonColor.Blue, popup.ClosePopup, Place.At(1, 0, 400, 80, -38, 42))));
    }

    /// <param name="cue">What he wants.</param>
    /// <param name="coins">Its price. He has them.</param>
    /// <param name="answered">Hears once whether he buys, when the question is gone.</param>
    public static void Ask(CueData cue, long coins, Action<bool> answered)
    {
        ResumableSurrogate.StartResumable(AskOrRefuse());

        IEnumerator AskOrRefuse()
        {
            // Set only if the popup came. Then ClosePopup owes the answer, otherwise the refusal
            // below gives it, so the caller isn't told twice.
            var isAsked = false;
            yield return OpenEnumerator<BuyCuePopup>(StateIdentifier.BuyCuePopupState, popup =>
            {
                isAsked = true;
                popup.Setup(cue, coins, answered);
            });
            if (!isAsked)
            {
                // Another screen took over before it came.
                answered(false);
            }
        }
    }

    /// <summary>
    /// The caller's endAction runs before the answer. Clearing the callback afterwards keeps a
    /// second close from answering again.
    /// </summary>
    public override void ClosePopup(Action? endAction, float duration) => base.ClosePopup(
        () =>
        {
            endAction?.Invoke();
            answered?.Invoke(isWanted);
            answered = null;
        },
        duration);

    private void Setup(CueData cue, long coins, Action<bool> whenAnswered)
    {
        answered = whenAnswered;
        card.GetComponent<BaseCueUIFrame>()!.SetData(cue);
        price.Text = Counter.Write((int)coins);
        // With 5000 coins and a price of 1200 the text gets 3800. It would fall below zero if the
        // caller hadn't checked that the coins suffice.
        remains.Text = LocalizationKeys.CUE_BUY_COINS_LEFT.FormatLocalized(WalletVariables.Instance.coins.Value - coins);
    }

    private void Buy()
    {
        // Must be set before closing, since the answer is read from it at the end. Left at false,
        // it makes any other way of closing a refusal.
        isWanted = true;
        ClosePopup();
    }
}
