namespace Korvelin.Core;

/// <summary>What is heard when an event is triggered.</summary>
public sealed class AudioSample : DataAsset, IInspectorDictionaryEntry<AudioEvent>
{
    public required AudioEvent audioEvent;
    public AudioSourcePoolType poolType = AudioSourcePoolType.SoundEffect;

    /// <summary>Files of content/sounds, without their ending. Each play takes another one.</summary>
    public required string[] clips;

    public bool loop;

    /// <summary>A loop that doesn't fit together at its ends: one round fades into the next.</summary>
    public bool crossfade;

    public float volume = 0.8f;

    /// <summary>By which share the pitch may differ from play to play.</summary>
    public float pitchSpread;

    public AudioEvent Key => audioEvent;

    public int CurrentClipIndex { get; set; }

    /// <summary>In seconds of real time.</summary>
    public double LastPlayedTime { get; set; } = -1;

    /// <summary>Where the sample was when it was paused.</summary>
    public double PlayedTime { get; set; }

    public AudioClip CurrentClip => LoadClip(CurrentClipIndex);

    public AudioClip LoadClip(int index) => Application.Content.LoadClip(AddressOf(index));

    /// <summary>For songs: they are large, and only one is heard.</summary>
    public void ForgetClip(int index) => Application.Content.ForgetClip(AddressOf(index));

    /// <summary>Takes any clip but the present one.</summary>
    public void RandomizeClip()
    {
        if (clips.Length > 1)
        {
            var other = Application.Random.Next(clips.Length - 1);
            CurrentClipIndex = other >= CurrentClipIndex ? other + 1 : other;
        }
    }

    private string AddressOf(int index) => $"sounds/{clips[index]}.ogg";
}

public enum AudioSourcePoolType
{
    None,
    Music,
    SoundEffect,
}
