using System.Collections;

namespace Rackmoor;

/// <summary>Brings up the sound, starts the music, and lets both follow the player's options.</summary>
public sealed class AudioManagerLoadOperation : LoadOperation
{
    /// <summary>So long all cores are busy with the first screen.</summary>
    private static readonly TimeSpan FirstScreen = TimeSpan.FromSeconds(1);

    private static AudioManager Manager => AudioManager.Instance!;

    private static OptionsData Options => PlayerDataService.Instance.PlayerData.Options;

    protected override IEnumerator LoadInternalEnumerator()
    {
        Manager.Initialize();
        Manager.AudioManagerSceneNode.Add(new QuietInBackground());
        Options.OnSoundFXChangedEvent += FollowSoundFX;
        Options.OnMusicChangedEvent += FollowMusic;
        FollowSoundFX();
        StartMusic().ReportErrors(this);
        Application.Content.Replaced += () => StartMusic().ReportErrors(this);
        yield break;
    }

    /// <summary>
    /// Long files take a moment to decode: neither a frame nor the first screen waits for them, and without a sound device
    /// nobody does.
    /// </summary>
    private static async Task StartMusic()
    {
        if (Application.Host.Sound is not null)
        {
            await Task.Delay(FirstScreen, Application.Clock);
            await Application.Workers.Run(Manager.SampleDictionary.LoadClips);
            FollowMusic();
        }
    }

    private static void FollowSoundFX() => Manager.SetSoundFXEnabled(Options.SoundFxEnabled);

    /// <summary>The music goes with the switch: a loop that went on would never end.</summary>
    private static void FollowMusic()
    {
        Manager.SetMusicEnabled(Options.MusicEnabled);
        if (Options.MusicEnabled)
        {
            Manager.Resume(AudioEvents.Music);
        }
        else
        {
            Manager.PauseAll(AudioSourcePoolType.Music);
        }
    }
}
