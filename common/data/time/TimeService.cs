namespace Rackmoor;

/// <summary>The time of day as a server tells it, which nobody can set back. There is no server yet: it is the machine's.</summary>
public static class TimeService
{
    /// <summary>Who told the time.</summary>
    public enum ServerInformation
    {
        Local = 1,
        Online = 2,
    }

    public static DateTimeInfo GetCurrentTime() => new(Application.Clock.GetUtcNow().UtcDateTime, ServerInformation.Local);

    /// <summary>Asks for it again, unless an answer is on its way.</summary>
    public static void UpdateTimeFromServer()
    {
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
