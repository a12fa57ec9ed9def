namespace Runa.Desktop;

/// <summary>One playing of a clip. It holds a channel only while there is something to hear.</summary>
internal sealed class SoundVoice(SoundOutput output, AudioClip clip, bool loops) : ISoundVoice
{
    private readonly ClipReader reader = new(clip, loops);
    private SoundChannel? channel;
    private bool isPaused;
    private float volume = 1;
    private float pitch = 1;

    public bool Loops => loops;

    public float Volume
    {
        set
        {
            lock (output.Gate)
            {
                volume = value;
                channel?.SetVolume(value);
            }
        }
    }

    public float Pitch
    {
        set
        {
            lock (output.Gate)
            {
                pitch = value;
                channel?.SetPitch(value);
            }
        }
    }

    public void Play()
    {
        lock (output.Gate)
        {
            isPaused = false;
            if (channel is null && !reader.IsAtEnd)
            {
                channel = output.TakeChannel(this);
                channel?.SetVolume(volume);
                channel?.SetPitch(pitch);
            }

            channel?.Fill(reader);
            channel?.Play();
        }
    }

    public void Pause()
    {
        lock (output.Gate)
        {
            isPaused = true;
            channel?.Pause();
        }
    }

    public void Seek(double seconds)
    {
        lock (output.Gate)
        {
            reader.Seek(seconds);
            channel?.Clear();
            GoOn();
        }
    }

    public void Dispose()
    {
        lock (output.Gate)
        {
            Leave();
        }
    }

    /// <summary>Called several times a second, within the output's gate.</summary>
    public void GoOn()
    {
        if (channel is null || isPaused)
        {
            return;
        }

        // While a channel stands still, what comes to its queue counts as heard.
        if (!channel.Fill(reader) && channel.IsEmpty)
        {
            Leave();
        }
        else if (!channel.IsPlaying)
        {
            // New, or the device was away, or the machine too busy to bring the next piece in time.
            channel.Play();
        }
    }

    /// <summary>Gives the channel back: the clip has ended, or a newer sound needs it.</summary>
    public void Leave()
    {
        if (channel is not null)
        {
            channel.Clear();
            output.GiveBack(channel, this);
            channel = null;
        }
    }
}
