using Korvelin.Localization;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests;

/// <summary>The way from the cities into a match and back.</summary>
public sealed class JourneyTests : IDisposable
{
    private readonly HeadlessGame game = new();

    private static string Level => LevelVariables.Instance.currentLevel.Value!.name;

    private static string Card => LevelVariables.Instance.intendedLevel.Value!.name;

    private static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    public void Dispose() => game.Dispose();

    [Fact]
    public void APlayerGoesFromCardToMatchAndOnToTheNextCard()
    {
        Start();
        Assert.Equal("Level_01", Card);
        Play();
        Assert.Equal(("Level_01", MatchState.Ongoing), (Level, GameplayService.Instance.CurrentMatchState));

        Win();
        Click("Next");
        WaitForCard();
        Assert.Equal("Level_02", Card);

        Play();
        Assert.Equal("Level_02", Level);
    }

    [Fact]
    public void LeavingAMatchLeadsToTheSameLevelAndTheOthersStayLocked()
    {
        Start(levelNumber: 1);
        Leave();
        Assert.Equal("Level_02", Card);
        Assert.False(StateIdentifier.GameplayState.IsOpen());

        GoBack();
        Click("Level 3");
        game.Pass(1);
        Assert.False(StateIdentifier.InfoPopupState.IsOpen());
        Click("Level 1");
        WaitForCard();
        Assert.Equal("Level_01", Card);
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
    public void ALevelThatCannotBeLoadedLeadsBackToItsOwnCard()
    {
        Start();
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
        WaitForCard();
        Assert.Equal(("Nowhere", 1), (Card, Profile.LastLevelPlayed));
    }

    [Fact]
    public void ADoubleClickTravelsNoFurtherThanTheWorldReaches()
    {
        Start(levelNumber: 29);
        Leave();
        GoBack();
        var next = Application.Scenes.FindAll<Journey>().Single().nextCity;
        Player.Click(next);
        Player.Click(next);
        game.Pass(1);
        Assert.False(next.IsActive);
        Assert.NotNull(Application.Scenes.FindNode("Level 31"));
    }

    [Fact]
    public void HardLevelsAreMarkedOnTheWay()
    {
        Start();
        var marked = Application.Scenes.FindAll<LevelDifficultyGUI>().Where(gui => gui.Node.FindChild("Difficulty") is not null);
        Assert.Equal("10", Assert.Single(marked).Node.name);
    }

    [Fact]
    public void TheLastLevelLeadsNoFurther()
    {
        Start(levelNumber: 39);
        Win();
        Click("Next");
        WaitForCard();

        Assert.Equal("Level_40", Card);
    }

    [Fact]
    public void EscGoesBackStepByStepAndAsksBeforeItEndsTheGame()
    {
        Start();
        GoBack();
        Assert.True(StateIdentifier.SagaMapState.IsFocused());
        Player.Tap(KeyCode.Escape);
        game.StepUntil(StateIdentifier.ExitApplicationConfirmationState.IsFocused);
        game.Pass(1);
        GoBack();
        Assert.False(Application.Current.WantsToQuit);

        Player.Tap(KeyCode.Escape);
        game.StepUntil(StateIdentifier.ExitApplicationConfirmationState.IsFocused);
        game.Pass(1);
        Click(LocalizationKeys.EXIT_CONFIRMATION_LEAVE.Key);
        game.Step();
        Assert.True(Application.Current.WantsToQuit);
    }

    private void Start(int? levelNumber = null)
    {
        GameStart.Play(levelNumber);
        if (levelNumber is null)
        {
            WaitForCard();
        }
        else
        {
            WaitForMatch();
        }
    }

    private void WaitForCard()
    {
        game.StepUntil(StateIdentifier.InfoPopupState.IsFocused);
        game.Pass(1);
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
        Play();
        Leave();
    }

    private void Leave()
    {
        Player.Tap(KeyCode.Escape);
        game.StepUntil(StateIdentifier.InGameMenuState.IsOpen);
        game.Pass(1);
        Click(LocalizationKeys.INGAME_MENU_LEAVE.Key);
        WaitForCard();
    }

    private static void ClickPlay() => Player.Click(Application.Scenes.FindNode("Content")!.GetComponentsInChildren<Button>()[0].Node);

    private void Win()
    {
        GameplayService.Instance.SetCurrentMatchState(MatchState.PrepareWin);
        game.StepUntil(StateIdentifier.WinState.IsOpen, 20);
        game.Pass(5);
    }

    private void GoBack()
    {
        Player.Tap(KeyCode.Escape);
        game.Pass(1);
    }

    private static void Click(string name)
    {
        var node = Application.Scenes.FindNode(name)!;
        Player.Click(node.GetComponentInChildren<Button>() is { } button ? button.Node : node);
    }
}
