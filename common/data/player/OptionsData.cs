using static Korvelin.Rackmoor.PlayerDataService;

namespace Korvelin.Rackmoor;

/// <summary>What the player has set in the settings.</summary>
public sealed class OptionsData : IRecord
{
    public event Action? OnMusicChangedEvent;

    public event Action? OnSoundFXChangedEvent;

    public event Action? OnLanguageChangedEvent;

    public event Action? OnPowerBarPositionUpdatedEvent;

    public event Action? OnCueSensitivityChangedEvent;

    public event Action? OnNewControlSetByUserEvent;

    public bool SoundFxEnabled { get; private set; } = true;

    public bool MusicEnabled { get; private set; } = true;

    /// <summary>Null until one is chosen: then the system's counts.</summary>
    public string? Language { get; private set; }

    /// <summary>A tap on the table aims there.</summary>
    public bool TapToAim { get; private set; } = true;

    /// <summary>0 left, 1 right.</summary>
    public int PowerBarLocation { get; private set; }

    /// <summary>0 horizontal, 1 vertical.</summary>
    public int PowerBarOrientation { get; private set; } = 1;

    /// <summary>0 slow, 1 normal, 2 fast.</summary>
    public int CueSensitivity { get; private set; } = 1;

    /// <summary>The player wants the new controls.</summary>
    public bool NewControlSetByUser { get; private set; }

    /// <summary>The player has chosen between the controls; until then the game does.</summary>
    public bool ControlTypeSetByUser { get; private set; }

    /// <summary>Which controls the game chose.</summary>
    public string? PLayerControlsGroupName { get; private set; }

    public void NameFields(RecordFields fields)
    {
        SoundFxEnabled = fields.Value("soundFxEnabled", SoundFxEnabled);
        MusicEnabled = fields.Value("musicEnabled", MusicEnabled);
        Language = fields.Optional("language", Language);
        TapToAim = fields.Value("tapToAim", TapToAim);
        PowerBarLocation = fields.Value("powerBarLocation", PowerBarLocation);
        PowerBarOrientation = fields.Value("powerBarOrientation", PowerBarOrientation);
        CueSensitivity = fields.Value("cueSensitivity", CueSensitivity);
        NewControlSetByUser = fields.Value("newControlSetByUser", NewControlSetByUser);
        ControlTypeSetByUser = fields.Value("controlTypeSetByUser", ControlTypeSetByUser);
        PLayerControlsGroupName = fields.Optional("playerControlsGroupName", PLayerControlsGroupName);
    }

    public void SetMusicEnabled(bool value)
    {
        MusicEnabled = Changed(value);
        OnMusicChangedEvent?.Invoke();
    }

    public void SetSoundFXEnabled(bool value)
    {
        SoundFxEnabled = Changed(value);
        OnSoundFXChangedEvent?.Invoke();
    }

    public void SetLanguage(string? value)
    {
        Language = Changed(value);
        OnLanguageChangedEvent?.Invoke();
    }

    public void SetTapToAimEnabled(bool value) => TapToAim = Changed(value);

    public void SetPowerBarLocation(int value)
    {
        PowerBarLocation = Changed(value);
        OnPowerBarPositionUpdatedEvent?.Invoke();
    }

    public void SetPowerBarOrientation(int value)
    {
        PowerBarOrientation = Changed(value);
        OnPowerBarPositionUpdatedEvent?.Invoke();
    }

    public void SetCueSensitivity(int value)
    {
        CueSensitivity = Changed(value);
        OnCueSensitivityChangedEvent?.Invoke();
    }

    public void SetNewControlsSetByUser(bool value)
    {
        NewControlSetByUser = Changed(value);
        OnNewControlSetByUserEvent?.Invoke();
    }

    public void SetControlsTypeSetByUser(bool value) => ControlTypeSetByUser = Changed(value);

    public void SetPlayerControlsGroupName(string? value) => PLayerControlsGroupName = Changed(value);

    /// <summary>Lets sound and texts follow options that were read anew.</summary>
    public void NotifyOptionsChanged()
    {
        OnMusicChangedEvent?.Invoke();
        OnSoundFXChangedEvent?.Invoke();
        OnLanguageChangedEvent?.Invoke();
    }
}
