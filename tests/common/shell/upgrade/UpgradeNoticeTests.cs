using System.Net;
using Korvelin.Core;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Common.Shell;

public sealed class UpgradeNoticeTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    private static bool IsShown => StateIdentifier.VersionUpdatePopupState.IsFocused();

    [Theory]
    [InlineData("suggested", true, false)]
    [InlineData("forced", false, true)]
    public void ASuggestionComesOnceAndADemandEachTime(string type, bool mayClose, bool comesAgain)
    {
        Open(type);
        var question = Run(new LoadEmergencyPopupOperation());
        game.StepUntil(() => question.IsReady);
        var notice = Run(new LoadUpgradePopupOperation());
        game.StepUntil(() => IsShown);
        game.Pass(1);
        Player.Tap(KeyCode.Escape);
        game.Pass(1);
        Assert.Equal(mayClose, notice.IsReady);
        if (!mayClose)
        {
            return;
        }

        notice.ResetOperation(force: true);
        Run(notice);
        game.Pass(1);
        Assert.Equal(comesAgain, IsShown);
    }

    [Fact]
    public void AnEmergencyStopsTheStartAlsoWithoutANetwork()
    {
        Open("emergency");
        var first = Run(new LoadEmergencyPopupOperation());
        game.StepUntil(() => IsShown);
        Player.Tap(KeyCode.Escape);
        game.Pass(1);
        Assert.False(first.IsReady);

        game.RestartWhole();
        SetServer(null);
        Run(new LoadEmergencyPopupOperation());
        game.StepUntil(() => IsShown);
    }

    [Fact]
    public void AStoredAnswerThatCantBeReadIsForgotten()
    {
        Open(null);
        Application.Preferences.Set(LoadEmergencyPopupOperation.GetVersionKey(), "{\"upgradeType\": ");
        var step = Run(new LoadEmergencyPopupOperation());
        game.StepUntil(() => step.IsReady);
        Assert.False(Application.Preferences.Has(LoadEmergencyPopupOperation.GetVersionKey()));
    }

    /// <param name="type">What the server answers; null when there is no network.</param>
    private void Open(string? type)
    {
        game.OpenWhole();
        SetServer(type);
    }

    private static void SetServer(string? type)
    {
        SharedHttp.ReplaceNetwork(new Server(type), framesWait: true);
        ((EnvironmentVariable)BuildEnvironmentRouter.Instance).Settings.OverriteRemoteLoadUrl("https://content.example");
    }

    private static T Run<T>(T step) where T : LoadOperation
    {
        ResumableSurrogate.StartResumable(DataAsset.Load(step).LoadEnumerator());
        return step;
    }

    private sealed class Server(string? type) : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            Assert.Equal("https://content.example/Android/1/app_upgrade_config.json", request.RequestUri!.AbsoluteUri);
            return type is null
                ? Task.FromException<HttpResponseMessage>(new HttpRequestException("no network"))
                : Task.FromResult(new HttpResponseMessage(HttpStatusCode.OK) { Content = new StringContent($$"""{"upgradeType": "{{type}}"}""") });
        }
    }
}
