/*
 * Starts the game, changes what is saved or shipped, restarts it and checks that the gift of 1000
 * coins and one cue was given exactly once. Start opens or reopens the game and steps it until
 * loading is done, and Owned sums up what the player has along with the mark that he had his gift.
 * The game runs on its own copy of the content, which one test alters between two starts.
 */
using Korvelin.Persistence;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Economy;

/// <summary>A new player gets his first coins and his first cue once, whatever becomes of his files.</summary>
public sealed class StartingWalletTests : IDisposable
{
    private readonly DamagedContent content = new();
    private readonly HeadlessGame game;

    public StartingWalletTests() => game = new(content: content.Folder);

    private static (long, long, bool) Owned => (TestWallet.GetAmount(ProductIds.Coins), TestWallet.GetAmount("cue:beginner"), PlayerDataService.Instance.PlayerData.Ftue.HasStartingWallet);

    /// <summary>
    /// The game runs on the content folder, so it has to end before the folder goes.
    /// </summary>
    public void Dispose()
    {
        game.Dispose();
        content.Dispose();
    }

    [Fact]
    public void HeGetsItOnceAndKeepsWhatHeMakesOfIt()
    {
        Start(game.OpenWhole);
        Assert.Equal((1000, 1, true), Owned);
        // All 1000 coins are spent, so a gift that came twice would show as 1000 instead of 0.
        TestWallet.Debit(ProductIds.Coins, 1000);
        TestWallet.Credit(ProductIds.Undo, 2);

        Start(game.RestartWhole);
        Assert.Equal((0, 1, true), Owned);
        Assert.Equal(2, TestWallet.GetAmount(ProductIds.Undo));
    }

    /// <summary>
    /// If the wallet is lost, the 500 extra coins go with it and the gift comes anew: 1000. If the
    /// player's data are lost, the wallet still has 1000 + 500 = 1500; the mark must be set again
    /// without a second gift.
    /// </summary>
    [Theory]
    [InlineData("Wallet", "@", 1000)]
    [InlineData("Korvelin_Rackmoor", "LocalPlayer", 1500)]
    public void WhoLosesAFileHasOneStartingWalletStill(string domain, string user, long coins)
    {
        Start(game.OpenWhole);
        TestWallet.Credit(ProductIds.Coins, 500);
        PersistenceService.WriteAll();
        PersistenceService.DeleteDomain(domain, userId: user);
        Start(game.RestartWhole);
        Assert.Equal((coins, 1, true), Owned);
        // The lives need some frames to be back at 5. A deleted domain must not be reported as
        // trouble.
        game.StepUntil(() => TestWallet.GetAmount(ProductIds.Life) == 5);
        Assert.Empty(PersistenceService.Troubles);
    }

    /// <summary>An operator may think of a better gift; who has had the old one gets no second.</summary>
    [Theory]
    [InlineData("\"product_id\": 102, \"amount\": 1 }")]
    [InlineData("\"product_id\": 4, \"amount\": 1 }")]
    public void AnotherGiftIsForNewPlayersAlone(string inPlaceOfTheCue)
    {
        Start(game.OpenWhole);
        // Changed between the two starts, so that only the second reads the new bundle. The player
        // must keep his beginner's cue and get no more coins.
        content.Replace("configurations/table_qel.bundle_products.json", "\"product_id\": 101, \"amount\": 1 }", inPlaceOfTheCue);
        Start(game.RestartWhole);
        Assert.Equal((1000, 1, true), Owned);
    }

    private void Start(Action open)
    {
        open();
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
    }
}
