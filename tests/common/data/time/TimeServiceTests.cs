using Korvelin.Core;
using Korvelin.Holdry;
using Korvelin.Rackmoor.Connectivity;
using Korvelin.Rackmoor.TimeManagement;

namespace Tests;

/// <summary>The time as a server tells it, and whether there is one.</summary>
public sealed class TimeServiceTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<bool> answers = [];
    private int requests;
    private double secondsAhead = 3600;
    private TaskCompletionSource<double?>? pending;

    public TimeServiceTests()
    {
        game.OpenWhole();
        HoldryService.ReplaceClock(() =>
        {
            requests++;
            return pending?.Task ?? Task.FromResult<double?>(ServerTime);
        });
    }

    private static DateTime DeviceTime => Application.Clock.GetUtcNow().UtcDateTime;

    private static TimeService Time => TimeService.Instance;

    private double ServerTime => UnixTimeHelper.ToUnixTimestamp(DeviceTime) + secondsAhead;

    private static double Ahead => (Time.GetCurrentTime().UtcNow - DeviceTime).TotalSeconds;

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheServersTimeHoldsUntilItCannotBeRead()
    {
        Assert.Equal((0, false), (Ahead, Time.IsReliable));
        Time.UpdateTimeFromServer();
        Assert.Equal((3600, true), (Math.Round(Ahead), Time.IsReliable));

        game.Step(2);
        pending = new();
        Time.UpdateTimeFromServer();
        Time.UpdateTimeFromServer();
        game.Pass(1.4);
        Assert.Equal((3600, 2), (Math.Round(Ahead), requests));
        game.Pass(0.2);
        Assert.Equal((0, false), (Ahead, Time.IsReliable));

        // Too late.
        pending.SetResult(ServerTime);
        game.Pass(1);
        Assert.Equal((0, false), (Ahead, Time.IsReliable));
    }

    [Fact]
    public void ATimeThatWasSetByHandStaysUntilItIsCleared()
    {
        Time.SetTimeDiscrepancy(TimeSpan.FromSeconds(-50), forced: true);
        Time.UpdateTimeFromServer();
        game.Step(2);
        Assert.Equal((50, true), (Math.Round(Ahead), Time.IsReliable));
        Time.ClearManualTimeDiscrepancy();
        Time.UpdateTimeFromServer();
        Assert.Equal(3600, Math.Round(Ahead));
    }

    [Fact]
    public void AnAnswerOfTheServerIsTrustedForAMoment()
    {
        Check();
        Check();
        Assert.Equal(1, requests);
        Check(force: true);
        Assert.Equal(2, requests);
        game.Pass(5.1);
        Check();
        Assert.Equal(3, requests);

        secondsAhead = 0;
        game.Pass(5.1);
        pending = new();
        Check();
        Check(force: true);
        pending.SetException(new HttpRequestException("Gone"));
        game.Pass(0.1);
        Assert.Equal([true, true, true, true, false], answers);
    }

    private void Check(bool force = false)
    {
        ConnectivityService.Instance.CheckIfConnected(answers.Add, force, showOfflinePopup: false);
        game.Step(2);
    }
}
