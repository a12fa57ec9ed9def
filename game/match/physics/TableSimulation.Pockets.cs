using System.Numerics;

namespace Rackmoor;

/// <summary>What pockets do to balls while the first collision is looked for.</summary>
public sealed partial class TableSimulation
{
    // A ball that can't get away from its pocket would keep the shot running for ever.
    private const long LongestCapture = 2 * TicksPerSecond;

    private readonly Pocket[] pockets;
    private readonly long[] caughtAt;

    /// <summary>A pocket draws the balls that reach it, and catches them.</summary>
    private void FindFirstPocketCollision(int ball, float seconds)
    {
        foreach (var pocket in pockets)
        {
            var owner = Balls.pockets[ball];
            if (owner is not null && owner != pocket)
            {
                continue;
            }

            var way = pocket.Position - Balls.GetPosition(ball);
            var distanceSquared = way.LengthSquared();
            if (distanceSquared >= pocket.RadiusSQ)
            {
                continue;
            }

            Balls.SetVelocity(ball, Balls.GetVelocity(ball) + way * (ballSettings.BallTowardsPocketSpeed * seconds));
            outlook.Forget();
            if (owner is null && distanceSquared < BallMotions.Radius * BallMotions.Radius)
            {
                Balls.phases[ball] = BallPhase.InPocket;
                Balls.pockets[ball] = pocket;
                caughtAt[ball] = Now;
                Listener?.OnBallCaught(ball, pocket, Balls.GetVelocity(ball).Length());
                // Who was told may have placed balls anew.
                outlook.Refresh();
            }

            if (Balls.pockets[ball] is not null)
            {
                return;
            }
        }
    }

    /// <summary>A caught ball rolls out of sight. True when it is gone.</summary>
    private bool RollInPocket(int ball, float seconds)
    {
        var pocket = Balls.pockets[ball]!;
        var position = Balls.GetPosition(ball);
        var pull = (pocket.AcceleratePosition - position) * (ballSettings.BallInPocketSpeed * seconds);
        Balls.SetVelocity(ball, Balls.GetVelocity(ball) + pull);
        return Vector2.DistanceSquared(pocket.Position, position) > 4 * pocket.RadiusSQ || Now - caughtAt[ball] >= LongestCapture;
    }

    private void RemoveBall(int ball)
    {
        Balls.phases[ball] = BallPhase.Off;
        Balls.Stop(ball);
        Listener?.OnBallGone(ball);
    }
}
