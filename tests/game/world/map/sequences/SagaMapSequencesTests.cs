using System.Numerics;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.World;

/// <summary>Which sequence the map plays after a match, and what comes then.</summary>
public sealed class SagaMapSequencesTests : IDisposable
{
    private const int EndOfCity = 9;
    private const int EndOfTour = 29;

    /// <summary>How many stars the level had before, and what the map plays and shows then.</summary>
    private static (int Level, int? StarsBefore, string Sequence, string Then)[] Ways =>
    [
        (5, null, "LevelUnlock", "card of Level_07"),
        (EndOfCity, null, "CityUnlock", "city popup"),
        (EndOfTour, null, "TourUnlock", "pin waits"),
        (EndOfWorld, null, "FinalLevel", "city popup"),
        (5, 1, "LevelRetried", "card of Level_07"),
        (EndOfTour, 1, "LevelRetried", "pin waits"),
        (EndOfWorld, 1, "FinalLevel", $"pin on {EndOfWorld}"),
        (5, 3, "PlayerPinJump", "card of Level_07"),
        (EndOfTour, 3, "PlayerPinJump", "pin waits"),
        (EndOfWorld, 3, "", $"pin on {EndOfWorld}"),
    ];

    private readonly HeadlessGame game = new();
    private readonly ToggleCommand crown = new();
    private string played = "";

    private static int EndOfWorld => WorldLayoutService.Instance.WorldLayoutData!.LastLevelIndex;

    private static SagaMap Map => SagaMapService.Instance.SagaMapInstance!;

    private static UnlockingLevel Waiting => PlayerDataService.Instance.PlayerData.MetaGame.UnlockingLevel;

    private static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    public void Dispose() => game.Dispose();

    /// <summary>A level that waits elsewhere changes nothing, and waits on.</summary>
    [Fact]
    public void EachWayToWinALevelHasItsSequence()
    {
        Start();
        foreach (var (level, starsBefore, sequence, then) in Ways)
        {
            foreach (var waiting in new int?[] { null, 20 })
            {
                Win(level, starsBefore, waiting);
                WaitForEnd();
                Assert.Equal((level, starsBefore, waiting, sequence, then), (level, starsBefore, waiting, played, Describe()));
                Assert.Equal(starsBefore is null ? WaitsOn(level) : waiting ?? -1, Waiting.UnlockingLevelNumber);
            }
        }
    }

    /// <summary>A click leads to its end.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ACrownComesBeforeEachSequence(bool isClicked)
    {
        Start();
        crown.Execute();
        foreach (var (level, starsBefore, sequence, then) in Ways)
        {
            Win(level, starsBefore);
            game.StepUntil(StateIdentifier.CrownRewardAnimationState.IsOpen);
            var (wearsCrown, start) = (Map.GetLevelLauncherData(level)!.LevelLauncher!.Node.FindChild("Crown")!, Application.Time.Now);
            game.Pass(0.5);
            Assert.False(wearsCrown.IsActive || StateIdentifier.TimelineState.IsOpen());
            if (isClicked)
            {
                Player.Click(new Vector2(800, 300));
            }

            game.StepUntil(() => wearsCrown.IsActive && !StateIdentifier.CrownRewardAnimationState.IsOpen());
            Assert.InRange(Application.Time.Now - start, isClicked ? 0.5 : 2.1, isClicked ? 0.6 : 2.3);
            WaitForEnd();
            Assert.Equal((level, starsBefore, sequence, then), (level, starsBefore, played, Describe()));
        }
    }

    [Fact]
    public void StarsFlyIntoTheRoadAndTheLevelKeepsThem()
    {
        Start();
        Win(5, starsBefore: null);
        var button = Application.Scenes.FindAll<StarRoadButton>().Single();
        Assert.Equal(LevelLauncher.States.Star0, StateOf(5));
        game.Pass(0.9);
        Assert.Equal((10, 13), (button.TotalStarsWon, Profile.TotalStars));
        WaitForEnd();
        Assert.Equal((13, LevelLauncher.States.Star3, LevelLauncher.States.Star0Pulsing), (button.TotalStarsWon, StateOf(5), StateOf(6)));
    }

    [Theory]
    [InlineData(0.35)]
    [InlineData(1.1)]
    [InlineData(1.7)]
    public void AClickBringsTheNextCardAtOnce(double second)
    {
        Start();
        Win(5, starsBefore: null);
        game.Pass(second);
        Assert.True(Map.animationsManager.IsPlaying);
        Player.Click(new Vector2(800, 300));
        game.Pass(0.55);
        Assert.Equal("card of Level_07", Describe());
        Assert.Equal(13, Application.Scenes.FindAll<StarRoadButton>().Single().TotalStarsWon);
    }

    /// <summary>The game was killed before the sequence was over.</summary>
    [Fact]
    public void AnUnlockThatWasBrokenOffPlaysAgainWithoutItsStars()
    {
        Start();
        Win(5, starsBefore: null);
        game.Pass(1);
        Profile.SetMaximumUnlockedLevel(6);
        PlayerDataService.Instance.SaveIfDirty();
        game.Close();
        Start();
        Assert.Equal(("LevelUnlock", LevelLauncher.States.Star3), (played, StateOf(5)));
        WaitForEnd();
        Assert.Equal(("card of Level_07", false, 13), (Describe(), Waiting.IsUnlocking, Profile.TotalStars));
    }

    private static LevelLauncher.States StateOf(int level) => Map.GetLevelLauncherData(level)!.LevelLauncher!.State;

    /// <summary>A city's waits until its prize is paid, a tour's until the player has flown on.</summary>
    private static int WaitsOn(int level) => level is EndOfCity or EndOfTour || level == EndOfWorld ? level + 1 : -1;

    private static string Describe() =>
        StateIdentifier.InfoPopupState.IsFocused() ? $"card of {LevelVariables.Instance.intendedLevel.Value!.name}"
        : StateIdentifier.CityUnlockPrizePopupState.IsFocused() ? "city popup"
        : Map.PlayerPin.IsHoveringNextTourLauncher ? "pin waits"
        : $"pin on {Profile.CurrentLevelNumberIndex}";

    private void Start()
    {
        game.Play();
        game.StepUntil(() => SagaMapService.Instance?.SagaMapInstance is { IsMapLoaded: true } && !BlackOverlayService.Instance.IsBlockingInput);
        SagaMapAnimationsManager.OnBeforeAnimation += _ => played = Map.animationsManager.director.Asset?.name ?? "";
    }

    private void Win(int level, int? starsBefore, int? waiting = null)
    {
        played = "";
        var before = Map;
        new WatchSequenceCommand { level = _ => level, isNewest = starsBefore is null, starsBefore = starsBefore ?? 0, waiting = waiting is { } other ? _ => other : null, bringsCrown = crown }.Execute();
        game.StepUntil(() => SagaMapService.Instance.SagaMapInstance is { IsMapLoaded: true } map && map != before);
    }

    private void WaitForEnd()
    {
        game.StepUntil(() => !Map.IsBusy && !StateIdentifier.TimelineState.IsOpen());
        game.Pass(0.8);
    }
}
