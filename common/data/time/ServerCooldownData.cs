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

    public TimeSpan GetCooldownTime() => new(cooldownTime.Hours, cooldownTime.Minutes, cooldownTime.Seconds);

    /// <summary>Also when it never began. While only the machine tells the time, one that runs never ends.</summary>
    public bool HasExpired()
    {
        var now = TimeService.Instance.GetCurrentTime();
        return dateTime == default || (now.DateType == TimeService.ServerInformation.Online && now.UtcNow - dateTime >= GetCooldownTime());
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
