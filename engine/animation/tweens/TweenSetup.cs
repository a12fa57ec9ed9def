namespace Runa;

/// <summary>
/// Tells a tween how to run, in one sentence:
/// <c>panel.Transform.ScaleTo(1, 0.3f).WithEase(Ease.OutBack).Then(Close)</c>.
/// </summary>
public static class TweenSetup
{
    /// <summary>Waits so many seconds before the first round.</summary>
    public static T WithDelay<T>(this T tween, float seconds) where T : Tween
    {
        tween.Delay = seconds;
        return tween;
    }

    /// <summary>Runs again and again from the start, so many times or without end.</summary>
    public static T Looping<T>(this T tween, int rounds = Tween.Endless) where T : Tween
    {
        tween.Repeat(rounds, backAndForth: false);
        return tween;
    }

    /// <summary>Runs there, back, there, ...: each way is a round.</summary>
    public static T BackAndForth<T>(this T tween, int rounds = Tween.Endless) where T : Tween
    {
        tween.Repeat(rounds, backAndForth: true);
        return tween;
    }

    /// <summary>Runs, and waits for its delay, at the same pace whatever the game's time scale is.</summary>
    public static T IgnoringTimeScale<T>(this T tween) where T : Tween
    {
        tween.IgnoresTimeScale = true;
        return tween;
    }

    public static T WithTarget<T>(this T tween, object target) where T : Tween
    {
        tween.Target = target;
        return tween;
    }

    public static T WithId<T>(this T tween, object id) where T : Tween
    {
        tween.Id = id;
        return tween;
    }

    /// <summary>Ends, without completing, when this object or component is destroyed; or already when it is switched off.</summary>
    public static T LinkedTo<T>(this T tween, RunaObject owner, bool whileActive = false) where T : Tween
    {
        tween.LinkTo(owner, whileActive);
        return tween;
    }

    /// <summary>Runs the action after the delay, just before the first change.</summary>
    public static T OnStart<T>(this T tween, Action action) where T : Tween
    {
        tween.Listen(start: action);
        return tween;
    }

    /// <summary>Runs the action after every change.</summary>
    public static T OnUpdate<T>(this T tween, Action action) where T : Tween
    {
        tween.Listen(update: action);
        return tween;
    }

    /// <summary>Runs the action at the end of every round.</summary>
    public static T OnStep<T>(this T tween, Action action) where T : Tween
    {
        tween.Listen(step: action);
        return tween;
    }

    /// <summary>Runs the action when the tween has completed, after those that were given before.</summary>
    public static T Then<T>(this T tween, Action? action) where T : Tween
    {
        tween.Completed += action;
        return tween;
    }
}
