/*
 * Tests the badge, which turns through its deals by time, and the ribbon, which shows deals not
 * yet seen in the shop. Places come from PromoPlaces and offers from ShownOffers, with falling
 * priorities that fix their order. The tests let game time pass and then compare what is visible.
 * Expect itself takes 0.7 seconds, which adds to the times given.
 */
using Korvelin.PromoSystem;
using Korvelin.Rackmoor.Promos;
using Rackmoor;
using static Korvelin.Rackmoor.Promos.RKMLayoutDelegateDisplayTypes;

namespace Tests.Game.Promotions;

/// <summary>The badge at the map's edge, and the ribbon under the coins.</summary>
public sealed class RotationTests : IDisposable
{
    private readonly ShownOffers offers = new();

    private HeadlessGame Game => offers.Game;

    public void Dispose() => offers.Dispose();

    [Fact]
    public void DealsTakeTurnsAtTheBadgeAndItGoesOnWithTheLastOne()
    {
        var deals = "abc".Select((name, i) => ShownOffers.Add($"{name}", DealBadge, more: $"\"badgePriority\": {9 - i},")).ToArray();
        var badge = Add(PromoPlaces.ComposeBadge(Place.Fill()));
        Expect("a");
        // After about 16 seconds the first deal must still be there, and after about 25 the
        // second: the turn lies in between.
        Game.Pass(15);
        Expect("a");
        Game.Pass(8);
        Expect("b");

        // The new badge starts with b and not with the first deal, so the position outlives the
        // component.
        badge.DestroyNow();
        badge = Add(PromoPlaces.ComposeBadge(Place.Fill()));
        Expect("b");

        // The next one takes the place of one that has ended, and one that is ready again is still there once.
        deals[1].Kill();
        Expect("c");
        deals[0].SetIsReady(true);
        Game.Pass(23);
        Expect("a");
        Game.Pass(21);
        Expect("c");
        // Only a and c are left. Reporting a as ready once more must not add it a second time.
        Assert.Equal(2, badge.GetComponent<PromotionComponent>()!.OffersOfType.Count);

        deals[2].Kill();
        Expect("a");
        // Long enough for several turns, which must all stay with the only deal left.
        Game.Pass(60);
        Expect("a");
        deals[0].Kill();
        Game.Pass(1);
        Assert.Empty(ShownOffers.Seen);
    }

    [Fact]
    public void TheBadgeStaysWhenTheOtherDealEnds()
    {
        var deals = "ab".Select((name, i) => ShownOffers.Add($"{name}", DealBadge, more: $"\"badgePriority\": {9 - i},")).ToArray();
        var place = Add(PromoPlaces.ComposeBadge(Place.Fill())).GetComponent<PromotionComponent>()!.displayPlaceholderTransform!;
        Expect("a");
        var card = place.Children.Single();
        deals[1].Kill();
        Game.Pass(60);
        // Compares the node itself: with a single deal the card must not be built anew, even if it
        // would look the same.
        Assert.Same(card, place.Children.Single());

        // With another one it turns again.
        ShownOffers.Add("c", DealBadge, more: "\"badgePriority\": 7,");
        Game.Pass(21);
        Expect("c");
    }

    [Fact]
    public void TheRibbonPraisesOnlyWhatThePlayerHasNotSeenInTheShop()
    {
        var profile = PlayerDataService.Instance.PlayerData.Profile;
        profile.SetMaximumUnlockedLevel(7);
        var deals = "ab".Select((name, i) => ShownOffers.Add($"{name}", DealBanner, more: $"\"badgePriority\": {9 - i},")).ToArray();
        Add(PromoPlaces.ComposeBanner(Place.Fill())).DestroyNow();
        Assert.Empty(ShownOffers.Seen);

        profile.SetMaximumUnlockedLevel(8);
        Add(PromoPlaces.ComposeBanner(Place.Fill()));
        Expect("a");
        foreach (var deal in deals)
        {
            StateIdentifier.ShopPopupState.Enter();
            // Being seen counts by place: the deal is noted for the shop's deals while the shop is
            // open, and the ribbon then drops it.
            deal.NoteShown(ShopDeals);
            StateIdentifier.ShopPopupState.Exit(ignoreCustomExitCallback: true);
            Game.Pass(0.2);
            // Once a has been seen, b follows; after b nothing is left to praise.
            Assert.Equal(deal == deals[0] ? ["b"] : [], ShownOffers.Seen);
        }
    }

    private SceneNode Add(SceneNode place) => Game.Show(place);

    private void Expect(string name)
    {
        Game.Pass(0.7);
        Assert.Equal([name], ShownOffers.Seen);
    }
}
