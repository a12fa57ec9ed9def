using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>How often each consumable lies in a box, compared with the others.</summary>
[TableSchema("dailyBonusWeights")]
public sealed class DailyBonusWeights() : Table<string, DailyBonusWeight>(row => row.Key);

public sealed class DailyBonusWeight
{
    /// <summary>The consumable's id.</summary>
    public required string Key { get; init; }

    /// <summary>What the player gets.</summary>
    [NamesBundle]
    public string QelBundleKey { get; init; } = "";

    [Weight]
    public float FixedChanceRate { get; init; }

    /// <summary>Added for each match that the player has lost lately.</summary>
    public float VariableChanceRate { get; init; }
}
