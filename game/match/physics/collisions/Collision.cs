using System.Numerics;

namespace Rackmoor;

/// <summary>Something that happened to balls during a shot.</summary>
/// <param name="timeStamp">When, in simulated time: 100 nanoseconds each.</param>
/// <param name="force">The speed of the impact.</param>
public abstract class Collision(long timeStamp, float force)
{
    public float Force { get; set; } = force;

    /// <summary>Orders collisions of all kinds, however many steps one frame plays.</summary>
    public long TimeStamp { get; set; } = timeStamp;

    /// <summary>The same in seconds.</summary>
    public float Time => (float)TimeStamp / TableSimulation.TicksPerSecond;
}

/// <summary>The first ball is the one that comes first in the table's list.</summary>
public sealed class BallBallCollision(long timeStamp, float force, Ball ballA, Ball ballB) : Collision(timeStamp, force)
{
    public Ball BallA { get; set; } = ballA;

    public Ball BallB { get; set; } = ballB;
}

public abstract class BallCollision(long timeStamp, float force, Ball ball) : Collision(timeStamp, force)
{
    public Ball Ball { get; set; } = ball;
}

/// <summary>A ball hit a straight piece of cushion.</summary>
public sealed class BallLineCollision(long timeStamp, float force, Ball ball, Vector2 pointA, Vector2 pointB)
    : BallCollision(timeStamp, force, ball)
{
    /// <summary>The cushion's direction, negated.</summary>
    public float Angle { get; set; } = -Geometry.Math.CalculateAngle(pointB - pointA);

    public Vector2 PointA { get; set; } = pointA;

    public Vector2 PointB { get; set; } = pointB;
}

/// <summary>A ball hit a corner between two pieces of cushion.</summary>
public sealed class BallPointCollision(long timeStamp, float force, Ball ball, Vector2 point) : BallCollision(timeStamp, force, ball)
{
    public Vector2 Point { get; set; } = point;
}

/// <summary>A pocket caught a ball.</summary>
public sealed class BallPocketCollision(long timeStamp, float force, Ball ball, Pocket pocket) : BallCollision(timeStamp, force, ball)
{
    public Pocket Pocket { get; set; } = pocket;
}
