using System.Numerics;

namespace Runa;

/// <summary>Tweens that end where they began: a punch swings back and forth, a shake jumps about.</summary>
public static class Wobble
{
    /// <summary>Knocks the object in a direction; it swings back and comes to rest.</summary>
    /// <param name="vibrato">Swings in a second.</param>
    /// <param name="elasticity">How far it swings to the other side: 0 not at all, 1 as far as it was knocked.</param>
    public static Tween<Vector3> PunchPosition(this Transform transform, Vector3 punch, float duration, int vibrato = 10, float elasticity = 1) =>
        TransformTweens.Of(transform, Run(
            () => transform.LocalPosition, v => transform.LocalPosition = v, Swings(punch, duration, vibrato, elasticity), duration));

    public static Tween<Vector3> PunchScale(this Transform transform, float punch, float duration, int vibrato = 10, float elasticity = 1) =>
        TransformTweens.Of(transform, Run(
            () => transform.LocalScale, v => transform.LocalScale = v, Swings(new(punch), duration, vibrato, elasticity), duration));

    /// <summary>Shakes the object in the plane.</summary>
    /// <param name="strength">The farthest it goes.</param>
    /// <param name="vibrato">Jerks in a second.</param>
    /// <param name="randomness">0 to 180: by how many degrees a jerk may miss the opposite side.</param>
    /// <param name="fadesOut">It grows weaker towards the end.</param>
    public static Tween<Vector3> ShakePosition(
        this Transform transform, float duration, float strength, int vibrato = 10, float randomness = 90, bool fadesOut = true) =>
        TransformTweens.Of(transform, Run(
            () => transform.LocalPosition,
            v => transform.LocalPosition = v,
            Jerks(strength, duration, vibrato, randomness, fadesOut),
            duration));

    private static Tween<Vector3> Run(Func<Vector3> get, Action<Vector3> set, Vector3[] offsets, float duration) =>
        Tween.To(get, set, Vector3.Zero, duration).Relative().WithEase(Ease.Linear).Along((rest, _, share) => rest + Between(offsets, share));

    private static Vector3[] Swings(Vector3 punch, float duration, int vibrato, float elasticity) =>
        Offsets(duration, vibrato, (i, left) => punch * left * (i % 2 == 0 ? 1 : -elasticity));

    private static Vector3[] Jerks(float strength, float duration, int vibrato, float randomness, bool fadesOut)
    {
        var angle = Application.Random.NextSingle() * 360;
        return Offsets(duration, vibrato, (_, left) =>
        {
            angle += 180 + (randomness * ((2 * Application.Random.NextSingle()) - 1));
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
            return new Vector3(cos, sin, 0) * strength * (fadesOut ? left : 1);
        });
    }

    /// <summary>From rest to rest; between, one offset for each swing, which is told how much of the strength is left.</summary>
    private static Vector3[] Offsets(float duration, int vibrato, Func<int, float, Vector3> offset)
    {
        var swings = Math.Max(2, (int)(vibrato * duration));
        return [Vector3.Zero, .. Enumerable.Range(0, swings).Select(i => offset(i, 1 - ((float)i / swings))), Vector3.Zero];
    }

    private static Vector3 Between(Vector3[] offsets, float share)
    {
        var place = Math.Clamp(share, 0, 1) * (offsets.Length - 1);
        var index = Math.Min((int)place, offsets.Length - 2);
        return Vector3.Lerp(offsets[index], offsets[index + 1], Ease.InOutSine.Evaluate(place - index));
    }
}
