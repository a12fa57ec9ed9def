/*
 * Drives TimeService and ConnectivityService against a TimeServer whose clock runs an hour ahead
 * of the device. The constructor opens the game and puts that server in place of the network.
 * Tests ask through Read and Check, which step the game so that an answer can get in, or hold the
 * answer back with Pause and let time pass. Ahead and IsReliable then show which time the service
 * goes by.
 */
using System.Net;
using Korvelin.Rackmoor.Connectivity;
using Korvelin.Rackmoor.TimeManagement;

namespace Tests.Common.Data;

/// <summary>The time as a server tells it, and whether there is one.</summary>
public sealed class TimeServiceTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<bool> answers = [];
    private readonly TimeServer server;

    public TimeServiceTests()
    {
        game.OpenWhole();
        server = new() { SecondsAhead = 3600 };
    }

    private static DateTime DeviceTime => Application.Clock.GetUtcNow().UtcDateTime;

    private static TimeService Time => TimeService.Instance;

    /// <summary>
    /// Exactly 0 while no server's time is in use. The server rounds its timestamp to whole
    /// seconds, so after an answer the tests round this as well.
    /// </summary>
    private static double Ahead => (Time.GetCurrentTime().UtcNow - DeviceTime).TotalSeconds;

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheServersTimeHoldsUntilItCannotBeRead()
    {
        Assert.Equal((0, false), (Ahead, Time.IsReliable));
        Read();
        Assert.Equal((3600, true), (Math.Round(Ahead), Time.IsReliable));

        var pause = new TaskCompletionSource();
        server.Pause = pause.Task;
        // Both calls share one request: the count is 2 below, one from Read and one from this
        // pair.
        Time.UpdateTimeFromServer();
        Time.UpdateTimeFromServer();
        // After 1.4 seconds without an answer the old difference still holds, after 1.6 it is
        // gone, so the limit lies between.
        game.Pass(1.4);
        Assert.Equal((3600, 2), (Math.Round(Ahead), server.Requests));
        game.Pass(0.2);
        Assert.Equal((0, false), (Ahead, Time.IsReliable));

        // Too late for the time, but not for the player's progress.
        Assert.False(Time.IsServerThere);
        pause.SetResult();
        game.Pass(1);
        Assert.Equal((0, false, true), (Ahead, Time.IsReliable, Time.IsServerThere));
    }

    [Fact]
    public void WhoSetsHisClockAfterTheServersAnswerChangesNothing()
    {
        var (date, uptime) = (Application.Clock.GetUtcNow(), TimeSpan.FromHours(1));
        Application.Clock.KeepDate(date, uptime);
        Read();
        // Only the date jumps, the uptime stays, as when somebody sets the clock. The time remains
        // date plus 1 hour until the next Read; the server follows the moved clock, which makes 24
        // + 1 = 25.
        Application.Clock.KeepDate(date.AddDays(1), uptime);
        Assert.Equal(1, (Time.GetCurrentTime().UtcNow - date.UtcDateTime).TotalHours, 0.01);
        Read();
        Assert.Equal(25, (Time.GetCurrentTime().UtcNow - date.UtcDateTime).TotalHours, 0.01);
    }

    /// <summary>Some server answers there, but it is not ours: the year 1970 would take all lives.</summary>
    [Fact]
    public void AServerThatKnowsNoTimeChangesNothing()
    {
        // The body still holds a timestamp, so the status alone must make the service refuse it.
        server.Status = HttpStatusCode.NotFound;
        Read();
        Assert.Equal((0, false), (Ahead, Time.IsReliable));
    }

    [Fact]
    public void ATimeThatWasSetByHandStaysUntilItIsCleared()
    {
        // The discrepancy is subtracted from the device's time: -50 puts it 50 seconds ahead, and
        // the server's 3600 doesn't replace it.
        Time.SetTimeDiscrepancy(TimeSpan.FromSeconds(-50), forced: true);
        Read();
        Assert.Equal((50, true), (Math.Round(Ahead), Time.IsReliable));
        Time.ClearManualTimeDiscrepancy();
        Read();
        Assert.Equal(3600, Math.Round(Ahead));
    }

    [Fact]
    public void AnAnswerOfTheServerIsTrustedForAMoment()
    {
        Check();
        Check();
        Assert.Equal(1, server.Requests);
        Check(force: true);
        Assert.Equal(2, server.Requests);
        game.Pass(5.1);
        Check();
        Assert.Equal(3, server.Requests);

        game.Pass(5.1);
        var pause = new TaskCompletionSource();
        server.Pause = pause.Task;
        // These two checks meet while the request hangs, and together they add one false: six
        // checks, five answers.
        Check();
        Check(force: true);
        pause.SetException(new HttpRequestException("Gone"));
        game.Pass(1.6);
        Assert.Equal([true, true, true, true, false], answers);
    }

    private void Read()
    {
        Time.UpdateTimeFromServer();
        game.Step(5);
    }

    private void Check(bool force = false)
    {
        ConnectivityService.Instance.CheckIfConnected(answers.Add, force, showOfflinePopup: false);
        game.Step(5);
    }
}
