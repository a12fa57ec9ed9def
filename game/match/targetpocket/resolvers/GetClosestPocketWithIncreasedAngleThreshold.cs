/*
 * Holds every ball with a free path to the cue ball against the pockets that the system returns
 * for it at a threshold of 135, and keeps the pair with the shortest way. The choice carries the
 * pocket's default aim position.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>A thinner cut than the first way allows, for the way that is shortest.</summary>
public sealed class GetClosestPocketWithIncreasedAngleThreshold : TargetPocketResolverBase
{
    private const float IncreasedAngleThreshold = 135;

    public override bool IsConvenientResolver => true;

    protected override Choice? Choose(IReadOnlyList<TargetPocketData> data)
    {
        Choice? closest = null;
        var shortest = float.MaxValue;
        foreach (var (ball, _, _) in data.Where(entry => entry.BallHasFreePathToCueBall))
        {
            AddLogInfo($"Current Ball: {NameOf(ball)} \n");
            foreach (var pocket in TargetPocket.GetPossibleFreePathPocketsForBall(ball, IncreasedAngleThreshold))
            {
                var distance = Vector2.Distance(ball.Position, pocket.PocketRepresentation.Position);
                AddLogInfo($"Current Pocket: {NameOf(pocket)} \nDistance btw ball and pocket: {distance} \n");
                // The shortest way is shared by all balls: with ways of 300, 200 and 200 the
                // second pair wins, as an equal one does not replace it.
                if (distance < shortest)
                {
                    (closest, shortest) = (new(ball, pocket), distance);
                    AddLogInfo("Caching current pocket! \n\n");
                }
            }
        }

        return LogResult(closest);
    }
}
