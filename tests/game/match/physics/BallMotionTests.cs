/*
 * Checks how balls move on the cloth and off a cushion: rolling distance, the change from sliding
 * to rolling, follow and draw, and side spin. Most tests place balls on a table without cushions
 * or pockets, so that nothing but the cloth and other balls acts on them, and then step or play
 * out the simulation. The expected numbers pin the present feel of the game, so a change of
 * friction or bounce shows here.
 */
using System.Numerics;
using Rackmoor;

namespace Tests.Game.Match;

public sealed class BallMotionTests
{
    private static readonly TableModel Endless = new([], []);

    // How far a ball rolls is what a player's hand learns.
    [Theory]
    [InlineData(0.1f, 35.1f, 31)]
    [InlineData(0.25f, 91.8f, 208)]
    [InlineData(0.5f, 200.6f, 995)]
    public void AStruckBallRollsAsFarAsItAlwaysDid(float force, float speed, float way)
    {
        var table = StandardTable.Place(Endless, Vector2.Zero);

        table.Shoot(force, 0);
        Assert.Equal(speed, table.Balls[0].Velocity.X, 0.1f);
        table.PlayOut();

        Assert.Equal(way, table.Balls[0].Position.X, 1f);
        Assert.Equal(Vector2.Zero, table.Balls[0].Velocity);
    }

    [Fact]
    public void ASlidingBallComesToRollAtFiveSeventhsOfItsSpeed()
    {
        var table = StandardTable.Place(Endless, Vector2.Zero);
        var ball = table.Balls[0];
        ball.Velocity = new(0, 100);

        // The ball still slides after 0.145 seconds and rolls after 0.15, which pins the moment of
        // the change to a narrow span.
        Step(table, 0.145f);
        Assert.True(ball.Spin.X < ball.Velocity.Y / BallMotions.Radius - 0.01f);
        Step(table, 0.005f);

        // 100 * 5 / 7 is about 71.4. Rolling means that the spin times the radius equals the
        // speed.
        Assert.Equal(100 * 5 / 7f, ball.Velocity.Y, 0.1f);
        Assert.Equal(ball.Velocity.Y / BallMotions.Radius, ball.Spin.X, 0.001f);
    }

    [Fact]
    public void FollowAndDrawGoOnAndComeBackAfterAFullHit()
    {
        Assert.Equal(("went on", "stayed", "came back"), (Hit(1), Hit(0), Hit(-1)));

        static string Hit(float followOrDraw)
        {
            var table = StandardTable.Place(Endless, Vector2.Zero, new(9, 0));
            table.Shoot(0.5f, 0, new(0, followOrDraw));
            table.PlayOut();
            // Measured from where the cue ball's centre is at contact, one diameter before the
            // other ball. Less than 10 either way counts as staying.
            var way = table.Balls[0].Position.X - (9 - 2 * BallMotions.Radius);
            return way > 10 ? "went on" : way < -10 ? "came back" : "stayed";
        }
    }

    [Fact]
    public void SideSpinAloneDiesAwayWithoutMovingTheBall()
    {
        var table = StandardTable.Place(Endless, new Vector2(3, 4));
        var ball = table.Balls[0];
        ball.Spin = new(0, 0, -1);

        var steps = table.PlayOut();

        // A spin of 1 that loses 9.8 a second lasts about 0.1 seconds; PlayOut returns the steps
        // this took.
        Assert.Equal(1 / 9.8f / TableSimulation.StepTime, steps, 1f);
        Assert.Equal((new Vector2(3, 4), Vector3.Zero), (ball.Position, ball.Spin));
    }

    [Theory]
    [InlineData(0, 0, "away from the cushion at 80 of 100, and not along it")]
    [InlineData(1, 1, "side spin throws it to one side")]
    [InlineData(-1, -1, "and to the other")]
    public void ACushionGivesBackPartOfTheSpeedAndGripsSpin(float sideSpin, float expectedSide, string why)
    {
        var table = StandardTable.Place(StandardTable.Cut(), new Vector2(60, 50));
        var ball = table.Balls[0];
        ball.Velocity = new(0, 100);
        // The first part makes the ball roll before it arrives, so that the cushion and not a
        // slide on the cloth decides the result.
        ball.Spin = new(100 / BallMotions.Radius, 0, sideSpin * 20);
        var log = new SimulationLog(table);

        while (log.Events.Count == 0)
        {
            table.Step();
        }

        Assert.Equal(["0 at cushion"], log.Events);
        Assert.Equal(-0.804f * log.Forces[0], ball.Velocity.Y, 2f);
        // Rounding to whole units turns a tiny sideways drift into 0, so that it doesn't count as
        // a throw.
        Assert.True(MathF.Sign(MathF.Round(ball.Velocity.X)) == MathF.Sign(expectedSide), $"{why}: {ball.Velocity}");
    }

    private static void Step(TableSimulation table, float seconds)
    {
        for (var i = 0; i < MathF.Round(seconds / TableSimulation.StepTime); i++)
        {
            table.Step();
        }
    }
}
