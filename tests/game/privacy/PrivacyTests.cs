using Korvelin.Core;
using Korvelin.Privacy;
using Rackmoor;
using Rackmoor.Scenes;
using Tests.Services;

namespace Tests.Game.Privacy;

/// <summary>What the player is told and asked at the start.</summary>
public sealed class PrivacyTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void WhoPlaysOnHisOwnComputerReadsOneSentenceOnce()
    {
        Play();
        Assert.Contains("stays on this computer", Read(StateIdentifier.PrivacyPolicyUpdate), StringComparison.Ordinal);

        // Closed at the question, it comes again.
        game.Close();
        Play();
        Click(StateIdentifier.PrivacyPolicyUpdate, "privacy_policy_accept_button");
        game.StepUntil(IsPlaying, 30);

        game.Close();
        Play();
        game.StepUntil(IsPlaying, 30);
    }

    [Fact]
    public void AnswersCountForTheMachineThatTheyNamed()
    {
        Play("https://pool.example");
        Assert.Contains("pool.example", Read(StateIdentifier.PrivacyPolicyUpdate), StringComparison.Ordinal);
        Player.Tap(KeyCode.Escape);
        game.StepUntil(() => Form is not null);

        // Killed in between, he has read the sentence, but not answered.
        game.Close();
        Play("https://pool.example");
        game.StepUntil(() => Form is not null);
        Assert.False(StateIdentifier.PrivacyPolicyUpdate.IsOpen());
        AnswerForm(mayReport: true);
        game.StepUntil(IsPlaying, 30);
        Assert.Equal(new(AnalyticsStorage: true), PrivacyManager.Instance.Form.GetConsentMode());

        game.Close();
        Play("https://pool.example");
        game.StepUntil(IsPlaying, 30);
        Assert.True(PrivacyManager.Instance.Form.GetConsentMode().AnalyticsStorage);

        game.Close();
        Play("https://another.example");
        Assert.Contains("another.example", Read(StateIdentifier.PrivacyPolicyUpdate), StringComparison.Ordinal);
        Player.Tap(KeyCode.Escape);
        game.StepUntil(() => Form is not null);
        Assert.False(PrivacyManager.Instance.Form.GetConsentMode().AnalyticsStorage);
    }

    /// <summary>The last run's fault is told of before the map is there.</summary>
    [Fact]
    public void WhoHasAllowedReportsOnceIsReportedFromTheFirstStepOn()
    {
        using var server = new ServerInside();
        Play("https://pool.example", server.CreateHandler());
        Read(StateIdentifier.PrivacyPolicyUpdate);
        Player.Tap(KeyCode.Escape);
        game.StepUntil(() => Form is not null);
        AnswerForm(mayReport: true);
        game.StepUntil(IsPlaying, 30);
        Application.Log.Error("It is thrown on purpose.");
        game.ExpectError("on purpose");

        game.Close();
        Play("https://pool.example", server.CreateHandler());
        game.StepUntil(IsPlaying, 30);
        game.Close();
        Assert.Contains("on purpose", server.Call("ask", "crashes").Said, StringComparison.Ordinal);
    }

    [Theory]
    [InlineData("DE", true, true)]
    [InlineData("BR", true, false)]
    [InlineData("US-VA", true, false)]
    [InlineData("US-TX", false, false)]
    [InlineData("JP", false, false)]
    public async Task TheCountrySaysHowHeIsAsked(string country, bool hasLaw, bool hasForm)
    {
        game.Open(new PrivacyManager());
        Application.Preferences.Set(ServerlessGdprManager.CountryKey, country);

        // What can't be read is no answer, and holds up nobody.
        Application.Preferences.Set("Consent", "{");
        Application.Preferences.Set("Policies", "5");
        await game.Call(PrivacyManager.Instance.FindLaw);
        Assert.Equal((hasLaw, hasForm), (PrivacyManager.Instance.HasCountryConsentLegislation, PrivacyManager.Instance.IsIabCountry));
    }

    [Fact]
    public async Task AnAnswerAboutAdvertisementsChangesOnlyWithAnother()
    {
        game.OpenWhole();
        Application.Preferences.Set(ServerlessGdprManager.CountryKey, "BR");
        game.Step();
        var asked = game.Call(PrivacyManager.Instance.StartPrivacyFlowAsync);
        Click(StateIdentifier.PrivacyPolicyTargetedAdsState, "gdpr_privacy_popup_button_allow");
        game.StepUntil(() => asked.IsCompleted);

        // Esc in the settings' question is no answer.
        foreach (var (leave, isAllowed) in new (Action, bool)[]
        {
            (static () => Player.Tap(KeyCode.Escape), true),
            (() => Click(StateIdentifier.RevokeTargetedAdsState, "targeted_ads_revoke_revoke_button"), false),
        })
        {
            var changed = game.Call(() => PrivacyManager.Instance.OpenTargetedAdsFromSettings(isRevoke: true));
            Read(StateIdentifier.RevokeTargetedAdsState);
            leave();
            game.StepUntil(() => changed.IsCompleted);
            Assert.Equal((isAllowed, isAllowed), (await changed, PlayerDataService.Instance.PlayerData.Advertising.TargetedAdConsent));
            game.StepUntil(() => !StateIdentifier.RevokeTargetedAdsState.IsOpen());
        }

        // He has answered: no start asks him again.
        Assert.True(game.Call(PrivacyManager.Instance.StartPrivacyFlowAsync).IsCompleted);
    }

    private static OuterDialog? Form => Application.Scenes.FindAll<OuterDialog>().FirstOrDefault();

    private static bool IsPlaying() => StateIdentifier.SagaMapState.IsOpen() || StateIdentifier.GameplayState.IsOpen();

    private void Play(string server = "", HttpMessageHandler? network = null)
    {
        SharedHttp.ReplaceNetwork(network ?? new Silence(), framesWait: network is not null);
        game.Play(server: server, asksPlayer: true);
    }

    private string Read(StateIdentifier question)
    {
        game.StepUntil(() => question.StateSceneNode?.GetComponentInChildren<Button>() is { IsOperable: true });
        return string.Join('\n', question.StateSceneNode!.GetComponentsInChildren<Label>().Select(label => label.Text));
    }

    private void Click(StateIdentifier question, string button)
    {
        Read(question);
        Player.Click(question.StateSceneNode!.GetComponentsInChildren<Button>().Single(found => found.Node.name == button).Node);
        game.StepUntil(() => !question.IsOpen());
    }

    private void AnswerForm(bool mayReport)
    {
        game.Pass(0.5);
        Form!.Node.GetComponentInChildren<KVSwitch>()!.IsOn = mayReport;
        Player.Click(Form.Node.GetComponentInChildren<Button>()!.Node);
        game.StepUntil(() => Form is null);
    }

    private sealed class Silence : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) => throw new HttpRequestException("Nobody is there.");
    }
}
