/*
 * Holds the settings of each group as a row found by its Key, which has to be given. Settings left
 * out are empty, zero or false, and the observer below names the same table, row and key types.
 */
using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>The notifications that the system shows as one.</summary>
[TableSchema("notificationGroups")]
public sealed class NotificationGroups() : Table<string, NotificationGroup>(row => row.Key);

public sealed class NotificationGroup
{
    public required string Key { get; init; }

    public int Priority { get; init; }

    public bool IsStackable { get; init; }

    public string SummaryText { get; init; } = "";

    public string SmallIconAndroid { get; init; } = "";

    public string LargeIconAndroid { get; init; } = "";
}

public sealed class NotificationGroupsConfigObserver : EntityObserver<NotificationGroups, NotificationGroup, string>;
