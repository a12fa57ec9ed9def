/*
 * Lays out two share cards, one for the clipboard and one for mail, and reports that they were
 * seen. The cards do the sharing and paying themselves; this popup gives them their target, their
 * reward and a cooldown from the player's data.
 */
using Korvelin.Framework.NativeAppSharing;
using Korvelin.Localization;
using Korvelin.VandrelEvents;

namespace Rackmoor;

/// <summary>Two ways to tell others about the game. Each brings a life, once a day.</summary>
public sealed class ShareWithFriendsPopup : Popup
{
    private readonly BundleRewardsEntityObserver shareLinkRewardBundle = DataAsset.Load(new BundleRewardsEntityObserver { entityKey = "share" });

    public static SceneNode Compose()
    {
        var popup = new ShareWithFriendsPopup();
        // Takes the first product of the bundle as the number of lives. A missing or empty bundle
        // gives 0 instead of an error.
        var reward = EconomyWrapper.GetBundle(popup.shareLinkRewardBundle.Entity.BundleId)?.ProductAmounts.FirstOrDefault()?.Amount ?? 0;
        var metaGame = PlayerDataService.Instance.PlayerData.MetaGame;
        // Each card has its own cooldown, so using one does not hold up the other.
        return PopupScreen.Create(popup, Panel.Create(LocalizationKeys.SHARE_LINKS_SHARE_THE_GAME, popup.ClosePopup, Place.Centre(700, 478),
            ShareLinkButton.Create(new ClipboardShare(), Icons.Clipboard, LocalizationKeys.SHARE_LINKS_COPY, metaGame.WhatsAppShareCooldown, reward, Place.At(0, 1, 298, 362, 26, -54)),
            ShareLinkButton.Create(new MailShare(), Icons.Envelope, LocalizationKeys.SHARE_LINKS_MAIL, metaGame.FacebookShareCooldown, reward, Place.At(1, 1, 298, 362, -26, -54))));
    }

    /// <summary>A plain button that leads here from another popup.</summary>
    public static SceneNode CreateShareButton(StateIdentifier from, RectTransform place) => GameButton.Create(LocalizationKeys.LIVES_WALLET_POPUP_ASK_FRIENDS, ButtonColor.Blue, () =>
    {
        // Leaves the other popup's state before entering this one.
        from.Exit();
        StateIdentifier.ShareWithFriendsPopupState.Enter();
    }, place);

    /// <summary>
    /// Names no target and no reference, as nothing is shared yet; a click on a card reports both.
    /// </summary>
    protected override void OnStart() => new ShareLinks("impression", null, null).Queue();
}
