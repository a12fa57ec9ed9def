namespace Runa;

/// <summary>What a tween is told before it runs. The calls that return the tween itself stand in <see cref="TweenSetup"/>.</summary>
public abstract partial class Tween
{
    private Action? started;
    private Action? updated;
    private Action? stepped;
    private bool goesBackAndForth;
    private RunaObject? life;
    private bool endsWithActivity;

    /// <summary>What it changes: all tweens of a target can be ended together.</summary>
    public object? Target { get; internal set; }

    /// <summary>A name, or any object, by which it can be ended together with others.</summary>
    public object? Id { get; internal set; }

    /// <summary>Seconds before the first round.</summary>
    public float Delay
    {
        get;
        internal set
        {
            Finite.Require(value, nameof(Delay), this);
            RequireOwnTime();
            field = Math.Max(0, value);
        }
    }

    /// <summary>How often it runs; <see cref="Endless"/> for ever.</summary>
    public int Rounds { get; private set; } = 1;

    /// <summary>Runs at the same pace whatever the game's time scale is.</summary>
    public bool IgnoresTimeScale { get; internal set; }

    /// <summary>Runs once when the tween has come to its end, not when it is killed. Can be replaced at any time.</summary>
    public Action? Completed { get; set; }

    private bool HasOutlivedItsObject =>
        life is not null && (life.IsDestroyed || (endsWithActivity && !IsActiveInScene(life)));

    internal void Repeat(int rounds, bool backAndForth)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(rounds);
        RequireOwnTime();
        Rounds = rounds;
        goesBackAndForth = backAndForth;
    }

    internal void LinkTo(RunaObject owner, bool whileActive)
    {
        life = owner;
        endsWithActivity = whileActive;
    }

    internal void Listen(Action? start = null, Action? update = null, Action? step = null)
    {
        started += start;
        updated += update;
        stepped += step;
    }

    private static bool IsActiveInScene(RunaObject thing) => thing switch
    {
        SceneNode node => node.IsActiveInScene,
        SceneComponent component => component.IsActiveAndEnabled,
        _ => true,
    };

    private void RequireOwnTime()
    {
        if (state == State.Owned)
        {
            throw new InvalidOperationException($"The {this} is part of a sequence, which has counted on its time already.");
        }
    }
}
