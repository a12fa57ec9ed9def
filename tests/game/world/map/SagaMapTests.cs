using System.Numerics;
using Korvelin.Localization;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.World;

/// <summary>The map between two matches: moving over it, entering levels, and what a match leaves there.</summary>
public sealed class SagaMapTests : IDisposable
{
    private readonly HeadlessGame game = new();

    private static int WorldsEnd => LevelPlayerTests.Levels.Count - 1;

    private static SagaMap Map => SagaMapService.Instance.SagaMapInstance!;

    private static SagaMapScrollRect View => Map.scrollRect;

    private static string Level => LevelVariables.Instance.currentLevel.Value!.name;

    private static string Card => LevelVariables.Instance.intendedLevel.Value!.name;

    private static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    public void Dispose() => game.Dispose();

    [Fact]
    public void APlayerGoesFromTheMapToAMatchAndOnToTheNextCard()
    {
        Start();
        Assert.False(StateIdentifier.InfoPopupState.IsOpen());
        Player.Tap(KeyCode.Return);
        WaitForCard();
        Assert.Equal("Level_01", Card);
        Play();
        Assert.Equal(("Level_01", MatchState.Ongoing), (Level, GameplayService.Instance.CurrentMatchState));

        Win();
        Click("Next");
        WaitForCard();
        Assert.Equal(("Level_02", 1, false), (Card, Profile.CurrentLevelNumberIndex, PlayerDataService.Instance.PlayerData.MetaGame.UnlockingLevel.IsUnlocking));
        AssertPinStandsOn(1);
        Play();
        Assert.Equal("Level_02", Level);

        Leave();
        Assert.False(StateIdentifier.InfoPopupState.IsOpen());
        AssertPinStandsOn(1);
    }

    /// <summary>A new player's first match comes before the map, whose buttons are made beside the card only to be painted.</summary>
    [Fact]
    public void WhatIsPaintedAheadOfTheFirstMapNeverWakes()
    {
        Start(levelNumber: 0);
        Win();
        Assert.Null(SagaMapService.Instance.SagaMapInstance);
        Assert.Null(Application.Scenes.FindNode("Journey"));
        Assert.Null(Application.Scenes.FindNode("Painting"));
        Click("Next");
        WaitForCard();
        Assert.Equal("Level_02", Card);
    }

    [Fact]
    public void ACitysPadlockFollowsTheLanguage()
    {
        Start();
        View.TravelTo(Map.GetLevelLauncherData(10)!.Position.X, 0.1f);
        game.StepUntil(() => Application.Scenes.FindNode("City lock") is not null);
        var words = Application.Scenes.FindNode("City lock")!.GetComponentInChildren<Label>()!;
        Assert.Equal("Paris awaits you", words.Text);
        game.Call(() => _ = LocalizationService.ChangeLanguageAsync("de"));
        game.StepUntil(() => words.Text == "Auf nach Paris!");
    }

    [Fact]
    public void AClickOnAnotherLevelPutsThePinThereAndOpensItsCardAMomentLater()
    {
        Start(levelNumber: 2);
        Leave();
        ClickLevel(3);
        game.Pass(1);
        Assert.Equal((false, 2), (StateIdentifier.InfoPopupState.IsOpen(), Profile.CurrentLevelNumberIndex));

        ClickLevel(0);
        game.Pass(0.3);
        Assert.Equal((false, true), (StateIdentifier.InfoPopupState.IsOpen(), Map.IsBusy));
        WaitForCard();
        AssertPinStandsOn(0);
        Assert.Equal(("Level_01", false), (Card, Map.IsBusy));
    }

    [Fact]
    public void ADragThatBeginsOnALevelMovesTheMapAndOpensNothing()
    {
        Start();
        var (level, before) = (PixelOf(0), View.Left);
        Player.Press(level);
        for (var i = 1; i <= 10; i++)
        {
            Player.Move(level - new Vector2(30 * i, 0));
            game.Step();
        }

        Assert.Equal(300, View.Left - before, 25f);
        Player.Release(level - new Vector2(300, 0));
        game.Step();
        Assert.Equal(MovementDirection.Right, View.CurrentMovementDirection);
        game.Pass(1);
        Assert.True(View.Left - before > 330, "It glides on.");
        Assert.False(StateIdentifier.InfoPopupState.IsOpen());
    }

