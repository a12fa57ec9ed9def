using Korvelin.Core;
using Korvelin.Economy.Lives;
using Korvelin.Holdry;
using Korvelin.Persistence;
using Korvelin.Wallet;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Session;

public sealed class OperatorMessagesTests : IDisposable
{
    /// <summary>Players' builds, too, write into their log what was dropped.</summary>
    private readonly HeadlessGame game = new(isDevelopmentBuild: false);
    private RackmoorHoldryMessageHandler handler;

    public OperatorMessagesTests() => handler = Start();

    public void Dispose() => game.Dispose();

    private static double EndlessMinutes => PlayerDataService.Instance.PlayerData.MetaGame.LivesServiceData.ActiveModifiers.Sum(modifier => modifier.Duration) / 60;

    /// <summary>The player has 1000 coins, 5 lives and 3 of each booster.</summary>
    [Theory]
    [InlineData("""{"action":"Add","item":"coin","delta":500},{"action":"Add","item":"coin","delta":500}""", "coin", 2000)]
    [InlineData("""{"action":"Remove","item":"coin","delta":-200}""", "coin", 800)]
    [InlineData("""{"action":"Remove","item":"coin","delta":200}""", "coin", 1000)]
    [InlineData("""{"action":"Add","item":"coin","delta":500},{"action":"Remove","item":"cons:Undo","delta":-4}""", "coin", 1000)]
    [InlineData("""{"action":"Add","item":"cons:Undo","delta":2}""", "cons:Undo", 5)]
    [InlineData("""{"action":"Remove","item":"life","delta":-3},{"action":"Give","item":"life","delta":2}""", "life", 2)]
    [InlineData("""{"action":"Remove","item":"life","delta":-10}""", "life", 0)]
    [InlineData("""{"action":"Add","item":"life","delta":10}""", "life", 5)]
    public void ABatchIsAppliedAsAWholeOrNotAtAll(string messages, string product, int amount)
    {
        Receive(messages);
        handler.OpenParcels();
        game.Pass(3);

        Assert.Equal(amount, TestWallet.GetAmount(product));
    }

    [Theory]
    [InlineData("""{"action":"Add","item":"coin"}""")]
    [InlineData("""{"action":"Add","item":"gold","delta":5}""")]
    [InlineData("""{"action":"Add","item":"coin","delta":"5"}""")]
    [InlineData("null")]
    public void AMalformedMessageSpoilsOnlyItsBatch(string message)
    {
        var complaints = 0;
        Application.Log.Written += entry => complaints += entry.ToString().Contains("Could not handle message") ? 1 : 0;
        Receive("""{"action":"Add","item":"coin","delta":1},""" + message);
        Receive("""{"action":"Add","item":"coin","delta":500}""");
        handler.OpenParcels();
        handler.OpenParcels();

        Assert.Equal((1500, 1), (TestWallet.GetAmount(ProductIds.Coins), complaints));
    }

    [Fact]
    public void EndlessLivesBeginAtOnce()
    {
        Receive("""{"action":"Add","item":"cons:InfiniteLives","delta":60},{"action":"Remove","item":"cons:InfiniteLives","delta":-20}""");
        handler.OpenParcels();

        Assert.True(LivesService.Instance.HasInfiniteLivesModifier);
        Assert.Equal((40, 0), (EndlessMinutes, TestWallet.GetAmount(ProductIds.InfiniteLives)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AKillNeitherLosesNorDoublesAGift(bool isOpened)
    {
        Receive("""{"action":"Add","item":"coin","delta":500},{"action":"Add","item":"cons:InfiniteLives","delta":60}""");
        if (isOpened)
        {
            handler.OpenParcels();
        }

        PersistenceService.WriteAll();
        game.Kill();
        handler = Start();
        handler.OpenParcels();
        Assert.Equal((1500, 60), (TestWallet.GetAmount(ProductIds.Coins), EndlessMinutes));

        game.Close();
        handler = Start();
        handler.OpenParcels();
        Assert.Equal((1500, 60), (TestWallet.GetAmount(ProductIds.Coins), EndlessMinutes));
    }

    /// <summary>His other computer has opened it before it got the copied saves, and many more since.</summary>
    [Fact]
    public void AGiftInCopiedSavesStaysGivenHoweverManyFollow()
    {
        Receive("""{"action":"Add","item":"coin","delta":500}""");
        PersistenceService.WriteAll();
        var copied = game.ReadDisk();
        handler.OpenParcels();
        var online = ((IHoldryable)WalletServiceProvider.Implementation).ToHoldry();

        game.Kill(copied);
        handler = Start();
        ((IHoldryable)WalletServiceProvider.Implementation).FromHoldry(online, 1);
        for (var i = 0; i < 30; i++)
        {
            game.Pass(0.1);
            Receive("""{"action":"Add","item":"coin","delta":1}""");
            handler.OpenParcels();
        }

        Assert.Equal(1530, TestWallet.GetAmount(ProductIds.Coins));
    }

    private RackmoorHoldryMessageHandler Start()
    {
        game.OpenWhole();
        EconomyStart.Run();
        if (TestWallet.GetAmount(ProductIds.Coins) == 0)
        {
            TestWallet.Fill();
        }

        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
        return new((IChangeableWallet)WalletServiceProvider.Implementation);
    }

    private void Receive(string messages, string? batch = null) =>
        handler.ProcessHoldryMessages([.. ((List<object?>)Json.Deserialize($"[{messages}]")!).Cast<Dictionary<string, object?>>()], batch);
}
