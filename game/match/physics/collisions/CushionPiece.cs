using System.Numerics;

namespace Rackmoor;

/// <summary>A cushion segment with its direction worked out, and the corner where it begins.</summary>
internal readonly struct CushionPiece
{
    private const float Radius = BallMotions.Radius;

    private readonly float x;
    private readonly float y;
    private readonly float directionX;
    private readonly float directionY;
    private readonly float length;

    public CushionPiece(LineSegment segment)
    {
        Segment = segment;
        var direction = Geometry.Math.Normalize(segment.PointB - segment.PointA);
        (x, y) = (segment.PointA.X, segment.PointA.Y);
        (directionX, directionY) = (direction.X, direction.Y);
        length = Vector2.Distance(segment.PointA, segment.PointB);
    }

    public LineSegment Segment { get; }

    public Vector2 Direction => new(directionX, directionY);

    public Vector2 Corner => new(x, y);

    /// <summary>When a ball meets the segment, or a time beyond the horizon.</summary>
    /// <param name="isCaught">In a pocket a ball that has got into the cushion may leave it again.</param>
    public float GetSegmentTime(Vector2 position, Vector2 velocity, float horizon, bool isCaught)
    {
        var approach = directionX * velocity.Y - directionY * velocity.X;
        if (approach <= 0)
        {
            return ContactTime.Never;
        }

        var (fromX, fromY) = (position.X - x, position.Y - y);
        var distance = directionY * fromX - directionX * fromY;
        var time = (distance - Radius) / approach;
        if (time >= horizon)
        {
            return ContactTime.Never;
        }

        if (time <= 0)
        {
            // Rounding can leave a ball a hair inside the cushion.
            if (isCaught || distance <= 0 || approach < ContactTime.SlowestApproach)
            {
                return ContactTime.Never;
            }

            time = 0;
        }

        var along = fromX * directionX + fromY * directionY + (velocity.X * directionX + velocity.Y * directionY) * time;
        return along > 0 && along < length ? time : ContactTime.Never;
    }

    /// <summary>When a ball meets the corner, or a time beyond the horizon.</summary>
    public float GetCornerTime(Vector2 position, Vector2 velocity, float horizon, bool isCaught)
    {
        var (toX, toY) = (x - position.X, y - position.Y);
        var approach = toX * velocity.X + toY * velocity.Y;
        var gap = toX * toX + toY * toY - Radius * Radius;
        if (approach <= 0 || ContactTime.IsTooFar(gap, approach, horizon))
        {
            return ContactTime.Never;
        }

        var speedSquared = velocity.X * velocity.X + velocity.Y * velocity.Y;
        var discriminant = approach * approach - speedSquared * gap;
        if (discriminant <= 0)
        {
            return ContactTime.Never;
        }

        var time = (approach - MathF.Sqrt(discriminant)) / speedSquared;
        return time >= 0 ? time
            : isCaught || approach < ContactTime.SlowestApproach * Radius ? ContactTime.Never
            : 0;
    }
}
