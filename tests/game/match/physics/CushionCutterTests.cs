/*
 * Checks how the cutters take pocket holes out of a closed cushion outline. The tests on the plain
 * square call CutPoints first and then read the points it returns, along with the BorderPoints and
 * IntersectPoints that the call leaves on the cutter. One test cuts the whole standard table
 * instead, and the last two ask the shapes directly which points they contain.
 */
using System.Numerics;
using Rackmoor;

namespace Tests.Game.Match;

public sealed class CushionCutterTests
{
    /// <summary>
    /// The last point joins the first. The list starts halfway along the top side, so a hole at the
    /// corner (50, 50) lies within the list, while one at (0, 50) covers its seam.
    /// </summary>
    private static readonly Vector2[] Square = [new(0, 50), new(50, 50), new(50, -50), new(-50, -50), new(-50, 50)];

    [Fact]
    public void TheStandardTableGetsSixMouthsOfTheRightWidth()
    {
        var table = StandardTable.Cut();
        var segments = table.Cushions.Single().Segments;

        // Widths are compared in the order in which StandardTable lists its pockets: four corners,
        // then two sides.
        Assert.Equal([14.6f, 14.6f, 14.6f, 14.6f, 16, 16], table.Pockets.Select(GetMouth), (a, b) => MathF.Abs(a - b) < 0.15f);
        // Closed, and nothing of the rails is left within a mouth.
        Assert.All(segments.Zip([.. segments[1..], segments[0]]), pair => Assert.Equal(pair.First.PointB, pair.Second.PointA));
        Assert.DoesNotContain(segments, segment => table.Pockets.Any(pocket =>
            Rackmoor.Geometry.Math.DistancePointToLine(segment.PointA, segment.PointB, pocket.Position, out _) < BallMotions.Radius - 0.5f));

        static float GetMouth(Pocket pocket) => Vector2.Distance(pocket.PocketPoints[0], pocket.PocketPoints[^1]);
    }

    [Fact]
    public void ACutWithoutBorderLeavesAStraightGap()
    {
        var cut = new CircleCushionCutter { Position = new(50.5f, 50.5f), Radius = 10, AddBorderPoints = false };

        var points = cut.CutPoints(Square);

        // One corner goes and two crossings come: 5 - 1 + 2 = 6. The top side is crossed at x =
        // 50.5 - sqrt(100 - 0.25), about 40.51.
        Assert.Equal(6, points.Count);
        Assert.Equal(40.5f, points[1].X, 0.3f);
        Assert.Equal(40.5f, points[2].Y, 0.3f);
        Assert.Empty(cut.BorderPoints);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheCushionIsLedAroundTheHoleAwayFromTheTable(bool isRound)
    {
        CushionCutter cut = isRound
            ? new CircleCushionCutter { Position = new(50.5f, 50.5f), Radius = 10, InvertBorderPoints = true }
            : new RectangleCushionCutter { Position = new(50, 50), Size = new(20, 20) };

        var points = cut.CutPoints(Square);

        // Only the way round the outside comes near (60, 60), 84.85 from the middle. The rectangle
        // has a corner there; the circle's far rim reaches just 71.4 + 10 = 81.4, hence its wide
        // tolerance.
        Assert.Equal(new Vector2(60, 60).Length(), points.Max(point => point.Length()), isRound ? 6 : 0.1f);
        Assert.Equal(2, cut.IntersectPoints.Count);
        // The border includes both crossings; before it stands (0, 50), after it the three corners
        // that were not cut.
        Assert.Equal(cut.BorderPoints, points[1..^3]);
    }

    [Fact]
    public void ACushionAwayFromTheHoleStaysAndKeepsTheOldBorder()
    {
        var cut = new CircleCushionCutter { Position = new(50, 50), Radius = 10, InvertBorderPoints = true };
        cut.CutPoints(Square);
        var border = cut.BorderPoints;
        Vector2[] island = [new(0, 0), new(0, 5), new(5, 0)];

        Assert.Equal(island, cut.CutPoints(island));
        Assert.Same(border, cut.BorderPoints);
    }

    [Fact]
    public void ACushionThatBeginsInAHoleStillEnds()
    {
        var cut = new CircleCushionCutter { Position = new(0, 50), Radius = 10, InvertBorderPoints = true };

        // The square's corners are 70.7 from the middle and the hole reaches 60, so a point beyond
        // 100 can belong to neither.
        Assert.All(cut.CutPoints(Square), point => Assert.True(point.Length() < 100));
    }

    [Fact]
    public void TheRimOfACircleBelongsToItAndTwoSidesOfARectangle()
    {
        var circle = new CircleCushionCutter { Position = new(10, 0), Radius = 5 };
        Assert.Equal([true, false], new[] { new Vector2(15, 0), new(15.01f, 0) }.Select(circle.IsPointContained));
        Assert.Equal((15, new Vector2(10, 5)), (circle.GetCorners().Count, Vector2.Round(circle.GetCorners()[0])));
        Assert.Equal(circle.GetCorners()[0], circle.GetCorners()[^1]);

        var rectangle = new RectangleCushionCutter { Size = new(4, 2) };
        // The rectangle spans -2 to 2 and -1 to 1; its left and lower sides belong to it, its
        // right and upper sides do not.
        Assert.Equal([true, true, false, false], new[] { new Vector2(-2, 0), new(0, -1), new(2, 0), new(0, 1) }.Select(rectangle.IsPointContained));
    }

    // A mouth turned by a right angle has sides that run along the axes.
    [Theory]
    [InlineData(0)]
    [InlineData(90)]
    [InlineData(-45)]
    public void AThroatHoldsItsPointsHoweverItIsTurned(float turn)
    {
        var cut = new KeyholeCushionCutter { Rotation = turn, Radius = 9, LeftOffset = new(-5, 0), RightOffset = new(5, 0), LeftAngle = 0, RightAngle = 0 };

        Assert.True(cut.IsPointContained(cut.ToTable(new(0, -25))));
        Assert.True(cut.IsPointContained(cut.ToTable(new(4, -25))));
        Assert.False(cut.IsPointContained(cut.ToTable(new(6, -25))));
        Assert.False(cut.IsPointContained(cut.ToTable(new(0, -31))));
    }
}
