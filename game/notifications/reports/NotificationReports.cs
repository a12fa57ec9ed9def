using Korvelin.VandrelEvents;

namespace Rackmoor;

/// <summary>Reports which reminders have come.</summary>
public static class GameNotificationsImplementation
{
    public static void Queue(string notificationId) => new GameNotifications(notificationId).Queue();
}

/// <summary>Reports whether players want to be reminded.</summary>
public static class NotificationsEnabledImplementation
{
    /// <param name="step">"question" or "answer".</param>
    /// <param name="action">What he has answered.</param>
    public static void QueueWithParameters(string step, string? action = null) => new NotificationsEnabled(action, step).Queue();
}
