using Korvelin.Rackmoor.TimeManagement;
using static Korvelin.Rackmoor.PlayerDataService;

namespace Rackmoor.Variables;

/// <summary>A wait that setting the machine's clock doesn't shorten.</summary>
public sealed class ServerCooldownData : IRecord
{
    private readonly CooldownTime cooldownTime = new();
    private DateTime dateTime;

    public void NameFields(RecordFields fields)
    {
        dateTime = fields.Value("dateTime", dateTime);
        fields.Record("cooldownTime", cooldownTime);
    }

    /// <summary>The wait begins now.</summary>
    public void Reset() => SetDateTime(TimeService.Instance.GetCurrentTime().UtcNow);

    public void SetDateTime(DateTime start) => dateTime = Changed(start);

    /// <summary>A day when the record says nothing else.</summary>
    public TimeSpan GetCooldownTime()
    {
        var time = new TimeSpan(cooldownTime.Hours, cooldownTime.Minutes, cooldownTime.Seconds);
        return time > TimeSpan.Zero ? time : TimeSpan.FromDays(1);
    }

    /// <summary>
    /// Also when it never began. The machine's clock counts only where there is no server that could tell the time: while one
    /// doesn't answer, a wait that runs never ends.
    /// </summary>
    public bool HasExpired()
    {
        var now = TimeService.Instance.GetCurrentTime();
        var isReliable = now.DateType == TimeService.ServerInformation.Online || ((EnvironmentVariable)BuildEnvironmentRouter.Instance).Settings.Holdryurl.Length == 0;
        return dateTime == default || (isReliable && (now.UtcNow - dateTime).Duration() >= GetCooldownTime());
    }

    /// <summary>Below zero once it is over.</summary>
    public TimeSpan TimeLeft() => dateTime == default ? TimeSpan.Zero : GetCooldownTime() - (TimeService.Instance.GetCurrentTime().UtcNow - dateTime);

    public sealed class CooldownTime : IRecord
    {
        public int Hours { get; private set; }

        public int Minutes { get; private set; }

        public int Seconds { get; private set; }

        public void NameFields(RecordFields fields)
        {
            Hours = fields.Value("Hours", Hours);
            Minutes = fields.Value("Minutes", Minutes);
            Seconds = fields.Value("Seconds", Seconds);
        }
    }
}
