using Rackmoor;
using Rackmoor.Scenes;

namespace Tests;

/// <summary>The ways between the tours: by aeroplane, and back to the pin.</summary>
public sealed class FlightTests : IDisposable
{
    private const int LastOfFirstTour = 29;

    private readonly HeadlessGame game = new();

    private static SagaMap Map => SagaMapService.Instance.SagaMapInstance!;

    private static WorldLayoutService World => WorldLayoutService.Instance;

    private static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    private static string ShownTour => World.visibleTourLayout.Value!.TourLabel;

    public void Dispose() => game.Dispose();

    [Fact]
    public void AVisitLeavesThePinWhereItIsAndTheArrowLeadsBackToIt()
    {
        Start();
        Assert.Null(Find("To the previous tour"));
        Fly("To the next tour");
        Assert.Equal(("Tour2", 0, -1), (ShownTour, Map.scrollRect.Left, Map.SideOfPin));
        Assert.Equal((0, "Tour1"), (Profile.CurrentLevelNumberIndex, World.currentTourLayout.Value!.TourLabel));
        Assert.Null(Find("To the next tour"));

        Fly("To the previous tour");
        Assert.Equal(("Tour1", Map.Width), (ShownTour, Map.scrollRect.Left + Map.scrollRect.ViewWidth));

        Fly("To the next tour");
        Map.OnScrollToCurrentPosition();
        WaitForMap();
        Assert.Equal(("Tour1", 0), (ShownTour, Map.SideOfPin));
        Assert.Null(Find("Loading screen"));
    }

    [Fact]
    public void AfterATourLastLevelPlayStartsTheAeroplaneWithThePin()
    {
        GoToTourEnd();
        Assert.Equal((LastOfFirstTour, 0), (Profile.CurrentLevelNumberIndex, Map.SideOfPin));
        Assert.Equal(Find("To the next tour")!.GetComponent<TourLauncher>()!.PlayerPinPlaceholder, Map.PlayerPin.Node.Rect.AnchoredPosition);

        Map.scrollRect.CentreOn(0);
        Player.Tap(KeyCode.Return);
        game.StepUntil(() => ShownTour == "Tour2");
        game.StepUntil(() => Profile.CurrentLevelNumberIndex == LastOfFirstTour + 1, 20);
        Assert.Equal("Tour2", World.currentTourLayout.Value!.TourLabel);
    }

    /// <summary>Closed clouds stay where they are on the screen, in whatever window.</summary>
    [Fact]
    public void TheMapIsExchangedWhileNothingOfItCanBeSeen()
    {
        Start();
        Click("To the next tour");
        foreach (var (width, height) in new[] { (2560, 1080), (1024, 768), (1600, 900) })
        {
            Application.Screen.Resize(width, height);
            game.Pass(0.4);
        }

        var before = ShownTour;
        while (Map.IsBusy)
        {
            if (before != ShownTour)
            {
                var cover = Find("Cover")!;
                Assert.Equal(Map.flightView.Area.Size, cover.Rect.Rect.Size);
                Assert.Equal(Map.scrollRect.camera.Transform.Position.X, cover.Transform.Position.X, 0.5f);
                break;
            }

            game.Step();
        }

        WaitForMap();
        Assert.Equal(("Tour2", 0), (ShownTour, Map.scrollRect.camera.Transform.Position.X));
    }

    [Fact]
    public void ATourThatIsBrokenSendsTheAeroplaneBackAndItCanFlyAgain()
    {
        GoToTourEnd();
        StartUp.Instance.tour.FailsToLoad = true;
        for (var i = 0; i < 2; i++)
        {
            Player.Tap(KeyCode.Return);
            game.StepUntil(StateIdentifier.DownloadFailedState.IsFocused, 20);
            game.Pass(1);
            Player.Tap(KeyCode.Escape);
            WaitForMap();
            Assert.Equal(("Tour1", LastOfFirstTour, 0), (ShownTour, Profile.CurrentLevelNumberIndex, Map.SideOfPin));
            Assert.Equal(Find("To the next tour")!.GetComponent<TourLauncher>()!.PlayerPinPlaceholder, Map.PlayerPin.Node.Rect.AnchoredPosition);
        }

        StartUp.Instance.tour.FailsToLoad = false;
        Player.Tap(KeyCode.Return);
        game.StepUntil(() => Profile.CurrentLevelNumberIndex == LastOfFirstTour + 1, 20);
        Assert.Equal("Tour2", World.currentTourLayout.Value!.TourLabel);
    }

    private static SceneNode? Find(string name) => Application.Scenes.FindNode(name);

    private static void Click(string launcher) => Find(launcher)!.GetComponent<TourLauncher>()!.OnClick();

    private void Fly(string launcher)
    {
        Click(launcher);
        Assert.True(Map.IsBusy);
        WaitForMap();
    }

    private void Start(int? level = null)
    {
        GameStart.Play(level);
        if (level is null)
        {
            WaitForMap();
        }
    }

    private void GoToTourEnd()
    {
        Start(LastOfFirstTour);
        game.StepUntil(() => GameplayService.Instance.CurrentMatch is { IsReadyToPlay: true });
        GameplayService.Instance.SetCurrentMatchState(MatchState.PrepareWin);
        game.StepUntil(StateIdentifier.WinState.IsOpen, 20);
        game.Pass(5);
        Player.Click(Find("Next")!);
        WaitForMap();
    }

    private void WaitForMap()
    {
        game.StepUntil(() => SagaMapService.Instance?.SagaMapInstance is { IsBusy: false, IsMapLoaded: true } && !BlackOverlayService.Instance.IsBlockingInput, 20);
        game.Pass(1.2);
    }
}
