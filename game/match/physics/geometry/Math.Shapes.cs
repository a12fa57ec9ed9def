/*
 * Tests whether circles, lines and rectangles touch, as the cushion grid needs to sort lines into
 * cells. CapsuleIntersectsRect is put together from the others: the bare line against the
 * rectangle, a circle at each end, and the rectangle's corners against the widened line.
 */
using System.Numerics;

namespace Rackmoor.Geometry;

public static partial class Math
{
    /// <summary>A circle wholly inside the first one, clear of its rim, does not count.</summary>
    public static bool AreCirclesOverlapping(Vector2 c1, Vector2 c2, float r1, float r2) =>
        Vector2.Distance(c1 + Normalize(c2 - c1) * r1, c2) < r2;

    public static bool CircleIntersectsLine(Vector2 center, float radius, Vector2 lineStart, Vector2 lineEnd)
    {
        var radiusSquared = radius * radius;
        // The ends come first, since the foot below covers just the stretch between them. They
        // also settle a line without length, whose foot is not a number and fails the comparisons.
        if (Vector2.DistanceSquared(center, lineStart) <= radiusSquared || Vector2.DistanceSquared(center, lineEnd) <= radiusSquared)
        {
            return true;
        }

        var (line, toCenter) = (lineEnd - lineStart, center - lineStart);
        var lengthSquared = line.LengthSquared();
        var foot = line * (Vector2.Dot(toCenter, line) / lengthSquared);
        // The foot, counted from the line's start, lies between the ends if it is no farther from
        // either than the line is long. On a line from 0 to 10, a foot at 12 fails the first
        // check, and one at -3 is 13 from the end and fails the second.
        return Vector2.DistanceSquared(toCenter, foot) <= radiusSquared
            && lengthSquared >= foot.LengthSquared()
            && lengthSquared >= Vector2.DistanceSquared(foot, line);
    }

    /// <summary>For each axis -1 before the rectangle, 0 within it, its edges included, 1 behind it.</summary>
    public static (int X, int Y) FindPointPositionInRect(Vector2 p, Rect rect) =>
        (p.X < rect.X ? -1 : p.X > rect.Right ? 1 : 0, p.Y < rect.Y ? -1 : p.Y > rect.Top ? 1 : 0);

    public static bool LineIntersectsRect(Vector2 lineStart, Vector2 lineEnd, Rect rect)
    {
        var a = FindPointPositionInRect(lineStart, rect);
        var b = FindPointPositionInRect(lineEnd, rect);
        if (a == (0, 0) || b == (0, 0))
        {
            return true;
        }

        // Both ends lie beyond the same side or corner, so the line cannot come back to the
        // rectangle.
        if (a == b)
        {
            return false;
        }

        var (topLeft, bottomRight) = (new Vector2(rect.X, rect.Top), new Vector2(rect.Right, rect.Y));
        // The ends differ and neither is inside, so sharing the middle column or row means that
        // they lie on opposite sides and the line passes through. Otherwise three edges are
        // enough: a line that crosses the rectangle from outside meets at least two of the four,
        // so it cannot meet the right one alone.
        return (a.X == 0 && b.X == 0)
            || (a.Y == 0 && b.Y == 0)
            || LineIntersectsLine(lineStart, lineEnd, rect.Min, topLeft)
            || LineIntersectsLine(lineStart, lineEnd, rect.Min, bottomRight)
            || LineIntersectsLine(lineStart, lineEnd, rect.Max, topLeft);
    }

    /// <summary>A circle wholly inside, touching no edge, does not count.</summary>
    public static bool CircleIntersectsRectBounds(Vector2 center, float radius, Rect rect)
    {
        // The edges are tested, not the area. CapsuleIntersectsRect still finds a small circle
        // deep inside, because its centre is an end of the line that LineIntersectsRect tests
        // first.
        var (topLeft, bottomRight) = (new Vector2(rect.X, rect.Top), new Vector2(rect.Right, rect.Y));
        return CircleIntersectsLine(center, radius, rect.Min, topLeft)
            || CircleIntersectsLine(center, radius, bottomRight, rect.Max)
            || CircleIntersectsLine(center, radius, rect.Min, bottomRight)
            || CircleIntersectsLine(center, radius, topLeft, rect.Max);
    }

    /// <summary>The line widened by the radius.</summary>
    public static bool CapsuleIntersectsRect(Vector2 capsuleStart, Vector2 capsuleEnd, float radius, Rect rect) =>
        LineIntersectsRect(capsuleStart, capsuleEnd, rect)
        || CircleIntersectsRectBounds(capsuleStart, radius, rect)
        || CircleIntersectsRectBounds(capsuleEnd, radius, rect)
        || CircleIntersectsLine(rect.Min, radius, capsuleStart, capsuleEnd)
        || CircleIntersectsLine(new(rect.X, rect.Top), radius, capsuleStart, capsuleEnd)
        || CircleIntersectsLine(rect.Max, radius, capsuleStart, capsuleEnd)
        || CircleIntersectsLine(new(rect.Right, rect.Y), radius, capsuleStart, capsuleEnd);
}
