/*
 * Steps a private copy of a table's balls, as the yardstick for the real simulation. Step divides
 * its fixed time at each contact: Search finds the earliest one and leaves it in the field first,
 * all balls move up to that moment, and Bounce resolves it, until the time is used up. Slow then
 * applies friction once for the whole step. Because results are compared exactly, the order of the
 * loops and of the arithmetic matters as much as the formulas.
 */
using Rackmoor;

namespace Tests.Game.Match;

/// <summary>
/// The table's physics without anything that makes it fast: every ball is tried against every ball, pocket and piece of
/// cushion at every search, one number at a time. The game's must come to the same bits.
/// </summary>
internal sealed class PlainSimulation
{
    private const float Radius = BallMotions.Radius;
    private const float StepTime = 0.005f;

    private readonly PhysicsSettings physics = new();
    private readonly BallSettings settings = new();
    private readonly Pocket[] pockets;
    private readonly (float X, float Y, float DirectionX, float DirectionY, float Length)[] cushions;
    private readonly PlainBall[] balls;
    /// <summary>
    /// The earliest contact of the current search, with -1 where an index does not apply. Its Time
    /// starts as the rest of the step and shrinks as contacts are accepted; Pull reads it too, in
    /// the middle of the search.
    /// </summary>
    private (float Time, int Ball, int Other, int Cushion, bool IsCorner) first;

    public PlainSimulation(TableSimulation table)
    {
        pockets = [.. table.Table.Pockets];
        cushions = [.. table.Table.Cushions.SelectMany(cushion => cushion.Segments).Select(segment =>
        {
            var line = segment.PointB - segment.PointA;
            var length = line.Length();
            // A segment of almost no length gets the direction (0, 0). Its approach is then 0, so
            // it is never hit as a line, but its first point still counts as a corner.
            var direction = length > 1e-5f ? line / length : default;
            return (segment.PointA.X, segment.PointA.Y, direction.X, direction.Y, length);
        })];
        // PlainBall copies the numbers, so later steps of the table do not reach these balls.
        balls = [.. Enumerable.Range(0, table.Balls.Count).Select(i => new PlainBall(table.Balls[i]))];
    }

    public IReadOnlyList<PlainBall> Balls => balls;

    /// <summary>
    /// Returns whether anything moved or spun, or a ball was still in a pocket; such a ball counts
    /// even at rest.
    /// </summary>
    public bool Step()
    {
        var hasMoved = false;
        // The subtraction runs after the body and so uses the time that this pass found. A contact
        // at time 0 uses up nothing, and the loop gets on only because Bounce turns the approach
        // around.
        for (var rest = StepTime; rest > 1e-6f; rest -= first.Time)
        {
            Search(rest);
            foreach (var ball in balls.Where(ball => ball.Phase != BallPhase.Off))
            {
                hasMoved |= ball.IsMoving || ball.IsSpinning || ball.Phase == BallPhase.InPocket;
                if (ball.IsMoving)
                {
                    ball.X += ball.VelocityX * first.Time;
                    ball.Y += ball.VelocityY * first.Time;
                }
            }

            Bounce();
        }

        foreach (var ball in balls.Where(ball => ball.Phase != BallPhase.Off && (ball.IsMoving || ball.IsSpinning)))
        {
            hasMoved |= ball.IsSpinning;
            Slow(ball);
        }

        return hasMoved;
    }

