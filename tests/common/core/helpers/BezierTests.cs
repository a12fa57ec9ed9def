/*
 * Checks the control points of a curve and the positions along it.
 */
using System.Numerics;
using Korvelin.Core;

namespace Tests.Common.Core;

public sealed class BezierTests
{
    /// <summary>
    /// The control points lie at one and two thirds of the way, shifted by the bend. Rows one and
    /// two reach their maximum; the third stays below 5.
    /// </summary>
    [Theory]
    [InlineData(150, 0, 2, -2)]
    [InlineData(0, 75, 3, -3)]
    [InlineData(-30, 30, 5, 2.8284f)]
    [InlineData(0, 0, 5, 0)]
    public void TheWayBendsByItsLengthAndDirection(float x, float y, float maximumOffset, float bend)
    {
        var (first, second) = BezierHelper.GetControlPointsPositions(Vector3.Zero, new(x, y, 0), maximumOffset);
        AssertNear(new(x / 3, y / 3 + bend, 0), first);
        AssertNear(new(x / 1.5f, y / 1.5f + bend, 0), second);

        static void AssertNear(Vector3 expected, Vector3 actual) => Assert.True(Vector3.Distance(expected, actual) < 0.001f, $"{actual}, not {expected}");
    }

    [Fact]
    public void TheCurveGoesFromStartToEndPastItsControlPoints()
    {
        // The third argument is the end point. Midway y is (3·8 + 3·8) / 8 = 6.
        Vector2 At(float time) => BezierHelper.GetPositionInBezier(new(0, 0), new(0, 8), new(8, 0), new(8, 8), time);
        Assert.Equal([new(0, 0), new(4, 6), new(8, 0)], [At(0), At(0.5f), At(1)]);
    }
}
