using System.Numerics;

namespace Rackmoor;

/// <summary>
/// Knows which balls could meet anything within the next steps, so that the search for collisions leaves out all others.
/// It holds until a ball in play changes its way other than by friction. Balls are bits: the lowest is the first ball.
/// </summary>
internal sealed class Outlook(BallMotions balls, CushionMap map, Pocket[] pockets)
{
    public const int MostBalls = 64;

    /// <summary>More than rounding ever makes.</summary>
    public const float Slack = 0.05f;

    private const int Steps = 24;
    private const float Time = Steps * TableSimulation.StepTime;

    private readonly float[] reaches = new float[balls.Count];
    private readonly ulong[] partners = new ulong[balls.Count];
    private ulong wanderers;
    private ulong busy;
    private int stepsLeft;
    private int changes = -1;

    /// <summary>The first ball from this one on that could meet anything.</summary>
    public int NextBusy(int from) => from < MostBalls ? BitOperations.TrailingZeroCount(busy >> from) + from : MostBalls;

    /// <summary>The balls after this one that it could meet.</summary>
    public ulong GetPartners(int ball) => partners[ball];

    /// <summary>Whether a ball could meet a cushion or a pocket.</summary>
    public bool IsWandering(int ball) => (wanderers >> ball & 1) != 0;

    public void Forget() => stepsLeft = 0;

    public void PassStep() => stepsLeft--;

    public void Refresh()
    {
        if (stepsLeft > 0 && changes == balls.Changes)
        {
            return;
        }

        (stepsLeft, changes) = (Steps, balls.Changes);
        (wanderers, busy) = (0, 0);
        for (var i = 0; i < balls.Count; i++)
        {
            partners[i] = 0;
            reaches[i] = GetReach(i);
            if (IsNearTableEdge(i))
            {
                wanderers |= 1UL << i;
            }

            for (var j = 0; j < i; j++)
            {
                CheckPair(j, i);
            }
        }

        busy |= wanderers;
    }

    private bool IsNearTableEdge(int ball) => balls.phases[ball] switch
    {
        BallPhase.Off => false,
        BallPhase.InPocket => true,
        _ => map.GetClearance(balls.x[ball], balls.y[ball]) < reaches[ball] && (reaches[ball] > Slack || IsAtPocket(ball)),
    };

    private bool IsAtPocket(int ball)
    {
        foreach (var pocket in pockets)
        {
            if (Vector2.DistanceSquared(balls.GetPosition(ball), pocket.Position) < pocket.RadiusSQ)
            {
                return true;
            }
        }

        return false;
    }

    private void CheckPair(int first, int second)
    {
        var reach = reaches[first] + reaches[second];
        var (x, y) = (balls.x[first] - balls.x[second], balls.y[first] - balls.y[second]);
        var touching = reach + 2 * BallMotions.Radius;
        if (reach > 2 * Slack && balls.phases[first] == BallPhase.InPlay && balls.phases[second] == BallPhase.InPlay && x * x + y * y < touching * touching)
        {
            partners[first] |= 1UL << second;
            busy |= 1UL << first;
        }
    }

    /// <summary>How far a ball can get.</summary>
    private float GetReach(int ball)
    {
        var (x, y) = (balls.velocityX[ball], balls.velocityY[ball]);
        var (slideX, slideY) = (x + balls.spinY[ball] * BallMotions.Radius, y - balls.spinX[ball] * BallMotions.Radius);
        // Friction may turn spin into speed.
        var speed = MathF.Sqrt(x * x + y * y) + PhysicsSettings.SlidingShare * MathF.Sqrt(slideX * slideX + slideY * slideY);
        return speed * Time + Slack;
    }
}
