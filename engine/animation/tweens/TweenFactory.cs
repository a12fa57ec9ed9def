using System.Numerics;

namespace Runa;

/// <summary>Tweens of any value; those of scene objects have calls of their own, such as <c>transform.MoveTo</c>.</summary>
public abstract partial class Tween
{
    public static Tween<float> To(Func<float> get, Action<float> set, float goal, float duration) =>
        new(ValueKinds.Number, get, set, goal, duration);

    public static Tween<Vector2> To(Func<Vector2> get, Action<Vector2> set, Vector2 goal, float duration) =>
        new(ValueKinds.Vector2, get, set, goal, duration);

    public static Tween<Vector3> To(Func<Vector3> get, Action<Vector3> set, Vector3 goal, float duration) =>
        new(ValueKinds.Vector3, get, set, goal, duration);

    public static Tween<Color> To(Func<Color> get, Action<Color> set, Color goal, float duration) =>
        new(ValueKinds.Color, get, set, goal, duration);

    /// <summary>Runs the action once, after so many seconds.</summary>
    public static Sequence After(float seconds, Action action) => new Sequence().Wait(seconds).Append(action);
}
