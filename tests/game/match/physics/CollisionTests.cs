/*
 * Puts the simulation into tight spots: touching balls, balls slightly inside a cushion, a gap
 * hardly wider than a ball, and pockets. The tests set positions and speeds directly or shoot,
 * then step the table or play it out. A SimulationLog attached before the first step records the
 * events with their times, and the tests read hits, catches and disappearances from it.
 */
using System.Numerics;
using Rackmoor;

namespace Tests.Game.Match;

public sealed class CollisionTests
{
    private const float Radius = BallMotions.Radius;

    [Fact]
    public void BallsOfATightRackNeverPassThroughEachOther()
    {
        var places = new List<Vector2> { new(-63.5f, 0) };
        for (var row = 0; row < 5; row++)
        {
            for (var i = 0; i <= row; i++)
            {
                // The rows are a radius times the root of 3 apart and their balls a diameter, so
                // neighbours touch. Row 2, for example, has heights of -2, 0 and 2 radii.
                places.Add(new(63.5f + row * Radius * MathF.Sqrt(3), (i * 2 - row) * Radius));
            }
        }

        var table = StandardTable.Place(StandardTable.Cut(), [.. places]);
        table.Shoot(1, 0.4f);

        while (table.Step())
        {
            for (var i = 0; i < table.Balls.Count; i++)
            {
                for (var j = i + 1; j < table.Balls.Count; j++)
                {
                    var (a, b) = (table.Balls[i], table.Balls[j]);
                    // Balls that are no longer in play may overlap. The 0.002 leaves room for
                    // rounding in contacts.
                    Assert.False(
                        a.Phase == BallPhase.InPlay && b.Phase == BallPhase.InPlay && Vector2.Distance(a.Position, b.Position) < 2 * Radius - 0.002f,
                        $"{i} and {j} overlap at {a.Position}");
                }
            }
        }
    }

    [Fact]
    public void ABallThatGrazesATouchingOneGoesOnItsWay()
    {
        var cloth = new TableModel([], []);
        for (var degrees = 0; degrees < 360; degrees++)
        {
            var towards = Rackmoor.Geometry.Math.PointInCircle(float.DegreesToRadians(degrees), 1);
            var place = new Vector2(50, 20);
            var table = StandardTable.Place(cloth, place, place + towards * 2 * Radius);
            var log = new SimulationLog(table);
            var ball = table.Balls[0];
            // The speed is at a right angle to the line between the touching balls, so the ball
            // just slips past. All directions are tried, because rounding differs from one to the
            // next.
            ball.Velocity = new Vector2(-towards.Y, towards.X) * 300;

            table.Step();

            Assert.True(log.Events.Count <= 2, $"They met {log.Events.Count} times at {degrees} degrees.");
            // In one step a speed of 300 covers 1.5, so the contact may cost the ball next to
            // nothing.
            Assert.Equal(1.5f, Vector2.Distance(place, ball.Position), 0.01f);
        }
    }

    // Rounding leaves a ball such a hair inside a cushion now and then.
    [Theory]
    [InlineData(60, 63.5f, 0, 1)]
    [InlineData(127, 0, 1, 0)]
    [InlineData(60, -63.5f, 0.3f, -1)]
    public void ABallAHairInsideACushionStaysOnTheTable(float cushionX, float cushionY, float towardsX, float towardsY)
    {
        var table = StandardTable.Place(StandardTable.Cut(), Vector2.Zero);
        var ball = table.Balls[0];
        var outwards = MathF.Abs(cushionX) == 127 ? new Vector2(MathF.Sign(cushionX), 0) : new Vector2(0, MathF.Sign(cushionY));
        // The centre is 8e-6 less than a radius from the cushion, so the ball starts slightly
        // inside it, and the speed set next drives it further in.
        ball.Position = new Vector2(cushionX, cushionY) - outwards * (Radius - 8e-6f);
        ball.Velocity = new Vector2(towardsX, towardsY) * 200;

        table.PlayOut();

        Assert.True(MathF.Abs(ball.Position.X) < 127 && MathF.Abs(ball.Position.Y) < 63.5f, $"It went to {ball.Position}.");
    }

