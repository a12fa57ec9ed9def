/*
 * Buys with coins from the wallet, with no question to a customer. Perform hands a list of
 * transactions to PerformTransactionsUntilSuccess and steps the game until the callback has
 * answered; the theory then compares the outcome, the balances and the events raised. The other
 * tests read coin prices and check that prices and products follow a change in their tables.
 */
using Korvelin.Configuration;
using Korvelin.Qel;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Economy;

public sealed class CoinPurchaseTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public CoinPurchaseTests()
    {
        game.Open();
        EconomyStart.Run();
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// With 320 coins cue:flame is passed over, buy_shots takes 120 and leaves 200 with 3 shots,
    /// and buy_undo is no longer tried. With 110 the shots are too dear, so buy_undo takes 100 and
    /// leaves 10.
    /// </summary>
    [Theory]
    [InlineData("buy_shots", 500, "buy_shots", 380, 3)]
    [InlineData("buy_shots", 119, null, 119, 0)]
    [InlineData("starting_wallet", 0, "starting_wallet", 1000, 0)]
    [InlineData("no_such_thing", 500, null, 500, 0)]
    [InlineData("cue:flame buy_shots buy_undo", 320, "buy_shots", 200, 3)]
    [InlineData("buy_shots buy_undo", 110, "buy_undo", 10, 0)]
    public void TheFirstThatCanBePaidIsBought(string wanted, long coins, string? bought, long left, long shots)
    {
        TestWallet.Credit(ProductIds.Coins, coins);
        var events = new List<string>();
        QelServiceProvider.Implementation.OnTransactionEvent += transaction => events.Add(transaction.Transaction.TextId);
        // A failure needn't name a transaction, so both sides fall back on the wanted text. A
        // missing result becomes (false, null) and matches no case.
        Assert.Equal((bought is not null, bought ?? wanted), Perform(wanted) is { } result ? (result.Success, result.Transaction?.TextId ?? wanted) : default);
        Assert.Equal((left, shots), (TestWallet.GetAmount(ProductIds.Coins), TestWallet.GetAmount(ProductIds.ExtraShots)));
        Assert.Equal(bought is null ? [] : [bought], events);
    }

    /// <summary>
    /// -1 means that there is no price in coins, whether the transaction is free, costs money or is
    /// unknown.
    /// </summary>
    [Theory]
    [InlineData("buy_undo", 100)]
    [InlineData("starting_wallet", -1)]
    [InlineData("coins_handful", -1)]
    [InlineData("no_such_thing", -1)]
    public void APriceInCoins(string transaction, long price) => Assert.Equal(price, EconomyWrapper.CoinPrice(transaction));

    [Fact]
    public void TheCatalogueFollowsItsTables()
    {
        var before = EconomyWrapper.GetProduct(ProductIds.Undo)!;
        Assert.Equal(100, EconomyWrapper.CoinPrice("buy_undo"));
        // This row holds the price of buy_undo, which falls from 100 to 99. The product is fetched
        // before and after, because the change builds new objects: they are equal but not the
        // same, so products must not be compared by reference.
        ConfigurationService.ReplaceValueInTable(typeof(Qel.ProductCosts), new Qel.ProductCosts.Key(12, 1), "amount", 99, batchMode: false);
        var after = EconomyWrapper.GetProduct(ProductIds.Undo)!;
        Assert.Equal(99, EconomyWrapper.CoinPrice("buy_undo"));
        Assert.NotSame(before, after);
        Assert.Equal(before, after);
    }

    private TransactionResult? Perform(string wanted)
    {
        TransactionResult? result = null;
        game.Call(() =>
        {
            EconomyWrapper.PerformTransactionsUntilSuccess(wanted.Split(' '), TransactionsContextKeys.SHOP, ended => result = ended);
            return true;
        });
        game.StepUntil(() => result is not null);
        return result;
    }
}
