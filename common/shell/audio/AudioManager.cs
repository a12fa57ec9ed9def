namespace Korvelin.Core;

/// <summary>Plays all sounds of the game. It knows what is heard for each event, and lets only so many sound at once.</summary>
public sealed partial class AudioManager : SingletonDataAsset<AudioManager>
{
    public bool soundFXEnabled = true;
    public bool musicEnabled = true;
    public AudioSourcePool musicSources = new(AudioSourcePoolType.Music);
    public AudioSourcePool soundEffectSources = new(AudioSourcePoolType.SoundEffect);
    public AudioEventAudioSampleDictionary sampleDictionary = new();

    private readonly Dictionary<AudioSourcePoolType, AudioSourcePool> audioSourcePools = [];

    public AudioEventAudioSampleDictionary SampleDictionary => sampleDictionary;

    /// <summary>Holds all sources.</summary>
    public SceneNode AudioManagerSceneNode
    {
        get
        {
            if (!field.Exists())
            {
                field = SceneNode.Create("Audio Manager");
                field.KeepAcrossLoads();
            }

            return field;
        }
    }

    /// <summary>Gives music and sounds their sources. Until then the game is silent.</summary>
    public void Initialize()
    {
        foreach (var sample in sampleDictionary.Entries.OfType<AudioSample>())
        {
            sample.CurrentClipIndex = Application.Random.Next(sample.clips.Length);
        }

        musicSources.Initialize(this);
        soundEffectSources.Initialize(this);
        ResumableSurrogate.StartResumable(HandleLoopables());
    }

    public void PlayEvent(AudioEvent audioEvent, int? forceIndex = null) => Play(audioEvent, forceIndex, audioEvent.VolumeModifier);

    /// <summary>Null when nothing starts: the sound is unknown or off, or has started in this same frame.</summary>
    public AudioSourceWrapper? Play(AudioEvent? identifier, int? forceIndex = null, float volumeModifier = 1)
    {
        if (identifier is null)
        {
            return null;
        }

        if (!sampleDictionary.ContainsKey(identifier))
        {
            Application.Log.Error($"Cannot find {identifier} on the Sample Directory", sampleDictionary);
            return null;
        }

        var sample = sampleDictionary[identifier]!;
        if (IsMuted(sample) || sample.LastPlayedTime == Application.Time.RealNow || !audioSourcePools.TryGetValue(sample.poolType, out var pool))
        {
            return null;
        }

        sample.LastPlayedTime = Application.Time.RealNow;
        return pool.Play(sample, forceIndex, volumeModifier);
    }

    public AudioSourceWrapper? PlayUnique(AudioEvent? identifier, int? forceIndex = null, float volumeModifier = 1) =>
        identifier is null || IsPlaying([identifier]) ? null : Play(identifier, forceIndex, volumeModifier);

    public bool IsPlaying(AudioEvent[] identifiers) => identifiers.Any(identifier => PoolOf(identifier)?.IsPlaying(identifier) ?? false);

    public void Pause(AudioEvent identifier) => PoolOf(identifier)?.Pause(identifier);

    public void PauseAll(AudioSourcePoolType poolType) => audioSourcePools.GetValueOrDefault(poolType)?.PauseAll();

    /// <summary>Goes on where the sound was paused.</summary>
    public void Resume(AudioEvent identifier)
    {
        if (PoolOf(identifier) is { } pool && !IsMuted(sampleDictionary[identifier]))
        {
            pool.Resume(sampleDictionary[identifier]!);
        }
    }

    /// <summary>Has another clip play at the next resume, from its start.</summary>
    public void ChangeClip(AudioEvent identifier, int index)
    {
        if (sampleDictionary[identifier] is { } sample)
        {
            PoolOf(identifier)?.Release(identifier);
            (sample.CurrentClipIndex, sample.PlayedTime) = (index, 0);
        }
    }

    /// <inheritdoc cref="AudioSourcePool.SetVolume"/>
    public void SetVolume(AudioSourcePoolType poolType, object who, float volume) => audioSourcePools.GetValueOrDefault(poolType)?.SetVolume(who, volume);

    /// <summary>Holds for music that begins from now on; what plays already goes on.</summary>
    public void SetMusicEnabled(bool isEnabled) => musicEnabled = isEnabled;

    public void SetSoundFXEnabled(bool isEnabled) => soundFXEnabled = isEnabled;

    public bool IsMuted(AudioSample? sample) => sample is null || sample.poolType switch
    {
        AudioSourcePoolType.Music => !musicEnabled,
        AudioSourcePoolType.SoundEffect => !soundFXEnabled,
        _ => false,
    };

    public void Add(AudioSourcePool pool) => audioSourcePools.Add(pool.Type, pool);

    protected override void OnWake()
    {
        base.OnWake();
        Load(sampleDictionary);
    }

    private AudioSourcePool? PoolOf(AudioEvent identifier) =>
        sampleDictionary[identifier] is { } sample ? audioSourcePools.GetValueOrDefault(sample.poolType) : null;
}
