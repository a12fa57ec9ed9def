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

    // More than what rounding makes of the largest distances.
    private const float Slack = 0.05f;

    /// <summary>When one ball meets another, seen from the first, or a time beyond the horizon.</summary>
    public static float CalculateCollisionTime(Vector2 distance, Vector2 velocity, float horizon)
    {
        var approach = -(distance.X * velocity.X + distance.Y * velocity.Y);
        var distanceSquared = distance.X * distance.X + distance.Y * distance.Y;
        var gap = distanceSquared - Reach * Reach;
        if (approach < SlowestApproach * Reach || IsTooFar(gap, approach, horizon))
        {
            return Never;
        }

        var speedSquared = velocity.X * velocity.X + velocity.Y * velocity.Y;
        var discriminant = approach * approach - speedSquared * gap;
        if (discriminant < 0)
        {
            return Never;
        }

        var time = (approach - MathF.Sqrt(discriminant)) / speedSquared;
        return time >= 0 ? time
            : distanceSquared > (Reach - Overlap) * (Reach - Overlap) ? 0
            : Never;
    }

    /// <summary>Whether things come no nearer than touching within the horizon; spares the square root.</summary>
    /// <param name="gap">The squared distance beyond that of touching.</param>
    /// <param name="approach">Half of how fast the squared distance shrinks now, which it never does faster later.</param>
    public static bool IsTooFar(float gap, float approach, float horizon) => gap > 2 * approach * horizon + Slack;
}
