namespace Runa;

/// <summary>A recorded sound: interleaved samples from -1 to 1.</summary>
public sealed class AudioClip(int sampleRate, int channels, float[] samples) : RunaObject
{
    public int SampleRate { get; } = sampleRate;

    public int Channels { get; } = channels;

    public float[] Samples { get; } = samples;

    public double Length => (double)Samples.Length / Channels / SampleRate;
}