    [Fact]
    public void LandIsThereAfterJumpsAndInAnyWindow()
    {
        Start();
        AssertLandIsThere();
        foreach (var place in new[] { 8600, 0, 4300f })
        {
            View.CentreOn(place);
            game.Step();
            AssertLandIsThere();
        }

        foreach (var window in new Vector2[] { new(2560, 1080), new(1024, 768), new(3840, 900), new(700, 1200), new(1600, 900) })
        {
            var centre = View.Centre;
            Application.Screen.Resize((int)window.X, (int)window.Y);
            game.Step(2);
            AssertLandIsThere();
            Assert.Equal(centre, View.Centre, 1f);
        }

        Assert.InRange(Map.mapStreamer.Slices.Count(slice => slice.Content is not null), 2, 7);
    }

    [Fact]
    public void KeysAndWheelTravelWhileNothingLiesOverTheMap()
    {
        Start();
        Player.Tap(KeyCode.End);
        game.Pass(3);
        Assert.Equal(Map.Width, View.Left + View.ViewWidth, 0.1f);
        Assert.Equal(1, Map.SideOfPin * -1);

        var before = View.Left;
        Player.Scroll(new(800, 450), 1);
        game.Pass(1);
        Assert.Equal(240, MathF.Abs(View.Left - before), 1f);
        Player.Tap(KeyCode.Home);
        game.Pass(3);
        Assert.Equal(0, View.Left, 0.1f);

        Application.Input.Feed(new(InputKind.KeyDown, Key: KeyCode.RightArrow));
        game.Pass(1);
        Application.Input.Feed(new(InputKind.KeyUp, Key: KeyCode.RightArrow));
        Assert.Equal(1600, View.Left, 60f);

        game.Pass(3);
        Player.Tap(KeyCode.Return);
        WaitForCard();
        Assert.Equal(0, Map.SideOfPin);
        before = View.Left;
        Player.Tap(KeyCode.End);
        game.Pass(1);
        Assert.Equal(before, View.Left);
    }

    [Fact]
    public void AMissingSliceIsReportedOnceAndTheMapGoesOn()
    {
        Start();
        Map.mapStreamer.Initialize(StartUp.Instance.tour.currentTour.Value!.Plan, "Tour1", name => name == "Tour1_1" ? null : new Blueprint(name, () => new("Land")));
        View.CentreOn(1800);
        game.Step(30);
        game.ExpectError("Slice not found: Tour1_1");
        AssertLandIsThere();
    }

    [Fact]
    public void TheWorldsLastLevelLeadsNoFurther()
    {
        Start(levelNumber: WorldsEnd);
        Win();
        Click("Next");
        game.StepUntil(StateIdentifier.CityUnlockPrizePopupState.IsFocused);
        game.Pass(1);
        Player.Tap(KeyCode.Escape);
        game.StepUntil(StateIdentifier.SagaMapState.IsFocused);
        game.Pass(1);
        Assert.False(StateIdentifier.InfoPopupState.IsOpen());
        AssertPinStandsOn(WorldsEnd);
        Player.Tap(KeyCode.Return);
        WaitForCard();
        Assert.Equal(WorldsEnd, LevelVariables.Instance.intendedLevel.Value!.LevelNumber);
    }

    [Fact]
    public void MatchesThatAreOverDoNotPileUpInMemory()
    {
        Start();
        PlayAndLeave();
        PlayAndLeave();
        var held = Leftovers.CountDestroyed();
        PlayAndLeave();
        Assert.InRange(Leftovers.CountDestroyed(), 0, held);
    }

    /// <summary>The win before must not lead on a second time, to a level that is locked.</summary>
    [Fact]
    public void ALevelThatCannotBeLoadedLeadsBackToTheMap()
    {
        Start();
        Player.Tap(KeyCode.Return);
        WaitForCard();
        Play();
        Win();
        Click("Next");
        WaitForCard();
        LevelVariables.Instance.intendedLevel.Value!.name = "Nowhere";
        ClickPlay();
        game.StepUntil(StateIdentifier.DownloadFailedState.IsFocused);
        game.ExpectError("Nowhere Layout");
        game.Pass(1);
        Click(LocalizationKeys.DOWNLOAD_POPUP_OK.Key);
        WaitForMap();
        Assert.Equal((1, 1), (Profile.CurrentLevelNumberIndex, Profile.LastLevelPlayed));
        AssertPinStandsOn(1);
    }

