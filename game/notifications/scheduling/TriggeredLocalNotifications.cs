using System.Globalization;

namespace KVNotifications.LocalNotifications;

/// <summary>Which reminders have come, and for whom. This computer keeps it.</summary>
public sealed class TriggeredLocalNotifications
{
    public const string ppKey_userId = "ppk_lnp_uid";
    public const string ppkey_notifications = "ppk_lnp_n";
    public const string ppkey_scheduleTimeStamp = "ppk_lnp_sts";

    private const int Largest = 100;

    private readonly List<Notification> notifications = Read(Application.Preferences.GetText(ppkey_notifications));

    public string TriggererUserId { get; private set; } = Application.Preferences.GetText(ppKey_userId);

    /// <summary>The newest, oldest first. Of those from before this start only name and delay are known.</summary>
    public IReadOnlyList<Notification> Notifications => notifications;

    /// <summary>When reminders were scheduled last, by the player's own clock.</summary>
    public DateTime ScheduleDate { get; private set; } = ReadDate(Application.Preferences.GetText(ppkey_scheduleTimeStamp));

    private static DateTime Now => Application.Clock.GetLocalNow().DateTime;

    /// <summary>Another player begins a record of his own.</summary>
    public void OnSchedulingBeginForUser(string userId)
    {
        if (userId.Length > 0 && userId != TriggererUserId)
        {
            Clear();
        }

        (TriggererUserId, ScheduleDate) = (userId, Now);
        Save();
    }

    public void Add(Notification notification)
    {
        notifications.Add(notification);
        notifications.RemoveRange(0, Math.Max(0, notifications.Count - Largest));
        Save();
    }

    /// <summary>Whoever has read it calls this.</summary>
    public void Clear()
    {
        TriggererUserId = "";
        notifications.Clear();
        Application.Preferences.Delete(ppKey_userId);
        Application.Preferences.Delete(ppkey_notifications);
    }

    private void Save()
    {
        Application.Preferences.Set(ppKey_userId, TriggererUserId);
        Application.Preferences.Set(ppkey_notifications, Json.Serialize(notifications.Select(one => new Dictionary<string, object?> { ["secondsDelay"] = one.SecondsDelay, ["messageId"] = one.MessageId }).ToArray()));
        Application.Preferences.Set(ppkey_scheduleTimeStamp, Math.Round(UnixTimeHelper.ToUnixTimestamp(DateTime.SpecifyKind(ScheduleDate, DateTimeKind.Utc))).ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>What can't be read is left out.</summary>
    private static List<Notification> Read(string text)
    {
        try
        {
            return [.. (Json.Deserialize(text) as List<object?> ?? []).Select(Read).OfType<Notification>()];
        }
        catch (FormatException)
        {
            return [];
        }
    }

    private static Notification? Read(object? stored) =>
        stored is Dictionary<string, object?> fields && fields.TryGetValue("secondsDelay", out var delay) && delay is int or long && fields.TryGetValue("messageId", out var name)
            ? new() { SecondsDelay = unchecked((int)Convert.ToInt64(delay)), MessageId = name as string ?? "" }
            : null;

    private static DateTime ReadDate(string text) =>
        long.TryParse(text, CultureInfo.InvariantCulture, out var seconds) ? UnixTimeHelper.ToDateTime(seconds, DateTimeKind.Unspecified) : Now;
}
