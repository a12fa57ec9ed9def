namespace Korvelin.Core;

/// <summary>The sources that play music, or effects. There are never more: a new sound takes the place of an old one.</summary>
public sealed class AudioSourcePool(AudioSourcePoolType type)
{
    public int tally = 2;

    private readonly Dictionary<object, float> volumes = [];
    private AudioSourceWrapper[] audioSources = [];

    public AudioSourcePoolType Type => type;

    /// <param name="who">Several may turn it down, each for a reason of his own.</param>
    /// <param name="volume">1 lets it be.</param>
    public void SetVolume(object who, float volume)
    {
        volumes[who] = volume;
        if (volume == 1)
        {
            volumes.Remove(who);
        }

        var together = volumes.Values.Aggregate(1f, static (product, share) => product * share);
        Array.ForEach(audioSources, source => source.Volume = together);
    }

    public void Initialize(AudioManager audioManager)
    {
        audioSources = [.. Enumerable.Range(0, tally).Select(_ => new AudioSourceWrapper(audioManager, audioManager.AudioManagerSceneNode.AddComponent<AudioSource>()))];
        audioManager.Add(this);
    }

    /// <summary>An idle source; else the one that has played longest, and any loop only when there is nothing else.</summary>
    public AudioSourceWrapper GetFreeSource() =>
        Array.Find(audioSources, source => !source.IsPlaying)
        ?? audioSources.Where(source => !source.IsLoop).MinBy(source => source.PlayTime)
        ?? GetRandomSource();

    public AudioSourceWrapper GetRandomSource() => audioSources[Application.Random.Next(audioSources.Length)];

    public AudioSourceWrapper Play(AudioSample sample, int? forceIndex, float volumeModifier)
    {
        var source = GetFreeSource();
        source.Play(sample, forceIndex, volumeModifier);
        return source;
    }

    public bool IsPlaying(AudioEvent identifier) => SourcesOf(identifier).Any(source => source.IsPlaying);

    public void Pause(AudioEvent identifier)
    {
        foreach (var source in SourcesOf(identifier))
        {
            source.Pause();
        }
    }

    /// <summary>Its sources forget what they have played.</summary>
    public void Release(AudioEvent identifier)
    {
        foreach (var source in SourcesOf(identifier))
        {
            source.Release();
        }
    }

    public void PauseAll() => Array.ForEach(audioSources, source => source.Pause());

    /// <summary>Of two rounds of a loop the later one goes on: the other has faded out.</summary>
    public void Resume(AudioSample sample) => (SourcesOf(sample.Key).MaxBy(source => source.PlayTime) ?? GetFreeSource()).Resume(sample);

    private IEnumerable<AudioSourceWrapper> SourcesOf(AudioEvent identifier) => audioSources.Where(source => identifier.Equals(source.SampleKey));
}
