/*
 * Works out friction and collisions for single balls, reading and writing the arrays of a
 * BallMotions directly. ApplyFriction follows the same calculation as Cloth does for whole
 * vectors, so a change to one alone makes the two disagree. The collision methods change
 * velocities and spins but not positions, and don't check whether there is contact: the caller has
 * to find the collision and call them while the ball is still approaching.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>How a ball slides, rolls, and bounces.</summary>
internal readonly struct MotionRules(PhysicsSettings physics, BallSettings balls)
{
    private const float Radius = BallMotions.Radius;
    private const float ShortestSlide = 1e-6f;

    private readonly float slideTime = physics.TimeOfEquilibriumFactor;
    private readonly float slowingSlide = physics.VelocityReductionSlidingFactor;
    private readonly float slowingRoll = physics.VelocityReductionRollingFactor;
    private readonly float slowingSpin = physics.DeltaSpinFactor;
    private readonly float ratio = physics.RatioBetweenLinearAndAngularVelocity;
    private readonly float restitution = physics.CoefficientOfRestitution;
    private readonly float grip = 2 * physics.CoefficientOfSlidingFriction;
    private readonly float cushionSpin = balls.CushionSpinRatio;

    /// <summary>The cloth turns sliding into rolling, and slows the ball.</summary>
    public void ApplyFriction(BallMotions balls, int ball, float seconds)
    {
        var (velocityX, velocityY, spinX, spinY) = (balls.velocityX[ball], balls.velocityY[ball], balls.spinX[ball], balls.spinY[ball]);
        var (slideX, slideY) = (velocityX + spinY * Radius, velocityY - spinX * Radius);
        var slide = MathF.Sqrt(slideX * slideX + slideY * slideY);
        var timeToRoll = slide * slideTime;
        // Besides skipping slides too short to matter, this keeps the division by slide away from
        // zero.
        if (timeToRoll > ShortestSlide)
        {
            var loss = MathF.Min(timeToRoll, seconds) * slowingSlide / slide;
            velocityX -= slideX * loss;
            velocityY -= slideY * loss;
            spinX += slideY * loss * (ratio / Radius);
            spinY -= slideX * loss * (ratio / Radius);
        }

        if (seconds > timeToRoll)
        {
            var speed = MathF.Sqrt(velocityX * velocityX + velocityY * velocityY);
            // A ball without speed has nothing to keep, and the test avoids dividing by zero.
            var kept = speed > 0 ? MathF.Max(0, 1 - (seconds - timeToRoll) * slowingRoll / speed) : 0;
            velocityX *= kept;
            velocityY *= kept;
            // Rolling ties spin to velocity, so it is taken from the velocity after slowing.
            spinX = velocityY / Radius;
            spinY = -velocityX / Radius;
        }

        (balls.velocityX[ball], balls.velocityY[ball], balls.spinX[ball], balls.spinY[ball]) = (velocityX, velocityY, spinX, spinY);
        var spinZ = balls.spinZ[ball];
        // Side spin fades by the same amount each second however fast the ball runs, and ends at
        // zero instead of turning round.
        balls.spinZ[ball] = spinZ > 0 ? MathF.Max(spinZ - slowingSpin * seconds, 0) : MathF.Min(spinZ + slowingSpin * seconds, 0);
    }

    /// <summary>Two balls of one weight exchange how fast they come together, and lose nothing.</summary>
    public void Collide(BallMotions balls, int ballA, int ballB)
    {
        var towardsA = Geometry.Math.Normalize(balls.GetPosition(ballA) - balls.GetPosition(ballB));
        var (velocityA, velocityB) = (balls.GetVelocity(ballA), balls.GetVelocity(ballB));
        // The part of the relative velocity along the line between the centres, positive while the
        // balls approach. With B at (0, 0) moving at (5, 2) and A resting at (10, 0), A leaves
        // with (5, 0) and B keeps (0, 2). For balls already parting it is negative and would drive
        // them together again.
        var exchanged = towardsA * Vector2.Dot(velocityB - velocityA, towardsA);
        balls.SetVelocity(ballA, velocityA + exchanged);
        balls.SetVelocity(ballB, velocityB - exchanged);
    }

    /// <summary>A cushion gives back part of the speed, and its cloth grips the ball.</summary>
    /// <param name="along">The cushion's direction; the ball comes from its right.</param>
    public void CollideWithCushion(BallMotions balls, int ball, Vector2 along)
    {
        // Turns velocity and spin into the cushion's own directions, along it and towards it. The
        // direction must have length one, or turning back at the end would change the speeds.
        var (cos, sin) = (along.X, -along.Y);
        var (velocityX, velocityY, spinX, spinY) = (balls.velocityX[ball], balls.velocityY[ball], balls.spinX[ball], balls.spinY[ball]);
        var velocityAlong = cos * velocityX - sin * velocityY;
        var approach = sin * velocityX + cos * velocityY;
        var spinAlong = cos * spinX - sin * spinY;
        var spinTowards = sin * spinX + cos * spinY;

        // Needs the approach as it was before the bounce, so it comes ahead of the line that
        // reverses it.
        spinAlong -= approach * cushionSpin / Radius;
        // How fast the ball's side rubs along the cushion. Side spin alone is enough: a positive
        // spinZ without speed along the cushion gives a negative slide, and the push then sends
        // the ball forward along it.
        var slide = velocityAlong - balls.spinZ[ball] * Radius;
        // The push grows with the rubbing but is capped by how hard the ball hits, so a ball that
        // barely touches the cushion is hardly gripped.
        var push = MathF.Min(MathF.Abs(slide) / ratio, grip * MathF.Abs(approach));
        push = slide > 0 ? -push : push;
        velocityAlong += push / ratio;
        balls.spinZ[ball] -= ratio * push / Radius;
        approach *= -restitution;

        // Turns the results back into the table's axes, the reverse of the turn above.
        balls.spinX[ball] = sin * spinTowards + cos * spinAlong;
        balls.spinY[ball] = cos * spinTowards - sin * spinAlong;
        balls.velocityX[ball] = sin * approach + cos * velocityAlong;
        balls.velocityY[ball] = cos * approach - sin * velocityAlong;
    }
}
