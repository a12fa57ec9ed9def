namespace Runa;

/// <summary>
/// The game's clock for dates, delays and time-outs. It moves only with the frames, so a test can let days pass at once.
/// </summary>
public sealed class GameClock : TimeProvider
{
    private readonly Lock timersLock = new();
    private readonly List<Timer> timers = [];
    private readonly TimeZoneInfo zone;
    private DateTimeOffset now;
    private long timestamp;
    private double partOfTick;
    private TimeSpan setForward;
    private (DateTimeOffset Date, TimeSpan Uptime)? last;

    public GameClock(DateTimeOffset start, TimeZoneInfo zone)
    {
        now = start.ToUniversalTime();
        this.zone = zone;
    }

    public override TimeZoneInfo LocalTimeZone => zone;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    /// <summary>How far the game's date is ahead of the machine's: developers can let days pass.</summary>
    public TimeSpan Shift { get; set; }

    /// <summary>A date that only time moves: nobody who sets the machine's clock, or puts it right.</summary>
    public DateTimeOffset SteadyNow => now + Shift - setForward;

    public override DateTimeOffset GetUtcNow() => now + Shift;

    public override long GetTimestamp() => Interlocked.Read(ref timestamp);

    /// <summary>
    /// Follows the machine's date: the game counts its own time, but a computer may sleep, and its owner may set the clock.
    /// Delays that run, and the shift, are not touched.
    /// </summary>
    /// <param name="machine">Its date.</param>
    /// <param name="uptime">How long it has run, its sleep included. Without it all that the date jumps counts as sleep.</param>
    public void KeepDate(DateTimeOffset machine, TimeSpan? uptime = null)
    {
        if (last is { } before && uptime is { } after && machine - before.Date - (after - before.Uptime) is var set && set.Duration() > TimeSpan.FromSeconds(1))
        {
            setForward += set;
        }

        last = uptime is { } time ? (machine, time) : null;
        if ((machine - now).Duration() > TimeSpan.FromSeconds(1))
        {
            now = machine.ToUniversalTime();
        }
    }

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new Timer(this, callback, state);
        timer.Change(dueTime, period);
        return timer;
    }

    /// <summary>Moves the clock and fires the timers that fall due, in their order.</summary>
    internal void Advance(double seconds)
    {
        // What a tick can't hold goes to the next frame: six sixtieths are a tenth.
        partOfTick += seconds * TimeSpan.TicksPerSecond;
        var span = new TimeSpan((long)Math.Round(partOfTick));
        partOfTick -= span.Ticks;
        now += span;
        var target = GetTimestamp() + span.Ticks;
        while (TakeDue(target) is { } due)
        {
            due();
        }

        Interlocked.Exchange(ref timestamp, target);
    }

    private Action? TakeDue(long target)
    {
        lock (timersLock)
        {
            Timer? next = null;
            foreach (var timer in timers)
            {
                if (timer.Due <= target && (next is null || timer.Due < next.Due))
                {
                    next = timer;
                }
            }

            if (next is null)
            {
                return null;
            }

            Interlocked.Exchange(ref timestamp, Math.Max(timestamp, next.Due));
            if (next.Period > 0)
            {
                next.Due += next.Period;
            }
            else
            {
                timers.Remove(next);
            }

            return next.Fire;
        }
    }

    private sealed class Timer(GameClock clock, TimerCallback callback, object? state) : ITimer
    {
        public long Due { get; set; }

        public long Period { get; private set; }

        public void Fire() => callback(state);

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            lock (clock.timersLock)
            {
                clock.timers.Remove(this);
                if (dueTime != Timeout.InfiniteTimeSpan)
                {
                    Due = clock.GetTimestamp() + dueTime.Ticks;
                    Period = Math.Max(0, period.Ticks);
                    clock.timers.Add(this);
                }
            }

            return true;
        }

        public void Dispose()
        {
            lock (clock.timersLock)
            {
                clock.timers.Remove(this);
            }
        }

        public ValueTask DisposeAsync()
        {
            Dispose();
            return ValueTask.CompletedTask;
        }
    }
}