    /// <summary>
    /// Besides looking for contacts, this changes velocities and phases: pockets pull with the time
    /// found so far, so a ball's pull depends on the contacts accepted before it. Changing the
    /// order of balls, pockets or cushions would change the result.
    /// </summary>
    private void Search(float rest)
    {
        first = (rest, -1, -1, -1, false);
        for (var i = 0; i < balls.Length; i++)
        {
            var ball = balls[i];
            var isGone = false;
            if (ball.Phase == BallPhase.Off)
            {
                continue;
            }

            if (ball.Phase == BallPhase.InPlay)
            {
                // Starting at i + 1 tries each pair once, with the lower index as the first ball.
                for (var j = i + 1; j < balls.Length; j++)
                {
                    if (balls[j].Phase == BallPhase.InPlay)
                    {
                        Accept(GetBallTime(ball, balls[j]), i, j, -1, false);
                    }
                }

                MeetPockets(ball);
            }
            else
            {
                var pocket = ball.Pocket!;
                Pull(ball, pocket.AcceleratePosition.X, pocket.AcceleratePosition.Y, settings.BallInPocketSpeed);
                var (x, y) = (pocket.Position.X - ball.X, pocket.Position.Y - ball.Y);
                // Gone means more than two pocket radii from the pocket's position. It takes
                // effect only after the cushions below, so the ball's last contact can still
                // shorten this search.
                isGone = x * x + y * y > 4 * pocket.RadiusSQ;
            }

            for (var j = 0; j < cushions.Length && ball.IsMoving; j++)
            {
                Accept(GetCushionTime(ball, j), i, -1, j, false);
                Accept(GetCornerTime(ball, j), i, -1, j, true);
            }

            if (isGone)
            {
                ball.Phase = BallPhase.Off;
                ball.VelocityX = ball.VelocityY = ball.SpinX = ball.SpinY = ball.SpinZ = 0;
            }
        }
    }

    private void Accept(float time, int ball, int other, int cushion, bool isCorner)
    {
        // Strictly less: on a tie the contact found first stays, and one due exactly at the end of
        // the step is left for the next. float.MaxValue, the sign for no contact, never gets in.
        if (time < first.Time)
        {
            first = (time, ball, other, cushion, isCorner);
        }
    }

    /// <summary>
    /// Within the pocket's radius the ball is pulled; once its centre is within a ball's radius of
    /// the pocket's position it is caught. Phase and Pocket change together, since Search relies on
    /// a ball in a pocket having one.
    /// </summary>
    private void MeetPockets(PlainBall ball)
    {
        foreach (var pocket in pockets)
        {
            var (x, y) = (pocket.Position.X - ball.X, pocket.Position.Y - ball.Y);
            if (x * x + y * y < pocket.RadiusSQ)
            {
                Pull(ball, pocket.Position.X, pocket.Position.Y, settings.BallTowardsPocketSpeed);
                if (x * x + y * y < Radius * Radius)
                {
                    (ball.Phase, ball.Pocket) = (BallPhase.InPocket, pocket);
                    return;
                }
            }
        }
    }

    private void Pull(PlainBall ball, float x, float y, float strength)
    {
        ball.VelocityX += (x - ball.X) * (strength * first.Time);
        ball.VelocityY += (y - ball.Y) * (strength * first.Time);
    }

    /// <summary>
    /// Solves for the moment when the centres are two radii apart and takes the earlier root. With
    /// a gap of 0.3 closing head-on at 100, approach is 100 * (2R + 0.3), the root is 200R, and the
    /// time is 30 / 10000 = 0.003.
    /// </summary>
    private static float GetBallTime(PlainBall a, PlainBall b)
    {
        var (x, y, velocityX, velocityY) = (b.X - a.X, b.Y - a.Y, b.VelocityX - a.VelocityX, b.VelocityY - a.VelocityY);
        var approach = -(x * velocityX + y * velocityY);
        var speed = velocityX * velocityX + velocityY * velocityY;
        var distance = x * x + y * y;
        var discriminant = approach * approach - speed * (distance - 4 * Radius * Radius);
        // Balls that part or hardly close in are left out. This also keeps a speed of 0 from
        // reaching the division.
        if (approach < 0.002f * Radius || discriminant < 0)
        {
            return float.MaxValue;
        }

        var time = (approach - MathF.Sqrt(discriminant)) / speed;
        // Balls that already overlap by less than 0.001 collide at once; deeper overlaps are
        // ignored.
        return time >= 0 ? time : distance > (2 * Radius - 0.001f) * (2 * Radius - 0.001f) ? 0 : float.MaxValue;
    }

