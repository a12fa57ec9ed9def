using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>The levels at which a box waits on the way through a city.</summary>
[TableSchema("midCityRewardLevels")]
public sealed class MidCityRewardLevels() : Table<int, MidCityRewardLevel>(row => row.LevelNumber);

public sealed class MidCityRewardLevel
{
    /// <summary>As the player sees it.</summary>
    public int LevelNumber { get; init; }

    [NamesBundle]
    public string QelBundleKey { get; init; } = "";

    public int RandomConsumablesAmount { get; init; }
}
