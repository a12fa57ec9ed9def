using Korvelin.Analytics;
using Korvelin.Core;
using Rackmoor;
using Tests.Services;

namespace Tests.Game.Reports;

/// <summary>What the collector says of the player.</summary>
public sealed class GroupTests : IDisposable
{
    private const string Refill = "LivesToPlay_ConsumableCosts_v1";

    private readonly ServerInside server = new();
    private readonly HeadlessGame game = new();

    private static long Price => EconomyWrapper.CoinPrice("buy_life_refill");

    private static bool HasMap => StateIdentifier.SagaMapState.IsFocused() && !BlackOverlayService.Instance.IsBlockingInput;

    public void Dispose()
    {
        game.Dispose();
        server.Dispose();
    }

    [Fact]
    public void ANewPlayerSeesHisPriceAtOnceAndKeepsItWithoutAServer()
    {
        server.Command("deal", Refill, "groupA=100");
        Play();
        Assert.Equal(200, Price);

        game.Close();
        Play(hasServer: false);
        Assert.Equal(200, Price);

        server.Command("deal", Refill, "off");
        game.Close();
        Play();
        game.StepUntil(() => Price == 300);
        game.Close();
        Play(hasServer: false);
        Assert.Equal(300, Price);
    }

    /// <summary>The start waits for them.</summary>
    [Fact]
    public void AnAnswerWithoutGroupsCountsToo()
    {
        Play();
        var (asked, failures) = (new VariableBasedVandrelBusinessLayer(), 0);
        asked.OnClientInitFailedEvent += () => failures++;
        Ask();
        game.StepUntil(() => failures == 1);

        server.Command("deal", Refill, "groupA=100");
        Ask();
        game.StepUntil(() => Price == 200);
        Assert.Equal(1, failures);

        void Ask() => game.Call(() =>
        {
            asked.ReportClientInitEvent();
            return true;
        });
    }

    /// <summary>Nothing changes under his hand.</summary>
    [Fact]
    public void AGroupThatComesDuringAMatchCountsOnceThatHasEnded()
    {
        Play();
        new JumpToLevelCommand(WorldLayoutService.Instance.WorldLayoutData!.GetLevel(0)!).Execute();
        game.StepUntil(() => GameplayService.Instance.CurrentMatch is { IsReadyToPlay: true });
        new UserProperty(Refill, "groupB").Dispatch();
        Assert.Equal(300, Price);
        LevelCommands.Instance.leave.Execute();
        game.StepUntil(() => HasMap);
        Assert.Equal(450, Price);
    }

    /// <summary>The groups of the one before are not his.</summary>
    [Fact]
    public void AnotherPlayerHasGroupsOfHisOwn()
    {
        server.Command("deal", Refill, "groupA=100");
        Play();
        var first = Vandrel.Instance.UserId!;
        server.Command("deal", Refill, "off");
        PlayerDataService.Instance.PlayerData.SetVandrelUserID($"{Guid.NewGuid()}");
        Assert.Equal(300, Price);
        server.Command("deal", Refill, "groupA=100");
        PlayerDataService.Instance.PlayerData.SetVandrelUserID(first);
        Assert.Equal(200, Price);
    }

    private void Play(bool hasServer = true)
    {
        SharedHttp.ReplaceNetwork(hasServer ? server.CreateHandler() : new BrokenLine { Server = new(server.CreateHandler()), Listener = static _ => throw new HttpRequestException("There is no network.") }, framesWait: true);
        game.Play(server: "http://127.0.0.1");
        game.StepUntil(() => HasMap, 30);
    }
}
