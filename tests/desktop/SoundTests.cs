/*
 * Renders the sound output into memory through an OpenAL loopback device and checks the samples
 * themselves. Each test creates voices from computed clips, then calls Listen, which alternates
 * between rendering and refilling, so time passes only as samples are drawn. A first short Listen
 * is often thrown away to let a start or a change take effect before measuring.
 */
using System.Runtime.InteropServices;

namespace Tests.Desktop;

/// <summary>Listens to what the sound device would play, as fast as it can be computed.</summary>
public sealed partial class SoundTests : IDisposable
{
    private const int Rate = 48000;
    /// <summary>
    /// The least peak that each wave in the loop test must reach.
    /// </summary>
    private const float FullVolume = 0.9f;

    private readonly nint device;
    private readonly SoundOutput output;

    public SoundTests()
    {
        device = OpenListener(0);
        output = new(device, SoundOutput.CreateContext(device, 0x1990, 0x1500, 0x1991, 0x1406, 0x1007, Rate)); // one channel of floats
    }

    public void Dispose() => output.Dispose();

    [Fact]
    public void ALoopHasNoGap()
    {
        // Whole waves fill the clip, so a perfect loop is one endless wave.
        output.CreateVoice(Wave(seconds: 0.31, hertz: 100), loop: true).Play();
        Listen(0.1);
        var heard = Listen(3);
        var steepest = heard.Zip(heard.Skip(1), (a, b) => MathF.Abs(b - a)).Max();
        // A sine of 100 Hz rises by at most 2π · 100 / 48000, about 0.013, per sample, so a jump
        // at the seam would exceed the limit. The lower bound rules out silence.
        Assert.InRange(steepest, 0.005f, 2 * MathF.PI * 100 / Rate * 1.05f);
        // A chunk is 480 samples, one whole wave, so even a gap of one wave would show as a
        // missing peak.
        Assert.All(heard.Chunk(Rate / 100), wave => Assert.InRange(wave.Max(), FullVolume, 1.01f));
    }

    /// <summary>The device plays on while the game brings nothing: on a busy machine, or while there was no device.</summary>
    [Fact]
    public void ALoopGoesOnAfterItsChannelRanDry()
    {
        output.CreateVoice(Constant(0.5f), loop: true).Play();
        // Without refills the queued sound runs out during these two seconds, and the voice has to
        // recover once they resume.
        Listen(2, refills: false);
        Listen(0.1);
        Assert.Equal(0.5, Listen(0.5).Average(), 0.02);
    }

    [Fact]
    public void AVoiceHasVolumePitchPlaceAndPause()
    {
        using var voice = output.CreateVoice(Wave(seconds: 2, hertz: 100), loop: false);
        voice.Volume = 0.5f;
        voice.Pitch = 2;
        voice.Seek(1);
        voice.Play();
        Listen(0.1);
        Assert.InRange(Listen(0.1).Max(), 0.45f, 0.55f);
        // At double pitch 100 Hz becomes 200 Hz, which gives 20 waves in a tenth of a second.
        Assert.Equal(20, Crossings(Listen(0.1)), 1.0);

        voice.Pause();
        Listen(0.1);
        Assert.Equal(0, Listen(0.1).Max());

        // 0.6 of the last second are over at double pitch: a fifth of a second is left to hear.
        voice.Play();
        Assert.InRange(Listen(0.1).Max(), 0.45f, 0.55f);
        Listen(0.2);
        Assert.Equal(0, Listen(0.1).Max());
    }

    [Fact]
    public void ManyVoicesSoundAtOnceAndNewOnesEndTheOldest()
    {
        var music = output.CreateVoice(Constant(0.01f), loop: true);
        music.Play();
        for (var i = 0; i < 100; i++)
        {
            output.CreateVoice(Constant(0.01f), loop: false).Play();
        }

        Listen(0.1);
        // Each voice adds 0.01, so 0.32 means that 32 of the 101 sound at once.
        Assert.Equal(0.32, Listen(0.1).Average(), 0.02);
        Listen(2);
        // The short clips last one second and are over by now. What is left is the looping music,
        // which must not have been ended for newer voices although it was the first.
        Assert.Equal(0.01, Listen(0.1).Average(), 0.002);
    }

    /// <summary>A break: clipping would cut the tops off the wave.</summary>
    [Fact]
    public void ManyLoudSoundsAreTurnedDownWithoutDistortion()
    {
        for (var i = 0; i < 15; i++)
        {
            output.CreateVoice(Wave(seconds: 2, hertz: 100), loop: false).Play();
        }

        Listen(0.5);
        var heard = Listen(0.5);
        Assert.InRange(heard.Max(), 0.5f, 1.001f);
        // A pure sine spends about a tenth of its time above 95% of its peak. Cut tops would stay
        // there far longer and break the upper limit of an eighth.
        Assert.InRange(heard.Count(sample => sample > 0.95f * heard.Max()), heard.Length / 20, heard.Length / 8);
    }

    private static AudioClip Wave(double seconds, double hertz) => Clip(seconds, i => (float)Math.Sin(2 * Math.PI * hertz * i / Rate));

    private static AudioClip Constant(float height) => Clip(1, _ => height);

    private static AudioClip Clip(double seconds, Func<int, float> sample) =>
        new(Rate, 1, [.. Enumerable.Range(0, (int)(seconds * Rate)).Select(i => (short)(sample(i) * short.MaxValue))]);

    /// <summary>
    /// Counts the rises from below zero to zero or above, one for each wave.
    /// </summary>
    private static int Crossings(float[] heard) => heard.Zip(heard.Skip(1), (a, b) => a < 0 && b >= 0 ? 1 : 0).Sum();

    private unsafe float[] Listen(double seconds, bool refills = true)
    {
        var heard = new float[(int)Math.Round(seconds * Rate)];
        fixed (float* samples = heard)
        {
            // Ten milliseconds are rendered at a time, so that refills keep pace with playing. The
            // last piece may be shorter and must not run past the array.
            for (var i = 0; i < heard.Length; i += Rate / 100)
            {
                Render(device, samples + i, Math.Min(Rate / 100, heard.Length - i));
                if (refills)
                {
                    output.Refill();
                }
            }
        }

        return heard;
    }

    [LibraryImport("openal", EntryPoint = "alcLoopbackOpenDeviceSOFT")]
    private static partial nint OpenListener(nint name);

    /// <summary>
    /// The count is in frames, which for one channel is also the number of floats written.
    /// </summary>
    [LibraryImport("openal", EntryPoint = "alcRenderSamplesSOFT")]
    private static unsafe partial void Render(nint device, float* samples, int count);
}
