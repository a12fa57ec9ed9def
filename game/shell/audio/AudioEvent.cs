namespace Rackmoor;

/// <summary>Names a sound, and plays it.</summary>
public class AudioEvent : DataAsset
{
    /// <summary>Files of content/sounds, without their ending. Each play takes any of them.</summary>
    public string[] clips = [];
    public float volume = 0.8f;

    /// <summary>By which share the pitch may differ from play to play.</summary>
    public float pitchSpread;

    public float VolumeModifier { get; set; }

    /// <param name="volumeModifier">May be above 1: the mixer limits what is too loud.</param>
    public void Trigger(float volumeModifier = 1)
    {
        VolumeModifier = volumeModifier;
        SoundEffects.Play(this);
    }
}
