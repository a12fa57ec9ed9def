/*
 * Plays sounds through a fixed ring of twelve sources: Play takes the one at the head of the
 * queue, puts it back at the end and loads it with the new clip.
 */
namespace Rackmoor;

/// <summary>Plays short sounds, several at once. When there are too many, a new one ends the oldest.</summary>
internal static class SoundEffects
{
    private const int MostAtOnce = 12;

    private static readonly PerGame<Queue<AudioSource>> sources = new(CreateSources);

    public static void Play(AudioEvent sound)
    {
        // Leaves before a source is taken; Pick would also fail on an empty array.
        if (sound.clips.Length == 0)
        {
            return;
        }

        // The head was used longest ago, so a thirteenth sound takes over the source of the first.
        var source = sources.Value.Dequeue();
        sources.Value.Enqueue(source);
        source.Stop();
        source.Clip = Application.Content.LoadClip($"sounds/{Pick(sound.clips)}.ogg");
        source.Volume = sound.volume * sound.VolumeModifier;
        // A spread of 0.1 gives a pitch between 0.9 and 1.1, a spread of 0 the clip's own.
        source.Pitch = 1 + Application.Random.Range(-sound.pitchSpread, sound.pitchSpread);
        source.Play();
    }

    private static string Pick(string[] clips) => clips[Application.Random.Next(clips.Length)];

    private static Queue<AudioSource> CreateSources()
    {
        var node = SceneNode.Create("Sound effects");
        // The queue holds on to these sources across scenes, so their node must outlast a change
        // of scene.
        node.KeepAcrossLoads();
        return new(Enumerable.Range(0, MostAtOnce).Select(_ => node.AddComponent<AudioSource>()));
    }
}
