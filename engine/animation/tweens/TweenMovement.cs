namespace Runa;

/// <summary>How a tween moves through its delay and its rounds.</summary>
public abstract partial class Tween
{
    // Frame times are rounded: without some tolerance that would cost a tween a whole frame.
    private const double Rounding = 1e-6;

    private double time;
    private int round;
    private int walks;
    private bool hasValues;
    private bool hasStarted;
    private bool isComplete;

    /// <summary>The delay and all rounds.</summary>
    internal double TotalTime => Rounds == Endless ? double.PositiveInfinity : Delay + ((double)Duration * Rounds);

    /// <summary>The moments of the whole run at which something begins or ends.</summary>
    internal IEnumerable<double> Stops =>
        Enumerable.Range(0, Rounds).SelectMany(i => StopsInRound.Select(stop => Delay + ((double)Duration * i) + stop)).Append(TotalTime);

    private protected virtual IEnumerable<double> StopsInRound => [0];

    /// <summary>Changes when something else moves or ends this tween: what was moving it then stops.</summary>
    private protected int Walk => walks;

    private bool IsOver => state == State.Killed || HasOutlivedItsObject;

    private bool IsReturning => goesBackAndForth && round % 2 == 1;

    /// <summary>The seconds of the present round that have passed.</summary>
    private double Within => Math.Clamp(time - Delay - ((double)Duration * round), 0, Duration);

    /// <summary>The second of the way that belongs to them: on the way back they count down.</summary>
    private double Place => IsReturning ? Duration - Within : Within;

    /// <summary>
    /// Moves to a moment of the whole run, the delay included. Forwards, what lies on the way happens on the way: every
    /// round ends, every callback runs, however far it goes.
    /// </summary>
    internal void MoveTo(double moment)
    {
        if (hasStarted && moment < time && moment + Rounding >= time)
        {
            // Not a way back: what has just ended would end once more.
            moment = time;
        }

        if (IsOver || (isComplete && moment >= time))
        {
            return;
        }

        if (moment < time)
        {
            MoveBackTo(moment);
            return;
        }

        if (moment + Rounding < Delay)
        {
            time = moment;
            return;
        }

        var walk = ++walks;
        Start(walk);
        while (walk == walks && !isComplete && moment + Rounding >= Delay + ((double)Duration * (round + 1)))
        {
            EndRound(walk);
        }

        if (walk == walks && !isComplete)
        {
            time = moment;
            Show(Place);
            Call(walk, updated);
        }
    }

    /// <summary>As if it had never begun; the values it started from come back, and will be its start again.</summary>
    internal void Reset()
    {
        if (IsOver)
        {
            return;
        }

        walks++;
        if (hasStarted)
        {
            ShowBeginning();
        }

        (time, round, hasStarted, isComplete) = (0, 0, false, false);
    }

    /// <summary>Reads the values that it starts from. Happens once: each later run starts from the same.</summary>
    private protected abstract void Begin();

    /// <param name="place">The second of the way, at most the <see cref="Duration"/>.</param>
    private protected abstract void Show(double place);

    private protected abstract void ShowBeginning();

    private void Start(int walk)
    {
        if (hasStarted)
        {
            return;
        }

        hasStarted = true;
        if (!hasValues)
        {
            hasValues = true;
            Begin();
        }

        Call(walk, started);
    }

    private void EndRound(int walk)
    {
        // A round without any length would repeat for ever.
        var isLast = round + 1 == Rounds || Duration <= 0;
        time = Delay + ((double)Duration * (round + 1));
        Show(IsReturning ? 0 : Duration);
        if (isLast)
        {
            Call(walk, updated);
        }

        Call(walk, stepped);
        if (walk != walks)
        {
            return;
        }

        if (isLast)
        {
            isComplete = true;
            End(State.Ended);
            Call(walk, Completed);
            return;
        }

        round++;
        if (!goesBackAndForth)
        {
            ShowBeginning();
        }
    }

    /// <summary>Backwards only the values change and updates are told: nothing starts, and nothing completes.</summary>
    private void MoveBackTo(double moment)
    {
        if (moment < Delay)
        {
            Reset();
            time = Math.Max(0, moment);
            return;
        }

        var walk = ++walks;
        isComplete = false;
        time = moment;
        round = Duration > 0 ? Math.Min((int)((moment - Delay) / Duration), round) : 0;
        Show(Place);
        Call(walk, updated);
    }

    /// <summary>
    /// Runs a callback, unless the tween was moved or ended meanwhile. One that fails is reported: what follows it must
    /// not wait for ever.
    /// </summary>
    private void Call(int walk, Action? callback)
    {
        if (walk != walks)
        {
            return;
        }

        try
        {
            callback?.Invoke();
        }
        catch (Exception e)
        {
            Application.Log.Exception(e, this);
        }
    }
}
