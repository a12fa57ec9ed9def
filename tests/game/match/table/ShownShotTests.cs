/*
 * Plays real shots on a PlayedLevel and compares what is drawn and heard with what the physics
 * holds. A test builds a level, strikes the cue ball towards a point and then moves the game on,
 * by Jump with a chosen frame length or by Step and StepUntil. SeenPlace gives the drawn place of
 * a ball, while Ball.Position gives the simulated one. TableVariables.Instance and AudioEvents are
 * shared between levels, so a level is disposed before the next one starts.
 */
using System.Numerics;
using Korvelin.Rackmoor.Audio.Events;
using Rackmoor;
using Rackmoor.Scenes;
using static Tests.Game.Match.PlayedLevel;

namespace Tests.Game.Match;

/// <summary>How the table shows and sounds a shot, whatever the frames are.</summary>
public sealed class ShownShotTests
{
    [Theory]
    [InlineData(60)]
    [InlineData(75)]
    [InlineData(144)]
    public void ARollingBallMovesEvenlyInEveryFrame(int framesPerSecond)
    {
        // Ball 1 lies at a height of 50, away from the cue ball's way along Y = 0, so no hit
        // disturbs the roll.
        using var level = new PlayedLevel(Level(new(-100, 0), 0, [new() { Number = 1, At = new(0, 50) }]));
        level.Strike(new(100, 0), 0.15f);
        level.Game.Jump(TimeSpan.FromSeconds(0.4));

        var places = new List<float>();
        var turn = level.CueBall.rotatingVisuals!.LocalRotation;
        // Samples one second of play: 60 frames of 1/60 s, or 144 of 1/144 s.
        while (places.Count < framesPerSecond)
        {
            level.Game.Jump(TimeSpan.FromSeconds(1.0 / framesPerSecond));
            places.Add(SeenPlace(level.CueBall).X);
            // Casts find the ball where the physics has it.
            Assert.Equal(level.CueBall.Position, level.CueBall.Transform.Position.AsVector2());
            // The lamp hangs over the middle of the table.
            Assert.Equal(level.CueBall.Position.X * Ball.ShadowOffsetHorizontalFactor, level.CueBall.shadow!.LocalPosition.X, 0.0001f);

            // It rolls as far as it turns.
            var turned = 2 * MathF.Acos(MathF.Abs(Quaternion.Dot(turn, level.CueBall.rotatingVisuals.LocalRotation)));
            // The next pass must measure the turn of a single frame, not the sum since the start.
            turn = level.CueBall.rotatingVisuals.LocalRotation;
            // Speed over frame rate is the way of one frame, and angle times radius is the arc
            // rolled in it. Both agree only while the ball rolls without sliding.
            Assert.Equal(level.CueBall.Velocity.X / framesPerSecond, turned * BallMotions.Radius, 0.05f);
        }

        var ways = places.Zip(places.Skip(1), (from, to) => to - from).ToArray();
        // Also keeps the division in the next check from meeting zero.
        Assert.All(ways, way => Assert.True(way > 0));
        // Friction changes neighbouring steps by less than 1 %. A frame that showed two steps of
        // movement instead of one would give a ratio near 2.
        Assert.All(ways.Zip(ways.Skip(1)), pair => Assert.Equal(1, pair.Second / pair.First, 0.01f));

        level.WaitForTurn();
        Assert.Equal(level.CueBall.Position, SeenPlace(level.CueBall));
    }

    [Fact]
    public void FramesOfAnyLengthPlayTheSameShot()
    {
        // The longest frame spans 105 of the shortest and 21 of the middle ones.
        var ends = new[] { 1 / 300.0, 1 / 60.0, 0.35 }.Select(Play).ToArray();

        // The comparison has no tolerance, so even a rounding difference between frame lengths
        // fails.
        Assert.Equal(ends[0], ends[1]);
        Assert.Equal(ends[0], ends[2]);

        static Vector2[] Play(double frame)
        {
            using var level = new PlayedLevel(Level(new(-63.5f, 0), 0, [.. PracticeRack.CreateLayout("standard", default, new(55, 0)).Balls]));
            level.Strike(new(55, 1), 1);
            while (level.Match.CurrentTable.Animating)
            {
                level.Game.Jump(TimeSpan.FromSeconds(frame));
            }

            return [.. TableVariables.Instance.currentBalls.Values.Select(ball => ball.Position)];
        }
    }

    [Fact]
    public void ABallPutSomewhereInTheMiddleOfAShotIsSeenThereAtOnce()
    {
        using var level = new PlayedLevel(Level(new(-100, 0), 0, [new() { Number = 1, At = new(0, 50) }]));
        level.Strike(new(100, 0), 0.5f);
        level.Game.Step(10);

        level.Match.CurrentTable.RespotBall(level.CueBall, new(20, -30), RespotRule.FindBestFit);
        // Asserted before any further frame: the drawn ball must move within the call, and the
        // step below must not blend it back towards its old place.
        Assert.Equal(new(20, -30), SeenPlace(level.CueBall));
        level.Game.Step();
        Assert.Equal(new(20, -30), SeenPlace(level.CueBall));
    }

    [Fact]
    public void AllHitsOfAFrameMakeOneSoundAsStrongAsTheyAreTogether()
    {
        // The cue ball meets two balls at once.
        using var level = new PlayedLevel(Level(new(-50, 0), 0, [new() { Number = 1, At = new(0, 3.9f) }, new() { Number = 2, At = new(0, -3.9f) }]));
        level.Strike(new(0, 0), 0.5f);
        // The list is fetched before the hit and fills while the shot runs.
        var hits = level.Match.CurrentTable.ShotResults!.ballCollisions;
        level.Game.StepUntil(() => hits.Count > 0);

        Assert.True(hits.Count >= 2);
        // The forces add up: two hits of 137 make 274 / 685 = 0.4.
        Assert.Equal(hits.Sum(hit => hit.Force) / 685, AudioEvents.BallCollision.VolumeModifier, 0.001f);
    }

    [Fact]
    public void ACaughtBallIsShownByItsPocketUntilItHasSunk()
    {
        using var level = new PlayedLevel(Level(new(60, 0), 0, [new() { Number = 3, At = new(107, 46) }, new() { Number = 1, At = new(0, 0) }]));
        // Aims just behind ball 3 as seen from the top right corner, while ball 1 stays out of the
        // way.
        level.Strike(new(103.9f, 43.2f), 0.3f);
        var ball = level.Ball(3);
        level.Game.StepUntil(ball.IsInPocket);

        // A separate node shows the sinking. It has to outlive the ball's own node, which goes
        // inactive first.
        var sinking = Application.Scenes.FindNode("Sinking ball")!;
        Assert.False(ball.visuals!.Node.IsActiveInScene);
        level.Game.StepUntil(() => !ball.Node.IsActive);
        Assert.True(sinking.IsActiveInScene);
        level.Game.StepUntil(() => !sinking.Exists(), timeout: 1);
    }

    private static Vector2 SeenPlace(Ball ball) => ball.visuals!.Position.AsVector2();
}