    /// <summary>
    /// Cushions have one side: only a ball on the right of the segment's direction, moving left
    /// across it, can hit. On a top rail running right, a ball whose edge is 0.2 below it and which
    /// rises at 100 arrives after 0.002.
    /// </summary>
    private float GetCushionTime(PlainBall ball, int index)
    {
        var cushion = cushions[index];
        var (x, y) = (ball.X - cushion.X, ball.Y - cushion.Y);
        var approach = cushion.DirectionX * ball.VelocityY - cushion.DirectionY * ball.VelocityX;
        var distance = cushion.DirectionY * x - cushion.DirectionX * y;
        if (approach <= 0)
        {
            return float.MaxValue;
        }

        var time = (distance - Radius) / approach;
        // The ball already reaches into the line. In play it bounces at once if its centre is
        // still in front; in a pocket it is let through.
        if (time <= 0)
        {
            if (ball.Phase != BallPhase.InPlay || distance <= 0 || approach < 0.001f)
            {
                return float.MaxValue;
            }

            time = 0;
        }

        var along = x * cushion.DirectionX + y * cushion.DirectionY
            + (ball.VelocityX * cushion.DirectionX + ball.VelocityY * cushion.DirectionY) * time;
        // The ball must touch strictly between the ends; the ends themselves are left to
        // GetCornerTime.
        return along > 0 && along < cushion.Length ? time : float.MaxValue;
    }

    /// <summary>
    /// Tests only the first point of each segment, which covers all corners when the outline is
    /// closed. A path that merely grazes the point does not count.
    /// </summary>
    private float GetCornerTime(PlainBall ball, int index)
    {
        var (x, y) = (cushions[index].X - ball.X, cushions[index].Y - ball.Y);
        var approach = x * ball.VelocityX + y * ball.VelocityY;
        var speed = ball.VelocityX * ball.VelocityX + ball.VelocityY * ball.VelocityY;
        var discriminant = approach * approach - speed * (x * x + y * y - Radius * Radius);
        if (approach <= 0 || discriminant <= 0)
        {
            return float.MaxValue;
        }

        var time = (approach - MathF.Sqrt(discriminant)) / speed;
        return time >= 0 ? time : ball.Phase == BallPhase.InPlay && approach >= 0.001f * Radius ? 0 : float.MaxValue;
    }

    private void Bounce()
    {
        if (first.Other >= 0)
        {
            var (a, b) = (balls[first.Ball], balls[first.Other]);
            var (x, y) = (a.X - b.X, a.Y - b.Y);
            var distance = MathF.Sqrt(x * x + y * y);
            (x, y) = (x / distance, y / distance);
            // Balls swap their speeds along the line between the centres and keep the rest, spin
            // included. If a runs at 100 straight into a resting b, a stops and b leaves at 100.
            var exchanged = (b.VelocityX - a.VelocityX) * x + (b.VelocityY - a.VelocityY) * y;
            a.VelocityX += x * exchanged;
            a.VelocityY += y * exchanged;
            b.VelocityX -= x * exchanged;
            b.VelocityY -= y * exchanged;
        }
        else if (first.Ball >= 0)
        {
            var (ball, cushion) = (balls[first.Ball], cushions[first.Cushion]);
            var (cos, sin) = (cushion.DirectionX, -cushion.DirectionY);
            if (first.IsCorner)
            {
                var (x, y) = (cushion.X - ball.X, cushion.Y - ball.Y);
                // Turns the frame so that towards points from the ball to the corner; the same
                // bounce then serves lines and corners.
                var distance = MathF.Sqrt(x * x + y * y);
                (cos, sin) = (y / distance, x / distance);
            }

            Bounce(ball, cos, sin);
        }
    }

