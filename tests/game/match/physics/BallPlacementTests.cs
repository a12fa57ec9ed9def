/*
 * Checks where a ball may be put down and where it goes when the wanted place is taken, in a
 * pocket or beyond a cushion. The placement works on the ball list of the simulated table, so a
 * respot is read back from that table. Ball 0 is the one being moved; two others stand almost
 * touching at x 40, as obstacles. The various respot rules decide whether the moved ball gives
 * way, the other one does, or both stay.
 */
using System.Numerics;
using Rackmoor;

namespace Tests.Game.Match;

public sealed class BallPlacementTests
{
    private const float Radius = BallMotions.Radius;

    private readonly TableSimulation table = StandardTable.Place(StandardTable.Cut(), new(-60, 0), new(40, 0), new(40, 2 * Radius + 0.02f));
    private readonly BallPlacement placement;

    public BallPlacementTests() => placement = new(table.Table, table.Balls);

    /// <summary>
    /// The cushion runs at 63.5, so a centre 0.01 more than a radius away from it is legal and one
    /// 0.01 closer is not.
    /// </summary>
    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(100, 63.5f - Radius - 0.01f, true)]
    [InlineData(100, 63.5f - Radius + 0.01f, false)]
    [InlineData(0, 100, false)]
    [InlineData(-140, 30, false)]
    [InlineData(131, 67.5f, false)]
    public void OnlyPlacesClearOfCushionsAreOnTheTable(float x, float y, bool expected) =>
        Assert.Equal(expected, placement.IsLegalSpot(0, new(x, y)));

    [Fact]
    public void AWallWithCornersAtTheSameHeightDoesNotConfuseIt()
    {
        // A ray to the right runs through corners, and along a rail.
        Vector2[] outline = [new(-100, 50), new(0, 50), new(50, 0), new(100, 0), new(100, -50), new(-100, -50)];
        var odd = new BallPlacement(new([new(outline)], []), table.Balls);

        // To the right of (-50, 0) lie the corner at (50, 0) and the rail from there to (100, 0),
        // yet it is inside. (60, 50) is level with the top rail but beyond its end, so it is
        // outside.
        Assert.Equal([true, false, false], new[] { new Vector2(-50, 0), new(-150, 0), new(60, 50) }.Select(place => odd.IsBallInBounds(place, Radius)));
    }

    [Fact]
    public void AFreePlaceIsTakenAsItIsAndAnOccupiedOneNearby()
    {
        placement.RespotBall(0, new(-20, 10), RespotRule.FindBestFit);
        Assert.Equal(new Vector2(-20, 10), table.Balls[0].Position);

        placement.RespotBall(0, new(41, 0), RespotRule.FindBestFit);

        AssertFree(0);
        // The wanted place is 1 from ball 1. The ball has to give way, but by no more than about a
        // diameter.
        Assert.InRange(Vector2.Distance(table.Balls[0].Position, new(41, 0)), Radius, 2 * Radius + 0.01f);
    }

    /// <summary>On the cloth: there is room for a ball at the back of the hole too.</summary>
    [Theory]
    [InlineData(0, RespotRule.FindBestFit)]
    [InlineData(3, RespotRule.FindBestFitConsiderBorder)]
    [InlineData(6, RespotRule.FindBestFitConsiderBorder)]
    [InlineData(12, RespotRule.FindBestFitConsiderBorder)]
    public void ABallWantedInAPocketLiesBeforeIt(float behind, RespotRule rule)
    {
        foreach (var pocket in table.Table.Pockets)
        {
            // Points from the pocket's centre to the back of the hole, so a larger distance asks
            // for a place deeper in it.
            var outwards = Vector2.Normalize(pocket.AcceleratePosition - pocket.Position);
            placement.RespotBall(0, pocket.Position + behind * outwards, rule);

            AssertFree(0);
            Assert.True(MathF.Abs(table.Balls[0].Position.X) < 127 && MathF.Abs(table.Balls[0].Position.Y) < 63.5f, $"{table.Balls[0].Position} is off the cloth.");
        }
    }

    [Fact]
    public void ABallDraggedBeyondACushionStaysNearItsPlace()
    {
        placement.RespotBall(0, new(-60, 200), RespotRule.FindBestFitConsiderBorder);

        AssertFree(0);
        // The distance counts from where the ball lay, not from the wanted place: it moves by a
        // diameter at most, and the next check shows that it went towards the drag.
        Assert.InRange(Vector2.Distance(table.Balls[0].Position, new(-60, 0)), 0, 2 * Radius + 0.01f);
        Assert.True(table.Balls[0].Position.Y > 3);
    }

    [Theory]
    [InlineData(RespotRule.MoveRight, 1)]
    [InlineData(RespotRule.MoveLeft, -1)]
    public void ABallMovesAsidePastEveryOther(RespotRule rule, int direction)
    {
        // Both other balls stand at x 40, so the ball has to get clear of the pair and not just of
        // the nearer one. Its height must stay exactly 4.
        placement.RespotBall(0, new(40, 4), rule);

        AssertFree(0);
        Assert.Equal(4, table.Balls[0].Position.Y);
        Assert.Equal(direction, MathF.Sign(table.Balls[0].Position.X - 40));
    }

    [Fact]
    public void TheOtherBallCanMakeRoomOrBeIgnored()
    {
        // Ball 0 gets the exact place, and ball 1, which was in the way, goes to the middle of the
        // table.
        placement.RespotBall(0, new(40, -2), RespotRule.RespotCollidingBall);
        Assert.Equal((new Vector2(40, -2), Vector2.Zero), (table.Balls[0].Position, table.Balls[1].Position));

        // Ball 1 now lies in the middle, about 1.4 away, so the two overlap and neither is moved.
        placement.RespotBall(0, Vector2.One, RespotRule.AcceptCollision);
        Assert.Equal((Vector2.One, Vector2.Zero), (table.Balls[0].Position, table.Balls[1].Position));
    }

    [Fact]
    public void APottedBallComesBackAtRestAndCanBePottedAgain()
    {
        // Phase, owner and speed have to be reset together: with one left over, the ball would lie
        // on the table while still counting as potted or moving.
        var ball = table.Balls[0];
        (ball.Phase, ball.PocketOwner, ball.Velocity) = (BallPhase.Off, table.Table.Pockets[2], new(5, 5));

        placement.RespotBall(0, Vector2.Zero, RespotRule.FindBestFit);

        Assert.Equal((BallPhase.InPlay, null, Vector2.Zero), (ball.Phase, ball.PocketOwner, ball.Velocity));
    }

    [Fact]
    public void CushionsAndPocketsInTheWayAreFound()
    {
        // This line runs through the balls at x -60 and 40, which don't count as cushions.
        Assert.False(placement.IsLineIntersectingCushions(new(-100, 0), new(100, 0)));
        Assert.True(placement.IsLineIntersectingCushions(new(60, 0), new(60, 100), out var crossing));
        Assert.Equal(new Vector2(60, 63.5f), crossing);
        Assert.True(placement.IsLineIntersectingCushionsAll(new(60, -100), new(60, 100), out var all));
        // Sorted and rounded, because neither the order of the crossings nor their last digits
        // matter here.
        Assert.Equal([-63.5f, 63.5f], all.Select(place => MathF.Round(place.Y, 3)).Order());

        var pocket = table.Table.Pockets[4];
        // Overlap begins where the distance of the centres falls below the sum of both radii; the
        // two checks lie 0.01 to either side of it.
        Assert.True(placement.IsBallOverlappingAnyPocket(0, pocket.Position - new Vector2(0, pocket.Radius + Radius - 0.01f)));
        Assert.False(placement.IsBallOverlappingAnyPocket(0, pocket.Position - new Vector2(0, pocket.Radius + Radius + 0.01f)));
    }

    /// <summary>
    /// The ball is asked about the spot on which it lies, so this works because IsLegalSpot doesn't
    /// count the ball itself as an obstacle.
    /// </summary>
    private void AssertFree(int ball) => Assert.True(placement.IsLegalSpot(ball, table.Balls[ball].Position), $"{table.Balls[ball].Position} is not free.");
}
