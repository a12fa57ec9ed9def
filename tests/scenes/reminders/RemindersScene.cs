/*
 * Follows the player's answer about reminders from the question to the settings: he says yes,
 * finds the switch on, and turns it off. The kept permission is checked after both clicks, so the
 * scene shows that the popup and the switch work on the same value.
 */
namespace Rackmoor.Scenes;

/// <summary>The question whether the player wants to be reminded, and the switch that he finds later.</summary>
public sealed class RemindersScene : TestScene
{
    private static StateIdentifier Question => StateIdentifier.FtueNotificationsState;

    private static StateIdentifier Settings => StateIdentifier.SettingsState;

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        LoadGame();
        Do("ask", () =>
        {
            NotificationVariables.Instance.isSetupValid.Value = true;
            NotificationVariables.Instance.comeWhenClosed.Value = true;
            StateIdentifier.SagaMapState.Enter();
            Question.Enter();
        });
        // Whether it is open is asked first, because Find needs the popup's node and would fail
        // without it.
        Until("the question is there", () => Popup.IsOpen(Question) && Find("ftue_notifications_button") is { IsOperable: true });
        Do("say yes", () => Player.Click(Find("ftue_notifications_button")!.Node));
        Until("it is gone", () => !Question.IsOpen());
        Check("the answer is kept", () => PoolLocalNotifications.HasNotificationPermissions == true);
        Do("open the settings", Settings.Enter);
        // Nobody has touched the switch yet: it must be on because of the yes given before.
        Until("the switch is on", () => Popup.IsOpen(Settings) && Switch is { IsOn: true, IsOperable: true });
        Do("switch it off", () => Player.Click(Switch!.Node));
        Check("he isn't reminded any more", () => PoolLocalNotifications.HasNotificationPermissions == false);
    }

    /// <summary>
    /// Found by way of SettingsReminders, so that no other switch of the settings is taken for it.
    /// Null if that component isn't there.
    /// </summary>
    private static KVSwitch? Switch => Settings.StateSceneNode!.GetComponentInChildren<SettingsReminders>()?.GetComponent<KVSwitch>();

    /// <summary>
    /// Goes by the node's name, so the order of the buttons doesn't matter.
    /// </summary>
    private static Button? Find(string name) => Question.StateSceneNode!.GetComponentsInChildren<Button>().Find(button => button.Node.name == name);
}
