using KVNotifications.LocalNotifications;

namespace Rackmoor;

/// <summary>Says of what the player could be reminded if he left the game now.</summary>
public abstract class LocalNotificationsLogicHandler
{
    /// <summary>Null for those that the tables don't know.</summary>
    public abstract IEnumerable<Notification?> NotificationsToSchedule();
}
