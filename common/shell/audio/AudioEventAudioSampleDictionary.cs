namespace Korvelin.Core;

/// <summary>All samples of the game, in an order by which code finds their events.</summary>
public sealed class AudioEventAudioSampleDictionary : InspectorDictionary<AudioEventAudioSampleDictionary, AudioEvent, AudioSample>
{
    /// <summary>Decodes all effects, so that no play has to. May run on any thread.</summary>
    public void LoadEffects()
    {
        foreach (var sample in entries.OfType<AudioSample>().Where(sample => sample.poolType == AudioSourcePoolType.SoundEffect))
        {
            for (var i = 0; i < sample.clips.Length; i++)
            {
                sample.LoadClip(i);
            }
        }
    }
}