    [Fact]
    public void ABallThatRattlesInAGapEndsItsStep()
    {
        Vector2[] gap = [new(0, 2 * Radius + 1e-4f), new(50, 2 * Radius + 1e-4f), new(50, 0), new(0, 0)];
        var balls = StandardTable.Place(StandardTable.Cut(), new Vector2(25, Radius + 5e-5f)).Balls;
        // The ball has 1e-4 of play between the walls and loses nothing at a bounce, so without a
        // limit it would bounce many thousands of times within one step.
        var table = new TableSimulation(new([new(gap)], []), balls, new() { coefficientOfRestitution = 1 }, new());
        var log = new SimulationLog(table);
        var ball = table.Balls[0];
        ball.Velocity = new(0, 685);

        table.Step();

        // The count shows that the step gives up after a bounded number of events, and the ball
        // must still be in the gap then.
        Assert.InRange(log.Events.Count, 900, 1000);
        Assert.InRange(ball.Position.Y, Radius - 0.01f, Radius + 0.01f);
    }

    [Fact]
    public void ACaughtBallRollsOutOfSightThroughItsPocketOnly()
    {
        var table = StandardTable.Place(StandardTable.Cut(), new(100, 40), new(113, 51.5f), new(115, 48));
        var log = new SimulationLog(table);
        table.Shoot(0.5f, 42.6f);

        table.PlayOut();

        Assert.Equal("0 hits 1", log.Events[0]);
        Assert.Contains("1 caught", log.Events);
        // As many balls are gone as were caught, so none is left halfway in a pocket.
        Assert.Equal(log.Events.Count(what => what.EndsWith("caught", StringComparison.Ordinal)), log.Events.Count(what => what.EndsWith("gone", StringComparison.Ordinal)));
        Assert.Equal(BallPhase.Off, table.Balls[1].Phase);
        // Sorting changes nothing, so the events were logged in the order of their times.
        Assert.Equal(log.Times.Order(), log.Times);
        var timeToGo = log.Times[log.Events.IndexOf("1 gone")] - log.Times[log.Events.IndexOf("1 caught")];
        // Times are in ticks: the ball needs at least one, so it doesn't vanish at once, and at
        // most a second.
        Assert.InRange(timeToGo, 1, TableSimulation.TicksPerSecond);
    }

    [Fact]
    public void ABallThatCannotLeaveItsPocketIsTakenAwayAfterTwoSeconds()
    {
        var deadEnd = new Pocket(Vector2.Zero, [Vector2.Zero], 4, new(0, -1), [], 10, Vector2.Zero);
        var table = StandardTable.Place(new([], [deadEnd]), new Vector2(-3, 0));
        var log = new SimulationLog(table);

        table.PlayOut();

        Assert.Equal(["0 caught", "0 gone"], log.Events);
        // The difference is in ticks, and dividing by the ticks of a second gives the 2 seconds.
        Assert.Equal(2, (log.Times[1] - log.Times[0]) / (float)TableSimulation.TicksPerSecond, 0.01f);
    }

    [Fact]
    public void ACopiedTablePlaysTheSameShotAndLeavesTheFirstAlone()
    {
        var table = StandardTable.Rack();
        table.Shoot(1, 0);
        for (var i = 0; i < 300; i++)
        {
            table.Step();
        }

        // Copied 300 steps into the break, unless the balls rest sooner, so that speeds and spins
        // have to come along as well as places.
        var copy = table.Copy();
        var before = table.Balls[3].Position;
        copy.PlayOut();
        Assert.Equal(before, table.Balls[3].Position);
        table.PlayOut();

        // Compared without tolerance: the same state must lead to exactly the same result,
        // whichever table is played out first.
        Assert.Equal(Positions(table), Positions(copy));
        static IEnumerable<Vector2> Positions(TableSimulation table) => Enumerable.Range(0, table.Balls.Count).Select(i => table.Balls[i].Position);
    }
}
