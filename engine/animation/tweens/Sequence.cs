namespace Runa;

/// <summary>
/// Tweens, pauses and calls on one time line. However long a frame takes, they happen in their order and at their time:
/// a jump to the end gives the same result as many small steps.
/// </summary>
public sealed class Sequence : Tween
{
    private const double BeforeAll = -1;

    private readonly List<Part> parts = [];
    private double[] stops = [];
    private double shown = BeforeAll;
    private float length;
    private float latestStart;

    public Sequence() => Application.Tweens.Add(this);

    public override float Duration => length;

    /// <summary>Adds a tween after everything so far.</summary>
    public Sequence Append(Tween tween) => Insert(length, tween);

    /// <summary>Calls the action after everything so far.</summary>
    public Sequence Append(Action action) => Append(new Moment().Then(action));

    /// <summary>Adds a tween that starts together with the one added last.</summary>
    public Sequence Join(Tween tween) => Insert(latestStart, tween);

    /// <summary>Adds a tween that starts at this second, whatever else runs then.</summary>
    public Sequence Insert(float seconds, Tween tween)
    {
        Finite.Require(seconds, "The start of a part", this);
        RequireNotBegun();
        tween.GiveToSequence();
        latestStart = Math.Max(0, seconds);
        var part = new Part(latestStart, (float)(latestStart + tween.TotalTime), tween);
        var next = parts.FindIndex(other => other.Start > part.Start);
        parts.Insert(next < 0 ? parts.Count : next, part);
        length = Math.Max(length, part.End);
        return this;
    }

    public Sequence Insert(float seconds, Action action) => Insert(seconds, new Moment().Then(action));

    /// <summary>Puts a tween before everything so far.</summary>
    public Sequence Prepend(Tween tween)
    {
        Shift((float)tween.TotalTime);
        return Insert(0, tween);
    }

    /// <summary>Adds a pause after everything so far.</summary>
    public Sequence Wait(float seconds)
    {
        Finite.Require(seconds, "A pause", this);
        RequireNotBegun();
        latestStart = length;
        length += Math.Max(0, seconds);
        return this;
    }

    private protected override IEnumerable<double> StopsInRound =>
        parts.SelectMany(part => part.Tween.Stops.Select(stop => part.Start + stop));

    private protected override void Begin() => stops = [.. StopsInRound.Append(length).Distinct().Order()];

    private protected override void Show(double moment)
    {
        var walk = Walk;
        while (shown != moment && walk == Walk)
        {
            if (shown < moment)
            {
                Forwards(moment, walk);
            }
            else
            {
                Backwards(moment, walk);
            }
        }
    }

    private protected override void ShowBeginning()
    {
        shown = BeforeAll;
        for (var i = parts.Count - 1; i >= 0; i--)
        {
            parts[i].Tween.Reset();
        }
    }

    private void Forwards(double moment, int walk)
    {
        // Whatever begins or ends on the way is visited at its own time.
        foreach (var stop in stops)
        {
            if (stop > shown)
            {
                moment = Math.Min(moment, stop);
                break;
            }
        }

        shown = moment;
        for (var i = 0; i < parts.Count && walk == Walk; i++)
        {
            var (start, end, tween) = parts[i];
            if (start <= moment)
            {
                tween.MoveTo(moment < end ? moment - start : tween.TotalTime);
            }
        }
    }

    private void Backwards(double moment, int walk)
    {
        shown = moment;
        for (var i = parts.Count - 1; i >= 0 && walk == Walk; i--)
        {
            parts[i].Tween.MoveTo(moment - parts[i].Start);
        }
    }

    private void Shift(float seconds)
    {
        RequireNotBegun();
        for (var i = 0; i < parts.Count; i++)
        {
            parts[i] = new(parts[i].Start + seconds, parts[i].End + seconds, parts[i].Tween);
        }

        length += seconds;
        latestStart += seconds;
    }

    private void RequireNotBegun()
    {
        if (stops.Length > 0)
        {
            throw new InvalidOperationException($"The {this} has begun: nothing can be added any more.");
        }
    }

    private readonly record struct Part(float Start, float End, Tween Tween);

    /// <summary>Changes nothing and takes no time: its callback is all.</summary>
    private sealed class Moment : Tween
    {
        public override float Duration => 0;

        private protected override void Begin()
        {
        }

        private protected override void Show(double moment)
        {
        }

        private protected override void ShowBeginning()
        {
        }
    }
}
