using Korvelin.Core;
using Korvelin.Rackmoor.AppleSignIn;
using Rackmoor;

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
        MatchVariables.Instance.isMatchRunning.Value = isInMatch;
        StateIdentifier.SettingsState.Enter();
        game.Pass(0.5);
        Assert.Equal(isThere, StateIdentifier.SettingsState.StateSceneNode!.GetComponentInChildren<SettingsSocialAppleLogin>()!.appleSignInRow.IsActive);
    }
}
