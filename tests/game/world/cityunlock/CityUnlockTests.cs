using Korvelin.Localization;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.World;

/// <summary>How a city opens, and what the player gets for the one before.</summary>
public sealed class CityUnlockTests : IDisposable
{
    private const int Paris = 10;
    private const int Rome = 20;
    private const int NewYork = 30;
    private const int Rio = 40;

    private readonly HeadlessGame game = new();

    public CityUnlockTests() => Open();

    private static PlayerData Player => PlayerDataService.Instance.PlayerData;

    private static WorldLayoutData World => WorldLayoutService.Instance.WorldLayoutData!;

    private static StateIdentifier Prize => StateIdentifier.CityUnlockPrizePopupState;

    public void Dispose() => game.Dispose();

    /// <summary>The next game pays at its first map what this one still owed.</summary>
    [Theory]
    [InlineData(false, 2)]
    [InlineData(true, 0)]
    [InlineData(true, 0.5)]
    [InlineData(true, 4)]
    public void AKillAtAnyMomentGivesThePrizeOnce(bool isTaken, double secondsLater)
    {
        Wait(Paris);
        StateIdentifier.SagaMapState.Enter();
        Prize.Enter();
        game.Pass(2);
        if (isTaken)
        {
            var popup = Popup.GetInstance<CityUnlockPrizePopup>(Prize)!;
            popup.OnClaimButtonPressed();
            popup.OnClaimButtonPressed();
            Assert.Equal(1, TestWallet.GetAmount(ProductIds.LifeRefill));
        }

        game.Pass(secondsLater);
        game.Kill();
        Open();
        SagaMapService.Instance.OnSagaMapEntrance();
        var launcher = CreateLauncher(Paris, LevelLauncher.States.Star0Pulsing);
        Assert.Null(launcher.Node.FindChild("City lock"));
        Assert.Equal((1, false), (TestWallet.GetAmount(ProductIds.LifeRefill), Player.MetaGame.UnlockingLevel.IsUnlocking));
    }

    [Theory]
    [InlineData(Paris, "London")]
    [InlineData(NewYork, "Rome")]
    [InlineData(NewYork + 10, "New York")]
    public void ThePrizeIsForTheCityBeforeTheLevelThatWaits(int waiting, string city)
    {
        Wait(waiting);
        Player.Profile.SetCurrentLevelNumber(3);
        Assert.Equal(city, new LocalizedKey(CityUnlockPrize.City.NameToLocalize).Localize());
    }

    /// <summary>A city that opens before the player's eyes is still under fog.</summary>
    [Theory]
    [InlineData(0, 4, -1, Paris)]
    [InlineData(0, Paris, Paris, Paris)]
    [InlineData(0, Paris, -1, Rome)]
    [InlineData(0, 13, 13, Rome)]
    [InlineData(0, Rome, -1, null)]
    [InlineData(1, NewYork, NewYork, NewYork)]
    [InlineData(1, NewYork, -1, Rio)]
    [InlineData(1, Rio, -1, null)]
    [InlineData(1, 12, -1, NewYork)]
    public void FogLiesOverTheCitiesThatAreClosed(int tour, int newest, int waiting, int? expected)
    {
        Wait(newest, waiting);
        var (fog, launchers) = CreateFog(tour);
        var x = expected is { } first ? first == NewYork ? 0 : launchers.First(data => data.LevelSettings.LevelNumber == first).Position.X : (float?)null;
        Assert.Equal(x, fog.Node.Children.LastOrDefault()?.Rect.AnchoredPosition.X);
    }

    [Fact]
    public void FogSlidesOffOneCityHoweverOftenItIsAsked()
    {
        Wait(Paris);
        var (fog, launchers) = CreateFog(0);
        fog.CleanCityFog();
        Assert.True(fog.IsAnimating);
        game.Pass(0.2);
        fog.SkipUnlockAnimation();
        fog.CleanCityFog();
        Assert.False(fog.IsAnimating);
        game.Step();
        Assert.Equal(launchers[Rome].Position.X, Assert.Single(fog.Node.Children).Rect.AnchoredPosition.X);
    }

    [Theory]
    [InlineData(false, 3)]
    [InlineData(true, 1)]
    public void AClickBeforeTheLockMovesOpensItAtOnce(bool isSkipped, double seconds)
    {
        Wait(Paris);
        var launcher = CreateLauncher(Paris, LevelLauncher.States.Locked);
        var isOpen = false;
        SkipInput.StartListening(tap: true);
        launcher.CityPrizeController.HandleCityUnlock(2, () => isOpen = true, isFinalLevel: false);
        game.Pass(0.5);
        if (isSkipped)
        {
            Rackmoor.Scenes.Player.Tap(KeyCode.Space);
        }

        game.Pass(seconds - 0.6);
        Assert.False(!isSkipped && isOpen);
        game.StepUntil(() => isOpen, 0.3);
    }

    [Fact]
    public void OnlyTheFirstLevelOfAClosedCityHasALock()
    {
        Wait(4, waiting: -1);
        Assert.Equal(
            [false, false, true, false, true],
            new[] { 0, 4, Paris, Paris + 1, Rome }.Select(level => CreateLauncher(level, level > 4 ? LevelLauncher.States.Locked : LevelLauncher.States.Star0).Node.FindChild("City lock") is not null));
    }

    /// <summary>The tour was reached already, its first level is only hidden.</summary>
    [Theory]
    [InlineData(LevelLauncher.States.Star0Pulsing, 1)]
    [InlineData(LevelLauncher.States.Locked, 0)]
    public void AClickOnThePadlockStartsTheWayToTheLevelBelow(LevelLauncher.States state, int expected)
    {
        Wait(NewYork);
        var (launcher, clicks) = (CreateLauncher(NewYork, state), 0);
        launcher.OnLevelClickEvent += _ => clicks++;
        game.Step();
        Rackmoor.Scenes.Player.Click(launcher.Node.FindChild("City lock")!.FindChild("Padlock")!);
        game.Step();
        Assert.Equal(expected, clicks);
    }

    private void Open()
    {
        game.OpenWhole();
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
    }

    /// <summary>At a later visit to the map.</summary>
    private static void Wait(int newest, int? waiting = null)
    {
        SagaMapService.Instance.OnSagaMapEntrance();
        SagaMapService.Instance.OnSagaMapEntrance();
        Player.Profile.SetMaximumUnlockedLevel(newest);
        Player.MetaGame.UnlockingLevel.SetUnlockingLevel(waiting ?? newest);
        PlayerDataService.Instance.SaveIfDirty();
    }

    private static (FogOfWarController Fog, LevelLauncherData[] Launchers) CreateFog(int tour)
    {
        var layout = WorldLayoutService.Instance.visibleTourLayout.Value = World.Tours[tour];
        LevelLauncherData[] launchers = [.. layout.Cities.SelectMany(city => city.Levels).Select((level, i) => new LevelLauncherData(level, new(300 * i + 100, 0)))];
        var fog = new FogOfWarController();
        new SceneNode("Fog", Place.Fill()) { new Canvas(), fog }.Enter();
        fog.OnLevelLaunchersInitialized(launchers, 8000);
        return (fog, launchers);
    }

    private static LevelLauncher CreateLauncher(int level, LevelLauncher.States state)
    {
        var launcher = LevelLauncherLook.Compose().Enter(new SceneNode("Map", Place.Fill()) { new Canvas() }.Enter()).GetComponent<LevelLauncher>()!;
        launcher.Initialize(level, _ => { });
        launcher.State = state;
        launcher.InitializeCityPrize(World.GetLevel(level)!);
        return launcher;
    }
}
