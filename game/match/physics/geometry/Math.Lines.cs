using System.Numerics;

namespace Rackmoor.Geometry;

public static partial class Math
{
    private const float Slack = 1e-4f;

    public static float CalculateCrossProduct(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    /// <summary>The vector at length 1; zero when it is too short to point anywhere.</summary>
    public static Vector2 Normalize(Vector2 v)
    {
        var length = v.Length();
        return length > 1e-5f ? v / length : Vector2.Zero;
    }

    /// <summary>The smaller solution of ax² + bx + c = 0.</summary>
    public static float SolveQuadraticFormula(float a, float b, float c) =>
        SolveQuadraticFormulaWithDiscriminant(a, b, b * b + -4 * a * c);

    public static float SolveQuadraticFormulaWithDiscriminant(float a, float b, float discriminant) =>
        (-b - MathF.Sqrt(discriminant)) / (2 * a);

    /// <summary>The remainder that is never below zero.</summary>
    public static int NegativeMod(int x, int m) => (x % m + m) % m;

    /// <summary>With some slack at the ends: touching segments intersect.</summary>
    public static bool LineIntersectsLine(Vector2 line1Start, Vector2 line1End, Vector2 line2Start, Vector2 line2End)
    {
        var (d1, d2, between) = (line1End - line1Start, line2End - line2Start, line2Start - line1Start);
        var den = CalculateCrossProduct(d1, d2);
        return den != 0
            && CalculateCrossProduct(between, d2) / den is >= -Slack and <= 1 + Slack
            && CalculateCrossProduct(between, d1) / den is >= -Slack and <= 1 + Slack;
    }

    /// <summary>Without slack, the ends included. Parallel lines never intersect.</summary>
    public static bool AreLinesIntersecting(Vector2 p1, Vector2 p2, Vector2 p3, Vector2 p4, out Vector2 intersection)
    {
        intersection = Vector2.Zero;
        var (d1, d2) = (p2 - p1, p4 - p3);
        var den = CalculateCrossProduct(d1, d2);
        if (den.IsAbout(0) || CalculateCrossProduct(p3 - p1, d1) / den is not (>= 0 and <= 1))
        {
            return false;
        }

        var along = CalculateCrossProduct(p3 - p1, d2) / den;
        if (along is not (>= 0 and <= 1))
        {
            return false;
        }

        intersection = p1 + d1 * along;
        return true;
    }

    /// <summary>
    /// Whether a line crosses the way from a point to the right. Of two lines that share an end on that way exactly one does:
    /// a point lies within a loop that crosses its way an odd number of times.
    /// </summary>
    public static bool IsLineRightOfPoint(Vector2 start, Vector2 end, Vector2 point) =>
        start.Y > point.Y != end.Y > point.Y && start.X + (end.X - start.X) * (point.Y - start.Y) / (end.Y - start.Y) > point.X;

    public static float DistancePointToLine(Vector2 start, Vector2 end, Vector2 point, out Vector2 closest) =>
        MathF.Sqrt(DistancePointToLineSquared(start, end, point, out closest));

    public static float DistancePointToLineSquared(Vector2 start, Vector2 end, Vector2 point, out Vector2 closest)
    {
        var line = end - start;
        closest = start;
        if (line != Vector2.Zero)
        {
            var along = Vector2.Dot(point - start, line) / line.LengthSquared();
            closest = along < 0 ? start : along > 1 ? end : start + line * along;
        }

        return Vector2.DistanceSquared(point, closest);
    }

    /// <summary>The edges count. A triangle without area holds nothing.</summary>
    public static bool IsPointInTriangle(Vector2 point, Vector2 a, Vector2 b, Vector2 c)
    {
        var (ab, ac, ap) = (b - a, c - a, point - a);
        var area = Cross(ab, ac);
        var (towardsB, towardsC) = (Cross(ap, ac) / area, Cross(ab, ap) / area);
        return towardsB >= 0 && towardsC >= 0 && towardsB + towardsC <= 1;

        static double Cross(Vector2 a, Vector2 b) => (double)a.X * b.Y - (double)a.Y * b.X;
    }
}
