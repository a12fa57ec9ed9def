/*
 * Answers questions about places on the table without changing anything. IsLegalSpot combines the
 * bounds test with distances to balls and pockets, and decides which places the search for a free
 * one may return. The line tests collect crossings with the cushions, and IsTouching tells
 * RespotBall which balls are in the way.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>Which places are free, and what lies between them.</summary>
public sealed partial class BallPlacement
{
    /// <summary>On the cloth, clear of cushions, other balls and pockets.</summary>
    public bool IsLegalSpot(int ball, Vector2 point)
    {
        // The ball itself is left out below, so its present place doesn't block a new one nearby.
        // Balls exactly two radii apart are still legal.
        if (!IsBallInBounds(point, Radius))
        {
            return false;
        }

        for (var i = 0; i < balls.Count; i++)
        {
            if (i != ball && balls.phases[i] == BallPhase.InPlay && Vector2.Distance(point, balls.GetPosition(i)) < 2 * Radius)
            {
                return false;
            }
        }

        // Behind the place that catches, a hole has room for a ball.
        return table.Pockets.All(pocket => Vector2.Distance(point, pocket.Position) >= Radius + pocket.Radius && !pocket.IsPointInCushionArea(point));
    }

    /// <summary>Between the cushions, and at least this far from each.</summary>
    public bool IsBallInBounds(Vector2 point, float radius)
    {
        var isInside = false;
        var isClear = true;
        // Follows a ray from the point to beyond the table's right edge. Each cushion line found
        // to the right flips isInside, so an odd number means inside: one from the middle of a
        // plain rectangle, two from a place left of it. When no line is met, the point is outside.
        table.CushionLines.VisitItemsInLine(point, new(table.CushionLines.Bounds.Right + 1, point.Y), (a, b) =>
        {
            isInside ^= Geometry.Math.IsLineRightOfPoint(a, b, point);
            isClear &= Geometry.Math.DistancePointToLineSquared(a, b, point, out _) >= radius * radius;
        });
        return isInside && isClear;
    }

    /// <summary>
    /// Tests the given position, not the one the ball has; a ball that isn't in play overlaps
    /// nothing.
    /// </summary>
    public bool IsBallOverlappingAnyPocket(int ball, Vector2 position) =>
        balls.phases[ball] == BallPhase.InPlay
        && table.Pockets.Any(pocket => Vector2.Distance(pocket.Position, position) <= pocket.Radius + Radius);

    public bool IsLineIntersectingCushions(Vector2 lineStart, Vector2 lineEnd) =>
        IsLineIntersectingCushions(lineStart, lineEnd, out _);

    /// <param name="intersection">One of the crossings, not always the nearest.</param>
    public bool IsLineIntersectingCushions(Vector2 lineStart, Vector2 lineEnd, out Vector2 intersection)
    {
        var isCrossing = IsLineIntersectingCushionsAll(lineStart, lineEnd, out var all);
        // Without a crossing this is (0, 0), which is also a real place, so look at the result
        // first.
        intersection = all.FirstOrDefault();
        return isCrossing;
    }

    /// <summary>
    /// The crossings come in the order the lines were visited, not by distance; without any, the
    /// array is empty.
    /// </summary>
    public bool IsLineIntersectingCushionsAll(Vector2 lineStart, Vector2 lineEnd, out Vector2[] intersections)
    {
        var found = new List<Vector2>();
        table.CushionLines.VisitItemsInLine(lineStart, lineEnd, (a, b) =>
        {
            if (Geometry.Math.AreLinesIntersecting(lineStart, lineEnd, a, b, out var crossing))
            {
                found.Add(crossing);
            }
        });
        intersections = [.. found];
        return found.Count > 0;
    }

    /// <summary>
    /// Exactly two radii apart counts as touching here, although IsLegalSpot allows it. New places
    /// are therefore set a little further off.
    /// </summary>
    private bool IsTouching(int ball, Vector2 position) =>
        balls.phases[ball] == BallPhase.InPlay
        && Vector2.DistanceSquared(position, balls.GetPosition(ball)) <= 4 * Radius * Radius;
}
