/*
 * Shows the reasons for logging in, starts the login and pays the reward once the account is
 * linked. Compose builds the cards and hides the one about coins when the reward is no longer due.
 * OnConnectClicked locks the popup; a logout, a failed login or a failed link unlocks it again. A
 * successful link runs the award command, which leads either to flying coins or straight to
 * closing.
 */
using Korvelin.Localization;
using static Korvelin.Localization.LocalizationKeys;
using SignIn = Korvelin.Rackmoor.AppleSignIn.AppleSignInService;

namespace Rackmoor;

/// <summary>Invites the player to log in, and pays him for it.</summary>
public sealed class FacebookUpgradePopup : Popup
{
    private const int FlyingCoins = 10;

    private readonly AwardFBRewardCommand awardRewardCommand = DataAsset.Load(new AwardFBRewardCommand());
    private readonly ProgressiveRewardsItemCollectAnimationController moveWithEmphasisAnimation = new();
    /// <summary>
    /// Shared by the coin's node and the animation, so the coins fly from where the card shows its
    /// coin.
    /// </summary>
    private readonly RectTransform coin = Place.At(0, 0.5f, 84, 84, 24);

    private static SessionManager SessionManager => StartUp.Instance.sessionManager;

    public static SceneNode Compose()
    {
        var popup = new FacebookUpgradePopup();
        // Without a reward bundle the amount is 0, so the label would read +0.
        var rewardstring = new Label { Text = $"+{popup.awardRewardCommand.GetRewardAmount()}", Style = TextStyles.Amount with { Size = 44 }, Align = TextAlign.Right, MinSize = 24 };
        SceneNode[] reasons =
        [
            CreateReason(0, MENU_FB_UPGRADE_PLAY_WITH_FRIENDS, Avatar.Create(Animals.Get("panda"), place: Place.At(0, 0.5f, 84, 84, 24), ring: AvatarRing.White)),
            CreateReason(1, MENU_FB_UPGRADE_SAVE_PROGRESS, new("Sign", Place.At(0, 0.5f, 84, 84, 24)) { new Image { Picture = Icons.Padlock } }),
            CreateReason(2, MENU_FB_UPGRADE_EXTRA_COINS, new("Coin", popup.coin) { new Image { Picture = Icons.Coin } }),
        ];
        reasons[2].Add(new SceneNode("Amount", Place.At(1, 0.5f, 130, 60, -26)) { rewardstring });
        // The popup's height follows the same condition: 588 - 474 = 114, exactly one row.
        reasons[2].IsActive = AwardFBRewardCommand.IsDue;
        var names = reasons.Select(reason => reason.FindChild("Text")!.GetComponent<Label>()!);
        return PopupScreen.Create(popup,
            Panel.Create(MENU_FB_UPGRADE_TITLE, popup.ClosePopup, Place.Centre(720, AwardFBRewardCommand.IsDue ? 588 : 474),
            [
                .. reasons,
                GameButton.Create(MENU_FB_UPGRADE_BUTTON, ButtonColor.Green, popup.OnConnectClicked, Place.At(0.5f, 0, 300, 92, 0, 30)),
                new("Equal words") { new FontSizeEqualizer([.. names]) { minSize = 20, maxSize = TextStyles.Body.Size } },
            ]),
            popup.moveWithEmphasisAnimation.Compose());
    }

    protected override void OnWake()
    {
        base.OnWake();
        SignIn.Instance.OnUserLogoutEvent += OnLoginEnded;
        SignIn.Instance.OnUserLoginFailedEvent += OnLoginFailed;
        SessionManager.OnLinkFailedEvent += OnLoginEnded;
        SessionManager.OnNonGuestAccountLinkedWithHoldryEvent += OnLinkedWithHoldry;
        // The session manager and the sign-in service are reached from outside the popup, so
        // handlers left on them would still be called after its end.
        AtEnd(() =>
        {
            SignIn.Instance.OnUserLogoutEvent -= OnLoginEnded;
            SignIn.Instance.OnUserLoginFailedEvent -= OnLoginFailed;
            SessionManager.OnLinkFailedEvent -= OnLoginEnded;
            SessionManager.OnNonGuestAccountLinkedWithHoldryEvent -= OnLinkedWithHoldry;
        });
    }

    /// <summary>
    /// Each row lies 114 below the last, 100 for the card and 14 for the gap: -66, -180, -294. The
    /// third keeps 160 free on the right for the amount.
    /// </summary>
    private static SceneNode CreateReason(int row, LocalizedKey text, SceneNode sign) => Card.Create(CardFace.White, Place.At(0.5f, 1, 620, 100, 0, -66 - row * 114),
        sign,
        new SceneNode("Text", Place.Fill(130, 0, row == 2 ? 160 : 24)) { new Label { Style = TextStyles.Body, Align = TextAlign.Left, MinSize = 20 }, new GTX_LocalizedKey(text) });

    private void OnConnectClicked()
    {
        // Locked before the login starts, so that a second click can't start another.
        SetInteractive(false);
        SignIn.Instance.Login();
    }

    private void OnLoginFailed(SignIn.ErrorCode error) => OnLoginEnded();

    private void OnLoginEnded() => SetInteractive(true);

    private void OnLinkedWithHoldry()
    {
        // The link may also come about while the popup isn't shown; then nothing is paid from
        // here.
        if (IsShown)
        {
            // The first callback runs when the reward is paid, the second when it isn't, for
            // instance because he has had it.
            awardRewardCommand.Execute(AnimateCoins, ClosePopup);
        }
    }

    private void AnimateCoins() => moveWithEmphasisAnimation.ClaimCoinPrizeAnimation(FlyingCoins, coin, ClosePopup, null);
}
