/*
 * Measures each ball in play against each current pocket and returns a pair that lies less than a
 * ball's width apart. It reads the balls from the system and leaves the data aside, so neither
 * angle nor obstacles play a part.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>A ball that hangs over a pocket: a touch is enough.</summary>
public sealed class GetPocketForBallsTooCloseToPocket : TargetPocketResolverBase
{
    public override bool IsConvenientResolver => true;

    protected override Choice? Choose(IReadOnlyList<TargetPocketData> data)
    {
        Choice? last = null;

        // A ball that falls right now hangs over nothing.
        foreach (var ball in TargetPocket.TargetBalls.Where(ball => ball.IsInPlay()))
        {
            foreach (var pocket in TargetPocket.CurrentPockets)
            {
                var distance = Vector2.Distance(ball.Position, pocket.PocketRepresentation.GetDefaultAimPosition());
                // Two radii, so with a radius of 5 a ball 9.9 away counts and one exactly 10 away
                // does not.
                var allowed = 2 * TargetPocket.BallRadius;
                AddLogInfo($"Current Ball: {NameOf(ball)} \nCurrent Pocket: {NameOf(pocket)} \n");
                AddLogInfo($"Distance btw them: {distance} \n");
                AddLogInfo($"Min allowed distance {allowed}\n\n");
                if (distance < allowed)
                {
                    // The search runs on, so of several such pairs the last one found wins.
                    last = new(ball, pocket);
                    AddLogInfo($"Success! Using the {NameOf(ball)} and {NameOf(pocket)} pocket. \n\n");
                }
            }
        }

        return LogResult(last);
    }
}
