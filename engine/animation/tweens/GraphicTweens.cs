namespace Runa;

/// <summary>Tweens of colour and opacity. They end with the component.</summary>
public static class GraphicTweens
{
    public static Tween<Color> ColorTo(this Graphic graphic, Color color, float duration) =>
        Of(graphic, Tween.To(() => graphic.Color, v => graphic.Color = v, color, duration));

    public static Tween<float> FadeTo(this Graphic graphic, float alpha, float duration) =>
        Of(graphic, Tween.To(() => graphic.Color.A, v => graphic.Color = graphic.Color.WithAlpha(v), alpha, duration));

    public static Tween<float> FadeTo(this CanvasGroup group, float alpha, float duration) =>
        Of(group, Tween.To(() => group.Alpha, v => group.Alpha = v, alpha, duration));

    /// <summary>Ends the tweens that have this component as their target.</summary>
    public static void KillTweens(this SceneComponent component, bool complete = false) => Application.Tweens.Kill(component, complete);

    private static T Of<T>(SceneComponent component, T tween) where T : Tween => tween.WithTarget(component).LinkedTo(component);
}
