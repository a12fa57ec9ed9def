/*
 * Follows the changes of scene from the first picture to the map, and checks what a long pause,
 * two changes at once or a broken table do to them. Start plays the game until it has left the
 * loading scene, while Listen collects each transition as "From->To" in the list that the tests
 * compare. Minimise imitates a pause by moving the clock while the game is halted. Tests that look
 * at the map wait for IsOnMap first, because a change may still be fading.
 */
using Korvelin.Configuration;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Start;

/// <summary>The way from the first picture to the map, and back to it after a long pause.</summary>
public sealed class StartUpTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<string> transitions = [];

    public void Dispose() => game.Dispose();

    private static string Scene => Application.Scenes.Active!.Name;

    private static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    [Fact]
    public void EachChangeOfSceneHasItsTransition()
    {
        Start();
        Assert.Equal(["Background->Loading", "Loading->SagaMap"], transitions);

        transitions.Clear();
        new LoadSceneCommand { scene = GameplayScene.Name }.Execute();
        game.StepUntil(() => Scene == GameplayScene.Name);
        new LoadSceneCommand { scene = SagaMapScene.Name }.Execute();
        game.StepUntil(() => Scene == SagaMapScene.Name);
        game.Step(2);
        Assert.Equal(["SagaMap->Gameplay", "Gameplay->SagaMap"], transitions);
    }

    [Fact]
    public void AfterALongPauseTheGameStartsAfreshButNeverOutOfAMatch()
    {
        Start(firstLevel: 2);
        Assert.Equal(GameplayScene.Name, Scene);
        // 2000 seconds are more than the 1800 that the map allows below. The pause counts as a new
        // session, but the match stays.
        Minimise(seconds: 2000);
        game.Step(30);
        Assert.Equal((GameplayScene.Name, 2), (Scene, Profile.SessionCount));

        new LoadSceneCommand { scene = SagaMapScene.Name }.Execute();
        game.StepUntil(IsOnMap);
        transitions.Clear();
        // Exactly 1800 seconds are still no long pause; 1801 are. The empty list shows that no
        // change of scene even began.
        Minimise(seconds: 1800);
        game.Step(30);
        Assert.Empty(transitions);

        Minimise(seconds: 1801);
        // The restart takes three transitions and must end with Loading->SagaMap. The session
        // count goes from 2 to 3, so the shorter pause before it added none.
        game.StepUntil(() => transitions.Count == 3);
        Assert.Equal(("Loading->SagaMap", 3), (transitions[^1], Profile.SessionCount));
        game.StepUntil(() => Scene == SagaMapScene.Name);
    }

    [Fact]
    public void WhoLeavesTheMapBeforeALongPauseComesWhereHeWanted()
    {
        Start();
        game.StepUntil(IsOnMap);
        new LoadSceneCommand { scene = GameplayScene.Name, shouldFade = true }.Execute();
        // A few steps only, so the pause falls into a change that is already under way. That
        // change has to win over the restart.
        game.Step(5);
        Minimise(seconds: 1801);
        game.Pass(5);
        Assert.Equal(GameplayScene.Name, Scene);
        Assert.Equal("SagaMap->Gameplay", transitions[^1]);
    }

    /// <summary>Else the start would go on behind the match, and fail.</summary>
    [Fact]
    public void OfTwoChangesOfSceneTheFirstCounts()
    {
        Start();
        game.StepUntil(IsOnMap);
        // The reload is asked for first, so the match asked for right after it is dropped: the
        // loading scene comes, then the map.
        SceneLoader.Instance.Reload();
        new LoadSceneCommand { scene = GameplayScene.Name, shouldFade = true }.Execute();
        game.StepUntil(() => Scene == LoadingScene.Name);
        game.StepUntil(IsOnMap);
    }

    [Fact]
    public void ATableThatCantBeReadStopsTheStartUntilItIsMended()
    {
        var plugin = new Breaker { IsOn = true };
        Register();
        // The game is run here without game.Play, so the scenes are registered by hand, and the
        // plugin is added as a scene has loaded, before the tables are wanted.
        Application.Scenes.Loaded += (_, _) => ConfigurationService.AddPlugin(plugin);
        GameStart.Run(LoadingScene.Name, new());
        game.StepUntil(() => Application.Scenes.FindNode("Loading failed") is not null);
        game.ExpectError("a broken table");
        game.Pass(1);
        // Escape must not lead past the question into a game without its tables.
        Player.Tap(KeyCode.Escape);
        game.Pass(1);
        Assert.Equal(LoadingScene.Name, Scene);

        plugin.IsOn = false;
        Player.Click(Player.CentreOf(Application.Scenes.FindNode("Try again")!));
        game.StepUntil(() => Scene == SagaMapScene.Name);
    }

    [Theory]
    [InlineData(null)]
    [InlineData(0)]
    public void TheFirstPictureStaysUntilTheGameIsReadyAndBlendsIntoIt(int? firstLevel)
    {
        game.Play(firstLevel);
        // The overlay's Instance can still be null in the first steps, which the pattern counts as
        // not black. The logo must be there after every one of them.
        while (BlackOverlayService.Instance is not { IsBlack: true })
        {
            game.Step();
            Assert.NotNull(FindLogo());
        }

        Assert.Equal(1, Application.Scenes.FindAll<ProgressBar>().First().Value);
        var blend = 0;
        while (BlackOverlayService.Instance.IsBlockingInput)
        {
            game.Step();
            // The logo must vanish in the very step in which input is freed, neither sooner nor
            // later.
            Assert.Equal(BlackOverlayService.Instance.IsBlockingInput, FindLogo() is not null);
            blend += BlackOverlayService.Instance.IsBlack ? 0 : 1;
        }

        // Counts the steps in which the overlay was no longer black: fewer than 2 would be a hard
        // cut, more than 30 a wait.
        Assert.InRange(blend, 2, 30);
    }

    private static bool IsOnMap() => StateIdentifier.SagaMapState.IsFocused() && !BlackOverlayService.Instance.IsBlockingInput;

    private static SceneNode? FindLogo() => Application.Scenes.FindNode("loading/logo");

    private static void Register()
    {
        Application.Scenes.Register(LoadingScene.CreateTemplate());
        Application.Scenes.Register(SagaMapScene.CreateTemplate());
        Application.Scenes.Register(GameplayScene.CreateTemplate());
    }

    /// <summary>
    /// Without a level the way leads to the map; with 2, as in the test of the long pause, straight
    /// into a match.
    /// </summary>
    private void Start(int? firstLevel = null)
    {
        Application.Scenes.Loaded += Listen;
        game.Play(firstLevel);
        game.StepUntil(() => Scene != LoadingScene.Name);
        game.Step(2);
    }

    /// <summary>The first transition begins with the services, which are there when the first scene is.</summary>
    private void Listen(Scene scene, LoadMode mode)
    {
        // Taken off at once, or each later scene would add the collector again and every
        // transition would be listed more than once.
        Application.Scenes.Loaded -= Listen;
        SceneLoader.Instance.OnSceneTransitionStarted += transitions.Add;
    }

    /// <summary>
    /// The clock jumps between halting and going on, so the game meets the whole time as one pause
    /// when it resumes.
    /// </summary>
    private void Minimise(double seconds)
    {
        game.SetPaused(true);
        game.Jump(TimeSpan.FromSeconds(seconds));
        game.SetPaused(false);
    }

    /// <summary>
    /// Fails at every table while it is on; switching it off is how the test mends the table.
    /// </summary>
    private sealed class Breaker : IConfigurationPlugin
    {
        public bool IsOn { get; set; }

        public void OnProcessedTable(ITable table, TableRuntimeInfo info, IFileReader fileReader)
        {
            if (IsOn)
            {
                throw new InvalidOperationException("a broken table");
            }
        }

        public void OnTablesCacheClear()
        {
        }

        public void OnTableDataModified()
        {
        }
    }
}
