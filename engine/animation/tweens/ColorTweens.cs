namespace Runa;

/// <summary>Tweens of colour and opacity. They end with what they change.</summary>
public static class ColorTweens
{
    public static Tween<Color> ColorTo(this IColored thing, Color color, float duration) =>
        Of(thing, Tween.To(() => thing.Color, v => thing.Color = v, color, duration));

    public static Tween<float> FadeTo(this IColored thing, float alpha, float duration) =>
        Of(thing, Tween.To(() => thing.Color.A, v => thing.Color = thing.Color.WithAlpha(v), alpha, duration));

    public static Tween<float> FadeTo(this CanvasGroup group, float alpha, float duration) =>
        Of(group, Tween.To(() => group.Alpha, v => group.Alpha = v, alpha, duration));

    /// <summary>Ends the tweens that have this component as their target.</summary>
    public static void KillTweens(this SceneComponent component, bool complete = false) => Application.Tweens.Kill(component, complete);

    private static T Of<T>(object target, T tween) where T : Tween
    {
        tween.Target = target;
        return target is RunaObject owner ? tween.LinkedTo(owner) : tween;
    }
}
