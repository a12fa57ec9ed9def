using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Rackmoor;

/// <summary>
/// The physics of a match: plays the match's balls on and records what happens to them. The work is done by a
/// <see cref="TableSimulation"/>, in whose arrays the balls of the scene keep their places.
/// </summary>
public sealed class TablePhysics : ISimulationListener
{
    private readonly PhysicsSettings physicsSettings;
    private readonly BallSettings ballSettings;
    private readonly BallState ballStatePocketed;
    private Ball[] balls = [];

    public TablePhysics(TableModel table, BallSettings ballSettings, PhysicsSettings physicsSettings, BallState ballStatePocketed)
    {
        Table = table;
        this.ballSettings = ballSettings;
        this.physicsSettings = physicsSettings;
        this.ballStatePocketed = ballStatePocketed;
        CuePower = physicsSettings.CuePropertiesMaxPower;
        Balls = [];
    }

    public TableModel Table { get; }

    /// <summary>Hears of every collision in the middle of the step in which it happens.</summary>
    public CollisionsListener? Listener { get; set; }

    /// <summary>Every ball of the match. Their order decides which of two simultaneous collisions comes first.</summary>
    public IReadOnlyList<Ball> Balls
    {
        get => balls;
        [MemberNotNull(nameof(Simulation), nameof(Placement))]
        set
        {
            balls = [.. value];
            var motions = new BallMotions(balls.Length);
            for (var i = 0; i < balls.Length; i++)
            {
                balls[i].Join(motions[i]);
            }

            Simulation = new(Table, motions, physicsSettings, ballSettings) { Listener = this };
            Placement = new(Table, motions);
            Placement.Spotted += ball => balls[ball].SpotAt(balls[ball].Position);
        }
    }

    public Ball? CueBall { get; set; }

    /// <summary>The greatest speed that the current cue gives a ball.</summary>
    public float CuePower { get; set; }

    public ShotResults ShotResults { get; } = new();

    public TableSimulation Simulation { get; private set; }

    public BallPlacement Placement { get; private set; }

    /// <param name="power">From 0 to <see cref="CuePower"/>.</param>
    /// <param name="spin">X is side spin, Y follow or draw.</param>
    public void TakeShot(float power, float angle, Vector2 spin)
    {
        ShotResults.Clear();
        if (CueBall is not null)
        {
            Simulation.CalculateShot(CueBall.Index, power, CuePower, angle, spin);
        }
    }

    /// <summary>Plays one step of <see cref="TableSimulation.StepTime"/>. False when the shot is over.</summary>
    public bool Process() => Simulation.Step();

    void ISimulationListener.OnBallsHit(int ballA, int ballB, float force)
    {
        var collision = new BallBallCollision(Simulation.Now, force, balls[ballA], balls[ballB]);
        ShotResults.BallBallCollision(collision);
        Listener?.OnBallBallCollision(collision);
    }

    void ISimulationListener.OnCushionHit(int ball, LineSegment segment, float force)
    {
        var collision = new BallLineCollision(Simulation.Now, force, balls[ball], segment.PointA, segment.PointB);
        if (collision.Ball.IsInPlay())
        {
            ShotResults.BallCushionCollision(collision);
        }

        Listener?.OnBallLineCollision(collision);
    }

    void ISimulationListener.OnCornerHit(int ball, Vector2 corner, float force)
    {
        var collision = new BallPointCollision(Simulation.Now, force, balls[ball], corner);
        ShotResults.BallCushionCollision(collision);
        Listener?.OnBallPointCollision(collision);
    }

    void ISimulationListener.OnBallCaught(int ball, Pocket pocket, float force)
    {
        balls[ball].SetState(balls[ball].BallStateInPocket);
        var collision = new BallPocketCollision(Simulation.Now, force, balls[ball], pocket);
        ShotResults.BallPocketed(collision);
        Listener?.OnBallPocketCollision(collision);
    }

    void ISimulationListener.OnBallGone(int ball) => balls[ball].SetState(ballStatePocketed);

    public interface CollisionsListener
    {
        void OnBallPocketCollision(BallPocketCollision collision);

        void OnBallBallCollision(BallBallCollision collision);

        void OnBallLineCollision(BallLineCollision collision);

        void OnBallPointCollision(BallPointCollision collision);
    }
}
