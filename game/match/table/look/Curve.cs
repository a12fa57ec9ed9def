using System.Numerics;

namespace Rackmoor;

/// <summary>
/// Oval tables are made of straight pieces, on which the balls bounce. To the eye they are round: the gentle corners of a
/// closed line become curves that stay within a fraction of a ball of the pieces, half inside and half outside.
/// </summary>
internal static class Curve
{
    private const int Rounds = 3;

    /// <summary>Corners that turn by more than this cosine says stay sharp.</summary>
    private const float Gentle = 0.88f;

    public static bool IsBend(Vector2 before, Vector2 corner, Vector2 after) =>
        Vector2.Dot(Vector2.Normalize(corner - before), Vector2.Normalize(after - corner)) < Gentle;

    public static Vector2[] Smooth(Vector2[] corners)
    {
        for (var round = 0; round < Rounds; round++)
        {
            corners = Refine(corners);
        }

        return corners;
    }

    /// <summary>Halves each side that touches a curve: half the way between a line through the corners and one that cuts them.</summary>
    private static Vector2[] Refine(Vector2[] corners)
    {
        var refined = new List<Vector2>(2 * corners.Length);
        for (var i = 0; i < corners.Length; i++)
        {
            var (corner, next) = (At(i), At(i + 1));
            var isStraight = IsSharp(i) && IsSharp(i + 1);
            refined.Add(IsSharp(i) ? corner : Vector2.Lerp(corner, (Near(corner, At(i - 1), next) + Near(corner, next, At(i - 1))) / 2, 1 / 8f));
            if (!isStraight)
            {
                var middle = (corner + next) / 2;
                var before = IsSharp(i) ? 2 * corner - next : Near(corner, At(i - 1), next);
                var after = IsSharp(i + 1) ? 2 * next - corner : Near(next, At(i + 2), corner);
                refined.Add(middle + (middle - (before + after) / 2) / 16);
            }
        }

        return [.. refined];

        Vector2 At(int i) => corners[(i + corners.Length) % corners.Length];

        // Where a long side meets a short one it counts for no more than that.
        static Vector2 Near(Vector2 corner, Vector2 neighbour, Vector2 other) =>
            Vector2.Lerp(corner, neighbour, MathF.Min(1, Vector2.Distance(corner, other) / MathF.Max(0.001f, Vector2.Distance(corner, neighbour))));

        bool IsSharp(int i) => IsBend(At(i - 1), At(i), At(i + 1));
    }
}
