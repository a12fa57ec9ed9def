namespace Runa;

/// <summary>
/// Plays one clip at a time. Without a sound device the clip passes silently: what waits for its end still goes on.
/// </summary>
public sealed class AudioSource : SceneComponent
{
    private ISoundVoice? voice;
    private float volume = 1;
    private bool isStarted;
    private bool isInterrupted;
    private double startedAt;
    private double playedBefore;

    /// <summary>Another one ends the present play, and so does a change of <see cref="Loop"/>.</summary>
    public AudioClip? Clip
    {
        get;
        set => Change(ref field, value);
    }

    public bool Loop
    {
        get;
        set => Change(ref field, value);
    }

    public float Volume
    {
        get => volume;
        set
        {
            volume = value;
            if (voice is not null)
            {
                voice.Volume = value;
            }
        }
    }

    public float Pitch { get; set; } = 1;

    /// <summary>False while paused, and once a clip that does not loop has ended.</summary>
    public bool IsPlaying => isStarted && (Loop || Played < (Clip?.Length ?? 0));

    /// <summary>The second of the clip that plays; for a loop, of its present round.</summary>
    public double Position
    {
        get => Clip is null ? 0 : Loop ? Played % Clip.Length : Math.Min(Played, Clip.Length);
        set
        {
            playedBefore = value;
            startedAt = Application.Time.RealNow;
            voice?.Seek(value);
        }
    }

    /// <summary>The seconds of the clip that were played since it began; a loop's rounds add up.</summary>
    public double Played => playedBefore + (isStarted ? (Application.Time.RealNow - startedAt) * Pitch : 0);

    /// <summary>Goes on after a pause; else, and after the end, plays from the start.</summary>
    public void Play()
    {
        if (Clip is null || IsPlaying)
        {
            return;
        }

        if (!Loop && Played >= Clip.Length)
        {
            playedBefore = 0;
        }

        voice ??= Application.Host.Sound?.CreateVoice(Clip, Loop);
        if (voice is not null)
        {
            voice.Volume = Volume;
            voice.Pitch = Pitch;
            voice.Seek(playedBefore);
            voice.Play();
        }

        startedAt = Application.Time.RealNow;
        isStarted = true;
    }

    public void Pause()
    {
        playedBefore = Played;
        isStarted = false;
        voice?.Pause();
    }

    public void Stop()
    {
        playedBefore = 0;
        isStarted = false;
        isInterrupted = false;
        voice?.Dispose();
        voice = null;
    }

    /// <summary>A minimised game is silent, and goes on where it was.</summary>
    protected internal override void OnApplicationPause(bool paused)
    {
        if (paused && IsPlaying)
        {
            Pause();
            isInterrupted = true;
        }
        else if (!paused && isInterrupted)
        {
            isInterrupted = false;
            Play();
        }
    }

    protected internal override void OnDestroy() => Stop();

    private void Change<T>(ref T field, T value)
    {
        if (!Equals(field, value))
        {
            Stop();
            field = value;
        }
    }
}
