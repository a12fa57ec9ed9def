using System.Numerics;

namespace Rackmoor;

/// <summary>One ball of a <see cref="BallMotions"/>.</summary>
public readonly struct BallMotion(BallMotions balls, int index)
{
    /// <summary>A ball whose squared speed or spin is below this has none.</summary>
    internal const float Stillness = 1e-10f;

    public int Index => index;

    public Vector2 Position
    {
        get => balls.GetPosition(index);
        set
        {
            (balls.x[index], balls.y[index]) = (value.X, value.Y);
            balls.Changes++;
        }
    }

    public Vector2 Velocity
    {
        get => balls.GetVelocity(index);
        set
        {
            balls.SetVelocity(index, value);
            balls.Changes++;
        }
    }

    /// <summary>Radians each second about the table's axes. X and Y roll the ball, Z is side spin.</summary>
    public Vector3 Spin
    {
        get => new(balls.spinX[index], balls.spinY[index], balls.spinZ[index]);
        set
        {
            (balls.spinX[index], balls.spinY[index], balls.spinZ[index]) = (value.X, value.Y, value.Z);
            balls.Changes++;
        }
    }

    public BallPhase Phase
    {
        get => balls.phases[index];
        set
        {
            balls.phases[index] = value;
            balls.Changes++;
        }
    }

    /// <summary>The pocket that caught the ball.</summary>
    public Pocket? PocketOwner
    {
        get => balls.pockets[index];
        set
        {
            balls.pockets[index] = value;
            balls.Changes++;
        }
    }

    public bool IsMoving => Velocity.LengthSquared() >= Stillness;

    public void Stop()
    {
        balls.Stop(index);
        balls.Changes++;
    }

    /// <summary>Makes this ball as the other is.</summary>
    public void CopyFrom(BallMotion other)
    {
        (Position, Velocity, Spin) = (other.Position, other.Velocity, other.Spin);
        (Phase, PocketOwner) = (other.Phase, other.PocketOwner);
    }
}
