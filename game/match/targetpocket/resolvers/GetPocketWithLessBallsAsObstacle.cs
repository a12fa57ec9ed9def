/*
 * Counts what a ball-sized circle meets from the cue ball to each ball, and from there to each of
 * its pockets that offers an aim point. Balls whose first hit is a cushion are dropped; of the
 * rest, the pair with the lowest counts is kept. Both casts share one buffer.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>No way is free: the one on which the fewest things lie.</summary>
public sealed class GetPocketWithLessBallsAsObstacle : TargetPocketResolverBase
{
    private const float Padding = 0.1f;
    private const float BeyondTarget = 10;

    private readonly CastHit[] results = new CastHit[64];

    public override bool IsConvenientResolver => false;

    protected override Choice? Choose(IReadOnlyList<TargetPocketData> data)
    {
        Choice? best = null;
        var (bestBallObstacles, bestPocketObstacles) = (int.MaxValue, int.MaxValue);
        foreach (var (ball, pockets, _) in data)
        {
            AddLogInfo($"\n Current Ball: {NameOf(ball)} \n");
            var ballObstacles = CountObstacles(TargetPocket.CueBall.Position, ball.Position);
            // Zero is tested first, as results[0] would then be left over from an earlier cast.
            // The buffer has to be read here, before the casts to the pockets overwrite it.
            if (ballObstacles == 0 || TargetPocket.CushionPhysicsLayer.IsInLayerMask(results[0].Layer))
            {
                AddLogInfo("First collision is cushion, ignoring this ball. \n");
                continue;
            }

            foreach (var pocket in pockets)
            {
                if (!TargetPocket.BallHasPossiblePocketAimPoint(ball, pocket.PocketRepresentation.AimPositions, TargetPocket.AngleThreshold, out var aim))
                {
                    continue;
                }

                AddLogInfo($"Current pocket: {NameOf(pocket)} \n");
                var pocketObstacles = CountObstacles(ball.Position, aim);
                // Neither count may be worse. After a pair with 2 and 1, one with 1 and 2 is
                // refused and one with 1 and 1 is taken; an equal pair also replaces the earlier
                // one.
                if (ballObstacles <= bestBallObstacles && pocketObstacles <= bestPocketObstacles)
                {
                    (best, bestBallObstacles, bestPocketObstacles) = (new(ball, pocket, aim), ballObstacles, pocketObstacles);
                    AddLogInfo("# Caching current pocket and ball # \n");
                }
            }
        }

        return LogResult(best);
    }

    private int CountObstacles(Vector2 from, Vector2 to)
    {
        var direction = TargetPocketSystem.DirectionBetween(from, to);
        // Starts clear of the ball at the origin, so that it is not counted: with a radius of 5
        // the start is 10.2 away, which leaves a gap of 0.2.
        var start = from + direction * (2 * (TargetPocket.BallRadius + Padding));
        return Application.Casts.Circle(start, TargetPocket.BallRadius, direction, results, Vector2.Distance(from, to) + BeyondTarget, TargetPocket.PhysicsLayerMask);
    }
}
