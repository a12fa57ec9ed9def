using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Who changes his league after a tournament.</summary>
[TableSchema("leagueSettings")]
public sealed class LeagueSettings() : Table<string, LeagueSetting>(row => row.Key);

public sealed class LeagueSetting
{
    public required string Key { get; init; }

    /// <summary>Players who end above this place rise to the next league.</summary>
    [AtLeast(0, AtMost = 24)]
    public int TopPositionsForPromotion { get; init; }

    /// <summary>Counts from the last place.</summary>
    [AtLeast(0, AtMost = 24)]
    public int BottomPositionsForDemotion { get; init; }
}
