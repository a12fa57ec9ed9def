using Korvelin.Core;
using Rackmoor;
using Tests.Services;

namespace Tests.Game.Reports;

/// <summary>Whoever makes the game learns what went wrong, at the next start.</summary>
public sealed class CrashReportTests : IDisposable
{
    private readonly ServerInside server = new();
    private readonly HeadlessGame game = new();

    public void Dispose()
    {
        game.Dispose();
        server.Dispose();
    }

    [Fact]
    public void AnErrorAndAKillAreToldOfAndAProperEndIsNot()
    {
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        Play();
        Application.Log.Error($"It is thrown on purpose in {home}/game");
        Application.Log.Error($"It is thrown on purpose in {home}/game");
        game.ExpectErrors("on purpose");
        game.Close();
        Play();
        StateIdentifier.SettingsState.Enter();
        game.Pass(1);
        game.SetPaused(true);
        game.PassMinimised(TimeSpan.FromSeconds(10));
        game.Kill();
        Play();
        game.Close();
        Play();
        game.Close();

        var said = server.Call("ask", "crashes").Said;
        Assert.Matches(@"1 +1\.0\.[1-9][0-9]* +SagaMapState.* +Error: It is thrown on purpose in ~/game\n", said);
        Assert.Matches(@"1 +1\.0\.[1-9][0-9]* +SagaMapState, SettingsState +The game was killed\n", said);
        Assert.Contains("False", server.Call("ask", "SELECT members -> 'keys' ->> 'Application was Focused' AS focused FROM events WHERE type = 'crash'").Said);
        Assert.Equal(4, said.TrimEnd().Split('\n').Length);
    }

    private void Play()
    {
        SharedHttp.ReplaceNetwork(server.CreateHandler(), framesWait: true);
        game.Play(server: "http://127.0.0.1");
        game.StepUntil(() => StateIdentifier.SagaMapState.IsFocused() && !BlackOverlayService.Instance.IsBlockingInput, 30);
        game.Pass(10);
    }
}
