/*
 * Takes the first pair that passes three tests: the cue ball has a free path to the ball, the
 * pocket has an aim point within the angle threshold, and the first thing on the way there is the
 * pocket itself. The order of the data and of each entry's pockets therefore decides, not the
 * distance.
 */
namespace Rackmoor;

/// <summary>A ball that lies free before the cue ball, and that nothing keeps from the pocket.</summary>
public sealed class GetFirstTargetPocket : TargetPocketResolverBase
{
    public override bool IsConvenientResolver => true;

    protected override Choice? Choose(IReadOnlyList<TargetPocketData> data)
    {
        foreach (var entry in data)
        {
            AddLogInfo($"Current Ball: {NameOf(entry.Ball)} \n");
            AddLogInfo($"Ball has free path to CueBall: {entry.BallHasFreePathToCueBall} \n");
            AddLogInfo($"Ball has any possible pocket: {entry.VisualPockets.Count > 0} \n\n");
            if (entry.BallHasFreePathToCueBall && FindFreePocket(entry) is { } choice)
            {
                return LogResult(choice);
            }
        }

        return LogResult(null);
    }

    private Choice? FindFreePocket(TargetPocketData entry)
    {
        foreach (var pocket in entry.VisualPockets)
        {
            AddLogInfo($"Checking {NameOf(pocket)} pocket:\n");
            // The aim point is set by the first call and used by the second, so their order
            // matters. A way that hits nothing at all does not count as free.
            if (TargetPocket.BallHasPossiblePocketAimPoint(entry.Ball, pocket.PocketRepresentation.AimPositions, TargetPocket.AngleThreshold, out var aim)
                && TargetPocket.GetFirstCollisionInBallPath(entry.Ball.Position, aim) is { } hit)
            {
                if (hit.Node == pocket.Node)
                {
                    AddLogInfo($"Success! Using the {NameOf(pocket)} pocket\n\n");
                    return new(entry.Ball, pocket, aim);
                }

                AddLogInfo($"Fail! Collision with {NameOf(hit.Node)} before reach the pocket. \n\n");
            }
        }

        return null;
    }
}
