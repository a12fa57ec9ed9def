/*
 * Opens the shop under difficulties: a lost card, a missing theme, a store out of reach and a long
 * title. Start loads the game, fills the wallet, waits for the products and returns the OpenedShop
 * that the tests look at. What has to be broken before loading is broken before Start, the rest
 * after it.
 */
using Korvelin.PromoSystemFetchablesSupport;
using Korvelin.PromoSystem;
using Korvelin.Rackmoor.Shop;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Economy;

/// <summary>Whatever is missing, the player gets into the shop, or hears why not and can try again.</summary>
public sealed class OpenShopTests : IDisposable
{
    /// <summary>
    /// Not readonly, since one test puts a game with damaged content in its place; Dispose then
    /// ends whichever is current.
    /// </summary>
    private HeadlessGame game = new();

    private static StateIdentifier Failed => StateIdentifier.ConnectionFailedPopupState;

    public void Dispose() => game.Dispose();

    [Fact]
    public void AnOfferWhoseCardIsMissingIsLeftOut()
    {
        var shop = Start();
        ((FetchablesDeliveryDelegate)PromoManager.DeliveryDelegate).LosesNextLayout = true;
        shop.Open();
        Assert.DoesNotContain("21", shop.Describe());
        Assert.Contains("22 23 24 25 26 27", shop.Describe());
    }

    [Fact]
    public void ACityWhoseLookCantBeReadGetsThatOfNoon()
    {
        using var content = new DamagedContent();
        content.Delete("shops/themes/shop_london.json");
        // The first game must end before another starts from the damaged folder. The file is
        // deleted by then, so the new game never sees it.
        game.Dispose();
        game = new(content: content.Folder);
        Start().Open();
        Assert.Equal("shop_name_paris", RKMShopSettings.Instance!.ShopItems!.ShopTag);
    }

    [Fact]
    public void AStoreOutOfReachKeepsItClosedUntilTheNextClick()
    {
        var shop = Start();
        new StoreCustomer(game).ShowTools();
        // One command works both ways: here it cuts the store off, and further down the same call
        // brings it back.
        Store("Put the store out of reach, or back");
        game.Call(EconomyWrapper.RegisterInAppPurchases);
        game.Pass(1);
        new OpenShop().Execute();
        // A second click during the first attempt must not leave the shop half entered or the
        // connection popup open once the failure shows.
        new OpenShop().Execute();
        game.StepUntil(Failed.IsOpen, timeout: 15);
        Assert.False(RKMShopSettings.Instance!.EnteringShop || StateIdentifier.TryShopConnectionState.IsOpen());

        Failed.Exit();
        Store("Put the store out of reach, or back");
        shop.Open();
        Assert.Equal("shop_name_coins", shop.LitTab);
    }

    [Fact]
    public void ALongTitleLeavesThePlayersLivesFreeInWhateverWindow()
    {
        var shop = Start();
        game.Call(() => Korvelin.Localization.LocalizationService.ChangeLanguageAsync("fr"));
        PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(191);
        shop.Open();
        // Makes sure that level 191 really brings the intended city, as otherwise the long title
        // would not be tested.
        Assert.Equal("shop_name_san_francisco", RKMShopSettings.Instance!.ShopItems!.ShopTag);
        var screen = StateIdentifier.ShopPopupState.StateSceneNode!;
        var (lives, ribbon) = (screen.GetComponentInChildren<LivesGUI>()!.Node, screen.GetComponentInChildren<TintableRibbon>()!.Node);
        foreach (var (width, height) in new[] { (1600, 900), (1200, 900), (2560, 1080) })
        {
            Application.Screen.Resize(width, height);
            game.Step(2);
            var front = Player.AreaOf(ribbon);
            // The ribbon's tails reach beyond its rectangle by 46 of its own units, which are
            // scaled to the screen here. A ribbon 400 wide that covers 200 on the screen gets 23.
            var tail = 46 * front.Width / ribbon.Rect.Rect.Width;
            Assert.False(Player.AreaOf(lives).Overlaps(front.Grow(tail)), $"The title covers them at {width} x {height}.");
        }
    }

    private static void Store(string action) => Korvelin.DebugTools.DebugMenu.ExecuteCommandByName(action);

    private OpenedShop Start()
    {
        game.OpenWhole();
        TestWallet.Fill();
        var loading = StartUp.Instance.Load();
        // Loading alone does not suffice: the products must be registered as well before the shop
        // can be opened.
        game.StepUntil(() => loading.IsCompleted && EconomyWrapper.AreProductsRegistered);
        return new(game);
    }
}
