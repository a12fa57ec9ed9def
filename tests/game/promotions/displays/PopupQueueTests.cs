/*
 * Tests the popup queue of the saga map with offers from ShownOffers. OpenMap enters the map's
 * state and builds its places, and the popup waits until canShowPromoPopup is set. When a map's
 * display has nothing more to show, it raises an event that the field shown counts, which is how
 * the tests know that the queue has moved on. Offers the player asks for go through PromoManager
 * instead and don't need that flag.
 */
using Korvelin.PromoSystem;
using Korvelin.Rackmoor.Promos;
using Korvelin.Rackmoor.Shop;
using Rackmoor;
using Rackmoor.Scenes;
using static Korvelin.Rackmoor.Promos.RKMLayoutDelegateDisplayTypes;

namespace Tests.Game.Promotions;

/// <summary>Offers that open as popups: when they come, and what follows them.</summary>
public sealed class PopupQueueTests : IDisposable
{
    private readonly ShownOffers offers = new();
    /// <summary>
    /// Counts over all maps a test opens and is never reset, so a second map brings it to 2.
    /// </summary>
    private int shown;

    private static StateIdentifier Popups => StateIdentifier.MainMenuPromoPopupState;

    private HeadlessGame Game => offers.Game;

    public void Dispose() => offers.Dispose();

    [Fact]
    public void OneOpensByItselfInARunOfTheGameHoweverManyMapsThereAre()
    {
        ShownOffers.Add("first", StartPagePopup, "Popup", "\"badgePriority\": 2,");
        ShownOffers.Add("second", StartPagePopup, "Popup");
        var map = OpenMap();
        Game.Pass(1);
        Assert.Empty(ShownOffers.Seen);

        MapVariables.Instance.canShowPromoPopup.Value = true;
        AwaitPopup();
        Assert.Equal(["first"], ShownOffers.Seen);
        // The queue isn't finished while its popup is still open.
        Assert.Equal(0, shown);

        // At once: killed now, the game must not show it again.
        Player.Tap(KeyCode.Escape);
        Game.StepUntil(() => shown == 1);
        map.DestroyNow();
        OpenMap();
        // The second map reports that it is done without opening anything, although "second"
        // hasn't been shown yet.
        Game.StepUntil(() => shown == 2);
        Game.Pass(60);
        Assert.Empty(ShownOffers.Seen);

        offers.Restart();
        ShownOffers.Add("first", StartPagePopup, "Popup", "\"badgePriority\": 2,");
        ShownOffers.Add("second", StartPagePopup, "Popup");
        OpenMap();
        MapVariables.Instance.canShowPromoPopup.Value = true;
        AwaitPopup();
        // The first offer's showing is remembered from the run before, so the next one gets its
        // turn despite its lower priority.
        Assert.Equal(["second"], ShownOffers.Seen);
    }

    [Fact]
    public void WhatThePlayerAsksForOpensAlwaysAndAlsoASecondTime()
    {
        var offer = ShownOffers.Add("deal", StartPagePopup, "Popup");
        OpenMap();
        for (var i = 0; i < 3; i++)
        {
            Assert.True(PromoManager.ShowOfferForDisplayType(nameof(StartPagePopup), offer));
            AwaitPopup();
            Player.Tap(KeyCode.Escape);
            // Waits for the popup to be gone, else the next round could take the old one for its
            // own.
            Game.StepUntil(() => !Popups.IsOpen());
        }
    }

    /// <summary>However fast he clicks. Nor does the shop stand in for a place that isn't there.</summary>
    [Fact]
    public void OnlyPlacesOfTheShopLeadToTheShop()
    {
        var offer = ShownOffers.Add("deal", StartPagePopup, "Popup");
        OpenMap();
        // The offer has displays for the start page and the shop's deals only, so this place leads
        // nowhere.
        Assert.Equal(ActionResult.Fail, Redirect(GameplayPopup));
        // Asks again at each step until the popup is open. Requests made while it is still opening
        // must succeed, too, and must not open a second one.
        while (!Popup.IsOpen(Popups))
        {
            Assert.Equal(ActionResult.Success, Redirect(StartPagePopup));
            Game.Step();
        }

        Game.Pass(1);
        Assert.Equal((false, "deal"), (RKMShopSettings.Instance!.EnteringShop, ShownOffers.Seen.Single()));
        Player.Tap(KeyCode.Escape);
        Game.StepUntil(() => !Popups.IsOpen());
        // The same offer also has a display among the shop's deals, and there the redirect does
        // enter the shop.
        Assert.Equal(ActionResult.Success, Redirect(ShopDeals));
        Assert.True(RKMShopSettings.Instance.EnteringShop);

        ActionResult Redirect(DisplayType place) => PromoManager.ActionDelegate.Execute("RedirectToTarget", new(offer, place.GetName()));
    }

    /// <summary>The card is missing, can't be made or filled, or never is.</summary>
    [Theory]
    [InlineData("NoCard")]
    [InlineData("Failing")]
    [InlineData("Broken")]
    [InlineData("Endless")]
    public void AnOfferThatCantBeShownHoldsNothingUp(string card)
    {
        ShownOffers.Add("damaged", StartPagePopup, card);
        OpenMap();
        MapVariables.Instance.canShowPromoPopup.Value = true;
        Game.StepUntil(() => shown == 1);
        // The damaged offer is taken out of the system altogether, so it can't block the queue
        // again.
        Assert.Equal((false, null), (Popups.IsOpen(), PromoSystem.Instance.GetOffer("damaged")));
    }

    /// <summary>An offer that ends stays until he has read it, if it says so. What closes it closes its popup, too.</summary>
    [Theory]
    [InlineData(TernaryBoolean.Yes, true)]
    [InlineData(TernaryBoolean.No, false)]
    public void AnOfferThatEndsWhileItIsOpen(TernaryBoolean keeps, bool stays)
    {
        var offer = ShownOffers.Add("deal", StartPagePopup, "Popup", keeps: keeps);
        OpenMap();
        MapVariables.Instance.canShowPromoPopup.Value = true;
        AwaitPopup();
        // Ends the offer while its popup is open; the card's setting decides whether the popup
        // outlives it.
        offer.Kill();
        Game.Pass(1);
        Assert.Equal(stays, Popups.IsOpen());

        // Closes the popup that stayed. Where it had already gone, this must do no harm, and the
        // queue must report its end either way.
        PromoSystem.Instance.ComponentPerDisplayType[StartPagePopup].CloseDisplay();
        Game.StepUntil(() => shown == 1);
        Assert.False(Popups.IsOpen());
    }

    private SceneNode OpenMap()
    {
        StateIdentifier.SagaMapState.Enter();
        var map = PromoPlaces.ComposeForMap();
        // Subscribed before Enter, so that a display which finishes at once is counted as well.
        map.GetComponent<RKMSingleDisplayComponent>()!.OnAllCurrentPromosShown += () => shown++;
        return map.Enter();
    }

    private void AwaitPopup() => Game.StepUntil(() => Popup.IsOpen(Popups));
}
