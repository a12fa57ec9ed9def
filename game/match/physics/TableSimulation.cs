using System.Numerics;

namespace Rackmoor;

/// <summary>
/// Plays a table on, step by step. Within a step it goes from collision to collision: it looks for the first one, moves all
/// balls there in straight lines, lets them bounce, and looks again. It knows balls by their index in
/// <see cref="Balls"/> and nothing of scenes, so any table can be played on from a copy.
/// After the strike it only adds, multiplies, divides and takes square roots: every machine computes the same shot.
/// </summary>
public sealed partial class TableSimulation
{
    public const float StepTime = 0.005f;

    /// <summary>The time stamps' unit is 100 nanoseconds.</summary>
    public const long TicksPerSecond = 10_000_000;

    private const float ShortestRest = 1e-6f;
    private const int MostCollisions = 1000;

    private readonly PhysicsSettings physicsSettings;
    private readonly BallSettings ballSettings;
    private readonly MotionRules rules;
    private long stepStart;
    private float rest;

    public TableSimulation(TableModel table, BallMotions balls, PhysicsSettings physicsSettings, BallSettings ballSettings)
    {
        Table = table;
        Balls = balls;
        this.physicsSettings = physicsSettings;
        this.ballSettings = ballSettings;
        rules = new(physicsSettings, ballSettings);
        pockets = [.. table.Pockets];
        pieces = [.. table.Cushions.SelectMany(cushion => cushion.Segments).Select(segment => new CushionPiece(segment))];
        caughtAt = new long[balls.Count];
    }

    public TableModel Table { get; }

    public BallMotions Balls { get; }

    public ISimulationListener? Listener { get; set; }

    /// <summary>The simulated time since the table was made.</summary>
    public long Now => stepStart + (long)((StepTime - rest) * TicksPerSecond);

    /// <summary>The same table and balls, to be played on apart from this one.</summary>
    public TableSimulation Copy()
    {
        var copy = new TableSimulation(Table, Balls.Copy(), physicsSettings, ballSettings) { stepStart = stepStart };
        caughtAt.CopyTo(copy.caughtAt, 0);
        return copy;
    }

    /// <summary>Strikes a ball with the cue.</summary>
    /// <param name="power">From 0 to the greatest that the cue has.</param>
    /// <param name="spin">X is side spin; Y is 1 for a ball that rolls at once, -1 for as much backspin.</param>
    public void Strike(int ball, float power, float greatestPower, float angle, Vector2 spin)
    {
        var speed = greatestPower * (1 - MathF.Sqrt(1 - power / greatestPower));
        var (sin, cos) = Geometry.Math.SinCos(angle);
        var struck = Balls[ball];
        struck.Velocity = new Vector2(cos, sin) * speed;
        struck.Spin = new Vector3(spin.Y * sin, -spin.Y * cos, spin.X) * (speed / BallMotions.Radius);
    }

    /// <summary>Plays one step. False when nothing moved in it: the shot is over.</summary>
    public bool Step()
    {
        var hasMoved = false;
        rest = StepTime;
        for (var collisions = 0; rest > ShortestRest && collisions < MostCollisions; collisions++)
        {
            var collision = FindFirstCollision(rest);
            hasMoved |= Move(collision.Time);
            rest -= collision.Time;
            Handle(collision);
        }

        rest = 0;
        hasMoved |= ApplyFriction();
        stepStart += (long)(StepTime * TicksPerSecond);
        rest = StepTime;
        return hasMoved;
    }

    private bool Move(float seconds)
    {
        var hasMoved = false;
        for (var i = 0; i < Balls.Count; i++)
        {
            var ball = Balls[i];
            var isMoving = ball.IsMoving;
            if (ball.Phase == BallPhase.Off || !(isMoving || ball.IsSpinning || ball.Phase == BallPhase.InPocket))
            {
                continue;
            }

            hasMoved = true;
            if (isMoving)
            {
                Balls.x[i] += Balls.velocityX[i] * seconds;
                Balls.y[i] += Balls.velocityY[i] * seconds;
            }
        }

        return hasMoved;
    }

    private bool ApplyFriction()
    {
        var hasSpun = false;
        for (var i = 0; i < Balls.Count; i++)
        {
            var ball = Balls[i];
            var isSpinning = ball.IsSpinning;
            if (ball.Phase != BallPhase.Off && (isSpinning || ball.IsMoving))
            {
                hasSpun |= isSpinning;
                rules.ApplyFriction(Balls, i, StepTime);
            }
        }

        return hasSpun;
    }

    private void Handle(in FoundCollision collision)
    {
        switch (collision.Kind)
        {
            case CollisionKind.Balls:
                rules.Collide(Balls, collision.Ball, collision.Other);
                Listener?.OnBallsHit(collision.Ball, collision.Other, collision.Force);
                break;
            case CollisionKind.Cushion:
                var piece = pieces[collision.Other];
                rules.CollideWithCushion(Balls, collision.Ball, piece.Direction);
                Listener?.OnCushionHit(collision.Ball, piece.Segment, collision.Force);
                break;
            case CollisionKind.Corner:
                var corner = pieces[collision.Other].Corner;
                var towards = Geometry.Math.Normalize(corner - Balls.GetPosition(collision.Ball));
                // A corner is a cushion across the way to it.
                rules.CollideWithCushion(Balls, collision.Ball, new(towards.Y, -towards.X));
                Listener?.OnCornerHit(collision.Ball, corner, collision.Force);
                break;
        }
    }
}