    [Fact]
    public void EscAsksBeforeItEndsTheGame()
    {
        Start();
        Player.Tap(KeyCode.Escape);
        game.StepUntil(StateIdentifier.ExitApplicationConfirmationState.IsFocused);
        game.Pass(1);
        Player.Tap(KeyCode.Escape);
        game.Pass(1);
        Assert.False(Application.Current.WantsToQuit);

        Player.Tap(KeyCode.Escape);
        game.StepUntil(StateIdentifier.ExitApplicationConfirmationState.IsFocused);
        game.Pass(1);
        Click(LocalizationKeys.EXIT_CONFIRMATION_LEAVE.Key);
        game.Step();
        Assert.True(Application.Current.WantsToQuit);
    }

    private static void AssertPinStandsOn(int level)
    {
        var launcher = Map.GetLevelLauncherData(level)!.LevelLauncher!;
        Assert.Equal(launcher.PlayerPinPlaceholder, Map.PlayerPin.Node.Rect.AnchoredPosition);
        Assert.True(launcher.PlayerOnLauncher);
        Assert.Equal(0, Map.SideOfPin);
    }

    /// <summary>In all of the view, and with all levels that it shows.</summary>
    private static void AssertLandIsThere()
    {
        Assert.InRange(View.Left, -0.5f, Math.Max(0.5f, Map.Width - View.ViewWidth + 0.5f));
        var seen = Map.mapStreamer.Slices.Where(slice => slice.Right > View.Left && slice.Left < View.Left + View.ViewWidth).ToArray();
        Assert.NotEmpty(seen);
        Assert.All(seen, slice => Assert.True(slice.Content is { IsActive: true }));
        foreach (var level in Enumerable.Range(0, 30).Select(Map.GetLevelLauncherData).Where(level => View.Shows(level!.Position.X)))
        {
            Assert.True(level!.LevelLauncher is { Node.IsActiveInScene: true });
        }
    }

    private void Start(int? levelNumber = null)
    {
        game.Play(levelNumber);
        if (levelNumber is null)
        {
            WaitForMap();
        }
        else
        {
            WaitForMatch();
        }
    }

    private void WaitForMap()
    {
        game.StepUntil(() => SagaMapService.Instance?.SagaMapInstance is { IsBusy: false, IsMapLoaded: true } && !BlackOverlayService.Instance.IsBlockingInput);
        game.Pass(0.5);
    }

    private void WaitForCard()
    {
        game.StepUntil(StateIdentifier.InfoPopupState.IsFocused);
        game.Pass(1.5);
    }

    private void WaitForMatch()
    {
        game.StepUntil(() => GameplayService.Instance.CurrentMatch is { IsReadyToPlay: true });
        game.Pass(1);
    }

    private void Play()
    {
        ClickPlay();
        WaitForMatch();
    }

    private void PlayAndLeave()
    {
        Player.Tap(KeyCode.Return);
        WaitForCard();
        Play();
        Leave();
    }

    private void Leave()
    {
        Player.Tap(KeyCode.Escape);
        game.StepUntil(StateIdentifier.InGameMenuState.IsOpen);
        game.Pass(1);
        Click(LocalizationKeys.INGAME_MENU_LEAVE.Key);
        WaitForMap();
    }

    private static void ClickPlay() => Player.Click(Application.Scenes.FindNode("Content")!.GetComponentsInChildren<Button>()[0].Node);

    private void Win()
    {
        GameplayService.Instance.SetCurrentMatchState(MatchState.PrepareWin);
        game.StepUntil(StateIdentifier.WinState.IsOpen, 20);
        game.Pass(5);
    }

    private static Vector2 PixelOf(int level) => Player.CentreOf(Map.GetLevelLauncherData(level)!.LevelLauncher!.Node);

    private static void ClickLevel(int level) => Player.Click(PixelOf(level));

    private static void Click(string name)
    {
        var node = Application.Scenes.FindNode(name)!;
        Player.Click(node.GetComponentInChildren<Button>() is { } button ? button.Node : node);
    }
}
