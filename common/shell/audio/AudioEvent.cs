namespace Korvelin.Core;

/// <summary>Names a sound. Two events of one name are the same; what is heard stands in the <see cref="AudioManager"/>'s list.</summary>
public class AudioEvent : DataAsset
{
    public float VolumeModifier { get; set; } = 1;

    /// <param name="volumeModifier">May be above 1: the device limits what is too loud.</param>
    /// <param name="clip">The index of the one that is to be heard. Else any may be.</param>
    public void Trigger(float volumeModifier = 1, int? clip = null)
    {
        VolumeModifier = volumeModifier;
        AudioManager.Instance?.PlayEvent(this, clip);
    }

    public bool IsPlaying() => AudioManager.Instance?.IsPlaying([this]) ?? false;

    public void Stop() => Pause();

    public void Pause() => AudioManager.Instance?.Pause(this);

    public override bool Equals(object? obj) => obj is AudioEvent other && other.name == name;

    public override int GetHashCode() => name.GetHashCode();
}
