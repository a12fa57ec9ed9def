using System.Numerics;

namespace Runa;

/// <summary>Tweens of an object's place, size and turn. They end with the object.</summary>
public static class TransformTweens
{
    /// <summary>Moves to a place in the world.</summary>
    public static Tween<Vector3> MoveTo(this Transform transform, Vector3 position, float duration) =>
        Of(transform, Tween.To(() => transform.Position, v => transform.Position = v, position, duration));

    /// <summary>Moves to a place within the parent.</summary>
    public static Tween<Vector3> LocalMoveTo(this Transform transform, Vector3 position, float duration) =>
        Of(transform, Tween.To(() => transform.LocalPosition, v => transform.LocalPosition = v, position, duration));

    /// <summary>Moves an interface element, seen from its anchors.</summary>
    public static Tween<Vector2> AnchoredMoveTo(this RectTransform rect, Vector2 position, float duration) =>
        Of(rect, Tween.To(() => rect.AnchoredPosition, v => rect.AnchoredPosition = v, position, duration));

    public static Tween<float> AnchoredMoveToX(this RectTransform rect, float x, float duration) =>
        Of(rect, Tween.To(() => rect.AnchoredPosition.X, v => rect.AnchoredPosition = rect.AnchoredPosition with { X = v }, x, duration));

    public static Tween<float> AnchoredMoveToY(this RectTransform rect, float y, float duration) =>
        Of(rect, Tween.To(() => rect.AnchoredPosition.Y, v => rect.AnchoredPosition = rect.AnchoredPosition with { Y = v }, y, duration));

    public static Tween<Vector3> ScaleTo(this Transform transform, float scale, float duration) =>
        transform.ScaleTo(new Vector3(scale), duration);

    public static Tween<Vector3> ScaleTo(this Transform transform, Vector3 scale, float duration) =>
        Of(transform, Tween.To(() => transform.LocalScale, v => transform.LocalScale = v, scale, duration));

    /// <summary>Turns in the plane to an angle in degrees, the shorter way round.</summary>
    public static Tween<float> TurnTo(this Transform transform, float degrees, float duration) =>
        Of(transform, Tween.To(() => transform.LocalAngle, v => transform.LocalAngle = v, degrees, duration)
            .Along((from, to, share) => from + (MathF.IEEERemainder(to - from, 360) * share)));

    /// <summary>Turns on by so many degrees from wherever it is, counter-clockwise; also several times round.</summary>
    /// <param name="axis">In the object's own space; straight at the viewer when there is none.</param>
    public static Tween<float> TurnBy(this Transform transform, float degrees, float duration, Vector3? axis = null)
    {
        var turned = 0f;
        return Of(transform, Tween.To(() => turned, Turn, degrees, duration));

        void Turn(float angle)
        {
            var step = Quaternion.CreateFromAxisAngle(axis ?? Vector3.UnitZ, float.DegreesToRadians(angle - turned));
            transform.LocalRotation = Quaternion.Normalize(transform.LocalRotation * step);
            turned = angle;
        }
    }

    /// <summary>Jumps to a place within the parent.</summary>
    /// <param name="height">How high each jump goes above the straight way.</param>
    public static Tween<Vector3> JumpTo(this Transform transform, Vector3 position, float height, int jumps, float duration) =>
        transform.LocalMoveTo(position, duration).Along((from, to, share) =>
        {
            var jump = share * jumps % 1;
            return Vector3.Lerp(from, to, share) + new Vector3(0, 4 * height * jump * (1 - jump), 0);
        });

    /// <summary>Ends the tweens of this object's place, size and turn.</summary>
    public static void KillTweens(this Transform transform, bool complete = false) => Application.Tweens.Kill(transform, complete);

    internal static T Of<T>(Transform transform, T tween) where T : Tween => tween.WithTarget(transform).LinkedTo(transform.Node);
}
