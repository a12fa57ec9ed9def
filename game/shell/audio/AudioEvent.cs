namespace Rackmoor;

/// <summary>Names a sound. Nothing plays it yet.</summary>
public class AudioEvent : DataAsset
{
    public float VolumeModifier { get; set; }

    public void Trigger(float volumeModifier = 1) => VolumeModifier = volumeModifier;
}