    /// <summary>
    /// Works in a frame along and towards the cushion, then turns back. For along 50, towards 100
    /// and no side spin, slide is 50 and push is -min(20, 40) = -20: along becomes 42, towards
    /// -80.4, and SpinZ gains 50 / Radius. The spin must be read before towards is reversed.
    /// </summary>
    private void Bounce(PlainBall ball, float cos, float sin)
    {
        var along = cos * ball.VelocityX - sin * ball.VelocityY;
        var towards = sin * ball.VelocityX + cos * ball.VelocityY;
        var spinAlong = cos * ball.SpinX - sin * ball.SpinY - towards * settings.CushionSpinRatio / Radius;
        var spinTowards = sin * ball.SpinX + cos * ball.SpinY;
        var slide = along - ball.SpinZ * Radius;
        var push = MathF.Min(MathF.Abs(slide) / 2.5f, 0.4f * MathF.Abs(towards)) * (slide > 0 ? -1 : 1);
        along += push / 2.5f;
        towards *= -0.804f;
        ball.SpinZ -= 2.5f * push / Radius;
        (ball.SpinX, ball.SpinY) = (sin * spinTowards + cos * spinAlong, cos * spinTowards - sin * spinAlong);
        (ball.VelocityX, ball.VelocityY) = (sin * towards + cos * along, cos * towards - sin * along);
    }

    private void Slow(PlainBall ball)
    {
        // The speed of the ball's lowest point over the cloth; it is 0 when the ball rolls.
        var (slideX, slideY) = (ball.VelocityX + ball.SpinY * Radius, ball.VelocityY - ball.SpinX * Radius);
        var slide = MathF.Sqrt(slideX * slideX + slideY * slideY);
        var timeToRoll = slide * physics.TimeOfEquilibriumFactor;
        if (timeToRoll > 1e-6f)
        {
            var loss = MathF.Min(timeToRoll, StepTime) * physics.VelocityReductionSlidingFactor / slide;
            ball.VelocityX -= slideX * loss;
            ball.VelocityY -= slideY * loss;
            ball.SpinX += slideY * loss * (2.5f / Radius);
            ball.SpinY -= slideX * loss * (2.5f / Radius);
        }

        // Whatever remains of the step after sliding is spent rolling. Speed cannot drop below 0,
        // and the spin is set anew from the velocity so that no slide is left.
        if (StepTime > timeToRoll)
        {
            var speed = MathF.Sqrt(ball.VelocityX * ball.VelocityX + ball.VelocityY * ball.VelocityY);
            var kept = MathF.Max(0, 1 - (StepTime - timeToRoll) * physics.VelocityReductionRollingFactor / speed);
            ball.VelocityX *= kept;
            ball.VelocityY *= kept;
            (ball.SpinX, ball.SpinY) = (ball.VelocityY * (1 / Radius), -ball.VelocityX * (1 / Radius));
        }

        var loss3 = physics.DeltaSpinFactor * StepTime;
        ball.SpinZ = ball.SpinZ > 0 ? MathF.Max(ball.SpinZ - loss3, 0) : MathF.Min(ball.SpinZ + loss3, 0);
    }
}

internal sealed class PlainBall(BallMotion from)
{
    public float X = from.Position.X;
    public float Y = from.Position.Y;
    public float VelocityX = from.Velocity.X;
    public float VelocityY = from.Velocity.Y;
    public float SpinX = from.Spin.X;
    public float SpinY = from.Spin.Y;
    public float SpinZ = from.Spin.Z;
    public BallPhase Phase = from.Phase;
    public Pocket? Pocket = from.PocketOwner;

    /// <summary>
    /// The limit applies to the square, so a ball slower than 1e-5 counts as resting.
    /// </summary>
    public bool IsMoving => VelocityX * VelocityX + VelocityY * VelocityY >= 1e-10f;

    public bool IsSpinning => SpinX * SpinX + SpinY * SpinY + SpinZ * SpinZ >= 1e-10f;
}
