using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>The box of each day for who plays seven days in a row.</summary>
[TableSchema("sevenDayLoginRewards")]
public sealed class SevenDayLoginRewards() : Table<string, SevenDayLoginReward>(row => row.Day);

public sealed class SevenDayLoginReward
{
    /// <summary>"first_3" is the third day of the first week, "default_3" that of a later one; "default" stands in for those without a prize.</summary>
    public required string Day { get; init; }

    public string BoxID { get; init; } = "";
}
