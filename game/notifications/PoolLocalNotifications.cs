/*
 * Gathers reminders from three handlers and gives them to the base class, which may schedule them
 * only when the player has agreed and the setup is valid. Reminders that came are kept in
 * scheduledNotificationsData, from which a click is matched to its message and reports are queued
 * on return to the game. Initialize hooks up the events; the setup check waits for the map's entry
 * animations.
 */
using Korvelin.Configuration;
using Korvelin.Persistence;
using Korvelin.User;
using KVNotifications.LocalNotifications;

namespace Rackmoor;

/// <summary>Reminds a player who has said that he wants it.</summary>
[DebuggableClass("Local Notifications")]
public sealed partial class PoolLocalNotifications : LocalNotificationsManager
{
    private const string notificationPermissionsData = "hasNotificationPermissions";
    private const string Domain = "Korvelin_Rackmoor";

    public readonly LocalNotificationsLogicHandler[] handlers = [new LocalNotificationsRetentionHandler(), new LocalNotificationsRewardsHandler(), new LocalNotificationsTournamentsHandler()];

    /// <summary>
    /// Shared with the reports operation, which is given this same object in the constructor;
    /// replacing it in one place would part the two.
    /// </summary>
    private readonly ScheduledNotificationsData scheduledNotificationsData = new();
    private readonly SendNotificationAnalyticsOperation reports;

    public PoolLocalNotifications() => reports = new(scheduledNotificationsData, GameNotificationsImplementation.Queue);

    /// <summary>Null until the player has answered: he is asked once.</summary>
    public static bool? HasNotificationPermissions => PersistenceService.Get<bool?>(notificationPermissionsData, Domain);

    private static NotificationVariables Variables => NotificationVariables.Instance;

    /// <summary>
    /// Storing null brings back the state of a player who has not answered.
    /// </summary>
    public static void SetRequestedNotificationPermissions(bool? value) => PersistenceService.Set(notificationPermissionsData, value, Domain);

    public override void Initialize()
    {
        base.Initialize();
        DebugMenu.RegisterDebuggableObject(this);
        MapVariables.Instance.onEnterMapAnimationsEnd.OnTriggered += CheckSetup;
        // Paused says true on leaving and is turned round; Focused says true on return and fits as
        // it is.
        ApplicationEvents.Instance?.Paused += isPaused => Report(!isPaused);
        ApplicationEvents.Instance?.Focused += Report;
    }

    /// <summary>
    /// Without the definitions the schedule is empty, and the handlers are not asked.
    /// </summary>
    protected override IEnumerable<Notification> GetNotificationsSchedule() =>
        ConfigurationService.IsLoaded<NotificationDefinitions>() ? handlers.SelectMany(handler => handler.NotificationsToSchedule()).OfType<Notification>() : [];

    protected override string GetUserId() => UserService.User?.UserId ?? "";

    /// <summary>
    /// No answer yet counts as no, since null == true is false.
    /// </summary>
    protected override bool CanScheduleLocalNotifications() => HasNotificationPermissions == true && Variables.isSetupValid.Value;

    /// <summary>
    /// Each scheduling starts the record anew; OnCame fills it again.
    /// </summary>
    protected override void OnScheduling() => scheduledNotificationsData.Clear();

    protected override void OnCame(Notification notification)
    {
        base.OnCame(notification);
        scheduledNotificationsData.AddNotification(notification.NotificationId, notification.MessageId);
    }

    /// <summary>He may have clicked another one before: this one counts.</summary>
    protected override void OnLocalNotificationReceived(string payload)
    {
        // Becomes empty if the payload is no dictionary, lacks the key or holds something other
        // than a string there: {"notificationId":"a"} gives a, {} gives an empty text. It is set
        // first because the search below compares with it.
        Variables.launchNotificationId.Value = (Json.Deserialize(payload) as Dictionary<string, object?>)?.GetValueOrDefault("notificationId") as string ?? "";
        if (scheduledNotificationsData.ScheduledNotifications.FirstOrDefault(came => came.NotificationId == Variables.launchNotificationId.Value) is { } clicked)
        {
            Variables.launchMessageId.Value = clicked.MessageId;
        }
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        DebugMenu.UnregisterDebuggableObject(this);
    }

    private void Report(bool isBack)
    {
        if (isBack)
        {
            reports.QueueScheduledNotifications();
        }
    }

    /// <summary>Once: the start has had enough to do.</summary>
    private void CheckSetup()
    {
        // Let go before the waiting begins, so that a second trigger cannot start another check.
        MapVariables.Instance.onEnterMapAnimationsEnd.OnTriggered -= CheckSetup;
        Check().ReportErrors(this);

        async Task Check()
        {
            var isValid = await LocalNotificationsImplementation.IsSetupValid();
            // Leave is only called when the setup is valid.
            Variables.comeWhenClosed.Value = isValid && await LocalNotificationsImplementation.Leave();
            // Set last: it is what lets scheduling begin, and comeWhenClosed is then already
            // known.
            Variables.isSetupValid.Value = isValid;
        }
    }
}
