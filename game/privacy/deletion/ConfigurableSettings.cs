using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>How many days a player has to change his mind who wants his account deleted.</summary>
[TableSchema("configurableSettings")]
public sealed class ConfigurableSettings() : Table<string, ConfigurableSetting>(row => row.Key)
{
    public static int DaysToThink => ConfigurationService.Get<ConfigurableSettings>()["settings"].AccountDeletionGracePeriodDuration;
}

public sealed class ConfigurableSetting
{
    public required string Key { get; init; }

    [AtLeast(1, AtMost = 366)]
    public int AccountDeletionGracePeriodDuration { get; init; }
}
