/*
 * Declares a configuration table of conditions for asking for a rating, with rows found by their
 * Key, and an observer that picks out one row. The session time alone carries a range, from
 * nothing to one day.
 */
using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>When a player is asked to rate the game.</summary>
[TableSchema("storeRateSettings")]
public sealed class StoreRateSettings() : Table<string, StoreRateSetting>(row => row.Key);

public sealed class StoreRateSetting
{
    public required string Key { get; init; }

    public int LimitPerVersion { get; init; }

    public int MinUnlockedLevel { get; init; }

    public int MinimumDaysInterval { get; init; }

    /// <summary>Seconds.</summary>
    [AtLeast(0, AtMost = 86400)]
    public float MinimumSessionTime { get; init; }
}

public sealed class StoreRateSettingsEntityObserver : EntityObserver<StoreRateSettings, StoreRateSetting, string>;
