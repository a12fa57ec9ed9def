/*
 * Ends offers while the shop is open and compares cards, background and tabs with the offers that
 * are still active. The constructor loads the game and uses VanishAtOnce to make ended offers
 * leave even while they are looked at. EndInOpenShop does the work for the first two tests, and
 * what one round ends stays ended for the next. The last test loads again to see the opposite, an
 * offer that stays while in sight.
 */
using Korvelin.PromoSystem;
using Rackmoor;
using Rackmoor.Scenes;
using static Korvelin.Rackmoor.Promos.RKMLayoutDelegateDisplayTypes;

namespace Tests.Game.Economy;

/// <summary>Offers end while the player looks at the shop. Cards, backgrounds and tabs must be right each time.</summary>
public sealed class EndingOffersTests : IDisposable
{
    private static readonly DisplayType[] Sections = [ShopCoins, ShopPacks, ShopLives, ShopCues];

    private readonly HeadlessGame game = new();
    private readonly OpenedShop shop;

    public EndingOffersTests()
    {
        game.OpenWhole();
        TestWallet.Fill();
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted && EconomyWrapper.AreProductsRegistered);
        shop = new(game);
        VanishAtOnce();
    }

    public void Dispose() => game.Dispose();

    /// <summary>Seen from each end of the list, so that each card is once in sight and once out of it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheFirstAMiddleAndTheLastOfASection(bool isAtEnd)
    {
        foreach (var section in new[] { ShopCoins, ShopPacks, ShopCues })
        {
            foreach (var place in new[] { 0, 0.5f, 1 })
            {
                // Read anew in each round, because the round before has ended one of them.
                var offers = PromoSystem.Instance.ActiveOffers.Where(offer => offer.GetDisplay(section) is not null).ToArray();
                // Of six offers the first round ends index 0. Five are left, and 0.5 * 4 gives
                // index 2; then four are left, and 1 * 3 gives the last. A section without offers
                // would fail here.
                EndInOpenShop(isAtEnd ? ShopCues : null, offers[(int)(place * (offers.Length - 1))]);
            }
        }
    }

    [Theory]
    [InlineData(10, 12, 13)]
    [InlineData(14, 13, 12)]
    [InlineData(12, 14, 10)]
    public void WholeSections(params int[] sections)
    {
        foreach (var section in sections)
        {
            // The matches are copied into an array before the first one ends, so the shrinking
            // list of active offers does not disturb the loop.
            EndInOpenShop(null, [.. PromoSystem.Instance.ActiveOffers.Where(offer => offer.GetDisplay(new(section)) is not null)]);
        }
    }

    [Fact]
    public void OneThatThePlayerSeesStaysUntilHeLeaves()
    {
        // The constructor has switched off staying in focus for every display, so the offers are
        // loaded once more for this test.
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
        shop.Open();
        var before = shop.Describe();
        PromoSystem.Instance.GetOffer("22_coins_stack")!.Kill();
        game.Step(2);
        Assert.Equal(before, shop.Describe());
        shop.Close();
        Assert.DoesNotContain(PromoSystem.Instance.ActiveOffers, offer => offer.Config.OfferName == "22_coins_stack");
    }

    private static void VanishAtOnce()
    {
        // Kept in an array of its own, because Cleanup comes before the configs are loaded again.
        var configs = PromoSystem.Instance.Offers.Select(offer => offer.Config).ToArray();
        PromoSystem.Instance.Cleanup();
        foreach (var config in configs)
        {
            config.DisplayConfigs = new([.. config.DisplayConfigs.Value.Select(display => display with { KeepInFocusIfDeactivatedWhileOnFocus = TernaryBoolean.No })]);
        }

        PromoManager.LoadCampaign(configs);
    }

    /// <summary>
    /// Opens the shop, ends the offers one by one and checks after each. Without a section it then
    /// jumps to the last item, otherwise to the first, so the final check sees the other end of the
    /// list.
    /// </summary>
    private void EndInOpenShop(DisplayType? section, params Offer[] offers)
    {
        shop.Open(section);
        game.Pass(0.5);
        foreach (var offer in offers)
        {
            offer.Kill();
            game.Step(2);
            Check();
        }

        // Cards out of sight may have changed too.
        shop.List.JumpToItem(section is null ? shop.List.Data.Count - 1 : 0);
        game.Pass(0.5);
        Check();
        shop.Close();

        void Check()
        {
            shop.CheckCards();
            shop.CheckBackground();
            // The expected shop is built from the active offers alone. A section that has lost its
            // last offer drops out, so both its line and its tab must be gone. Names are cut to
            // two characters, as in Describe: 22_coins_stack becomes 22.
            var left = Sections
                .Select(place => (Section: place, Offers: PromoSystem.Instance.ActiveOffers.Where(offer => offer.GetDisplay(place) is not null).Select(offer => offer.Config.OfferName[..2]).ToArray()))
                .Where(place => place.Offers.Length > 0).ToArray();
            Assert.Equal(string.Join('\n', left.Select(place => $"{place.Section.GetName()}: {string.Join(' ', place.Offers)}")), shop.Describe());
            Assert.Equal(left.Select(place => place.Section), shop.Tabs.Select(tab => tab.DisplayType));
            Assert.Contains(shop.LitTab, shop.Tabs.Select(tab => tab.SectionNameTag));
        }
    }
}
