using System.Text.Json.Serialization;

namespace Korvelin.PromoSystem;

public enum RecurringType
{
    Daily,
    Weekly,
    Monthly,
    Yearly,
}

public enum Weekday
{
    Sunday,
    Monday,
    Tuesday,
    Wednesday,
    Thursday,
    Friday,
    Saturday,
}

public enum Month
{
    January,
    February,
    March,
    April,
    May,
    June,
    July,
    August,
    September,
    October,
    November,
    December,
}

/// <summary>A date that comes again and again. What its type doesn't need counts for nothing.</summary>
public sealed record RecurringDate
{
    /// <summary>Stands for the last day of a month, however long that is.</summary>
    public const int LastDay = 0;

    [JsonPropertyName("type")]
    public required RecurringType RecurringType { get; init; }

    /// <summary>1 to 31, or <see cref="LastDay"/>.</summary>
    public int Day { get; init; }

    public Weekday Weekday { get; init; }

    public Month Month { get; init; }

    /// <summary>Below 0, each hour.</summary>
    public int Hour { get; init; } = -1;

    /// <summary>Below 0, each minute.</summary>
    public int Minute { get; init; } = -1;
}
