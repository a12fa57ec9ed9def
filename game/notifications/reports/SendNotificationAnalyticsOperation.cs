namespace Rackmoor;

/// <summary>Reports which reminders have come.</summary>
/// <param name="scheduledNotificationsData">Holds them.</param>
/// <param name="queue">Gets their names.</param>
public sealed class SendNotificationAnalyticsOperation(ScheduledNotificationsData scheduledNotificationsData, Action<string> queue)
{
    /// <summary>Each once, however often it is asked.</summary>
    public void QueueScheduledNotifications()
    {
        foreach (var notification in scheduledNotificationsData.ScheduledNotifications.Where(notification => !notification.IsReported))
        {
            notification.IsReported = true;
            queue(notification.MessageId);
        }
    }
}
