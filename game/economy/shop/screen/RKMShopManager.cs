/*
 * Composes the shop's screen and ties its life to the shop's state. On waking, the manager
 * registers its fade as the way out of that state; on starting, it has the base class build the
 * sections, and OnShopInitialized then fades the screen in. ExitShop merely asks the state to
 * exit, which leads to FadeOutShop, and the state is truly left when the fade has ended. What
 * OnWake registers with others, OnDestroy takes back.
 */
using Korvelin.Localization;
using Korvelin.Rackmoor.PurchaseComplete;
using Korvelin.Shop;
using Rackmoor;
using static Korvelin.Rackmoor.Promos.RKMLayoutDelegateDisplayTypes;

namespace Korvelin.Rackmoor.Shop;

/// <summary>The shop's screen, in the colours of the player's city.</summary>
public sealed class RKMShopManager : ShopManager
{
    /// <summary>The list lies between ribbon and tabs, somewhat below the middle.</summary>
    private const float ListY = -48;

    /// <summary>Left of the ribbon's front: the player's lives with their plus, and the ribbon's tail.</summary>
    private const float BesideTitle = 463;

    /// <summary>
    /// Of fading in; fading out takes Popup.FadeDuration.
    /// </summary>
    public float fadeDuration = 0.5f;

    private readonly StateIdentifier stateIdentifier = StateIdentifier.ShopPopupState;

    private static RKMShopSettings Settings => RKMShopSettings.Instance!;

    private CanvasGroup CanvasGroup => GetComponent<CanvasGroup>()!;

    public static SceneNode Compose()
    {
        // The settings must have their ShopItems before the screen is composed, as ribbon, tabs,
        // sections and scenery take their colours from them.
        var theme = Settings.ShopItems!;
        var color = theme.RibbonForegroundColor;
        var list = new ShopDisplayComponent
        {
            analyticsDisplayType = ShopOffersSection,
            displayTypes = [.. InShop],
            Spacing = ShopSections.Gap,
            Padding = new(26, 26, 10, 10),
            WheelStep = ShopSections.CardWidth + ShopSections.Gap,
        };
        var tabs = new SceneNode("Tabs", Place.Bottom(82, 22))
        {
            new Image { Picture = new TabBar(Color.Lerp(Color.Hex("#24377F"), theme.RibbonBackgroundColor, 0.18f)), IsHitTarget = false },
            new HorizontalLayout { FillWidth = true, FillHeight = true },
            new ToggleGroup(),
        };
        tabs.Rect.SizeDelta = new(-48, 82);
        // The list and the tabs are handed over here and placed in the tree below, so the manager
        // steers the very objects that are shown.
        var manager = new RKMShopManager
        {
            displayComponent = list,
            sections = ShopSections.Create(color),
            hasTabs = true,
            beginningTab = RKMShopTab.CreateTemplate(color, isFirst: true),
            middleTab = RKMShopTab.CreateTemplate(color),
            endingTab = RKMShopTab.CreateTemplate(color, isLast: true),
            tabsParent = tabs,
        };
        // The CanvasGroup begins with no alpha, so nothing is seen until FadeInShop, when the
        // cards are already in the list.
        return new("Shop", Place.Fill())
        {
            new Canvas(),

            // The list can do with less width than other screens: in a narrow window its cards stay large.
            new KVCanvasScaler { ReferenceResolution = new(1400, 900) },
            new CanvasOrderHandler(),
            new CanvasGroup { Alpha = 0 },
            manager,
            ShopScenery.Create(theme),
            new SceneNode("List", Place.Middle(ShopSections.CardHeight + 20, ListY)) { list },
            new SceneNode("Safe area", Place.Fill())
            {
                new SafeArea(),
                CurrencyNode.Create(Place.At(0, 1, 160, 46, 42, -34)),
                LivesGUI.Create(Place.At(0, 1, 164, 46, 236, -34)),
                CreateRibbon(theme),
                PurseCounter.Create(Place.At(0.5f, 1, 670, 42, 14, -120)),
                IconButton.Create(Glyphs.Close, ButtonColor.Red, manager.ExitShop, Place.At(1, 1, 74, 74, -24, -18)),
                tabs,
            },
        };
    }

    /// <summary>
    /// Doesn't close anything itself: the state calls the exit behaviour registered in OnWake. The
    /// close button and the opening of the purchase screen both come this way.
    /// </summary>
    public override void ExitShop() => stateIdentifier.Exit();

    protected override void OnWake()
    {
        // The base class subscribes to the list's events here, before OnStart begins to build.
        base.OnWake();
        StateMachine.RegisterCustomExitBehaviour(stateIdentifier, FadeOutShop);
        RKMPurchaseCompleteSettings.Instance!.OnPurchaseCompleteIsAboutToOpen += ExitShop;
        // Subscribed before OnStart, so that the end of the building can't be missed; without it
        // the screen would stay transparent.
        OnShopInitialized += FadeInShop;
    }

    protected override void OnStart()
    {
        base.OnStart();
        // Without redirect options an empty set is passed, and the list isn't led to any section.
        InitializeShop(Settings.ShopRedirectOptions ?? new());
    }

    protected override void OnDestroy()
    {
        // A running fade would otherwise go on with a group that is being destroyed.
        CanvasGroup.KillTweens();
        StateMachine.UnregisterCustomExitBehaviour(stateIdentifier, FadeOutShop);
        Settings.ReleaseHandle();
        // The settings are a shared instance that can outlive this screen, so a handler left there
        // would still be called for a destroyed shop.
        RKMPurchaseCompleteSettings.Instance!.OnPurchaseCompleteIsAboutToOpen -= ExitShop;
        base.OnDestroy();
    }

    private static SceneNode CreateRibbon(ShopItems theme)
    {
        var ribbon = TintableRibbon.Create(theme.RibbonForegroundColor, theme.RibbonBackgroundColor, Place.At(0.5f, 1, 470, 84, 0, -16));
        var title = new Label { Style = TextStyles.OnRibbon(theme.RibbonForegroundColor, 50), MinSize = 26 };
        // The label is given to RibbonWidth together with the ribbon's first width of 470 and the
        // space taken beside it.
        ribbon.Add(new RibbonWidth(title, ribbon.Rect.SizeDelta.X, free: BesideTitle));
        ribbon.Add(new SceneNode("Title", Place.Fill(26, 0, 26))
        {
            title,
            new LocalizedText { LocalizationKey = theme.ShopTag },
        });
        return ribbon;
    }

    /// <summary>Whichever way it is left.</summary>
    private void FadeOutShop()
    {
        // Stops a fade-in that may still run, or both would change the same alpha.
        CanvasGroup.KillTweens();
        // Locks input for the length of the fade, so that no card or tab is pressed on a shop that
        // is leaving.
        InputLock.Set(Node, this, true);
        AudioEvents.PopupOut.Trigger(1);
        CanvasGroup.FadeTo(0, Popup.FadeDuration).Then(() =>
        {
            // The base method switches off the list; the override would ask the state to exit once
            // more.
            base.ExitShop();
            // Now the state is really left. Without the flag this call would lead back into
            // FadeOutShop and begin another fade.
            stateIdentifier.Exit(ignoreCustomExitCallback: true);
        });
    }

    private void FadeInShop()
    {
        AudioEvents.PopupIn.Trigger(1);
        CanvasGroup.FadeTo(1, fadeDuration).WithEase(Ease.OutCubic);
    }
}
