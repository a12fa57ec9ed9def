using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>The channels that a player can silence one by one.</summary>
[TableSchema("notificationChannels")]
public sealed class NotificationChannels() : Table<string, NotificationChannel>(row => row.Key);

public sealed class NotificationChannel
{
    public required string Key { get; init; }

    public string Name { get; init; } = "";

    public string Description { get; init; } = "";

    public string Importance { get; init; } = "";

    public string LockScreenVisibility { get; init; } = "";

    public bool SupportsBadges { get; init; }

    public bool VibrationIsEnabled { get; init; }
}

public sealed class NotificationChannelsConfigObserver : EntityObserver<NotificationChannels, NotificationChannel, string>;
