/*
 * Checks the notices about new versions that can appear while the game starts, from the server's
 * answer to the popup and the stored copy. Open starts the whole game and puts Server in place of
 * the network; Run then starts a load operation without waiting for it. The tests step the game
 * until the operation is ready or the popup has the focus. RestartWhole followed by SetServer
 * plays a second start, where only what was stored can still have an effect if there is no
 * network.
 */
using System.Net;
using Korvelin.Core;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Common.Shell;

public sealed class UpgradeNoticeTests : IDisposable
{
    /// <summary>The server answers that it has no notice.</summary>
    private const string Absent = "absent";

    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Emergency and upgrade notices use the same popup state, so this tells that a notice is in
    /// front but not which one.
    /// </summary>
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
        // A forced notice is still open and its operation unfinished, so there is nothing to run
        // again.
        if (!mayClose)
        {
            return;
        }

        // The operation is already ready, so it has to be reset before it can run a second time.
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
        // Without a network the popup can come only from the answer kept at the first start.
        SetServer(null);
        Run(new LoadEmergencyPopupOperation());
        game.StepUntil(() => IsShown);
    }

    /// <summary>Whoever runs the server deletes the file.</summary>
    [Fact]
    public void ANoticeThatWasTakenBackIsForgotten()
    {
        Open("forced");
        var step = Run(new LoadEmergencyPopupOperation());
        game.StepUntil(() => step.IsReady);

        // The order matters. The missing file must erase the stored demand, and the start without
        // a network then shows that it is really gone and not just overruled by an answer.
        foreach (var type in new[] { Absent, null })
        {
            game.RestartWhole();
            SetServer(type);
            step = Run(new LoadEmergencyPopupOperation());
            game.StepUntil(() => step.IsReady);
            Assert.Equal(AppUpgrade.Type.None, UpgradeVariables.Instance.appUpgradeConfig.Value!.UpgradeType);
        }
    }

    [Fact]
    public void AStoredAnswerThatCantBeReadIsForgotten()
    {
        Open(null);
        // The text breaks off in the middle of the JSON. With no network nothing can replace it,
        // so its removal must come from the failed reading.
        Application.Preferences.Set(LoadEmergencyPopupOperation.GetVersionKey(), "{\"upgradeType\": ");
        var step = Run(new LoadEmergencyPopupOperation());
        game.StepUntil(() => step.IsReady);
        Assert.False(Application.Preferences.Has(LoadEmergencyPopupOperation.GetVersionKey()));
    }

    [Fact]
    public void ALateAnswerCountsAtTheNextStart()
    {
        Open("forced");
        SetServer("forced", secondsLate: 4);
        var step = Run(new LoadEmergencyPopupOperation());
        // The start gives up waiting before the answer is due at 4 seconds and goes on without a
        // notice. The next 3 seconds bring the total to 4.7, so the answer arrives and is stored
        // for the restart.
        game.Pass(1.7);
        Assert.Equal((true, AppUpgrade.Type.None), (step.IsReady, UpgradeVariables.Instance.appUpgradeConfig.Value!.UpgradeType));

        game.Pass(3);
        game.RestartWhole();
        SetServer(null);
        step = Run(new LoadEmergencyPopupOperation());
        game.StepUntil(() => step.IsReady);
        Assert.Equal(AppUpgrade.Type.Forced, UpgradeVariables.Instance.appUpgradeConfig.Value!.UpgradeType);
    }

    /// <param name="type">What the server answers; null when there is no network.</param>
    private void Open(string? type)
    {
        game.OpenWhole();
        SetServer(type);
    }

    private static void SetServer(string? type, double secondsLate = 0)
    {
        // Frames wait for the network only if the answer has no delay. A late answer must be
        // overtaken by the running game, or the start could not go on without it.
        SharedHttp.ReplaceNetwork(new Server(type, secondsLate), framesWait: secondsLate == 0);
        ((EnvironmentVariable)BuildEnvironmentRouter.Instance).Settings.OverriteRemoteLoadUrl("https://content.example");
    }

    private static T Run<T>(T step) where T : LoadOperation
    {
        ResumableSurrogate.StartResumable(DataAsset.Load(step).LoadEnumerator());
        return step;
    }

    private sealed class Server(string? type, double secondsLate) : HttpMessageHandler
    {
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            var release = typeof(EnvironmentVariable).Assembly.GetName().Version!.Build;
            Assert.Equal($"https://content.example/Android/{release}/app_upgrade_config.json", request.RequestUri!.AbsoluteUri);
            await Task.Delay(TimeSpan.FromSeconds(secondsLate), Application.Clock, cancellationToken);
            // A null type fails like a broken connection, Absent answers 404, and another type
            // becomes the JSON, such as {"upgradeType": "forced"}.
            return type is null ? throw new HttpRequestException("no network")
                : type == Absent ? new(HttpStatusCode.NotFound)
                : new(HttpStatusCode.OK) { Content = new StringContent($$"""{"upgradeType": "{{type}}"}""") };
        }
    }
}
