namespace Runa.Desktop;

/// <summary>The sound device. At most so many sounds are heard at once; a newer one then ends the oldest that does not loop.</summary>
internal sealed unsafe class SoundOutput : ISoundOutput, IDisposable
{
    private const int MostVoices = 32;
    private const int RefillMilliseconds = 80;

    /// <summary>So many refills make a second.</summary>
    private const int BetweenQuestions = 12;

    private static ReadOnlySpan<int> Limited => [OpenAl.OutputLimiter, 1, 0];

    private readonly nint device;
    private readonly nint context;
    private readonly Stack<SoundChannel> free = new();
    private readonly List<SoundVoice> heard = [];
    private readonly ManualResetEventSlim closing = new();
    private readonly Thread refiller;
    private bool isSilent;

    public SoundOutput(nint device, nint context)
    {
        this.device = device;
        this.context = context;
        OpenAl.UseContext(context);
        for (var i = 0; i < MostVoices; i++)
        {
            free.Push(new());
        }

        // A thread of its own: music goes on while a frame takes long.
        refiller = new(KeepFilled) { Name = "Sound", IsBackground = true };
        refiller.Start();
    }

    /// <summary>Held by whoever touches a channel.</summary>
    public Lock Gate { get; } = new();

    /// <summary>Null where there is no sound device.</summary>
    public static SoundOutput? Open()
    {
        return OpenAl.OpenDevice(0) is not 0 and var device ? new(device, CreateContext(device)) : null;
    }

    /// <summary>A context in which many loud sounds at once are turned down together, and never distorted.</summary>
    /// <param name="format">Pairs of what the device is asked for, beyond that.</param>
    public static nint CreateContext(nint device, params ReadOnlySpan<int> format)
    {
        int[] attributes = [.. format, .. Limited];
        fixed (int* first = attributes)
        {
            return OpenAl.CreateContext(device, first);
        }
    }

    public ISoundVoice CreateVoice(AudioClip clip, bool loop) => new SoundVoice(this, clip, loop);

    /// <summary>From now on nothing is heard any more.</summary>
    public void Silence()
    {
        lock (Gate)
        {
            isSilent = true;
            while (heard.Count > 0)
            {
                heard[^1].Leave();
            }
        }
    }

    public SoundChannel? TakeChannel(SoundVoice voice)
    {
        if (isSilent)
        {
            return null;
        }

        if (free.Count == 0)
        {
            heard.Find(static old => !old.Loops)?.Leave();
        }

        if (free.TryPop(out var channel))
        {
            heard.Add(voice);
        }

        return channel;
    }

    public void GiveBack(SoundChannel channel, SoundVoice voice)
    {
        heard.Remove(voice);
        free.Push(channel);
    }

    /// <summary>Brings each voice the next pieces of its clip.</summary>
    public void Refill()
    {
        lock (Gate)
        {
            // Backwards, since a voice that has ended leaves the list.
            for (var i = heard.Count - 1; i >= 0; i--)
            {
                heard[i].GoOn();
            }
        }
    }

    public void Dispose()
    {
        closing.Set();
        refiller.Join();
        while (heard.Count > 0)
        {
            heard[^1].Leave();
        }

        foreach (var channel in free)
        {
            channel.Dispose();
        }

        OpenAl.UseContext(0);
        OpenAl.DestroyContext(context);
        OpenAl.CloseDevice(device);
        closing.Dispose();
    }

    private void KeepFilled()
    {
        for (var i = 1; !closing.Wait(RefillMilliseconds); i++)
        {
            if (i % BetweenQuestions == 0 && !OpenAl.IsConnected(device))
            {
                OpenAl.Reopen(device, Limited);
            }

            Refill();
        }
    }
}
