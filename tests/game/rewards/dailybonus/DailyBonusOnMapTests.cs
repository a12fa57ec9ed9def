using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Rewards;

/// <summary>How the player gets his daily chest on the map: by itself after a start, and else by a click.</summary>
public sealed class DailyBonusOnMapTests : IDisposable
{
    private readonly HeadlessGame game = new();

    private static MetaGameData Record => PlayerDataService.Instance.PlayerData.MetaGame;

    private static StateIdentifier Box => StateIdentifier.OpenBoxState;

    private static StateIdentifier Days => StateIdentifier.ConsecutiveRewardState;

    private static DailyBonusEntryButton? Button => Application.Scenes.FindAll<DailyBonusEntryButton>().SingleOrDefault();

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheFirstOneComesInTheSecondSessionAndTheDaysFollowIt()
    {
        Start();
        game.Pass(4);
        Assert.True(StateIdentifier.SagaMapState.IsFocused());
        Assert.Null(Button);

        game.Close();
        Start();
        game.StepUntil(Box.IsFocused);
        Assert.Equal(1, Record.ConsecutiveDailyBonusCount);
        Open();
        game.StepUntil(Days.IsFocused);
        game.StepUntil(() => !Days.IsOpen(), 6);
        game.StepUntil(() => StateIdentifier.SagaMapState.IsFocused() && Button?.Shown == DailyBonusEntryButton.State.Countdown);

        // He looks at the days again, and closes them with a click.
        Button!.OnClickToCollect();
        game.Pass(8);
        Assert.True(Days.IsFocused());
        Player.Click(Application.Screen.Size / 2);
        game.StepUntil(() => !Days.IsOpen());

        game.Close();
        Start();
        game.Pass(4);
        Assert.True(StateIdentifier.SagaMapState.IsFocused());
    }

    [Fact]
    public void MidnightOnTheMapLightsTheButtonAndTwoClicksGiveOneChest()
    {
        Start(hasGift: true);
        PlayerDataService.Instance.PlayerData.Profile.IncreaseSessionCount(1);
        new LoadSceneCommand { scene = SagaMapScene.Name }.Execute();
        game.StepUntil(() => Button?.Shown == DailyBonusEntryButton.State.Countdown);
        Application.Clock.Shift += TimeSpan.FromDays(1);
        game.StepUntil(() => Button?.Shown == DailyBonusEntryButton.State.Collect);
        game.Pass(4);
        Assert.True(StateIdentifier.SagaMapState.IsFocused());

        Button!.OnClickToCollect();
        Button.OnClickToCollect();
        Open();
        game.StepUntil(() => StateIdentifier.SagaMapState.IsFocused());
        game.Pass(2);
        Assert.Equal((1, false), (Record.ConsecutiveDailyBonusCount, Box.IsOpen()));
    }

    /// <summary>Right after the click, or when the chest is there.</summary>
    [Theory]
    [InlineData(0.01)]
    [InlineData(2)]
    public void AKilledGameHasGivenTheGiftAndMarkedTheDay(double seconds)
    {
        Start(hasGift: true);
        Assert.False(StartUp.Instance.dailyBonus.IsDailyBonusAvailable());
        var before = Count();
        Application.Clock.Shift += TimeSpan.FromDays(1);
        StartUp.Instance.dailyBonus.CalculateDailyBonus();
        game.Pass(seconds);
        game.Kill();
        Start(hasGift: true);
        Assert.Equal((1, true), (Record.ConsecutiveDailyBonusCount, Count() > before));
    }

    /// <summary>Whatever lies in a chest counts.</summary>
    private static double Count() => new[] { ProductIds.Coins, ProductIds.Undo, ProductIds.AimBoost, ProductIds.Reposition, ProductIds.ExtraShots }.Sum(TestWallet.GetAmount)
        + Record.LivesServiceData.ActiveModifiers.Sum(modifier => modifier.Duration);

    private void Open()
    {
        game.StepUntil(Box.IsFocused);
        game.StepUntil(() =>
        {
            Player.Tap(KeyCode.Return);
            return !Box.IsOpen();
        });
    }

    /// <summary>As a player does, who has had all lessons.</summary>
    private void Start(bool hasGift = false)
    {
        GameStart.Play();
        FTUETrackers.CompleteAll();
        if (hasGift)
        {
            HeadlessGame.TakeDailyGift();
        }

        game.StepUntil(() => StateIdentifier.SagaMapState.IsFocused() && !BlackOverlayService.Instance.IsBlockingInput);
    }
}
