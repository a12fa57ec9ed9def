namespace Korvelin.Core;

/// <summary>Plays one sample at a time.</summary>
public sealed class AudioSourceWrapper(AudioManager audioManager, AudioSource audioSource)
{
    public AudioSample? AudioSample { get; private set; }

    /// <summary>When it was last started, in seconds of real time.</summary>
    public double PlayTime { get; private set; }

    public bool IsPlaying => audioSource.IsPlaying;

    public bool IsLoop => AudioSample is { loop: true };

    public AudioEvent? SampleKey => AudioSample?.Key;

    /// <summary>The loudness of the whole pool.</summary>
    public float Volume
    {
        get;
        set
        {
            field = value;
            UpdateVolume();
        }
    }
    = 1;

    /// <summary>The loudness of this play.</summary>
    public float VolumeModifier
    {
        get;
        set
        {
            field = value;
            UpdateVolume();
        }
    }
    = 1;

    public void Play(AudioSample sample, int? forceIndex, float volumeModifier)
    {
        if (forceIndex is { } index)
        {
            sample.CurrentClipIndex = index;
        }
        else
        {
            sample.RandomizeClip();
        }

        audioSource.Stop();
        Take(sample);
        VolumeModifier = volumeModifier;
        audioSource.Pitch = 1 + Application.Random.Range(-sample.pitchSpread, sample.pitchSpread);
        PlayTime = Application.Time.RealNow;
        Start();
    }

    public void Pause()
    {
        AudioSample?.PlayedTime = audioSource.Position;
        audioSource.Pause();
        audioManager.Remove(this);
    }

    /// <summary>Holds no clip any more: songs are large.</summary>
    public void Release()
    {
        audioManager.Remove(this);
        audioSource.Clip = null;
        AudioSample = null;
    }

    /// <summary>Goes on where the sample was paused. One that plays is left alone.</summary>
    public void Resume(AudioSample sample)
    {
        if (AudioSample != sample)
        {
            audioSource.Stop();
            Take(sample);
            VolumeModifier = 1;
            audioSource.Position = sample.PlayedTime;
            PlayTime = Application.Time.RealNow;
        }

        Start();
    }

    /// <summary>Looks after a loop. One that fits together at its ends goes on by itself.</summary>
    public void PollLoop()
    {
        if (!IsLoop)
        {
            audioManager.Remove(this);
        }
        else if (AudioSample is { crossfade: true } && audioSource.Played > audioSource.Clip!.Length)
        {
            audioManager.Crossfade(this);
        }
    }

    private void Take(AudioSample sample)
    {
        AudioSample = sample;
        audioSource.Clip = sample.CurrentClip;
        audioSource.Loop = sample.loop;
        UpdateVolume();
    }

    private void Start()
    {
        audioSource.Play();
        if (IsLoop)
        {
            audioManager.Add(this);
        }
    }

    private void UpdateVolume() => audioSource.Volume = Volume * VolumeModifier * (AudioSample?.volume ?? 1);
}
