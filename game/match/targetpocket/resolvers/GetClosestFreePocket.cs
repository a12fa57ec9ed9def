/*
 * Goes through the balls in the order given and returns the first for which FindClosest finds a
 * pocket, together with the aim point there. The data's pockets and its free-path flag are passed
 * over: each ball is held against the current pockets at the usual angle threshold.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>Any ball that could be driven towards a pocket, whatever lies before it.</summary>
public sealed class GetClosestFreePocket : TargetPocketResolverBase
{
    public override bool IsConvenientResolver => false;

    protected override Choice? Choose(IReadOnlyList<TargetPocketData> data)
    {
        foreach (var (ball, _, _) in data)
        {
            AddLogInfo($"\n Current Ball: {NameOf(ball)} \n");
            // The first ball with a pocket ends the search, even if a later ball lies closer to
            // one.
            if (FindClosest(ball) is { } closest)
            {
                return LogResult(closest);
            }
        }

        return null;
    }

    private Choice? FindClosest(Ball ball)
    {
        Choice? closest = null;
        var shortest = float.MaxValue;
        foreach (var pocket in TargetPocket.CurrentPockets)
        {
            AddLogInfo($"\nCurrent pocket: {NameOf(pocket)} \n");
            if (!TargetPocket.BallHasPossiblePocketAimPoint(ball, pocket.PocketRepresentation.AimPositions, TargetPocket.AngleThreshold, out var aim))
            {
                continue;
            }

            // Measured to the aim point that was found, not to the pocket's own position; on a tie
            // the earlier pocket stays.
            var distance = Vector2.Distance(ball.Position, aim);
            AddLogInfo($"Distance btw {NameOf(ball)} and Pocket: {NameOf(pocket)}: {distance} \n");
            if (distance < shortest)
            {
                (closest, shortest) = (new(ball, pocket, aim), distance);
                AddLogInfo("# Caching current pocket. # \n");
            }
        }

        return closest;
    }
}
