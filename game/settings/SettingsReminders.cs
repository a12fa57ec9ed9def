namespace Rackmoor;

/// <summary>Switches reminders on and off. Whoever has used it isn't asked any more.</summary>
public sealed class SettingsReminders : SceneComponent
{
    protected override void OnWake()
    {
        var control = GetComponent<KVSwitch>()!;
        control.IsOn = PoolLocalNotifications.HasNotificationPermissions == true;
        control.onValueChanged += isOn => PoolLocalNotifications.SetRequestedNotificationPermissions(isOn);
    }
}
