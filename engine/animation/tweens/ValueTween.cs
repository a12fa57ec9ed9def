namespace Runa;

/// <summary>Takes one value from where it is to another.</summary>
public sealed class Tween<T> : Tween where T : struct
{
    private readonly Func<T> get;
    private readonly Action<T> set;
    private readonly ValueKind<T> kind;
    private readonly T goal;
    private Ease ease = Ease.Default;
    private Func<T, T, float, T> course;
    private T? from;
    private bool isRelative;
    private bool hasBegun;
    private T start;
    private T end;

    internal Tween(ValueKind<T> kind, Func<T> get, Action<T> set, T goal, float duration)
    {
        Finite.Require(kind.ToVector(goal), "The goal", this);
        Finite.Require(duration, nameof(Duration), this);
        (this.kind, this.get, this.set, this.goal, Duration) = (kind, get, set, goal, Math.Max(0, duration));
        course = kind.Mix;
        Application.Tweens.Add(this);
    }

    public override float Duration { get; }

    /// <summary>The value it goes to.</summary>
    public T EndValue => hasBegun ? end : EndFrom(from ?? get());

    public Tween<T> WithEase(Ease newEase)
    {
        ease = newEase;
        return this;
    }

    /// <summary>Eases along a curve, from time 0 to its last key.</summary>
    public Tween<T> WithEase(AnimationCurve curve) => WithEase(new Ease(curve));

    /// <summary>Starts from this value, which is set at once, instead of from the one that it finds.</summary>
    public Tween<T> From(T value)
    {
        Finite.Require(kind.ToVector(value), "The start", this);
        from = value;
        set(value);
        return this;
    }

    /// <summary>The goal is a way to go from the start, not a place.</summary>
    public Tween<T> Relative()
    {
        isRelative = true;
        return this;
    }

    /// <summary>Goes another way than straight: gets start, end and the eased share of the way.</summary>
    internal Tween<T> Along(Func<T, T, float, T> way)
    {
        course = way;
        return this;
    }

    private protected override void Begin()
    {
        start = from ?? get();
        end = EndFrom(start);
        hasBegun = true;
    }

    private protected override void Show(double moment) =>
        Set(ease.Evaluate(Duration > 0 ? (float)(moment / Duration) : 1));

    private protected override void ShowBeginning() => set(start);

    private void Set(float share)
    {
        var value = course(start, end, share);
        Finite.Require(kind.ToVector(value), "The value", this);
        set(value);
    }

    private T EndFrom(T value) => isRelative ? kind.FromVector(kind.ToVector(value) + kind.ToVector(goal)) : goal;
}
