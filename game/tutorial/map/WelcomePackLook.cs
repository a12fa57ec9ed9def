/*
 * Builds the node of the welcome pack step and, apart from it, a node with the flying rewards,
 * which the caller has to add to the screen itself. The coin and heart transforms serve twice, as
 * places of the icons and as starting points of the flights, so a flight begins where its icon
 * lies. Step, panel and controller share the claim button, the coin label and the canvas group,
 * which is why they are wired in a fixed order.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>How the <see cref="FTUEWelcomePackPopupStep"/> is composed: coins and hearts on a panel, beside the coach.</summary>
internal static class WelcomePackLook
{
    /// <summary>
    /// How far each prize lies from the middle: the coin at -120, the heart at 120.
    /// </summary>
    private const float Side = 120;

    /// <param name="flights">Lies over the step, which fades while coins and hearts fly.</param>
    public static SceneNode Compose(out SceneNode flights)
    {
        var (coin, heart) = (Place.Centre(104, 104, -Side, 26), Place.Centre(104, 104, Side, 26));
        // Has no text yet: the step writes the amount in OnStart, while the hearts get theirs
        // below from MaxLives.
        var coins = new Label { Style = TextStyles.Amount with { Size = 38 } };
        var claim = GameButton.Create(LocalizationKeys.FTUE_WELCOME_PACK_CLAIM_BUTTOM, ButtonColor.Green, null, Place.At(0.5f, 0, 290, 92, 0, 30));
        var controller = new PrizeClaimAnimationController
        {
            popupContainerCanvasGroup = new(),
            collectCoinAnimation = FlyingRewards.Create(Icons.Coin, new(-150, -60)),
            collectHeartAnimation = FlyingRewards.Create(Icons.Heart, new(150, -60)),
            fadeOutDelay = 0.3f,
        };
        (controller.collectCoinAnimation.startPosition, controller.collectHeartAnimation.startPosition) = (coin, heart);
        flights = new("Flights", Place.Fill())
        {
            controller,
            new SceneNode("Coins", Place.Fill()) { controller.collectCoinAnimation },
            new SceneNode("Hearts", Place.Fill()) { controller.collectHeartAnimation },
        };
        // The step gets the very button and label that the panel below displays, so its click
        // handler and its text reach what the player sees.
        var step = new FTUEWelcomePackPopupStep { prizeClaimAnimationController = controller, claimButton = claim.GetComponent<Button>()!, starterCoinsAmount = coins };
        var panel = Panel.Create(LocalizationKeys.FTUE_WELCOME_PACK_TITLE, null, Place.Centre(620, 466, 0, 96),
            Card.Create(Place.At(0.5f, 1, 520, 216, 0, -56),
                CreateAmount(Icons.Coin, coin, coins, LocalizationKeys.FTUE_WELCOME_PACK_COINS),
                Card.CreateSeparator(),
                CreateAmount(Icons.Heart, heart, new() { Text = $"+{LivesService.Instance.MaxLives}", Style = coins.Style }, LocalizationKeys.FTUE_WELCOME_PACK_LIVES)),
            claim);
        var node = LessonLook.CreateStep(step, LocalizationKeys.FTUE_WELCOME_PACK_DESCRIPTION, CoachPose.Yes, subject: null, content: panel);
        // The group to fade belongs to the node that CreateStep has only just made, so it can't be
        // set any earlier. With another group the panel would stay while the rewards fly.
        controller.popupContainerCanvasGroup = node.GetComponent<CanvasGroup>()!;
        return node;
    }

    /// <summary>
    /// Amount and name take their x from the icon's place, so the three form one column: for the
    /// coin all lie at -120, with heights 26, -44 and -80.
    /// </summary>
    private static SceneNode CreateAmount(Picture icon, RectTransform place, Label amount, LocalizedKey name)
    {
        var x = place.AnchoredPosition.X;
        return new("Prize", Place.Fill())
        {
            new SceneNode("Icon", place) { new Image { Picture = icon } },
            new SceneNode("Amount", Place.Centre(200, 46, x, -44)) { amount },
            new SceneNode("Name", Place.Centre(220, 34, x, -80)) { new Label { Style = TextStyles.Body with { Size = 26 }, MinSize = 16 }, new GTX_LocalizedKey(name) },
        };
    }
}
