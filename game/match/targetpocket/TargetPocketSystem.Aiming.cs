using System.Numerics;

namespace Rackmoor;

/// <summary>Tries out shots with circles that sweep over the table as balls would.</summary>
public sealed partial class TargetPocketSystem
{
    /// <summary>How far a path is followed beyond its end.</summary>
    private const float CollisionDetectionDistanceIncrement = 10;

    /// <summary>Keeps the two balls of a contact apart.</summary>
    private const float BallCollisionRadiusPadding = 0.2f;

    /// <summary>In degrees. A ball may leave at up to half of it from the way of the cue ball.</summary>
    public float angleThreshold = 90;

    private float ballRadius;

    public float AngleThreshold => angleThreshold;

    public uint PhysicsLayerMask => TableLayers.BallMask | TableLayers.PocketMask | TableLayers.CushionMask;

    public uint CushionPhysicsLayer => TableLayers.CushionMask;

    public float BallRadius => ballRadius > 0 ? ballRadius : ballRadius = CueBall.GetComponent<CircleCollider>()!.Radius;

    /// <summary>Of length 1; zero between points that lie on each other.</summary>
    public static Vector2 DirectionBetween(Vector2 from, Vector2 to) => Geometry.Math.Normalize(to - from);

    /// <summary>Finds the first of these points to which the cue ball could drive the ball.</summary>
    /// <param name="threshold">As <see cref="AngleThreshold"/>.</param>
    public bool BallHasPossiblePocketAimPoint(Ball ball, Vector2[] aimPoints, float threshold, out Vector2 aim)
    {
        foreach (var point in aimPoints)
        {
            var direction = DirectionBetween(ball.Position, point);
            var contact = ball.Position - direction * (2 * (BallRadius + BallCollisionRadiusPadding));
            if (AngleBetween(direction, DirectionBetween(CueBall.Position, contact)) <= threshold / 2
                && GetFirstCollisionInBallPath(ball.Position, point) is { } hit
                && !CushionPhysicsLayer.IsInLayerMask(hit.Layer)
                && Application.Casts.OverlapCircle(contact, BallRadius, PhysicsLayerMask) is null)
            {
                aim = point;
                return true;
            }
        }

        aim = new(float.NegativeInfinity);
        return false;
    }

    /// <summary>What a ball meets on its way to a point, and a little beyond it. The ball itself doesn't count.</summary>
    public CastHit? GetFirstCollisionInBallPath(Vector2 from, Vector2 to)
    {
        var direction = DirectionBetween(from, to);
        var start = from + direction * (2 * (BallRadius + BallCollisionRadiusPadding));
        return Application.Casts.Circle(start, BallRadius, direction, Vector2.Distance(from, to) + CollisionDetectionDistanceIncrement, PhysicsLayerMask);
    }

    /// <summary>The pockets that the ball would reach.</summary>
    public IEnumerable<VisualPocket> GetPossibleFreePathPocketsForBall(Ball ball, float threshold) => CurrentPockets.Where(pocket =>
        IsInUse(pocket)
        && BallHasPossiblePocketAimPoint(ball, pocket.PocketRepresentation.AimPositions, threshold, out var aim)
        && GetFirstCollisionInBallPath(ball.Position, aim)?.Node == pocket.Node);

    private List<VisualPocket> GetPossiblePocketsForBall(Ball ball) =>
        [.. CurrentPockets.Where(pocket => IsInUse(pocket) && BallHasPossiblePocketAimPoint(ball, pocket.PocketRepresentation.AimPositions, AngleThreshold, out _))];

    private bool BallHasEmptyPathToCueBall(Vector2 position) => GetFirstCollisionInBallPath(position, CueBall.Position)?.Node == CueBall.Node;

    private static bool IsInUse(VisualPocket pocket) => pocket.Exists() && pocket.Node.IsActiveInScene;

    private static float AngleBetween(Vector2 a, Vector2 b)
    {
        var lengths = MathF.Sqrt(a.LengthSquared() * b.LengthSquared());
        return lengths < 1e-15f ? 0 : float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector2.Dot(a, b) / lengths, -1, 1)));
    }
}
