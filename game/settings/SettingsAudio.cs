/*
 * Shows the two sound options as switches and passes each change straight on to the options. The
 * switches are filled before the setters are attached, so filling them writes nothing back.
 */
namespace Rackmoor;

/// <summary>The switches for music and sounds.</summary>
public sealed class SettingsAudio : SceneComponent
{
    public required KVSwitch soundFXEnabledSwitch;
    public required KVSwitch musicEnabledSwitch;

    protected override void OnWake()
    {
        var options = PlayerDataService.Instance.PlayerData.Options;
        soundFXEnabledSwitch.IsOn = options.SoundFxEnabled;
        musicEnabledSwitch.IsOn = options.MusicEnabled;
        soundFXEnabledSwitch.onValueChanged += options.SetSoundFXEnabled;
        musicEnabledSwitch.onValueChanged += options.SetMusicEnabled;
    }
}
