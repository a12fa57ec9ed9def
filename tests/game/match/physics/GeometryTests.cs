/*
 * Pins down the edge cases of the geometry helpers on small figures whose answers can be worked
 * out by hand: angles, crossings of lines, capsules against rectangles and points in triangles.
 * Each test calls the static functions directly and shares no state with the others.
 */
using System.Numerics;
using static Rackmoor.Geometry.Math;

namespace Tests.Game.Match;

/// <summary>
/// For the capsule cases, the path from (-3, 8) to (2, 13) misses the square but passes its corner
/// (0, 10) at 0.71, less than the radius of 1. A path that starts at (11, 11) is 1.41 from the
/// corner (10, 10) and stays clear, so the reach is round at corners, not square.
/// </summary>
public sealed class GeometryTests
{
    [Fact]
    public void AnglesRunFromTheXAxisAndTakeTheShorterWay()
    {
        Assert.Equal([0, MathF.PI, -MathF.PI / 2], new[] { Vector2.Zero, -Vector2.UnitX, -Vector2.UnitY }.Select(CalculateAngle), IsNear);
        // The distance is signed and runs from the first angle to the second; whole turns drop
        // out, and half a turn comes out positive.
        Assert.Equal(-0.2f, CalculateAngleDistance(0.1f, MathF.Tau - 0.1f), 0.0001f);
        Assert.Equal(MathF.PI, CalculateAngleDistance(0, MathF.PI), 0.0001f);
        Assert.Equal(0.2f, CalculateAngleDistance(-0.1f, 0.1f + 2 * MathF.Tau), 0.0001f);
        Assert.Equal((4, 2), (NegativeMod(-1, 5), NegativeMod(7, 5)));
    }

    [Fact]
    public void OnlyTheLooseTestTakesNearMissesForCrossings()
    {
        // justAbove stops 0.0003 short of the line, which only the loose test forgives. For the
        // strict one an end exactly on the line counts, but overlapping parallel lines do not.
        Vector2 left = new(0, 0), right = new(10, 0), above = new(5, 5), justAbove = new(5, 0.0003f), below = new(5, -5);

        Assert.True(LineIntersectsLine(left, right, above, justAbove));
        Assert.False(AreLinesIntersecting(left, right, above, justAbove, out _));
        Assert.True(AreLinesIntersecting(left, right, above, below, out var crossing));
        Assert.Equal(new Vector2(5, 0), crossing);
        Assert.True(AreLinesIntersecting(left, right, above, new(5, 0), out _));
        Assert.False(AreLinesIntersecting(left, right, new(2, 0), new(20, 0), out _));
    }

    // A square from 0 to 10 and a capsule of radius 1.
    [Theory]
    [InlineData(2, 2, 3, 3, true)]
    [InlineData(-5, 5, 15, 5, true)]
    [InlineData(-3, 8, 2, 13, true)]
    [InlineData(-0.5f, -5, -0.5f, 15, true)]
    [InlineData(-4, 8, 2, 15, false)]
    [InlineData(11, 11, 15, 20, false)]
    [InlineData(10.5f, 10.5f, 15, 20, true)]
    public void ACapsuleMeetsARectangleThatItsLineMayMiss(float x1, float y1, float x2, float y2, bool expected) =>
        Assert.Equal(expected, CapsuleIntersectsRect(new(x1, y1), new(x2, y2), 1, new(0, 0, 10, 10)));

    [Fact]
    public void ATriangleHoldsItsPointsWhicheverCornerComesFirst()
    {
        Vector2 a = new(0, 0), b = new(5, 8), c = new(10, 0);

        // The last order runs the other way round, so the result must not depend on winding.
        // Points on a side are inside, yet a triangle with two equal corners holds nothing, not
        // even a point on its remaining line.
        Assert.All([(a, b, c), (b, c, a), (c, a, b), (c, b, a)], corners =>
        {
            Assert.True(IsPointInTriangle(new(5, 3), corners.Item1, corners.Item2, corners.Item3));
            Assert.True(IsPointInTriangle(new(5, 0), corners.Item1, corners.Item2, corners.Item3));
            Assert.False(IsPointInTriangle(new(5, -0.1f), corners.Item1, corners.Item2, corners.Item3));
        });
        Assert.False(IsPointInTriangle(new(5, 0), a, a, c));
    }

    private static bool IsNear(float a, float b) => MathF.Abs(a - b) < 0.0001f;
}
