namespace Runa;

/// <summary>The times of the running frame, in seconds.</summary>
public sealed class GameTime
{
    private float timeScale = 1;

    /// <summary>Game time that passed since the last frame: scaled, and capped so that a long pause is not caught up.</summary>
    public float DeltaTime { get; private set; }

    /// <summary>As <see cref="DeltaTime"/>, whatever the time scale is.</summary>
    public float UnscaledDeltaTime { get; private set; }

    /// <summary>Game time since the start.</summary>
    public double Now { get; private set; }

    public double UnscaledNow { get; private set; }

    /// <summary>Real time since the start.</summary>
    public double RealNow { get; private set; }

    public long FrameCount { get; private set; }

    /// <summary>1 is the usual pace, 0 stands still.</summary>
    public float TimeScale
    {
        get => timeScale;
        set
        {
            Finite.Require(value, nameof(TimeScale), "the game");
            timeScale = Math.Max(0, value);
        }
    }

    public float FixedDeltaTime
    {
        get;

        // A frame would never get through steps of no length.
        set => field = value > 0 ? value : throw new ArgumentOutOfRangeException(nameof(value), $"A fixed step can't take {value} s.");
    } = 0.02f;

    /// <summary>The longest step that one frame may take.</summary>
    public float MaximumDeltaTime { get; set; } = 1 / 12f;

    internal double FixedDebt { get; set; }

    /// <summary>Time in which no frame ran.</summary>
    internal void Pass(double seconds) => RealNow += seconds;

    internal void Advance(double seconds)
    {
        FrameCount++;
        Pass(seconds);
        UnscaledDeltaTime = (float)Math.Min(seconds, MaximumDeltaTime);
        UnscaledNow += UnscaledDeltaTime;
        DeltaTime = UnscaledDeltaTime * timeScale;
        Now += DeltaTime;
        FixedDebt += DeltaTime;
    }
}
