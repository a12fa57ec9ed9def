namespace Runa.Desktop;

/// <summary>Reads a clip piece by piece; at its end a loop goes on from the start within the same piece.</summary>
internal sealed class ClipReader(AudioClip clip, bool loops)
{
    private int next;

    public AudioClip Clip => clip;

    public bool IsAtEnd => next >= clip.Samples.Length;

    public void Seek(double seconds)
    {
        var frames = clip.Samples.Length / clip.Channels;
        var frame = (long)Math.Max(0, seconds * clip.SampleRate);
        next = (int)(loops && frames > 0 ? frame % frames : Math.Min(frame, frames)) * clip.Channels;
    }

    /// <returns>How many samples it got; fewer than asked only at the end of a clip that does not loop.</returns>
    public int Read(Span<short> piece)
    {
        var filled = 0;
        while (filled < piece.Length && !IsAtEnd)
        {
            var part = clip.Samples.AsSpan(next, Math.Min(piece.Length - filled, clip.Samples.Length - next));
            part.CopyTo(piece[filled..]);
            filled += part.Length;
            next += part.Length;
            if (loops && IsAtEnd)
            {
                next = 0;
            }
        }

        return filled;
    }
}
