using System.Numerics;

namespace Rackmoor;

internal static class ContactTime
{
    public const float Never = float.MaxValue;

    /// <summary>Two things that touch and come together more slowly than this don't collide: it would never end.</summary>
    public const float SlowestApproach = 0.001f;

    // By how much rounding may push touching balls into each other.
    private const float Overlap = 0.001f;
    private const float Reach = 2 * BallMotions.Radius;

    /// <summary>When one ball meets another, seen from the first.</summary>
    public static float OfBalls(Vector2 distance, Vector2 velocity)
    {
        var approach = -Vector2.Dot(distance, velocity);
        if (approach < SlowestApproach * Reach)
        {
            return Never;
        }

        var speedSquared = velocity.LengthSquared();
        var distanceSquared = distance.LengthSquared();
        var discriminant = approach * approach - speedSquared * (distanceSquared - Reach * Reach);
        if (discriminant < 0)
        {
            return Never;
        }

        var time = (approach - MathF.Sqrt(discriminant)) / speedSquared;
        return time >= 0 ? time
            : distanceSquared > (Reach - Overlap) * (Reach - Overlap) ? 0
            : Never;
    }
}
