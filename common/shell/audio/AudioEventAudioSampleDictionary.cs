namespace Korvelin.Core;

/// <summary>All samples of the game, in an order by which code finds their events.</summary>
public sealed class AudioEventAudioSampleDictionary : InspectorDictionary<AudioEventAudioSampleDictionary, AudioEvent, AudioSample>
{
    /// <summary>Decodes all clips, so that no play has to. May run on any thread.</summary>
    public void LoadClips()
    {
        foreach (var clip in entries.SelectMany(sample => sample?.clips ?? []).Distinct())
        {
            AudioSample.LoadClip(clip);
        }
    }
}
