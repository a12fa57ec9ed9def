using System.Net;
using System.Text;
using Korvelin.Analytics;
using Korvelin.Core;
using Korvelin.User;
using Korvelin.VandrelEvents;
using Rackmoor;
using Rackmoor.Scenes;
using Tests.Game.Start;
using Tests.Services;

namespace Tests.Game.Privacy;

/// <summary>A player has his account deleted, with the real server.</summary>
public sealed class AccountDeletionTests : IDisposable
{
    private readonly ServerInside server = new();
    private readonly HeadlessGame game = new();
    private readonly BrokenLine line;

    public AccountDeletionTests() => line = new() { Server = new(server.CreateHandler()) };

    private static StateIdentifier Scheduled => StateIdentifier.DeletionScheduledAccountDeletionPopupState;

    public void Dispose()
    {
        game.Dispose();
        server.Dispose();
    }

    [Fact]
    public void OneComputerDeletesTheOtherKeeps()
    {
        Play();
        Delete();
        game.MoveTo("laptop", withSaves: true);
        Start();
        Click(Scheduled, "delete_account_cancel_deletion_button", StateIdentifier.AccountDeletionCanceledPopupState);
        Player.Tap(KeyCode.Escape);
        game.StepUntil(IsOnMap, 30);

        game.MoveTo("");
        Play();
    }

    [Fact]
    public void AfterTheDeadlineEachComputerBeginsAnew()
    {
        Play();
        var account = UserService.User!.UserId;
        PlayerDataService.Instance.PlayerData.Profile.SetProfileName("Reynard the Fox");
        PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(3);
        game.MoveTo("laptop", withSaves: true);
        Play();
        Delete();
        server.Ahead = TimeSpan.FromDays(14.1);

        foreach (var computer in new[] { "laptop", "" })
        {
            game.MoveTo(computer);
            Start();
            game.StepUntil(() => Application.Current.WantsToRestart, 30);

            // Killed by now, it goes on with it, whether the server answers or not.
            game.Kill();
            string[] left = [.. new[] { "data/lock", "data/log.old.txt", "data/kv1/PlayerData/u.damaged1", "config/window.txt", "cache/content" }.Select(file => Path.Combine(game.Folder, computer, file))];
            foreach (var file in left)
            {
                Directory.CreateDirectory(Path.GetDirectoryName(file)!);
                File.WriteAllText(file, "old");
            }

            line.Listener = static _ => new(HttpStatusCode.ServiceUnavailable);
            Start();
            game.StepUntil(IsPlaying, 30);
            Assert.Equal((0, 1000), (PlayerDataService.Instance.PlayerData.Profile.MaximumUnlockedLevelIndex, WalletVariables.Instance.coins.Value));
            Assert.NotEqual("Reynard the Fox", PlayerDataService.Instance.PlayerData.Profile.DisplayName);
            Assert.Equal(["lock"], left.Where(File.Exists).Select(Path.GetFileName));
            Assert.Equal("", File.ReadAllText(left[0]));
            line.Listener = static _ => null;
        }

        game.Close();
        Play();
        Assert.NotEqual(account, UserService.User!.UserId);
        Assert.DoesNotContain("Reynard the Fox", string.Concat(game.ReadDisk().Values.Select(Encoding.Latin1.GetString)), StringComparison.Ordinal);
    }

    /// <summary>He would leave traces there again.</summary>
    [Fact]
    public void WhoPlaysOnWhenTheDeadlinePassesReportsNoMoreAndBeginsAnew()
    {
        Play();
        StartUp.Instance.reports.SetConsent(true);
        game.StepUntil(() => Vandrel.Instance.IsSetup);
        Delete();
        game.Pass(5);
        server.Ahead = TimeSpan.FromDays(14.1);
        game.Jump(TimeSpan.FromDays(14.1));
        game.StepUntil(() => Application.Current.WantsToRestart);
        new Ftue("step").Queue();
        game.Close();
        Assert.Equal("0", server.Call("ask", "SELECT count(*) AS left FROM events").Said.Split('\n')[1].Trim());
    }

    [Fact]
    public void AServerThatIsSilentAtTheStartIsAskedAgain()
    {
        Play();
        Delete();
        game.Close();
        server.Ahead = TimeSpan.FromDays(14.1);
        line.Listener = static _ => new(HttpStatusCode.ServiceUnavailable);
        Start();
        game.StepUntil(IsOnMap, 30);
        game.Pass(5);
        line.Listener = static _ => null;
        game.Jump(TimeSpan.FromMinutes(6));
        game.StepUntil(() => Application.Current.WantsToRestart);
    }

    [Fact]
    public void ARequestThatIsNeverAnsweredIsGivenUpAndCanBeTriedAgain()
    {
        Play();
        OpenQuestion();
        SharedHttp.ReplaceNetwork(new Wire(server.CreateHandler()) { Spoils = ("forget", Wire.Fault.Late) }, framesWait: false);
        Press(StateIdentifier.AreYouSureAccountDeletionPopupState, "delete_account_are_you_sure_popup_confirm_button");
        game.Pass(5);
        Assert.Null(FindUsable(StateIdentifier.AreYouSureAccountDeletionPopupState));
        game.StepUntil(() => ShortNote.IsShown, 20);
        Click(StateIdentifier.AreYouSureAccountDeletionPopupState, "delete_account_are_you_sure_popup_confirm_button", StateIdentifier.RequestRegisteredAccountDeletionPopupState);
    }

