using Korvelin.Configuration;
using Korvelin.PromoSystem;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Rewards;

/// <summary>The boxes halfway through the cities: where they wait, when they open, and what comes before and after them.</summary>
public sealed class BoxesOnTheMapTests : IDisposable
{
    private const int BeforeBox = 3;
    private const int EndOfCity = 9;

    private readonly HeadlessGame game = new();

    private static SagaMap Map => SagaMapService.Instance.SagaMapInstance!;

    private static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    private static MidCityRewardLevels Levels => ConfigurationService.Get<MidCityRewardLevels>();

    private static OpenBoxAnimation? Box => Popup.GetInstance<OpenBoxAnimation>(StateIdentifier.OpenBoxState);

    public void Dispose() => game.Dispose();

    [Fact]
    public void ABoxWaitsOverItsLevelOpensWithThePinAndLeadsOnToTheCard()
    {
        Start();
        Win(BeforeBox);
        Assert.Single(BoxesInView());
        game.StepUntil(() => Box is not null);
        game.Pass(1);
        Assert.Empty(BoxesInView());
        Assert.False(StateIdentifier.InfoPopupState.IsOpen());

        Open();
        game.StepUntil(StateIdentifier.InfoPopupState.IsFocused);
        Assert.Equal("Level_05", LevelVariables.Instance.intendedLevel.Value!.name);
    }

    /// <summary>After a skipped sequence the pin lands twice.</summary>
    [Theory]
    [InlineData(0.5)]
    [InlineData(1.6)]
    public void ASkippedSequenceBringsOneBox(double second)
    {
        Start();
        Win(BeforeBox);
        game.Pass(second);
        Player.Click(new System.Numerics.Vector2(800, 300));
        game.StepUntil(() => Box is not null);
        Open();
        game.StepUntil(StateIdentifier.InfoPopupState.IsFocused);
    }

    /// <summary>The game is killed so many seconds after the pin has landed, and goes on at the next start.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.02)]
    [InlineData(0.4)]
    [InlineData(1.5)]
    [InlineData(2.2)]
    [InlineData(4)]
    public void EachPrizeIsThereOnceWheneverTheGameIsKilled(double seconds)
    {
        Start();
        LetEachBoxHoldEndlessLives();
        var coins = TestWallet.GetAmount(ProductIds.Coins);
        Win(BeforeBox);
        game.StepUntil(() => Map.GetLevelLauncherData(BeforeBox + 1)!.LevelLauncher!.PlayerOnLauncher);
        if (seconds > 1)
        {
            game.StepUntil(() => Box is not null);
        }

        for (var end = Application.Time.RealNow + seconds; Application.Time.RealNow < end;)
        {
            // From then on he opens the box, too.
            if (seconds > 2)
            {
                Player.Tap(KeyCode.Return);
            }

            game.Step();
        }

        game.Kill();
        Start();
        LetEachBoxHoldEndlessLives();
        game.Pass(4);
        Assert.Equal(100, TestWallet.GetAmount(ProductIds.Coins) - coins);
        Assert.Equal(30, LivesServiceMinutes(), 0.5);
        Assert.False(MidCityRewardManager.HasAvailableRewardOnLevel(BeforeBox + 2));
    }

    [Fact]
    public void AnOldSaveFindsTheCuesBehindItAndTheBoxesBeforeIt()
    {
        Start();
        Profile.SetMaximumUnlockedLevel(20);
        Assert.Equal([15, 25, 35], Enumerable.Range(1, 40).Where(MidCityRewardManager.HasAvailableRewardOnLevel));
        TestWallet.Credit("cue:black_matte", 1);
        Assert.Equal([25, 35], Enumerable.Range(1, 40).Where(MidCityRewardManager.HasAvailableRewardOnLevel));
    }

    [Fact]
    public void AClickOnItsLevelOpensTheBoxAndTheNextClickTheCard()
    {
        Start();
        Win(20, isWon: false);
        game.StepUntil(() => !Map.IsBusy && !BlackOverlayService.Instance.IsBlockingInput);
        Map.scrollRect.CentreOn(Map.GetLevelLauncherData(14)!.Position.X);
        game.Pass(0.5);
        Assert.Single(BoxesInView());
        ClickLevel(14);
        game.StepUntil(() => Box is not null);
        Open();
        game.Pass(1);
        Assert.True(StateIdentifier.SagaMapState.IsFocused());
        Assert.Equal("cue:black_matte", CuesService.Instance.EquippedCueData!.CueProductId);
        ClickLevel(14);
        game.StepUntil(StateIdentifier.InfoPopupState.IsFocused);
    }

