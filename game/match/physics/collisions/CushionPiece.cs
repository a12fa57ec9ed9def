using System.Numerics;

namespace Rackmoor;

/// <summary>A cushion segment with its direction worked out, and the corner where it begins.</summary>
internal readonly struct CushionPiece
{
    private const float Radius = BallMotions.Radius;

    public CushionPiece(LineSegment segment)
    {
        Segment = segment;
        Direction = Geometry.Math.Normalize(segment.PointB - segment.PointA);
        length = Vector2.Distance(segment.PointA, segment.PointB);
    }

    private readonly float length;

    public LineSegment Segment { get; }

    public Vector2 Direction { get; }

    public Vector2 Corner => Segment.PointA;

    /// <summary>When a ball meets the segment, or a time beyond the horizon.</summary>
    /// <param name="isCaught">In a pocket a ball that has got into the cushion may leave it again.</param>
    public float GetSegmentTime(Vector2 position, Vector2 velocity, float horizon, bool isCaught)
    {
        var approach = Direction.X * velocity.Y - Direction.Y * velocity.X;
        if (approach <= 0)
        {
            return ContactTime.Never;
        }

        var from = position - Corner;
        var distance = Direction.Y * from.X - Direction.X * from.Y;
        var time = (distance - Radius) / approach;
        if (time <= 0)
        {
            // Rounding can leave a ball a hair inside the cushion.
            if (isCaught || distance <= 0 || approach < ContactTime.SlowestApproach)
            {
                return ContactTime.Never;
            }

            time = 0;
        }

        if (time >= horizon)
        {
            return ContactTime.Never;
        }

        var along = Vector2.Dot(from, Direction) + Vector2.Dot(velocity, Direction) * time;
        return along > 0 && along < length ? time : ContactTime.Never;
    }

    /// <summary>When a ball meets the corner.</summary>
    public float GetCornerTime(Vector2 position, Vector2 velocity, bool isCaught)
    {
        var to = Corner - position;
        var approach = Vector2.Dot(to, velocity);
        if (approach <= 0)
        {
            return ContactTime.Never;
        }

        var speedSquared = velocity.LengthSquared();
        var gap = to.LengthSquared() - Radius * Radius;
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
