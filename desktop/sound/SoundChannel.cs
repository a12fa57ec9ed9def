namespace Runa.Desktop;

/// <summary>One of the device's sources: plays what is queued, piece after piece, without a gap.</summary>
internal sealed unsafe class SoundChannel : IDisposable
{
    private const int Pieces = 4;
    private const int PiecesPerSecond = 4;

    private readonly uint source;
    private readonly Stack<uint> free = new();
    private short[] piece = [];

    public SoundChannel()
    {
        uint created;
        OpenAl.CreateSources(1, &created);
        source = created;

        // An event may ask for more than the recorded loudness; the device limits the sum.
        OpenAl.Set(source, SourceValue.MaximumGain, 4f);
        var buffers = stackalloc uint[Pieces];
        OpenAl.CreateBuffers(Pieces, buffers);
        for (var i = 0; i < Pieces; i++)
        {
            free.Push(buffers[i]);
        }
    }

    /// <summary>False once all that was queued has been heard, or while it is paused.</summary>
    public bool IsPlaying => Get(SourceValue.State) == OpenAl.Playing;

    /// <summary>Nothing is left to be heard.</summary>
    public bool IsEmpty => Get(SourceValue.QueuedBuffers) == Get(SourceValue.ProcessedBuffers);

    public void SetVolume(float value) => OpenAl.Set(source, SourceValue.Gain, Math.Max(0, value));

    public void SetPitch(float value) => OpenAl.Set(source, SourceValue.Pitch, Math.Max(0.01f, value));

    public void Play() => OpenAl.Play(source);

    public void Pause() => OpenAl.Pause(source);

    /// <summary>Queues as much of the sound as there is room for, about a second.</summary>
    /// <returns>Something has come to the queue.</returns>
    public bool Fill(ClipReader reader)
    {
        var hasMore = false;
        TakeBack(Get(SourceValue.ProcessedBuffers));
        var clip = reader.Clip;
        var length = clip.SampleRate / PiecesPerSecond * clip.Channels;
        if (piece.Length < length)
        {
            piece = new short[length];
        }

        while (free.Count > 0 && reader.Read(piece.AsSpan(0, length)) is > 0 and var count)
        {
            var buffer = free.Pop();
            fixed (short* samples = piece)
            {
                OpenAl.Fill(buffer, clip.Channels == 1 ? OpenAl.Mono : OpenAl.Stereo, samples, count * sizeof(short), clip.SampleRate);
            }

            OpenAl.Queue(source, 1, &buffer);
            hasMore = true;
        }

        return hasMore;
    }

    /// <summary>Falls silent and forgets what is queued.</summary>
    public void Clear()
    {
        OpenAl.Stop(source);
        TakeBack(Get(SourceValue.QueuedBuffers));
    }

    public void Dispose()
    {
        Clear();
        var gone = source;
        OpenAl.DeleteSources(1, &gone);
        while (free.TryPop(out var buffer))
        {
            OpenAl.DeleteBuffers(1, &buffer);
        }
    }

    private void TakeBack(int count)
    {
        for (; count > 0; count--)
        {
            uint buffer;
            OpenAl.Unqueue(source, 1, &buffer);
            free.Push(buffer);
        }
    }

    private int Get(SourceValue what)
    {
        OpenAl.Get(source, what, out int value);
        return value;
    }
}
