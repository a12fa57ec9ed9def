using Korvelin.Qel;
using Korvelin.Wallet;
using Rackmoor;

namespace Tests.Game.Economy;

public sealed class LocalQelServiceTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>Of two amounts of one product the later counts, and a name that was given up still leads to its product.</summary>
    [Fact]
    public void ACatalogueWrittenInCodeSellsWhatItHolds()
    {
        game.Open();
        EconomyStart.Run();
        var shop = new LocalQelService();
        shop.SetSelfAsImplementation();
        var old = shop.CreateProduct(1, "penny", "currency", "", "");
        var coin = shop.CreateProduct(1, "coin", "currency", "", "");
        var cap = shop.CreateProduct(2, "cap", "hat", "", "");
        var gift = shop.CreateTransaction(1, "gift", "", "", shop.CreateBundle(1, "coins", [new ProductAmount(coin, 5), new ProductAmount(coin, 30)]), new LocalEmptyProductCost());
        var sale = shop.CreateTransaction(2, "sale", "", "", shop.CreateBundle(2, "caps", [new ProductAmount(cap, 2)]), new LocalProductCost(2, "sale", [new ProductAmount(coin, 20)]));
        Assert.Equal((coin, old), (shop.GetProduct(1), shop.GetProduct("penny")));

        Assert.Equal([true, true, false], new[] { gift, sale, sale }.Select(Buy));
        Assert.Equal((10, 2), (EconomyWrapper.GetProductAmountInWallet("coin"), EconomyWrapper.GetProductAmountInWallet("cap")));
        Assert.Equal([new ProductAmountChange(cap, 0, 2)], EconomyWrapper.GetProductAmountChanges(sale));
    }

    private bool Buy(ITransaction transaction)
    {
        var buying = game.Call(() => QelServiceProvider.Implementation.StartTransaction(transaction));
        game.StepUntil(() => buying.IsCompleted);
        return buying.Result.Success;
    }
}
