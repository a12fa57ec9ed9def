using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>The notifications that the system shows as one.</summary>
[TableSchema("notificationGroups")]
public sealed class NotificationGroups() : Table<string, NotificationGroup>(row => row.Key);

public sealed class NotificationGroup
{
    public required string Key { get; init; }

    [AtLeast(-2, AtMost = 2)]
    public int Priority { get; init; }

    public bool IsStackable { get; init; }

    public string SummaryText { get; init; } = "";

    public string SmallIconAndroid { get; init; } = "";

    public string LargeIconAndroid { get; init; } = "";

    /// <summary>The file that the desktop shows with a reminder of this group; empty for an unknown one.</summary>
    public static string FindIcon(string group) => ConfigurationService.Get<NotificationGroups>().GetValueOrDefault(group) is { LargeIconAndroid: var icon }
        ? Path.Combine(Application.Host.ContentFolder, "icons", icon + ".png")
        : "";
}

public sealed class NotificationGroupsConfigObserver : EntityObserver<NotificationGroups, NotificationGroup, string>;
