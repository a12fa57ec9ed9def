/*
 * Restarts and loads a small registered scene through ReplayLevelCommand and LoadSceneCommand, in
 * a game opened whole. The scene's factory counts its calls, which shows whether a command led to
 * a load, and how often. Its one button fills the screen, so a click in the middle hits it.
 */
using System.Collections;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Common.Shell;

public sealed class SceneCommandTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private int loads;

    public SceneCommandTests()
    {
        game.OpenWhole();
        TestWallet.Fill();
        Application.Scenes.Register(new("Level", () =>
        {
            loads++;
            return [new SceneNode("Table", Place.Fill()) { new Canvas(), new NonDrawingGraphic(), new Button() }];
        }));
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void ALevelRestartsOnceBehindABlackScreen()
    {
        var restarts = 0;
        var command = DataAsset.Load(new ReplayLevelCommand { scene = "Level", shouldFade = true });
        GameplayService.Instance.OnCurrentMatchStateChanged += state =>
        {
            // The old value of restarts must equal loads: 0 and 0 at the first restart, 1 and 1 at
            // the second. So the state changes before the scene is built, and behind full black.
            Assert.Equal((MatchState.Restarting, restarts++), (state, loads));
            Assert.Equal(1, Application.Scenes.FindNode("BlackOverlay(Clone)")!.GetComponent<CanvasGroup>()!.Alpha);
        };
        command.Execute();
        game.Step();
        // Ignored, because the first restart is still under way.
        command.Execute();
        game.StepUntil(() => loads > 0);
        // Gives a second load time to show itself before the counts are checked.
        game.Step(5);
        Assert.Equal((1, 1), (restarts, loads));

        command.Execute();
        game.StepUntil(() => loads == 2);
    }

    /// <summary>Else the player could never leave.</summary>
    [Fact]
    public void AnErrorInWhatComesBeforeAnotherSceneKeepsNobodyFromTryingAgain()
    {
        var command = DataAsset.Load(new LoadSceneCommand { scene = "Level", interlude = Fail });
        command.Execute();
        game.Step();
        game.ExpectError("no film");
        Assert.Equal(0, loads);

        command.interlude = null;
        // The same command object is used again, so the failure must not have left it marked as
        // busy.
        command.Execute();
        game.StepUntil(() => loads == 1);

        static IEnumerator Fail()
        {
            yield return null;
            throw new InvalidOperationException("no film");
        }
    }

    [Fact]
    public void EscDoesNothingBehindABlackScreen()
    {
        var screen = new StateIdentifier { name = "screen", exitOnEscape = true };
        screen.Enter();
        BlackOverlayService.Instance.FadeIn();
        Player.Tap(KeyCode.Escape);
        game.Step();
        // The state would exit on Escape, so only the overlay's blocking keeps it open.
        Assert.True(screen.IsOpen());
    }

    [Fact]
    public void ClicksFromTheTimeOfLoadingAreForgotten()
    {
        var clicks = 0;
        DataAsset.Load(new LoadSceneCommand { scene = "Level" }).Execute();
        Application.Scenes.Loaded += (_, _) =>
        {
            Application.Scenes.FindNode("Table")!.GetComponent<Button>()!.Clicked += () => clicks++;
            // Clicks from within the Loaded event, just after the counter is attached, so the
            // click would count if it weren't discarded.
            Player.Click(Application.Screen.Size / 2);
        };
        game.Step(3);
        Assert.Equal((1, 0), (loads, clicks));

        // The same click a little later does count, so the button itself works.
        Player.Click(Application.Screen.Size / 2);
        game.Step();
        Assert.Equal(1, clicks);
    }
}
