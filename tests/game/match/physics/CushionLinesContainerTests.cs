/*
 * Checks that the grid over the cushion lines reports what a moving ball could touch. Visit
 * collects the segments and corners that VisitItemsInLine hands to its callbacks, and the tests
 * compare them with a slow but direct distance check of each line, or with a tiny layout worked
 * out by hand.
 */
using System.Numerics;
using Rackmoor;
using static Rackmoor.Geometry.Math;

namespace Tests.Game.Match;

public sealed class CushionLinesContainerTests
{
    /// <summary>
    /// Only omissions and repeated segments fail here. The grid may report a line that the ball
    /// does not reach, since it works by cells.
    /// </summary>
    [Fact]
    public void ABallMissesNoCushionOnItsWayAndHearsOfEachOnce()
    {
        var lines = StandardTable.Cut().CushionLines;
        var random = new Random(3);
        for (var i = 0; i < 500; i++)
        {
            var (from, to) = (Place(), Place());
            var (segments, corners) = Visit(lines, from, to);

            Assert.Distinct(segments);
            Assert.All(lines.Lines, line =>
            {
                var (a, b) = (lines.Points[line.Start], lines.Points[line.End]);
                if (CapsuleTouches(from, to, a, b))
                {
                    Assert.Contains((a, b), segments);
                    Assert.Contains(a, corners);
                    Assert.Contains(b, corners);
                }
            });
        }

        // Spans -150 to 150 by -85 to 85, past the rails at 127 and 63.5, so paths also start or
        // end outside the cushions.
        Vector2 Place() => new((random.NextSingle() - 0.5f) * 300, (random.NextSingle() - 0.5f) * 170);
    }

    [Fact]
    public void ThereIsNothingBeyondTheGrid()
    {
        var lines = new CushionLinesContainer([new(0, 0), new(0, 3), new(100, 3)], [(0, 1), (1, 2)], 10, 1);

        // The layout is 100 by 3: ten columns, and one row whose height grows from 3 to 10.
        // Without any points there is still one cell.
        Assert.Equal((10, 1), lines.Divisions);
        Assert.Equal(10, lines.Bounds.Height);
        Assert.Empty(Visit(lines, new(-20, 0), new(-10, 3)).Segments);
        Assert.Empty(Visit(lines, new(0, 20), new(100, 30)).Segments);
        Assert.Equal([new(0, 0), new(0, 3), new(100, 3)], Visit(lines, new(-20, 1), new(200, 1)).Corners);
        Assert.Equal((1, 1), new CushionLinesContainer([], [], 10, 1).Divisions);
    }

    /// <summary>
    /// Two segments that do not cross are closest at one of their four ends, so four distances
    /// suffice. Crossing ones need their own test, as all their ends may be far apart.
    /// </summary>
    private static bool CapsuleTouches(Vector2 from, Vector2 to, Vector2 a, Vector2 b) =>
        AreLinesIntersecting(from, to, a, b, out _)
        || new[] { Distance(from, to, a), Distance(from, to, b), Distance(a, b, from), Distance(a, b, to) }.Min() < BallMotions.Radius;

    private static float Distance(Vector2 start, Vector2 end, Vector2 point) => DistancePointToLine(start, end, point, out _);

    private static (List<(Vector2 A, Vector2 B)> Segments, List<Vector2> Corners) Visit(CushionLinesContainer lines, Vector2 from, Vector2 to)
    {
        var (segments, corners) = (new List<(Vector2, Vector2)>(), new List<Vector2>());
        lines.VisitItemsInLine(from, to, (a, b) => segments.Add((a, b)), corners.Add);
        return (segments, corners);
    }
}
