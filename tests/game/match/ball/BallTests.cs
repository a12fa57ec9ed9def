/*
 * Checks a single ball as the scene shows it: its identity, its visibility and depth, fading,
 * highlight and spawn animation, and the sets that pick balls. The test framework makes a new
 * instance for every test, so the constructor opens a fresh game and Dispose closes it. Most tests
 * get their ball from CreateBall, which enters it into the scene and hands it the states for play
 * and pocket. Animations move on only when the game is stepped or time is passed, so the checks
 * depend on how much time went by before them.
 */
using System.Numerics;
using Rackmoor;

namespace Tests.Game.Match;

public sealed class BallTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly BallState inPlay = new() { onTable = true, localZ = 1 };
    private readonly BallState inPocket = new() { onTable = true };
    private readonly BallState pocketed = new() { localZ = 5 };

    public BallTests() => game.OpenWhole();

    public void Dispose() => game.Dispose();

    [Fact]
    public void ABallTakesItsIdentityFromTheListOfBalls()
    {
        Assert.Equal((BallType.Striped, 11), Identity("11"));
        Assert.Equal((BallType.Eight, 8), Identity("8"));
        // Nobody knows these two: they count as the virtual ball.
        Assert.Equal((BallType.Cue, 0), Identity("99"));
        Assert.Equal((BallType.Cue, 0), Identity(null));

        static (BallType, int) Identity(string? id)
        {
            // Without an id the reference itself stays null, and entering the scene still has to
            // give the ball one that resolves.
            var ball = new Ball { ballIndirectReference = id is null ? null : new(id) };
            new SceneNode("Ball") { ball }.Enter();
            Assert.NotNull(ball.BallIndirectReference!.Ref);
            return (ball.Type, ball.Number);
        }
    }

    [Fact]
    public void AStateDecidesWhetherAndHowDeepABallIsSeen()
    {
        var ball = CreateBall(3);
        // Null stands for the state in play that CreateBall handed over, hence the depth of 1.
        ball.SetState(null);
        Assert.Equal((inPlay, true, 1), (ball.State, ball.Node.IsActive, ball.Transform.LocalPosition.Z));

        // The ball is 100 and 50 away from the given place, yet the shadow moves by 1 on both
        // axes: the distance is not carried over in proportion.
        ball.Position = new(50, 25);
        ball.UpdateShadow(new(-50, -25));
        Assert.Equal(new(1, 1, 0), ball.shadow!.LocalPosition);

        ball.SetState(pocketed);
        // Ball and given place now coincide, but a ball out of sight keeps the shadow where it
        // was.
        ball.Position = Vector2.Zero;
        ball.UpdateShadow(default);
        Assert.Equal((false, 5, new Vector3(1, 1, 0)), (ball.Node.IsActive, ball.Transform.LocalPosition.Z, ball.shadow.LocalPosition));

        ball.Velocity = Vector2.One;
        ball.SpotAt(new(7, 8));
        Assert.Equal((true, Vector2.Zero, new Vector3(7, 8, 1)), (ball.IsInPlay(), ball.Velocity, ball.Transform.Position));
    }

    [Fact]
    public void ABallFadesToWhereItWasLastSent()
    {
        var ball = CreateBall(3);
        // The ball is opaque already, so there is nothing to fade and no tween starts.
        ball.Fade(fadeOut: false, 1);
        Assert.False(Application.Tweens.IsTweening(ball));

        // The second fade replaces the first before a frame has run. If both went on, the ball
        // could end up invisible.
        ball.Fade(fadeOut: true, 0.2f);
        ball.Fade(fadeOut: false, 0.2f);
        game.Pass(0.3);
        Assert.Equal(1, ball.ballMeshRenderer!.Color.A);

        ball.Fade(fadeOut: true, 0.2f);
        game.Pass(0.3);
        Assert.Equal((0, 0), (ball.ballMeshRenderer.Color.A, ball.shadow!.Node.GetComponent<SpriteRenderer>()!.Color.A));

        // A duration of zero takes effect within the call, so no time is passed before the check.
        ball.Fade(fadeOut: false, 0);
        Assert.Equal(1, ball.ballMeshRenderer.Color.A);
    }

    [Fact]
    public void AHighlightStartsOnceAndEndsAtOnce()
    {
        var ball = CreateBall(3);
        Assert.Equal(0, ball.highlight!.Node.GetComponent<SpriteRenderer>()!.Color.A);
        // Taken back before any time has passed, the highlight must not turn up later either.
        ball.ActivateHighlight(0.1f);
        ball.DeactivateHighlight();
        game.Pass(0.3);
        Assert.False(ball.ballAnimator!.IsInState("Highlight"));

        // Two starts without an end between them count as one, so a single DeactivateHighlight is
        // enough below.
        ball.ActivateHighlight(0.1f);
        ball.ActivateHighlight(0);
        game.Pass(0.3);
        Assert.True(ball.ballAnimator.IsInState("Highlight"));
        ball.DeactivateHighlight();
        game.Pass(0.5);
        Assert.False(ball.ballAnimator.IsInState("Highlight"));
    }

    [Fact]
    public void ADroppedBallLandsOnceAndShrinksToItsSize()
    {
        var ball = CreateBall(3);
        var spawner = ball.BallSpawner!;
        spawner.awaitingToSpawn = pocketed;
        spawner.PrepareSpawn();
        Assert.False(ball.Node.IsActive);

        // The state makes the node active again, but the ball stays transparent until the
        // animation begins, or it would flash up at its place.
        ball.SetState(inPlay);
        Assert.Equal(0, ball.ballMeshRenderer!.Color.A);
        ball.StartRoutine(spawner.PlaySpawnAnimation(0));
        // Three frames in, the ball is still faint and larger than its final size of 1.
        game.Step(3);
        Assert.InRange(ball.ballMeshRenderer.Color.A, 0.05f, 0.5f);
        Assert.InRange(ball.rotatingVisuals!.LocalScale.X, 1.3f, 2);
        Assert.Equal(1, ball.shadow!.LocalScale.Z);

        // Again in the middle of it: the ball's own size is not forgotten.
        spawner.InitializeSpawnComponents();
        ball.StartRoutine(spawner.PlaySpawnAnimation(0));
        game.Pass(spawner.spawnDuration + 0.1);
        Assert.Equal((Vector3.One, 1), (ball.rotatingVisuals.LocalScale, ball.ballMeshRenderer.Color.A));
    }

    [Fact]
    public void SetsChooseBalls()
    {
        var (cue, solid, striped) = (CreateBall(0), CreateBall(3), CreateBall(11));
        Assert.Equal([cue, solid, striped], Choose(new BallSetAny()));
        Assert.Equal([solid], Choose(new BallSetByNumber { numbers = [3, 4] }));
        // The result keeps the order of the candidates, not that of the types, so the cue ball
        // comes first.
        Assert.Equal([cue, striped], Choose(new BallSetByType { types = [BallType.Striped, BallType.Cue] }));
        Assert.Equal([striped], Choose(new BallSetSpecific { ballType = BallType.Striped, number = 11 }));
        // Number 3 exists but is solid: type and number must both fit.
        Assert.Empty(Choose(new BallSetSpecific { ballType = BallType.Striped, number = 3 }));

        IEnumerable<Ball> Choose(BallSet set) => new[] { cue, solid, striped }.Where(set.IsBallFromSet);
    }

    private Ball CreateBall(int number)
    {
        var level = new LevelLayout { Table = "standard", CueBall = default, Balls = number == 0 ? [] : [new() { Number = number, At = default }] };
        // The last ball is the numbered one, or the cue ball if the layout has no other.
        var ball = BallTemplate.ComposeAll(level, Color.Black).Enter().GetComponentsInChildren<Ball>()[^1];
        ball.Initialize(inPlay, inPocket);
        return ball;
    }
}
