/*
 * Keeps the switch of the daily bonus in a configuration table whose rows are found by Key;
 * Enabled is false unless a row sets it.
 */
using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Whether there is a daily bonus.</summary>
[TableSchema("dailyBonusSettings")]
public sealed class DailyBonusSettings() : Table<string, DailyBonusSetting>(row => row.Key);

public sealed class DailyBonusSetting
{
    public required string Key { get; init; }

    public bool Enabled { get; init; }
}

public sealed class DailyBonusSettingsEntityObserver : EntityObserver<DailyBonusSettings, DailyBonusSetting, string>;
