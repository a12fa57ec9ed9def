/*
 * Tests the local wallet directly: changes that succeed or fail as a whole, debts, saving, a
 * change of player, and copies exchanged with a server. Open starts the game and its economy and
 * subscribes to the wallet, so news collects one line for each change event. Amounts are read
 * through the catalogue, while Saved looks at the stored bytes, which can also hold products that
 * the catalogue doesn't know. A restart needs another Open before the wallet can be used.
 */
using Korvelin.Persistence;
using Korvelin.User;
using Korvelin.Wallet;
using Rackmoor;

namespace Tests.Game.Economy;

public sealed class WalletTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<string> news = [];

    public WalletTests() => Open();

    private static LocalWallet Wallet => (LocalWallet)WalletServiceProvider.Implementation;

    /// <summary>
    /// Stored amounts by product, as bytes made by the Encryptor, for the "@" user who stands for a
    /// player not signed in. Something must have been saved before this is read.
    /// </summary>
    private static Dictionary<string, byte[]> Saved => PersistenceService.Get<Dictionary<string, byte[]>>("ProductAmountList", "Wallet", userId: "@")!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void AChangeHappensAsAWholeOrNotAtAll()
    {
        Wallet.Credit([Coins(150)]);
        news.Clear();
        // Entries for the same product are added up: 60 + 40 takes 150 down to 50, and 2 + 3 gives
        // 5. Each product has one change, and the whole exchange raises one event.
        Assert.True(Wallet.DebitAndCredit([Coins(60), Coins(40)], [Of("cue:flame", 1), Of(ProductIds.Undo, 2), Of(ProductIds.Undo, 3)], out var changes));
        Assert.Equal(["coin 150 -> 50", "cue:flame 0 -> 1", "cons:Undo 0 -> 5"], changes.Select(Describe));
        Assert.Equal("coin 150 -> 50, cue:flame 0 -> 1, cons:Undo 0 -> 5", Assert.Single(news));

        // Either 30 could be paid from the 50 left, but not both, so the sum has to be checked
        // before anything is taken.
        Assert.False(Wallet.DebitAndCredit([Coins(30), Coins(30)], [Of(ProductIds.Undo, 1)], out changes));
        // Negative amounts are refused, and the valid 10 coins in front of one must not be
        // credited either. The count of one event below shows that refusals are silent.
        Assert.False(Wallet.Debit([Coins(-1)]) || Wallet.Credit([Coins(10), Of(ProductIds.Undo, -1)]));
        Assert.Null(changes);
        Assert.Equal((50, 5, 1), (Amount(ProductIds.Coins), Amount(ProductIds.Undo), news.Count));
    }

    [Fact]
    public void WhoMayOweCanAlsoBeginAnew()
    {
        // The right to owe belongs to the variable's product: lives go from 0 to -2, while coins
        // at 0 still can't be debited.
        var life = DataAsset.Load(new WalletProductVariable(ProductIds.Life) { allowNegativeValue = true });
        Assert.True(life.Debit(2));
        Assert.False(Wallet.Debit([Coins(1)]));
        Assert.Equal(-2, life.Value);
        Wallet.Clear();
        Assert.Equal(0, life.Value);
    }

    /// <summary>A table that lost some rows must not cost the player what he has.</summary>
    [Fact]
    public void ItComesBackWithAllThatTheCatalogueHasForgotten()
    {
        Wallet.Credit([Coins(70), Of("cue:flame", 1)]);
        // Adds an amount for a product that is in no table, next to those really saved. It has to
        // survive the restart and also the credit of 0 afterwards, byte for byte.
        PersistenceService.Set("ProductAmountList", new Dictionary<string, byte[]>(Saved) { ["cue:gone"] = Korvelin.Core.Encryptor.GetEncryptor().Store(1) }, "Wallet", userId: "@");
        var before = Describe(Saved);

        game.Restart();
        Open();
        Assert.Equal((70, 1), (Amount(ProductIds.Coins), Amount("cue:flame")));
        Assert.Equal(before, Describe(Saved));
        Wallet.Credit([Coins(0)]);
        Assert.Equal(before, Describe(Saved));
    }

    [Fact]
    public void ItFollowsThePlayerWhoSignsInAndWaitsForHimWhoSignsOut()
    {
        Wallet.Credit([Coins(70)]);
        // Signing in carries the 70 coins over to ann, who then has 75. Signing out returns to the
        // 70 from before, so her 5 don't flow back.
        UserService.User = new Somebody("ann");
        Wallet.Credit([Coins(5)]);
        Assert.Equal(75, Amount(ProductIds.Coins));
        UserService.User = null;
        Assert.Equal(70, Amount(ProductIds.Coins));
    }

    [Fact]
    public void OnlyAWholeCopyOfTheServerTakesItsPlace()
    {
        Wallet.Credit([Coins(70)]);
        var copy = Wallet.ToHoldry();
        Wallet.Credit([Coins(5), Of(ProductIds.Undo, 1)]);
        // None of these copies may change anything: an empty one, one with a number where text
        // belongs, and one whose text is no valid amount. The good copy then replaces everything,
        // so the undo credited after it was taken is gone again.
        Wallet.FromHoldry([], 1);
        Wallet.FromHoldry(new(copy) { ["coin"] = 7 }, 1);
        Wallet.FromHoldry(new(copy) { ["coin"] = "AAAA" }, 1);
        Assert.Equal((75, 1), (Amount(ProductIds.Coins), Amount(ProductIds.Undo)));
        Wallet.FromHoldry(copy, 1);
        Assert.Equal((70, 0), (Amount(ProductIds.Coins), Amount(ProductIds.Undo)));
        // The undo at 0 doesn't appear; the summary holds the coins alone.
        Assert.Equal(70L, Assert.Single(Wallet.HoldrySummary(null)!).Value);
    }

    /// <summary>A summary of the server that can't be read is no reason to end every sync.</summary>
    [Theory]
    [InlineData(70, true)]
    [InlineData(71L, false)]
    [InlineData("70", false)]
    [InlineData(1e300, false)]
    public void ASummaryTellsWhetherThePlayerHasGotOn(object coins, bool isSame)
    {
        Wallet.Credit([Coins(70)]);
        var summary = Wallet.HoldrySummary(null)!;
        // An int 70 counts as equal to the long 70. Text and a number too large for a long count
        // as different progress and must not throw, and the unreadable entry for lives doesn't
        // prevent a match.
        Assert.Equal(isSame, Wallet.IsSameProgress(summary, new() { ["coin"] = coins, [ProductIds.Life] = "many" }));
    }

    private static IProductAmount Coins(long amount) => Of(ProductIds.Coins, amount);

    private static IProductAmount Of(string product, long amount) => new LocalProductAmount(EconomyWrapper.GetProduct(product)!, amount);

    private static long Amount(string product) => EconomyWrapper.GetProductAmountInWallet(product);

    private static string Describe(IProductAmountChange change) => $"{change.Product.TextId} {change.FromAmount} -> {change.ToAmount}";

    /// <summary>
    /// Sorted, since the order of a dictionary is no part of what was saved.
    /// </summary>
    private static string Describe(Dictionary<string, byte[]> amounts) => string.Join(' ', amounts.Select(entry => entry.Key + Convert.ToHexString(entry.Value)).Order(StringComparer.Ordinal));

    private void Open()
    {
        game.Open();
        EconomyStart.Run();
        // Subscribed after the economy has started, so news has nothing from the start itself, and
        // again after a restart, when the wallet may be another object.
        Wallet.OnChanged += (_, changes) => news.Add(string.Join(", ", changes.Select(Describe)));
    }

    private sealed record Somebody(string? UserId) : IUser
    {
        public string? UserDisplayName => null;

        public string? GdprToken => null;
    }
}
