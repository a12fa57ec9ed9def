using System.Numerics;
using System.Runtime.Intrinsics;

namespace Rackmoor;

/// <summary>
/// Where the balls of one table are and how they move. The numbers lie in plain arrays, so that the physics can work on
/// many balls at once and a whole table is copied in no time. Everyone else reads and writes one ball through its
/// <see cref="BallMotion"/>: a ball of the scene holds one, which shows into the arrays of the match.
/// </summary>
public sealed class BallMotions
{
    /// <summary>All balls are of one size.</summary>
    public const float Radius = 3.8004751f;

    internal readonly float[] x;
    internal readonly float[] y;
    internal readonly float[] velocityX;
    internal readonly float[] velocityY;
    internal readonly float[] spinX;
    internal readonly float[] spinY;
    internal readonly float[] spinZ;
    internal readonly BallPhase[] phases;
    internal readonly Pocket?[] pockets;

    public BallMotions(int count)
    {
        Count = count;
        // Room for whole vectors of numbers.
        var room = (count + Vector512<float>.Count - 1) / Vector512<float>.Count * Vector512<float>.Count;
        x = new float[room];
        y = new float[room];
        velocityX = new float[room];
        velocityY = new float[room];
        spinX = new float[room];
        spinY = new float[room];
        spinZ = new float[room];
        phases = new BallPhase[room];
        pockets = new Pocket?[room];
    }

    public int Count { get; }

    /// <summary>Grows whenever someone moves a ball by hand: what the physics worked out ahead is then void.</summary>
    internal int Changes { get; set; }

    public BallMotion this[int ball] => new(this, ball);

    /// <summary>Makes all balls as the other table's are.</summary>
    public void CopyFrom(BallMotions other)
    {
        other.x.CopyTo(x, 0);
        other.y.CopyTo(y, 0);
        other.velocityX.CopyTo(velocityX, 0);
        other.velocityY.CopyTo(velocityY, 0);
        other.spinX.CopyTo(spinX, 0);
        other.spinY.CopyTo(spinY, 0);
        other.spinZ.CopyTo(spinZ, 0);
        other.phases.CopyTo(phases, 0);
        other.pockets.CopyTo(pockets, 0);
        Changes++;
    }

    public BallMotions Copy()
    {
        var copy = new BallMotions(Count);
        copy.CopyFrom(this);
        return copy;
    }

    internal Vector2 GetPosition(int ball) => new(x[ball], y[ball]);

    internal Vector2 GetVelocity(int ball) => new(velocityX[ball], velocityY[ball]);

    internal void SetVelocity(int ball, Vector2 velocity) => (velocityX[ball], velocityY[ball]) = (velocity.X, velocity.Y);

    internal void Stop(int ball) => velocityX[ball] = velocityY[ball] = spinX[ball] = spinY[ball] = spinZ[ball] = 0;
}
