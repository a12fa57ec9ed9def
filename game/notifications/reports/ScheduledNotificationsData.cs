namespace Rackmoor;

/// <summary>The reminders that have come since the game was minimised last.</summary>
public sealed class ScheduledNotificationsData
{
    private readonly List<ScheduledNotificationData> scheduledNotifications = [];

    public IReadOnlyList<ScheduledNotificationData> ScheduledNotifications => scheduledNotifications;

    public void AddNotification(int notificationId, string messageId) => scheduledNotifications.Add(new($"{notificationId}", messageId));

    public void Clear() => scheduledNotifications.Clear();

    public sealed record ScheduledNotificationData(string NotificationId, string MessageId)
    {
        public bool IsReported { get; set; }
    }
}
