namespace Rackmoor;

/// <summary>Reports which reminders have come. There is nobody yet who could read it: it ends here.</summary>
public static class GameNotificationsImplementation
{
    public static void Queue(string notificationId)
    {
    }
}

/// <summary>Reports whether players want to be reminded. It ends here, too.</summary>
public static class NotificationsEnabledImplementation
{
    /// <param name="step">"question" or "answer".</param>
    /// <param name="action">What he has answered.</param>
    public static void QueueWithParameters(string step, string? action = null)
    {
    }
}
