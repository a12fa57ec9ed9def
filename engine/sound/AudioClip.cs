namespace Runa;

/// <summary>A recorded sound: interleaved samples, as a CD has them.</summary>
public sealed class AudioClip(int sampleRate, int channels, short[] samples) : RunaObject
{
    public int SampleRate { get; } = sampleRate;

    public int Channels { get; } = channels;

    public short[] Samples { get; } = samples;

    /// <summary>A second of nothing.</summary>
    public static AudioClip CreateSilence() => new(8000, 1, new short[8000]);

    public double Length => (double)Samples.Length / Channels / SampleRate;
}
