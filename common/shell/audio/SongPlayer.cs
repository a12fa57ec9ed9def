namespace Rackmoor;

/// <summary>
/// Plays the song of the scene, while the player wants music. Decoded, a song takes many times the memory of all effects: only
/// the one that is heard stays.
/// </summary>
public sealed class SongPlayer : SceneComponent
{
    private const float FadeTime = 0.6f;

    private static readonly PerGame<Song> chosen = new(() => Song.Map);

    private Song? heard;
    private Song? decoded;
    private float volume = 1;
    private bool isDecoding;

    private static AudioManager Manager => AudioManager.Instance!;

    private static AudioSample Songs => Manager.SampleDictionary[AudioEvents.Music]!;

    private static OptionsData Options => PlayerDataService.Instance.PlayerData.Options;

    /// <summary>One that plays already goes on.</summary>
    public static void Choose(Song song) => chosen.Value = song;

    protected override void OnWake()
    {
        Options.OnMusicChangedEvent += FollowSwitch;
        AtEnd(() => Options.OnMusicChangedEvent -= FollowSwitch);
        FollowSwitch();
    }

    /// <summary>The old song fades out while the new one is decoded.</summary>
    protected override void OnUpdate()
    {
        if (!Options.MusicEnabled)
        {
            return;
        }

        if (decoded != chosen.Value && !isDecoding)
        {
            Decode(chosen.Value).ReportErrors(this);
        }

        var isRight = heard == chosen.Value;
        if (isRight ? volume < 1 : volume > 0 && heard is not null)
        {
            volume = Math.Clamp(volume + (isRight ? 1 : -1) * Application.Time.UnscaledDeltaTime / FadeTime, 0, 1);
            Manager.SetVolume(AudioSourcePoolType.Music, this, volume);
        }
        else if (!isRight && decoded == chosen.Value)
        {
            Change(chosen.Value);
        }
    }

    private async Task Decode(Song song)
    {
        isDecoding = true;
        try
        {
            await Application.Workers.Run(() => Songs.LoadClip((int)song));
            if (decoded is { } skipped && skipped != heard && skipped != song)
            {
                // The player has left its scene before it could begin.
                Songs.ForgetClip((int)skipped);
            }

            decoded = song;
        }
        finally
        {
            isDecoding = false;
        }
    }

    private void Change(Song song)
    {
        Manager.ChangeClip(AudioEvents.Music, (int)song);
        Manager.Resume(AudioEvents.Music);
        if (heard is { } old)
        {
            Songs.ForgetClip((int)old);
        }

        heard = song;
    }

    /// <summary>The music goes with the switch: a loop that went on would never end.</summary>
    private void FollowSwitch()
    {
        Manager.SetMusicEnabled(Options.MusicEnabled);
        if (!Options.MusicEnabled)
        {
            Manager.PauseAll(AudioSourcePoolType.Music);
        }
        else if (heard is not null)
        {
            Manager.Resume(AudioEvents.Music);
        }
    }
}
