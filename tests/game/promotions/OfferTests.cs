/*
 * Checks the game's own offers: which of them a display receives and in what order, who may hold a
 * place, and what happens when an offer ends or all are loaded again. The constructor opens the
 * whole game and loads the offers, and the tests then register TestDisplay objects for places in
 * the shop. Expected lists hold only the number that begins an offer's name, so changes to the
 * offers themselves can change them.
 */
using Korvelin.PromoSystem;
using Korvelin.Rackmoor.Shop;
using Rackmoor;
using Rackmoor.Scenes;
using static Korvelin.Rackmoor.Promos.RKMLayoutDelegateDisplayTypes;

namespace Tests.Game.Promotions;

/// <summary>Which offers there are, who shows them, and how they end.</summary>
public sealed class OfferTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public OfferTests()
    {
        game.OpenWhole();
        Load();
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void ADisplayGetsTheOffersOfItsPlacesInTheirOrder()
    {
        Assert.Equal("21 22 23 24 25 26 27 31 32 33 34 35 36", Show(ShopCoins, ShopDeals, ShopPacks));
        Assert.Equal("15 41", Show(ShopLives));
        Assert.Equal("", Show(ShopDeals));

        // Room for three, so the list is cut after the first three in order.
        var few = new TestDisplay(ShopCues) { NumberOfDisplays = 3 };
        PromoManager.RegisterDisplayComponent(few);
        Assert.Equal("61 62 63", Write(few));
    }

    [Fact]
    public void ACueThatThePlayerOwnsIsNotOffered()
    {
        TestWallet.Credit("cue:potter", 1);
        // Gives the offers time to notice the new cue; 62 then drops out of the list.
        game.Pass(1);
        Assert.Equal("61 63", Show(ShopCues));
    }

    [Fact]
    public void OnlyOneDisplayServesAPlaceAndOnlyItGivesThePlaceBack()
    {
        var (first, second) = (new TestDisplay(ShopLives), new TestDisplay(ShopLives, ShopCues));
        PromoManager.RegisterDisplayComponent(first);
        PromoManager.RegisterDisplayComponent(second);
        // One taken place is enough to refuse the whole display: it gets nothing for ShopCues
        // either, though that place is free.
        Assert.Empty(second.Offers);

        // The refused display holds nothing, so taking it away must not free the first one's
        // place. The kill proves it: the first display still hears that its offer ended.
        PromoManager.UnregisterDisplayComponent(second);
        PromoSystem.Instance.GetOffer("41_infinite_lives_6h")!.Kill();
        Assert.Single(first.Ended);
    }

    [Fact]
    public void AnOfferThatEndsStaysForAsLongAsThePlayerSeesIt()
    {
        var display = new TestDisplay(ShopLives);
        PromoManager.RegisterDisplayComponent(display);
        var offer = display.Offers[0];
        offer.AddFocusedCountAndRegisterForDismissedEvent("ShopLives");
        offer.AddFocusedCountAndRegisterForDismissedEvent("Banner");
        offer.Kill();
        offer.SendGotDismissedEvents("ShopLives");
        // The second dismissal under the same name must not count for "Banner", which still shows
        // the offer.
        offer.SendGotDismissedEvents("ShopLives");
        Assert.Empty(display.Ended);

        offer.SendGotDismissedEvents("Banner");
        Assert.Equal([offer], display.Ended);
        PromoManager.UnregisterDisplayComponent(display);
        // Offers[0] was 15, so 41 is what remains for the place.
        Assert.Equal("41", Show(ShopLives));
    }

    [Fact]
    public void AnOfferLeadsToASectionOfTheShop()
    {
        // Set to another value first, so that the last assertion shows the redirect changing it to
        // SHOP.
        PromotionVariables.Instance.promoTransactionContext.Value = TransactionsContextKeys.PROMOTION;
        var offer = PromoSystem.Instance.GetOffer("63_buy_cue_jade")!;
        Assert.Equal(ActionResult.Fail, PromoManager.ActionDelegate.RedirectToTarget(new(offer, "Nowhere")));
        Assert.Equal(ActionResult.Success, PromoManager.ActionDelegate.RedirectToTarget(new(offer, "ShopCues")));
        // The redirect answers before the shop is there, so the game has to be stepped until it
        // opens.
        game.StepUntil(StateIdentifier.ShopPopupState.IsOpen);
        Assert.Equal(new(ShopCues, 0, offer), RKMShopSettings.Instance!.ShopRedirectOptions);
        Assert.Equal(TransactionsContextKeys.SHOP, PromotionVariables.Instance.promoTransactionContext.Value);
    }

    [Fact]
    public void LoadedAgainTheOffersBeginAfresh()
    {
        var display = new TestDisplay(ShopLives);
        PromoManager.RegisterDisplayComponent(display);
        display.Offers[0].Kill();
        Load();
        // A display registered before the load is closed by it and must register again. The offer
        // killed above is back in the list.
        Assert.True(display.IsClosed);
        Assert.Equal("15 41", Show(ShopLives));
    }

    [Fact]
    public void TypeAndPriorityComeBeforeTheName()
    {
        OfferConfig[] configs = [Create("a", OfferType.None, 0), Create("b", OfferType.None, 5), Create("c", OfferType.Triggered, 0), Create("d", OfferType.None, 5)];
        // Triggered puts "c" first despite its priority of 0; then come "b" and "d" with 5, in
        // order of name, and "a" with 0 comes last.
        Assert.Equal("cbda", string.Concat(configs.Select(config => new Offer(config)).Order(new OfferPriorityComparer()).Select(offer => offer.Config.OfferName)));

        static OfferConfig Create(string name, OfferType type, int priority) => new() { name = name, OfferType = type, OfferPriority = priority };
    }

    /// <summary>
    /// "41_infinite_lives_6h" becomes "41".
    /// </summary>
    private static string Write(TestDisplay display) => string.Join(' ', display.Offers.Select(offer => offer.Config.OfferName.Split('_')[0]));

    private static string Show(params DisplayType[] places)
    {
        var display = new TestDisplay(places);
        PromoManager.RegisterDisplayComponent(display);
        // Gives the places back, so that a later display can have them. The display's list can
        // still be read afterwards.
        PromoManager.UnregisterDisplayComponent(display);
        return Write(display);
    }

    private void Load()
    {
        // Loading advances only as the game is stepped, so waiting for the task without stepping
        // would hang.
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
    }
}
