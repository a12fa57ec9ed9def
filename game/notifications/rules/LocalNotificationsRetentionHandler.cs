using KVNotifications.LocalNotifications;

namespace Rackmoor;

/// <summary>Asks a player back who has stayed away for days.</summary>
public sealed class LocalNotificationsRetentionHandler : LocalNotificationsLogicHandler
{
    public readonly NotificationsConfigEntityObserver[] retentionNotifications =
        [.. new[] { 2, 4, 7, 14 }.Select(days => new NotificationsConfigEntityObserver { entityKey = $"retention{days}" })];

    public override IEnumerable<Notification?> NotificationsToSchedule() => retentionNotifications.Select(config => config.NotificationFromConfig());
}
