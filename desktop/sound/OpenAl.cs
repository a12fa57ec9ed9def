/*
 * Binds OpenAL's C functions so that the sound classes can play through them. A device is opened
 * first, then a context is created on it and made current, since the calls on sources and buffers
 * work on the current context. After that, sound travels in buffers: filled with samples, queued
 * on a source, played, and unqueued once processed to be filled again. IsConnected and Reopen wrap
 * raw calls to find out that a device was lost and to replace it.
 */
using System.Runtime.InteropServices;

namespace Runa.Desktop;

/// <summary>
/// OpenAL's own property numbers: the first three are set as floats, the others read as integers.
/// </summary>
internal enum SourceValue
{
    Pitch = 0x1003,
    Gain = 0x100A,
    MaximumGain = 0x100E,
    State = 0x1010,
    QueuedBuffers = 0x1015,
    /// <summary>
    /// Counts among the queued ones too, until unqueued; when both counts are equal, nothing is
    /// left to play.
    /// </summary>
    ProcessedBuffers = 0x1016,
}

/// <summary>The calls to the sound library, which comes with MonoGame.</summary>
internal static unsafe partial class OpenAl
{
    public const int Playing = 0x1012;
    public const int Mono = 0x1101;
    public const int Stereo = 0x1103;
    public const int OutputLimiter = 0x199A;

    private const int Connected = 0x313;
    private const string Library = "openal";

    /// <summary>False once a headset was unplugged, or the sound server has ended.</summary>
    public static bool IsConnected(nint device)
    {
        // Starts as connected, so a library that does not know the question and writes no answer
        // is not taken for a lost device.
        var isConnected = 1;
        Get(device, Connected, 1, &isConnected);
        return isConnected != 0;
    }

    /// <summary>Goes on with the device that the system has now. All sources keep what they play.</summary>
    /// <returns>False while there is none, or where the library can't do it.</returns>
    public static bool Reopen(nint device, ReadOnlySpan<int> attributes)
    {
        fixed (int* first = attributes)
        {
            // An extension, so it is looked up at run time: a fixed import would throw where it is
            // missing. The 0 passed as the name means the default device.
            var reopen = (delegate* unmanaged<nint, nint, int*, byte>)FindFunction(device, "alcReopenDeviceSOFT");
            return reopen is not null && reopen(device, 0, first) != 0;
        }
    }

    [LibraryImport(Library, EntryPoint = "alcOpenDevice")]
    public static partial nint OpenDevice(nint name);

    [LibraryImport(Library, EntryPoint = "alcCloseDevice")]
    public static partial byte CloseDevice(nint device);

    /// <summary>
    /// The attributes are pairs of key and value, ended by a single 0.
    /// </summary>
    [LibraryImport(Library, EntryPoint = "alcCreateContext")]
    public static partial nint CreateContext(nint device, int* attributes);

    /// <summary>
    /// Passing 0 detaches the current context, which must happen before it is destroyed.
    /// </summary>
    [LibraryImport(Library, EntryPoint = "alcMakeContextCurrent")]
    public static partial byte UseContext(nint context);

    [LibraryImport(Library, EntryPoint = "alcDestroyContext")]
    public static partial void DestroyContext(nint context);

    [LibraryImport(Library, EntryPoint = "alGenSources")]
    public static partial void CreateSources(int count, uint* sources);

    [LibraryImport(Library, EntryPoint = "alDeleteSources")]
    public static partial void DeleteSources(int count, uint* sources);

    [LibraryImport(Library, EntryPoint = "alGenBuffers")]
    public static partial void CreateBuffers(int count, uint* buffers);

    [LibraryImport(Library, EntryPoint = "alDeleteBuffers")]
    public static partial void DeleteBuffers(int count, uint* buffers);

    /// <summary>
    /// Copies the samples, so the caller may reuse its array at once. The size is in bytes: a
    /// quarter second of stereo at 44100 Hz is 22050 samples, thus 44100.
    /// </summary>
    [LibraryImport(Library, EntryPoint = "alBufferData")]
    public static partial void Fill(uint buffer, int format, short* samples, int bytes, int sampleRate);

    [LibraryImport(Library, EntryPoint = "alSourceQueueBuffers")]
    public static partial void Queue(uint source, int count, uint* buffers);

    /// <summary>
    /// Only processed buffers can be taken back; stopping a source makes all of its queued ones
    /// count as such.
    /// </summary>
    [LibraryImport(Library, EntryPoint = "alSourceUnqueueBuffers")]
    public static partial void Unqueue(uint source, int count, uint* buffers);

    [LibraryImport(Library, EntryPoint = "alSourcef")]
    public static partial void Set(uint source, SourceValue what, float value);

    [LibraryImport(Library, EntryPoint = "alGetSourcei")]
    public static partial void Get(uint source, SourceValue what, out int value);

    [LibraryImport(Library, EntryPoint = "alSourcePlay")]
    public static partial void Play(uint source);

    [LibraryImport(Library, EntryPoint = "alSourcePause")]
    public static partial void Pause(uint source);

    [LibraryImport(Library, EntryPoint = "alSourceStop")]
    public static partial void Stop(uint source);

    [LibraryImport(Library, EntryPoint = "alcGetIntegerv")]
    private static partial void Get(nint device, int what, int count, int* values);

    [LibraryImport(Library, EntryPoint = "alcGetProcAddress", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint FindFunction(nint device, string name);
}
