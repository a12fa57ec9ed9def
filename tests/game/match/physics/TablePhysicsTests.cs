/*
 * Runs TablePhysics with real Ball objects in a headless game and checks what a shot leaves
 * behind: the recorded collisions, the states of the balls and their nodes. CreateBall puts each
 * ball on a scene node and initializes it, TakeShot starts the shot, and Process is called until
 * it returns false. The nested Listener hears the collisions as they happen and can step in when a
 * ball is potted.
 */
using System.Numerics;
using Rackmoor;

namespace Tests.Game.Match;

public sealed class TablePhysicsTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so game and states are not shared
    /// between tests.
    /// </summary>
    private readonly HeadlessGame game = new();
    private readonly BallState inPlay = new() { onTable = true };
    private readonly BallState inPocket = new() { onTable = true, localZ = 3 };
    private readonly BallState pocketed = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void AShotIsRecordedInOrderThroughSeveralStepsOfOneFrame()
    {
        // The cue ball is deliberately at index 1: a recorded pair names the lower index first, so
        // BallA is the solid although the cue ball struck it.
        var balls = new[] { CreateBall(BallType.Solid, new(115, 53)), CreateBall(BallType.Cue, new(100, 40)), CreateBall(BallType.Eight, new(-50, 0)) };
        var physics = new TablePhysics(StandardTable.Cut(), new(), new(), pocketed) { Balls = balls, CueBall = balls[1] };
        var heard = new Listener();
        physics.Listener = heard;

        // Aims from (100, 40) at the solid ball, which lies 15 to the right and 13 up.
        physics.TakeShot(0.5f * physics.CuePower, MathF.Atan2(13, 15), new(0, -1));
        while (physics.Process())
        {
        }

        var results = physics.ShotResults;
        Assert.Same(balls[0], results.FirstCollision);
        Assert.Equal((balls[0], balls[1]), (results.ballCollisions[0].BallA, results.ballCollisions[0].BallB));
        var pot = Assert.Single(results.PocketCollisions);
        Assert.Same(balls[0], pot.Ball);
        Assert.Same(pot.Pocket, balls[0].PocketOwner);
        Assert.Equal((pocketed, false), (balls[0].State, balls[0].Node.IsActive));
        Assert.Equal((inPlay, true), (balls[2].State, balls[2].Node.IsActive));
        Assert.True(balls[1].IsInPlay() && balls[1].Velocity == Vector2.Zero);
        // OrderBy is stable, so collisions with the same time stamp do not upset the comparison.
        Assert.Equal(heard.Collisions.OrderBy(collision => collision.TimeStamp), heard.Collisions);
        Assert.True(pot.TimeStamp > results.ballCollisions[0].TimeStamp);
        // Cushions that a caught ball meets are heard, but count for nothing.
        Assert.DoesNotContain(results.CushionCollisions, collision => collision is BallLineCollision && collision.Ball == balls[0] && collision.TimeStamp > pot.TimeStamp);

        // A shot without power must clear the old results and leave nothing to process.
        physics.TakeShot(0, 0, default);
        Assert.Null(physics.ShotResults.FirstCollision);
        Assert.False(physics.Process());
    }

    [Fact]
    public void ARuleMayPutABallBackInTheMiddleOfAStep()
    {
        var cue = CreateBall(BallType.Cue, new(100, 40));
        var physics = new TablePhysics(StandardTable.Cut(), new(), new(), pocketed) { Balls = [cue], CueBall = cue };
        // Runs inside the collision callback, while the physics is still in its step. The respot
        // must win over the pot: afterwards the ball is in play, has no pocket and its node is
        // active.
        physics.Listener = new Listener { WhenPotted = ball => physics.Placement.RespotBall(0, Vector2.Zero, RespotRule.FindBestFit) };

        physics.TakeShot(0.3f * physics.CuePower, MathF.Atan2(22.5f, 26), default);
        while (physics.Process())
        {
        }

        Assert.Single(physics.ShotResults.PocketCollisions);
        Assert.Equal((inPlay, Vector2.Zero, null), (cue.State, cue.Position, cue.PocketOwner));
        Assert.True(cue.Node.IsActive);
    }

    /// <summary>
    /// The number only serves to name the ball; every type other than cue and eight gets 1.
    /// </summary>
    private Ball CreateBall(BallType type, Vector2 position)
    {
        var number = type switch { BallType.Cue => 0, BallType.Eight => 8, _ => 1 };
        var ball = new Ball { ballIndirectReference = new(BallIdentifiers.NameOf(number)) };
        game.Show(new SceneNode(type.ToString(), new() { LocalPosition = new(position, 0) }) { ball });
        ball.Initialize(inPlay, inPocket);
        return ball;
    }

    private sealed class Listener : TablePhysics.CollisionsListener
    {
        public List<Collision> Collisions { get; } = [];

        public Action<Ball>? WhenPotted { get; init; }

        public void OnBallPocketCollision(BallPocketCollision collision)
        {
            Collisions.Add(collision);
            // Called after the collision is noted, so the record is complete even if the callback
            // moves the ball.
            WhenPotted?.Invoke(collision.Ball);
        }

        public void OnBallBallCollision(BallBallCollision collision) => Collisions.Add(collision);

        public void OnBallLineCollision(BallLineCollision collision) => Collisions.Add(collision);

        public void OnBallPointCollision(BallPointCollision collision) => Collisions.Add(collision);
    }
}