    /// <summary>He may be in a match by now.</summary>
    [Fact]
    public void WhoHasClosedTheSettingsIsAskedNothing()
    {
        Play();
        StateIdentifier.SettingsState.Enter();
        Press(StateIdentifier.SettingsState, "settings_delete_account_label");
        StateIdentifier.SettingsState.Exit();
        game.Pass(2);
        Assert.True(IsOnMap());
    }

    /// <summary>Nothing is said to be done that isn't, and nothing is deleted by mistake.</summary>
    [Theory]
    [InlineData(null, "")]
    [InlineData(HttpStatusCode.Unauthorized, "")]
    [InlineData(HttpStatusCode.OK, "nonsense")]
    [InlineData(HttpStatusCode.OK, """{"deadline":-1}""")]
    [InlineData(HttpStatusCode.OK, """{"deadline":99999999999999999999}""")]
    [InlineData(HttpStatusCode.OK, "[[")]
    [InlineData(HttpStatusCode.InternalServerError, "")]
    public void WithoutARightAnswerNothingChanges(HttpStatusCode? status, string text)
    {
        Play();
        OpenQuestion();
        Break("POST forget");
        Press(StateIdentifier.AreYouSureAccountDeletionPopupState, "delete_account_are_you_sure_popup_confirm_button");
        game.StepUntil(() => ShortNote.IsShown);
        Assert.False(StateIdentifier.RequestRegisteredAccountDeletionPopupState.IsOpen());

        line.Listener = static _ => null;
        Click(StateIdentifier.AreYouSureAccountDeletionPopupState, "delete_account_are_you_sure_popup_confirm_button", StateIdentifier.RequestRegisteredAccountDeletionPopupState);
        game.Close();
        Start();
        Wait(Scheduled);
        if (status != HttpStatusCode.OK)
        {
            Break("DELETE forget");
            Press(Scheduled, "delete_account_cancel_deletion_button");
            game.StepUntil(() => ShortNote.IsShown);
            Assert.True(Scheduled.IsOpen());
        }

        game.Close();
        Break("GET forget");
        server.Ahead = TimeSpan.FromDays(15);
        Start();
        game.StepUntil(IsOnMap, 30);
        Assert.False(Application.Current.WantsToRestart);

        void Break(string request) => line.Listener = asked =>
            asked != request ? null : status is { } other ? new(other) { Content = new StringContent(text) } : throw new HttpRequestException("Silence.");
    }

    /// <summary>They would come back there after all was deleted.</summary>
    [Fact]
    public void ReportsWaitUntilTheServerSaysThatThePlayerStays()
    {
        const string Own = "http://127.0.0.1:4715";
        Start(Own);
        game.StepUntil(() => IsOnMap() && line.Requests.Contains("POST /reports"), 30);
        game.Close();
        line.Listener = static asked => asked == "GET forget" ? new(HttpStatusCode.ServiceUnavailable) : null;
        line.Requests.Clear();
        Start(Own);
        game.StepUntil(IsOnMap, 30);
        game.Pass(20);
        Assert.DoesNotContain("POST /reports", line.Requests);

        line.Listener = static _ => null;
        game.StepUntil(() => line.Requests.Contains("POST /reports"), 400);
    }

    private static bool IsOnMap() => StateIdentifier.SagaMapState.IsFocused() && !BlackOverlayService.Instance.IsBlockingInput;

    private static bool IsPlaying() => StateIdentifier.SagaMapState.IsOpen() || StateIdentifier.GameplayState.IsOpen();

    private void Start(string address = "https://pool.example")
    {
        SharedHttp.ReplaceNetwork(line, framesWait: true);
        game.Play(server: address);
    }

    private void Play()
    {
        Start();
        game.StepUntil(() => IsOnMap() && GDPRService.HasAccount, 30);
    }

    private void OpenQuestion()
    {
        StateIdentifier.SettingsState.Enter();
        Press(StateIdentifier.SettingsState, "settings_delete_account_label");
        Wait(StateIdentifier.AreYouSureAccountDeletionPopupState);
    }

    private void Delete()
    {
        OpenQuestion();
        Click(StateIdentifier.AreYouSureAccountDeletionPopupState, "delete_account_are_you_sure_popup_confirm_button", StateIdentifier.RequestRegisteredAccountDeletionPopupState);
    }

    private void Click(StateIdentifier popup, string button, StateIdentifier next)
    {
        Press(popup, button);
        Wait(next);
    }

    private void Press(StateIdentifier popup, string button)
    {
        Wait(popup);
        Player.Click(popup.StateSceneNode!.GetComponentsInChildren<Button>().Single(found => found.Node.name == button).Node);
        game.Step(2);
    }

    private void Wait(StateIdentifier popup) => game.StepUntil(() => FindUsable(popup) is not null, 20);

    private static Button? FindUsable(StateIdentifier popup) => popup.StateSceneNode?.GetComponentInChildren<Button>() is { IsOperable: true } button ? button : null;
}
