/*
 * Takes the part of a cushion that lies in a pocket's mouth out of its list of points and, if the
 * shape asks for it, puts a stretch of the shape's outline in its place. Cut picks one of two
 * ways, and both go over the segments in order and gather points in result. FindCrossings tells
 * where a segment meets the outline; WalkBorder follows the outline from there to the segment that
 * comes out again. The lists only grow, so an instance serves for one Cut.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>One shape being cut out of one cushion.</summary>
internal sealed class CushionCutting(CushionCutter shape, IReadOnlyList<Vector2> points, bool isOpenEnded)
{
    private readonly List<Vector2> corners = shape.GetCorners();
    private readonly List<Vector2> border = [];
    private readonly List<Vector2> result = [];

    public List<Vector2> Cut()
    {
        if (shape.AddBorderPoints)
        {
            CutAlongBorder();
        }
        else
        {
            shape.BorderPoints = [];
            CutOpen();
        }

        return result;
    }

    private int Next(int i) => (i + 1) % points.Count;

    private bool IsInside(int i) => shape.IsPointContained(points[i]);

    private bool IsLastOfOpen(int i) => isOpenEnded && i == points.Count - 1;

    private void CutOpen()
    {
        for (var i = 0; i < points.Count; i++)
        {
            var isInside = IsInside(i);
            if (!isInside)
            {
                result.Add(points[i]);
            }

            // A segment is tested here if exactly one of its ends is inside. An open cushion takes
            // no crossing until a point outside has been kept.
            if (!IsLastOfOpen(i) && isInside != IsInside(Next(i)))
            {
                var crossings = FindCrossings(i);
                if (!isOpenEnded || result.Count > 0)
                {
                    result.AddRange(crossings.Select(crossing => crossing.Point));
                }
            }
        }
    }

    private void CutAlongBorder()
    {
        var hasCrossed = false;
        // True while all points so far are inside. The first crossing is then a way out, with no
        // border to walk yet; the walk follows when the cushion leads back in. If point 0 of a
        // closed four is the one inside, segment 0 adds its exit, and segment 3 walks round to
        // segment 0, which ends the loop.
        var isLeading = true;
        for (var i = 0; i < points.Count; i++)
        {
            var isInside = IsInside(i);
            isLeading &= isInside;
            if (!isInside)
            {
                result.Add(points[i]);
            }

            // A segment with both ends outside goes on to the test, since it may pass through the
            // shape between them.
            if (IsLastOfOpen(i) || (isInside && IsInside(Next(i))))
            {
                continue;
            }

            var crossings = FindCrossings(i);
            if (crossings.Count == 0 || (isOpenEnded && result.Count == 0))
            {
                continue;
            }

            Add(crossings[0].Point);
            hasCrossed = true;
            var left = isLeading ? i : WalkBorder(Next(i), crossings[0].NextCorner);
            if (crossings.Count > 1)
            {
                result.Add(crossings[^1].Point);
            }

            if (left < i)
            {
                // The walk went past the cushion's first point, which is cut off already.
                break;
            }

            // The loop's own step then leads to the end point of the segment that left, so points
            // passed by the walk are not looked at again.
            i = left;
        }

        // A cushion that misses the shape must not wipe out the border that an earlier one left
        // there.
        if (hasCrossed)
        {
            shape.BorderPoints = [.. border];
        }
    }

    /// <summary>Follows the border until a later segment leaves the shape, and returns that segment.</summary>
    private int WalkBorder(int firstSegment, int firstCorner)
    {
        var step = shape.InvertBorderPoints ? -1 : 1;
        // With four corners, first corner 2 and step 1, the walk tries the edges 2-3, 3-0 and 0-1
        // and ends at corner 1, so it does not try the edge by which it came in.
        var lastCorner = Geometry.Math.NegativeMod(firstCorner - step, corners.Count);
        for (var corner = firstCorner; corner != lastCorner;)
        {
            var next = Geometry.Math.NegativeMod(corner + step, corners.Count);
            for (var i = firstSegment; i < points.Count && !IsLastOfOpen(i); i++)
            {
                if (Geometry.Math.AreLinesIntersecting(points[i], points[Next(i)], corners[corner], corners[next], out var exit))
                {
                    Add(corners[corner]);
                    Add(exit);
                    return i;
                }
            }

            // Walking back along the edge where the cushion came in, its far corner lies behind.
            if (!shape.InvertBorderPoints || corner != firstCorner)
            {
                Add(corners[corner]);
            }

            corner = next;
        }

        return firstSegment;
    }

    private void Add(Vector2 point)
    {
        border.Add(point);
        result.Add(point);
    }

    /// <summary>Where a segment crosses the outline, in the outline's order, and the corner that follows there.</summary>
    private List<(Vector2 Point, int NextCorner)> FindCrossings(int segment)
    {
        var crossings = new List<(Vector2, int)>();
        for (var i = 0; i < corners.Count; i++)
        {
            var next = (i + 1) % corners.Count;
            if (Geometry.Math.AreLinesIntersecting(points[segment], points[Next(segment)], corners[i], corners[next], out var point))
            {
                crossings.Add((point, next));
            }
        }

        return crossings;
    }
}
