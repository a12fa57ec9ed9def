using Korvelin.Rackmoor.AppleSignIn;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Shell;

public sealed class LoginRowTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(true, false, true)]
    [InlineData(true, true, false)]
    [InlineData(false, false, false)]
    public void OneCanSignInWhereThatIsOfferedAndNotDuringAMatch(bool isOffered, bool isInMatch, bool isThere)
    {
        Open(isOffered ? new SomeSignIn() : new AppleSignInService());
        MatchVariables.Instance.isMatchRunning.Value = isInMatch;
        Assert.Equal(isThere, OpenSettings().GetComponentInChildren<AppleSignInLoginButton>() is not null);
    }

    [Fact]
    public void SigningInClosesTheSettingsWhichStillOpenAfterwards()
    {
        Open(new SomeSignIn());
        Player.Click(OpenSettings().GetComponentInChildren<AppleSignInLoginButton>()!.Node);
        game.Pass(0.5);
        Assert.Equal((true, false), (AppleSignInService.Instance.IsLoggedIn, StateIdentifier.SettingsState.IsOpen()));

        Player.Click(OpenSettings().GetComponentInChildren<AppleSignInLoginButton>()!.Node);
        game.Step();
        Assert.Equal((false, true), (AppleSignInService.Instance.IsLoggedIn, StateIdentifier.SettingsState.IsOpen()));
    }

    private void Open(AppleSignInService service) =>
        game.Open(new EventSystemBootstrap(), new StateMachine(), new PopupCacheService(), new PlayerDataService(), new GameplayService(), service);

    private SceneNode OpenSettings()
    {
        StateIdentifier.SettingsState.Enter();
        game.Pass(0.5);
        return StateIdentifier.SettingsState.StateSceneNode!;
    }

    private sealed class SomeSignIn : AppleSignInService
    {
        public override bool IsAvailable => true;

        public override void Login() => SetLoggedIn(true);

        public override void Logout() => SetLoggedIn(false);
    }
}
