using Korvelin.Analytics;
using Korvelin.Core;
using Korvelin.VandrelEvents;
using Rackmoor;
using Tests.Services;

namespace Tests.Game.Reports;

/// <summary>Another machine gets reports only from who has said yes.</summary>
public sealed class ConsentTests : IDisposable
{
    private readonly ServerInside server = new();
    private readonly HeadlessGame game = new();
    private readonly BrokenLine line;

    public ConsentTests() => line = new() { Server = new(server.CreateHandler()) };

    private string[] Files => [.. Directory.GetFiles(Path.Combine(game.Folder, "data"), "*.data").Select(file => Path.GetFileName(file)!)];

    private int Sent => line.Requests.Count(request => request.Contains("/reports"));

    public void Dispose()
    {
        game.Dispose();
        server.Dispose();
    }

    [Theory]
    [InlineData("https://pool.example")]
    [InlineData("")]
    public void NobodyIsToldAnythingUnasked(string address)
    {
        Play(address);
        new Ftue("step").Queue();
        game.Pass(10);
        game.Close();
        Assert.Equal((0, 0), (Sent, Files.Length));
    }

    [Fact]
    public void TheAnswerMayComeLateAndChange()
    {
        Play("https://pool.example");
        StartUp.Instance.reports.SetConsent(true);
        game.StepUntil(() => Sent == 2);

        line.Listener = static request => request.Contains("/reports") ? throw new HttpRequestException("Nobody is there.") : null;
        new Ftue("step").Queue();
        game.Step();
        Assert.Equal(["Vandrel.data"], Files);
        StartUp.Instance.reports.SetConsent(false);
        game.Step(2);
        Assert.Equal((false, 0), (Vandrel.Instance.IsSetup, Files.Length));

        StartUp.Instance.reports.SetConsent(true);
        line.Listener = static _ => null;
        game.StepUntil(() => Vandrel.Instance.IsSetup);
        new Ftue("another step").Queue();
        game.Close();
        Assert.Equal("another step", server.Call("ask", "SELECT members ->> 'step' AS step FROM events WHERE type = 'ftue'").Said.Split('\n')[1].Trim());
    }

    /// <summary>Else each session would be told of twice.</summary>
    [Fact]
    public void AnAnswerThatComesWhileReportsBeginChangesNothing()
    {
        SharedHttp.ReplaceNetwork(line, framesWait: true);
        game.Play(server: "http://127.0.0.1");
        game.StepUntil(() => StartUp.Instance.reports.RanOnce);
        Assert.False(Vandrel.Instance.IsSetup);
        StartUp.Instance.reports.SetConsent(true);
        game.Pass(3);
        game.Close();
        Assert.Equal("1", server.Call("ask", "SELECT count(DISTINCT session) AS sessions FROM events").Said.Split('\n')[1].Trim());
    }

    private void Play(string address)
    {
        SharedHttp.ReplaceNetwork(line, framesWait: true);
        game.Play(server: address);
        game.StepUntil(() => StateIdentifier.SagaMapState.IsFocused() && !BlackOverlayService.Instance.IsBlockingInput, 30);
    }
}
