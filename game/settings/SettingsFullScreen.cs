namespace Rackmoor;

/// <summary>Lets the game fill the whole screen. F11 does the same, also while the player looks at it.</summary>
public sealed class SettingsFullScreen : SceneComponent
{
    private KVSwitch Control => GetComponent<KVSwitch>()!;

    protected override void OnWake()
    {
        Control.IsOn = Application.Screen.IsFullScreen;
        Control.onValueChanged += isOn => Application.Screen.IsFullScreen = isOn;
    }

    protected override void OnUpdate() => Control.IsOn = Application.Screen.IsFullScreen;
}
