using System.Numerics;

namespace Rackmoor;

/// <summary>How balls bounce off each other and off cushions.</summary>
internal readonly struct Bounces(PhysicsSettings physics, BallSettings balls)
{
    private const float Radius = BallMotions.Radius;

    private readonly float ratio = physics.RatioBetweenLinearAndAngularVelocity;
    private readonly float restitution = physics.CoefficientOfRestitution;
    private readonly float grip = 2 * physics.CoefficientOfSlidingFriction;
    private readonly float cushionSpin = balls.CushionSpinRatio;

    /// <summary>Two balls of one weight exchange how fast they come together, and lose nothing.</summary>
    public void CollideWith(BallMotions balls, int ballA, int ballB)
    {
        var towardsA = Geometry.Math.Normalize(balls.GetPosition(ballA) - balls.GetPosition(ballB));
        var (velocityA, velocityB) = (balls.GetVelocity(ballA), balls.GetVelocity(ballB));
        var exchanged = towardsA * Vector2.Dot(velocityB - velocityA, towardsA);
        balls.SetVelocity(ballA, velocityA + exchanged);
        balls.SetVelocity(ballB, velocityB - exchanged);
    }

    /// <summary>A cushion gives back part of the speed, and its cloth grips the ball.</summary>
    /// <param name="along">The cushion's direction; the ball comes from its right.</param>
    public void CollideWith(BallMotions balls, int ball, Vector2 along)
    {
        var (cos, sin) = (along.X, -along.Y);
        var (velocityX, velocityY, spinX, spinY) = (balls.velocityX[ball], balls.velocityY[ball], balls.spinX[ball], balls.spinY[ball]);
        var velocityAlong = cos * velocityX - sin * velocityY;
        var approach = sin * velocityX + cos * velocityY;
        var spinAlong = cos * spinX - sin * spinY;
        var spinTowards = sin * spinX + cos * spinY;

        spinAlong -= approach * cushionSpin / Radius;
        var slide = velocityAlong - balls.spinZ[ball] * Radius;
        var push = MathF.Min(MathF.Abs(slide) / ratio, grip * MathF.Abs(approach));
        push = slide > 0 ? -push : push;
        velocityAlong += push / ratio;
        balls.spinZ[ball] -= ratio * push / Radius;
        approach *= -restitution;

        balls.spinX[ball] = sin * spinTowards + cos * spinAlong;
        balls.spinY[ball] = cos * spinTowards - sin * spinAlong;
        balls.velocityX[ball] = sin * approach + cos * velocityAlong;
        balls.velocityY[ball] = cos * approach - sin * velocityAlong;
    }
}
