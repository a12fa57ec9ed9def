/*
 * Declares a configuration table whose rows are found by their Key, the row with its grace period,
 * and an observer that picks out one row.
 */
using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>How long a deleted account can be had back.</summary>
[TableSchema("configurableSettings")]
public sealed class ConfigurableSettings() : Table<string, ConfigurableSetting>(row => row.Key);

public sealed class ConfigurableSetting
{
    public required string Key { get; init; }

    public int AccountDeletionGracePeriodDuration { get; init; }
}

public sealed class ConfigurableSettingsEntityObserver : EntityObserver<ConfigurableSettings, ConfigurableSetting, string>;
