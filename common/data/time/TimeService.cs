using System.Collections;
using Korvelin.Holdry;
using Rackmoor;

namespace Korvelin.Rackmoor.TimeManagement;

/// <summary>
/// The time by which the player waits for things: the device's, put right by the server's whenever that can be read. Then
/// nobody gains anything by setting his clock.
/// </summary>
[DebuggableClass("Time Service")]
public sealed class TimeService : BootstrapServiceBase<TimeService>
{
    /// <summary>In seconds. A later answer doesn't tell the time any more.</summary>
    private const double HoldryRequestTimeout = 1.5;

    private ServerInformation currentTimeType = ServerInformation.Local;
    private TimeSpan discrepancyFromLocalTime;
    private bool manualDiscrepancy;
    private Routine? updatingTimeResumable;

    /// <summary>Raised when the time's source has changed, and after each answer of the server.</summary>
    public event Action? OnTimeInformationTypeChangedEvent;

    /// <summary>Who told the time.</summary>
    public enum ServerInformation
    {
        Local = 1,
        Online = 2,
    }

    public bool IsReliable => IsLastTimeFromServer;

    public bool IsLastTimeFromServer => currentTimeType == ServerInformation.Online;

    /// <summary>It has answered, though perhaps too late to tell the time.</summary>
    public bool IsServerThere { get; private set; }

    private static DateTime DeviceTime => Application.Clock.GetUtcNow().UtcDateTime;

    /// <summary>The server's time is counted on with it: whoever sets his clock after the answer gains nothing either.</summary>
    private static DateTime SteadyTime => Application.Clock.SteadyNow.UtcDateTime;

    public override void Initialize()
    {
        DebugMenu.RegisterDebuggableObject(this);
        ApplicationEvents.Instance?.Paused += OnPaused;
    }

    public DateTimeInfo GetCurrentTime() => new((IsLastTimeFromServer ? SteadyTime : DeviceTime) - discrepancyFromLocalTime, currentTimeType);

    /// <summary>Reads it again, unless an answer is on its way.</summary>
    [DebuggableAction("Update Time From Server")]
    public void UpdateTimeFromServer()
    {
        if (updatingTimeResumable is not { IsRunning: true })
        {
            updatingTimeResumable = ResumableSurrogate.StartResumable(UpdateTimeFromServerEnumerator());
        }
    }

    /// <summary>Ends when the time is read, or can't be.</summary>
    public IEnumerator UpdateTimeFromServerEnumerator()
    {
        var request = HoldryService.GetTimeAsync();
        for (var end = Application.Time.RealNow + HoldryRequestTimeout; !request.IsCompleted && Application.Time.RealNow < end;)
        {
            yield return null;
        }

        if (request is { IsCompletedSuccessfully: true, Result: { success: true, result: var serverTime } })
        {
            IsServerThere = true;
            SetTimeDiscrepancy(SteadyTime - UnixTimeHelper.ToDateTime(serverTime, DateTimeKind.Utc));
            yield return SetCurrentTimeTypeEnumerator(ServerInformation.Online);
            DispatchOnTimeTypeChangedEvent();
        }
        else
        {
            IsServerThere = false;
            SetTimeDiscrepancy(TimeSpan.Zero);
            ResumableSurrogate.StartResumable(WaitForLateAnswer(request));
            yield return SetCurrentTimeTypeEnumerator(ServerInformation.Local);
        }
    }

    /// <param name="timeDiscrepancy">How far the device's clock is ahead.</param>
    /// <param name="forced">It stays whatever the server says, until <see cref="ClearManualTimeDiscrepancy"/>.</param>
    public void SetTimeDiscrepancy(TimeSpan timeDiscrepancy, bool forced = false)
    {
        if (!manualDiscrepancy)
        {
            (discrepancyFromLocalTime, manualDiscrepancy) = (timeDiscrepancy, forced);
        }
    }

    [DebuggableAction("Clear Manual Time Discrepancy")]
    public void ClearManualTimeDiscrepancy() => manualDiscrepancy = false;

    public void DispatchOnTimeTypeChangedEvent() => OnTimeInformationTypeChangedEvent?.Invoke();

    protected override void OnDestroy() => DebugMenu.UnregisterDebuggableObject(this);

    private IEnumerator SetCurrentTimeTypeEnumerator(ServerInformation serverInformation)
    {
        if (currentTimeType != serverInformation)
        {
            currentTimeType = serverInformation;
            yield return null;
            DispatchOnTimeTypeChangedEvent();
        }
    }

    /// <summary>A slow server keeps the player's progress all the same.</summary>
    private IEnumerator WaitForLateAnswer(Task<HoldryResponse<int>> request)
    {
        while (!request.IsCompleted)
        {
            yield return null;
        }

        if (!IsServerThere && request is { IsCompletedSuccessfully: true, Result.success: true })
        {
            IsServerThere = true;
            DispatchOnTimeTypeChangedEvent();
        }
    }

    private void OnPaused(bool paused)
    {
        if (!paused && updatingTimeResumable is not null)
        {
            UpdateTimeFromServer();
        }
    }

    public record struct DateTimeInfo(DateTime UtcNow, ServerInformation DateType) : IRecord
    {
        public void NameFields(RecordFields fields)
        {
            UtcNow = fields.Value("utcNow", UtcNow);
            DateType = fields.Value("DateType", DateType);
        }
    }
}
