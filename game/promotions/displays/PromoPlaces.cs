/*
 * Builds the nodes that show offers on the map, in a match, as a badge and as a banner. Each holds
 * a component that registers with the PromoManager when it is switched on, and then gets the
 * offers for its displayTypes. The two popups name no placeholder, so their displays lie over the
 * whole screen, while badge and banner hand over a child node to be filled.
 */
using Korvelin.Rackmoor.Shop;
using Korvelin.Rackmoor.Tests;
using Rackmoor;
using static Korvelin.Rackmoor.Promos.RKMLayoutDelegateDisplayTypes;

namespace Korvelin.Rackmoor.Promos;

/// <summary>Where the game shows offers, besides the shop.</summary>
public static class PromoPlaces
{
    /// <summary>On the map at most one opens by itself in a run of the game.</summary>
    private const uint Day = 86400;

    /// <summary>
    /// Makes a new blueprint at each call. The node must carry a Button, because
    /// PromotionComponent.AddExitButton looks for one there and hooks its click.
    /// </summary>
    private static Blueprint ExitButton => new("Exit", () => IconButton.Create(Glyphs.Close, ButtonColor.Red, null, Place.Centre(70, 70)));

    /// <summary>
    /// The rule in canShowPromoPopup is taken from MapVariables as the node is composed, so its
    /// Instance must exist by then. A pause is saved under promotionComponentName: another name
    /// would forget one that is still running.
    /// </summary>
    public static SceneNode ComposeForMap() => new("Offers", Place.Centre(0, 0))
    {
        new TagComponent { automationTag = Tag.MainMenuPromoComponent },
        new RKMSingleDisplayComponentManager(),
        new RKMSingleDisplayComponent
        {
            displayTypes = [StartPagePopup],
            promotionComponentName = nameof(Tag.MainMenuPromoComponent),
            promoPopupIdentifier = StateIdentifier.MainMenuPromoPopupState,
            canShowPromoPopup = MapVariables.Instance.canShowPromoPopup,
            keepInFocusIfDeactivatedWhileOnFocus = TernaryBoolean.Yes,
            autoCooldownSeconds = Day,
            exitButtonBlueprint = ExitButton,
        },
    };

    /// <summary>Here offers only answer a click. It leads to the shop when one can't be shown.</summary>
    public static SceneNode ComposeForMatch() => new("Offers", Place.Centre(0, 0))
    {
        new RKMSingleDisplayComponentManager(),
        new RKMSingleDisplayComponent
        {
            displayTypes = [GameplayPopup],
            promotionComponentName = "GameplayPromoComponent",
            promoPopupIdentifier = StateIdentifier.GameplayPromoPopupState,
            keepInFocusIfDeactivatedWhileOnFocus = TernaryBoolean.Yes,
            exitButtonBlueprint = ExitButton,
            insteadOfOffer = new OpenShop().Execute,
        },
    };

    /// <summary>At the map's edge. A click opens the deal.</summary>
    public static SceneNode ComposeBadge(RectTransform place)
    {
        // Needed twice: as a child of the node and as the placeholder in which the component
        // creates its displays.
        var badge = new SceneNode("Badge", Place.Fill());
        // The No for analytics is only the fallback. A display whose own setting isn't Default
        // overrules it.
        return new("Deals", place)
        {
            badge,
            new TagComponent { automationTag = Tag.CityDealBadge },
            new DefaultAutoRotatingDisplaysManager(),
            new AutoRotatingDisplaysComponent
            {
                displayTypes = [DealBadge],
                promotionComponentName = nameof(Tag.CityDealBadge),
                displayPlaceholderTransform = badge,
                autoCooldownSeconds = 20,
                sendAnalyticsEvents = TernaryBoolean.No,
            },
        };
    }

    /// <summary>Under the coins. A click leads to the deal in the shop.</summary>
    public static SceneNode ComposeBanner(RectTransform place)
    {
        // Both are made beforehand because the component must refer to the very banner and button
        // that stand in the scene.
        var (banner, button) = (new SceneNode("Banner", Place.Fill()), new KVTintTransitionButton());
        return new("Special offers", place)
        {
            banner,
            new TagComponent { automationTag = Tag.ShopBanner },
            button,
            new ButtonBase(),
            new BannerDisplayComponent
            {
                displayTypes = [DealBanner],
                promotionComponentName = nameof(Tag.ShopBanner),
                displayPlaceholderTransform = banner,
                unlockablesEntityObserver = DataAsset.Load(new LevelUnlockablesEntityObserver { entityKey = "promoBanner" }),
                button = button,
                shopPromotionComponentDisplayTypes = [ShopDeals],
                sendAnalyticsEvents = TernaryBoolean.No,
            },
        };
    }
}
