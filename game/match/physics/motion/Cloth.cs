/*
 * Advances the balls of a BallMotions by a stretch of time, working on its arrays one vector at a
 * time. Move shifts positions by the present velocities, and ApplyFriction changes velocities and
 * spins; neither calls the other. Every lane is calculated, and masks built from phase, speed and
 * spin decide which results are kept, so balls that are off the table stay as they were. Both
 * write straight into the arrays and leave Changes alone, since that counts moves made by hand.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Rackmoor;

/// <summary>
/// How balls run over the cloth: straight on between collisions; sliding turns into rolling, and all gets slower. Each
/// calculation is done for a whole vector of balls at once.
/// </summary>
internal readonly struct Cloth(PhysicsSettings physics)
{
    private const float Radius = BallMotions.Radius;
    private const float ShortestSlide = 1e-6f;

    /// <summary>
    /// Seconds until a ball rolls, for each unit of speed at which its underside slides over the
    /// cloth.
    /// </summary>
    private readonly float slideTime = physics.TimeOfEquilibriumFactor;
    private readonly float slowingSlide = physics.VelocityReductionSlidingFactor;
    private readonly float slowingRoll = physics.VelocityReductionRollingFactor;
    private readonly float slowingSpin = physics.DeltaSpinFactor;
    /// <summary>
    /// Turns a speed lost to sliding into the spin gained from it.
    /// </summary>
    private readonly float spinShare = physics.RatioBetweenLinearAndAngularVelocity / Radius;

    /// <summary>Moves the balls on in straight lines. True when any moves or spins, or is still in a pocket.</summary>
    public static bool Move(BallMotions balls, float seconds)
    {
        var hasMoved = Vector<int>.Zero;
        // The last vector may reach past Count, which works because the arrays are as long as
        // whole 512-bit vectors: 17 balls get room for 32, and vectors of 8 load at 0, 8 and 16.
        // The spare places have phase Off, so the masks leave them out.
        for (var i = 0; i < balls.Count; i += Vector<float>.Count)
        {
            var (velocityX, velocityY) = (new Vector<float>(balls.velocityX, i), new Vector<float>(balls.velocityY, i));
            var phase = GetPhases(balls, i);
            var isOnTable = ~Vector.Equals(phase, Vector<int>.Zero);
            var isMoving = isOnTable & IsMoving(velocityX, velocityY);
            var isInPocket = Vector.Equals(phase, new Vector<int>((int)BallPhase.InPocket));
            // A ball in a pocket counts even when it lies still, so the result stays true until
            // its phase changes.
            hasMoved |= isMoving | isInPocket | (isOnTable & IsSpinning(balls, i));

            var (x, y) = (new Vector<float>(balls.x, i), new Vector<float>(balls.y, i));
            Vector.ConditionalSelect(isMoving, x + velocityX * seconds, x).CopyTo(balls.x, i);
            Vector.ConditionalSelect(isMoving, y + velocityY * seconds, y).CopyTo(balls.y, i);
        }

        return hasMoved != Vector<int>.Zero;
    }

    /// <summary>True when any ball was spinning.</summary>
    public bool ApplyFriction(BallMotions balls, float seconds)
    {
        var hasSpun = Vector<int>.Zero;
        var time = new Vector<float>(seconds);
        for (var i = 0; i < balls.Count; i += Vector<float>.Count)
        {
            var (velocityX, velocityY) = (new Vector<float>(balls.velocityX, i), new Vector<float>(balls.velocityY, i));
            var (spinX, spinY) = (new Vector<float>(balls.spinX, i), new Vector<float>(balls.spinY, i));
            var isOnTable = ~Vector.Equals(GetPhases(balls, i), Vector<int>.Zero);
            var isSpinning = isOnTable & IsSpinning(balls, i);
            var isActive = isSpinning | (isOnTable & IsMoving(velocityX, velocityY));
            // Taken before friction works, so the step that ends the last spin still reports true.
            hasSpun |= isSpinning;
            if (isActive == Vector<int>.Zero)
            {
                continue;
            }

            // The speed of the ball's lowest point over the cloth. It is zero when spinX is
            // velocityY / Radius and spinY is -velocityX / Radius, which is pure rolling.
            var (slideX, slideY) = (velocityX + spinY * Radius, velocityY - spinX * Radius);
            var slide = Vector.SquareRoot(slideX * slideX + slideY * slideY);
            var timeToRoll = slide * slideTime;
            var isSliding = Vector.GreaterThan(timeToRoll, new Vector<float>(ShortestSlide));
            // Sliding slows the ball for no longer than it lasts. Where slide is zero the division
            // gives no usable number, and the selection puts zero in its place.
            var loss = Vector.ConditionalSelect(isSliding, Vector.Min(timeToRoll, time) * slowingSlide / slide, Vector<float>.Zero);
            velocityX -= slideX * loss;
            velocityY -= slideY * loss;
            spinX += slideY * loss * spinShare;
            spinY -= slideX * loss * spinShare;

            var speed = Vector.SquareRoot(velocityX * velocityX + velocityY * velocityY);
            var isRolling = Vector.GreaterThan(time, timeToRoll);
            // Rolling takes up what is left of the time after sliding. At speed 10, a slowingRoll
            // of 5 and 0.5 seconds left, 1 - 2.5 / 10 keeps 0.75 of the speed. Max stops the ball
            // where the loss exceeds its speed, instead of sending it backwards.
            var kept = Vector.Max(Vector<float>.Zero, Vector<float>.One - (time - timeToRoll) * slowingRoll / speed);
            velocityX = Vector.ConditionalSelect(isRolling, velocityX * kept, velocityX);
            velocityY = Vector.ConditionalSelect(isRolling, velocityY * kept, velocityY);
            // Spin is set from the slowed velocity, so these lines have to follow the two above;
            // otherwise the ball would slide again in the next step.
            spinX = Vector.ConditionalSelect(isRolling, velocityY * (1 / Radius), spinX);
            spinY = Vector.ConditionalSelect(isRolling, -velocityX * (1 / Radius), spinY);

            Write(isActive, velocityX, balls.velocityX, i);
            Write(isActive, velocityY, balls.velocityY, i);
            Write(isActive, spinX, balls.spinX, i);
            Write(isActive, spinY, balls.spinY, i);
            Write(isActive, SlowSideSpin(new(balls.spinZ, i), slowingSpin * seconds), balls.spinZ, i);
        }

        return hasSpun != Vector<int>.Zero;
    }

    /// <summary>
    /// Brings spin nearer to zero by a fixed amount without passing it: with a loss of 0.5, 3
    /// becomes 2.5 and -0.2 becomes 0.
    /// </summary>
    private static Vector<float> SlowSideSpin(Vector<float> spin, float loss) => Vector.ConditionalSelect(
        Vector.GreaterThan(spin, Vector<float>.Zero),
        Vector.Max(spin - new Vector<float>(loss), Vector<float>.Zero),
        Vector.Min(spin + new Vector<float>(loss), Vector<float>.Zero));

    /// <summary>
    /// Reads the phases as plain ints without copying them first. This relies on BallPhase having
    /// int as its underlying type; a smaller one would put several phases into one lane.
    /// </summary>
    private static Vector<int> GetPhases(BallMotions balls, int from) => new(MemoryMarshal.Cast<BallPhase, int>(balls.phases.AsSpan(from)));

    private static Vector<int> IsMoving(Vector<float> velocityX, Vector<float> velocityY) =>
        Vector.GreaterThanOrEqual(velocityX * velocityX + velocityY * velocityY, new Vector<float>(BallMotion.Stillness));

    private static Vector<int> IsSpinning(BallMotions balls, int from)
    {
        var (x, y, z) = (new Vector<float>(balls.spinX, from), new Vector<float>(balls.spinY, from), new Vector<float>(balls.spinZ, from));
        return Vector.GreaterThanOrEqual(x * x + y * y + z * z, new Vector<float>(BallMotion.Stillness));
    }

    /// <summary>
    /// Lanes outside the mask get back the number they had, so a vector can be stored whole.
    /// </summary>
    private static void Write(Vector<int> where, Vector<float> numbers, float[] target, int from) =>
        Vector.ConditionalSelect(where, numbers, new Vector<float>(target, from)).CopyTo(target, from);
}
