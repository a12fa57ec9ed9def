/*
 * Adds two debug actions: one lists what the handlers would schedule at this moment, the other
 * opens the state that asks for permission. The list is made afresh from the handlers and
 * schedules nothing.
 */
using System.Globalization;
using System.Text;

namespace Rackmoor;

/// <summary>Tells developers of what the player would be reminded, and lets them ask him again.</summary>
public sealed partial class PoolLocalNotifications
{
    [DebuggableAction("Print current possible notifications")]
    private void DebugLocalNotifications()
    {
        var text = new StringBuilder("The following notifications would be set if the app was closed now: \n\n");
        foreach (var handler in handlers)
        {
            text.Append(CultureInfo.InvariantCulture, $"{handler.GetType().Name.ToUpperInvariant()}\n");
            // Filtered before it is numbered, so the numbers run without gaps, from 0 for each
            // handler.
            foreach (var (i, notification) in handler.NotificationsToSchedule().OfType<KVNotifications.LocalNotifications.Notification>().Index())
            {
                // In UTC: a delay of 3600 seconds printed at 10:00 gives 11:00.
                var due = Application.Clock.GetUtcNow().AddSeconds(notification.SecondsDelay);
                text.Append(CultureInfo.InvariantCulture, $"{i} - {notification.Text}\nTrigger in {notification.SecondsDelay} seconds\nAt: {due:g}\n\n******\n");
            }
        }

        DebugMenu.Instance?.Log($"{text}");
    }

    [DebuggableAction("Request notifications permission")]
    private void RequestNotificationPermission() => StateIdentifier.FtueNotificationsState.Enter();
}
