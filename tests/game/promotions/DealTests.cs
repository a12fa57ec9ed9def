using Korvelin.PromoSystem;
using Rackmoor;
using Rackmoor.Scenes;
using static Korvelin.Rackmoor.Promos.RKMLayoutDelegateDisplayTypes;

namespace Tests;

/// <summary>When the deals that ship come, and when they go.</summary>
public sealed class DealTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly StoreCustomer customer;

    public DealTests()
    {
        customer = new(game);
        customer.Start(game.OpenWhole);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheFirstStarterPackComesWithAWinAndLiesInTheShopForThreeDays()
    {
        Win(opens: 8);
        Assert.Empty(Deals());

        Win(opens: 9);
        Assert.Equal(["starter_1"], Deals());
        customer.Start(game.RestartWhole);
        Assert.Equal(["starter_1"], Deals());

        Skip(TimeSpan.FromHours(71));
        Assert.Equal(["starter_1"], Deals());
        Skip(TimeSpan.FromHours(2));
        Assert.Empty(Deals());

        Win(opens: 10);
        Assert.Empty(Deals());
    }

    private static string[] Deals()
    {
        var shop = new TestDisplay(ShopDeals);
        PromoManager.RegisterDisplayComponent(shop);
        PromoManager.UnregisterDisplayComponent(shop);
        return [.. shop.Offers.Select(offer => offer.Config.OfferName)];
    }

    /// <param name="opens">The highest level that the player may play then.</param>
    private static void Win(int opens)
    {
        PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(opens - 1);
        GameplayService.Instance.DispatchOnMatchStandsEvent(MatchState.Won);
    }

    private void Skip(TimeSpan time)
    {
        Application.Clock.Shift += time;
        game.Pass(1);
    }
}
