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
    private readonly Cloth cloth;
    private readonly Bounces bounces;
    private long stepStart;
    private float rest = StepTime;

    public TableSimulation(TableModel table, BallMotions balls, PhysicsSettings physicsSettings, BallSettings ballSettings)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(balls.Count, Outlook.MostBalls);
        Table = table;
        Balls = balls;
        this.physicsSettings = physicsSettings;
        this.ballSettings = ballSettings;
        cloth = new(physicsSettings);
        bounces = new(physicsSettings, ballSettings);
        pockets = [.. table.Pockets];
        outlook = new(balls, table.Map, pockets);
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
    public void CalculateShot(int ball, float power, float greatestPower, float angle, Vector2 spin)
    {
        var speed = greatestPower * (1 - MathF.Sqrt(MathF.Max(0, 1 - power / greatestPower)));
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
            hasMoved |= Cloth.Move(Balls, collision.Time);
            rest -= collision.Time;
            HandleCollision(collision);
        }

        rest = 0;
        hasMoved |= cloth.ApplyFriction(Balls, StepTime);
        outlook.PassStep();
        stepStart += (long)(StepTime * TicksPerSecond);
        rest = StepTime;
        return hasMoved;
    }

    private void HandleCollision(in FoundCollision collision)
    {
        if (collision.Kind == CollisionKind.None)
        {
            return;
        }

        outlook.Forget();
        switch (collision.Kind)
        {
            case CollisionKind.Balls:
                bounces.CollideWith(Balls, collision.Ball, collision.Other);
                Listener?.OnBallsHit(collision.Ball, collision.Other, collision.Force);
                break;
            case CollisionKind.Cushion:
                var piece = Table.Map.Pieces[collision.Other];
                bounces.CollideWith(Balls, collision.Ball, piece.Direction);
                Listener?.OnCushionHit(collision.Ball, piece.Segment, collision.Force);
                break;
            case CollisionKind.Corner:
                var corner = Table.Map.Pieces[collision.Other].Corner;
                var towards = Geometry.Math.Normalize(corner - Balls.GetPosition(collision.Ball));
                // A corner is a cushion across the way to it.
                bounces.CollideWith(Balls, collision.Ball, new Vector2(towards.Y, -towards.X));
                Listener?.OnCornerHit(collision.Ball, corner, collision.Force);
                break;
        }
    }
}
