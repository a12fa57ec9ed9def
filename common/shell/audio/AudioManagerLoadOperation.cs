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
        FollowSoundFX();
        if (Application.Host.Sound is not null)
        {
            BeginToSound().ReportErrors(this);
            Application.Content.Replaced += () => LoadEffects().ReportErrors(this);
        }

        yield break;
    }

    /// <summary>To decode sounds takes a moment: neither a frame nor the first screen waits for them.</summary>
    private static async Task BeginToSound()
    {
        await Task.Delay(FirstScreen, Application.Clock);
        await LoadEffects();
        Manager.AudioManagerSceneNode.Add(new SongPlayer());
    }

    private static Task LoadEffects() => Application.Workers.Run(Manager.SampleDictionary.LoadEffects);

    private static void FollowSoundFX() => Manager.SetSoundFXEnabled(Options.SoundFxEnabled);
}
