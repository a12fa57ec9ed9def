using Rackmoor;
using Rackmoor.Scenes;
using static Rackmoor.RewardData;

namespace Tests.Game.Rewards;

/// <summary>How the boxes that wait are opened on the map, whoever has given them.</summary>
public sealed class BoxQueueTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<string> opened = [];

    public BoxQueueTests()
    {
        game.Play();
        WaitForMap();
        StateMachine.SubscribeToStateEntered(StateIdentifier.OpenBoxState, _ => opened.Add(OpenBoxAnimation.Settings.ribbonTitle));
    }

    private static StateIdentifier Opening => StateIdentifier.OpenBoxState;

    private static StateIdentifier Darkness => StateIdentifier.BoxRewardFadeOverlay;

    private static long ShownCoins => Application.Scenes.FindAll<CurrencyNode>().First().GetComponent<Counter>()!.Amount;

    private static int Coins => (int)TestWallet.GetAmount(ProductIds.Coins);

    public void Dispose() => game.Dispose();

    [Fact]
    public void AllComeOneAtATimeTheUrgentOnesFirst()
    {
        var coins = Coins;
        Send("first");
        Send("second", isMystery: true);
        Send("urgent", BoxRewardOpeningPriority.High);
        game.StepUntil(Opening.IsOpen);
        Send("more urgent", BoxRewardOpeningPriority.High, isMystery: true);
        Open();
        Open();
        Open();
        game.Pass(1);
        Assert.Equal((coins + 40, coins), (Coins, ShownCoins));

        Open();
        Assert.True(Darkness.IsOpen());
        Send("late");
        Open();
        game.StepUntil(() => !Darkness.IsOpen());
        game.StepUntil(() => ShownCoins == coins + 50);
        Assert.Equal(["urgent", "more urgent", "first", "second", "late"], opened);
    }

    /// <summary>The open one goes with its scene.</summary>
    [Fact]
    public void TheOthersWaitForTheNextMap()
    {
        Send("open");
        Send("waiting");
        game.StepUntil(Opening.IsOpen);
        game.Pass(1);
        new LoadSceneCommand { scene = SagaMapScene.Name, shouldFade = true }.Execute();
        game.StepUntil(() => !Opening.IsOpen());
        WaitForMap();
        Open();
        game.StepUntil(() => !Darkness.IsOpen() && ShownCoins == Coins);
        Assert.Equal(["open", "waiting"], opened);
    }

    [Fact]
    public void OneThatCannotBeShownHoldsUpNoOther()
    {
        var popup = Opening.PopupBlueprint;
        Opening.PopupBlueprint = new(() => throw new InvalidOperationException("No picture"));
        Send("broken");
        game.StepUntil(() => opened.Count == 1);
        game.ExpectError("No picture");
        Opening.PopupBlueprint = popup;
        Send("whole");
        Open();
        game.StepUntil(() => !Darkness.IsOpen() && ShownCoins == Coins);
        Assert.Equal(["broken", "whole"], opened);
    }

    /// <summary>They were won in another game.</summary>
    [Fact]
    public void NoneIsLeftWhenThePlayerBeginsAnew()
    {
        Send("open");
        Send("waiting");
        game.StepUntil(Opening.IsOpen);
        PlayerDataService.Instance.ResetPlayerLocalData();
        game.StepUntil(() => !Darkness.IsOpen());
        game.StepUntil(() => ShownCoins == Coins);
        Assert.Equal(["open"], opened);
    }

    private static void Send(string title, BoxRewardOpeningPriority priority = BoxRewardOpeningPriority.Default, bool isMystery = false)
    {
        var reward = isMystery ? new RewardData(TransactionsContextKeys.TOURNAMENT) : new RewardBoxData(BoxRewardType.Random, TransactionsContextKeys.DAILY_BONUS);
        reward.SetCoins(10);
        reward.SetPriority(priority);
        reward.SetAnimationSettings(new() { showRibbon = true, ribbonTitle = title });
        if (isMystery)
        {
            MysteryBoxesService.Instance.SendToPlayerAsBox(reward);
        }
        else
        {
            BoxRewardService.Instance.AddRewardToQueue(reward);
        }
    }

    /// <summary>Clicks until the next box has come and gone.</summary>
    private void Open()
    {
        game.StepUntil(Opening.IsOpen);
        var box = Application.Scenes.FindAll<OpenBoxAnimation>().Single();
        game.StepUntil(() =>
        {
            Player.Tap(KeyCode.Return);
            return !box.Exists();
        });
    }

    private void WaitForMap()
    {
        game.StepUntil(() => SagaMapService.Instance?.SagaMapInstance is { IsBusy: false, IsMapLoaded: true } && !BlackOverlayService.Instance.IsBlockingInput);
        game.Pass(0.5);
    }
}
