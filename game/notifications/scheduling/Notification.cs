namespace KVNotifications.LocalNotifications;

/// <summary>A reminder that may come while the player doesn't see the game.</summary>
public sealed class Notification
{
    public int NotificationId { get; init; }

    /// <summary>Names it in reports.</summary>
    public string MessageId { get; init; } = "";

    /// <summary>From now on.</summary>
    public int SecondsDelay { get; set; }

    public string AndroidTitle { get; init; } = "";

    /// <summary>Without one it never comes.</summary>
    public string Text { get; init; } = "";

    public string IconFile { get; init; } = "";

    /// <summary>Below 0 it comes quietly.</summary>
    public int AndroidPriority { get; init; }

    /// <summary>It never comes at night.</summary>
    public bool ApplySafeTimespan { get; init; }

    public Dictionary<string, object?> UserData { get; } = [];

    /// <summary>Comes back with the player's click.</summary>
    public string Payload
    {
        get
        {
            var data = new Dictionary<string, object?>(UserData);
            data.TryAdd("notificationId", $"{NotificationId}");
            return Json.Serialize(data);
        }
    }
}
