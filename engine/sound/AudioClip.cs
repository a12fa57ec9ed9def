namespace Runa;

/// <summary>A recorded sound: interleaved samples from -1 to 1.</summary>
public sealed class AudioClip(int sampleRate, int channels, float[] samples) : RunaObject
{
    public int SampleRate { get; } = sampleRate;

    public int Channels { get; } = channels;

    public float[] Samples { get; } = samples;

    /// <summary>A second of nothing.</summary>
    public static AudioClip CreateSilence() => new(8000, 1, new float[8000]);

    public double Length => (double)Samples.Length / Channels / SampleRate;
}
