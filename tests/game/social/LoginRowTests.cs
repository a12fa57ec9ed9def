/*
 * Checks when the settings screen offers Apple sign-in and what a refused login leaves in the log.
 * Each test opens a headless game with just the services it needs and points the environment
 * router at a server before the screen or the sign-in service is used. The game belongs to the
 * test object and ends with it.
 */
using Korvelin.Core;
using Korvelin.Rackmoor.AppleSignIn;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Social;

public sealed class LoginRowTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("http://127.0.0.1:4715", false, true)]
    [InlineData("http://127.0.0.1:4715", true, false)]
    [InlineData("https://pool.example", false, false)]
    [InlineData("", false, false)]
    public void TestersCanSignInAtAServerOfTheirOwnAndNotDuringAMatch(string server, bool isInMatch, bool isThere)
    {
        game.Open(new EventSystemBootstrap(), new StateMachine(), new PopupCacheService(), new PlayerDataService(), new GameplayService(), new AppleSignInService());
        ((EnvironmentVariable)BuildEnvironmentRouter.Instance).UseServer(server);
        // Set before the state is entered. The first two cases differ in this flag alone, so a
        // match by itself takes the row away.
        MatchVariables.Instance.isMatchRunning.Value = isInMatch;
        StateIdentifier.SettingsState.Enter();
        game.Pass(0.5);
        Assert.Equal(isThere, StateIdentifier.SettingsState.StateSceneNode!.GetComponentInChildren<SettingsSocialAppleLogin>()!.appleSignInRow.IsActive);
    }

    [Fact]
    public void ALoginThatFailsLeavesItsReasonInTheLog()
    {
        game.Open(new EventSystemBootstrap(), new AppleSignInService());
        ((EnvironmentVariable)BuildEnvironmentRouter.Instance).UseServer("http://127.0.0.1:4715");
        AppleSignInService.Instance.Initialize();
        game.Step(2);
        var lines = new List<string>();
        // The listener is added only after initialisation, so the closing wait can be met by
        // nothing but a line written from the login onwards.
        Application.Log.Written += entry => lines.Add(entry.Text);
        AppleSignInService.Instance.Login();
        game.Step(2);
        Player.Click(Application.Scenes.FindNode("No")!);
        game.StepUntil(() => lines.Exists(line => line.Contains("Nobody wants to sign in.")));
    }
}
