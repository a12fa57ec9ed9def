/*
 * Holds the settings of each reminder as a row that is found by its Key. The key has to be given
 * when a row is made; any other setting left out is an empty text, zero or false, and none can be
 * changed after initialisation.
 */
using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>What the game reminds a player of while it is closed.</summary>
[TableSchema("notificationDefinitions")]
public sealed class NotificationDefinitions() : Table<string, NotificationDefinition>(row => row.Key);

public sealed class NotificationDefinition
{
    public required string Key { get; init; }

    public int NotificationId { get; init; }

    public string MessageId { get; init; } = "";

    /// <summary>The key of a text, like the title and the summary.</summary>
    public string Text { get; init; } = "";

    public int SecondsDelay { get; init; }

    public bool ApplySafeTimespan { get; init; }

    public string SoundFileName { get; init; } = "";

    public string ChannelId { get; init; } = "";

    public string GroupName { get; init; } = "";

    public string AndroidTitle { get; init; } = "";

    public string AndroidSummary { get; init; } = "";

    public int AndroidPriority { get; init; }

    public bool AndroidIsStackable { get; init; }

    public string IOSCategory { get; init; } = "";

    public string IOSThreadIdentifier { get; init; } = "";

    public int IOSRepeatInterval { get; init; }
}

/// <summary>
/// Ties the observer to this table, its row and its key type; the three have to match the table's
/// own base.
/// </summary>
public sealed class NotificationsConfigEntityObserver : EntityObserver<NotificationDefinitions, NotificationDefinition, string>;