    /// <summary>All of it is due when the pin lands.</summary>
    [Theory]
    [InlineData(null)]
    [InlineData(0.5)]
    [InlineData(3.0)]
    public void PrizeBoxOfferLessonAndCardComeInThisOrder(double? skipAt)
    {
        Start();
        MapVariables.Instance.willShowSagaMap.OnTriggered += () => PromoManager.Publish("ON_LEVEL_WON_EVENT");
        Levels[EndOfCity + 2] = new() { LevelNumber = EndOfCity + 2, RandomConsumablesAmount = 1 };
        MapVariables.Instance.onEnterMapAnimationsEnd.OnTriggered += () =>
        {
            StateIdentifier.FtueCueRoomEntryState.Enter();
            SagaMapService.Instance.ShowLevelInfoPopup(ignoreSuppression: true);
        };
        var order = new List<StateIdentifier>();
        StateMachine.SubscribeToAnyStateEnter(order.Add);
        Win(EndOfCity);
        if (skipAt is { } second)
        {
            game.Pass(second);
            Player.Click(new System.Numerics.Vector2(800, 300));
        }

        game.StepUntil(() =>
        {
            // Only what lies on top hears it.
            Player.Tap(KeyCode.Escape);
            return StateIdentifier.InfoPopupState.IsOpen();
        }, 30);
        Assert.Equal(
            [StateIdentifier.SagaMapState, StateIdentifier.TimelineState, StateIdentifier.CityUnlockPrizePopupState, StateIdentifier.BoxRewardFadeOverlay, StateIdentifier.OpenBoxState,
                StateIdentifier.MainMenuPromoPopupState, StateIdentifier.FtueCueRoomEntryState, StateIdentifier.InfoPopupState],
            order.Where(state => state != StateIdentifier.ExitApplicationConfirmationState));
    }

    [Fact]
    public void NoCardFollowsAFinishedCityNorTheOfferAfterIt()
    {
        Start();
        MapVariables.Instance.willShowSagaMap.OnTriggered += () => PromoManager.Publish("ON_LEVEL_WON_EVENT");
        Win(EndOfCity);
        game.StepUntil(StateIdentifier.CityUnlockPrizePopupState.IsFocused);
        game.Pass(0.5);
        Player.Tap(KeyCode.Escape);
        game.StepUntil(StateIdentifier.MainMenuPromoPopupState.IsFocused);
        StateIdentifier.MainMenuPromoPopupState.Exit();
        game.Pass(3);
        Assert.Equal([StateIdentifier.SagaMapState], StateMachine.Instance.OpenStates);
    }

    private static double LivesServiceMinutes() => Korvelin.Economy.Lives.LivesService.Instance.GetActiveModifiers().Sum(modifier => modifier.RemainingDuration.TotalMinutes);

    /// <summary>Two of them, and 100 coins.</summary>
    private static void LetEachBoxHoldEndlessLives()
    {
        var boosters = ConfigurationService.Get<DailyBonusWeights>();
        foreach (var other in boosters.Keys.Where(key => key != ProductIds.InfiniteLives).ToArray())
        {
            boosters.Remove(other);
        }

        var coins = ConfigurationService.Get<DailyBonusCoinPrizes>();
        foreach (var other in coins.Where(row => row.Value.CoinsReward != 100).Select(row => row.Key).ToArray())
        {
            coins.Remove(other);
        }
    }

    private static MidCityRewardBoxInstanceSetup[] BoxesInView() => [.. Application.Scenes.FindAll<MidCityRewardBoxInstanceSetup>()];

    private static void ClickLevel(int level) => Player.Click(Player.CentreOf(Map.GetLevelLauncherData(level)!.LevelLauncher!.Node));

    private void Start()
    {
        game.Play();
        game.StepUntil(() => SagaMapService.Instance?.SagaMapInstance is { IsMapLoaded: true } && !BlackOverlayService.Instance.IsBlockingInput && !StartUp.Instance.dailyBonus.IsUnderWay);
    }

    /// <param name="level">Counts from 0.</param>
    /// <param name="isWon">Else the player only stands there, and has come no further.</param>
    private void Win(int level, bool isWon = true)
    {
        var before = Map;
        new WatchSequenceCommand { level = _ => level, isNewest = true, isWon = isWon }.Execute();
        game.StepUntil(() => SagaMapService.Instance.SagaMapInstance is { IsMapLoaded: true } map && map != before);
    }

    private void Open() => game.StepUntil(() =>
    {
        Player.Tap(KeyCode.Return);
        return Box is null;
    });
}
