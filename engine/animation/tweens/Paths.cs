/*
 * Turns a share of a path into a point, along straight lines or on a cubic curve.
 */
using System.Numerics;

namespace Runa;

/// <summary>Where something is that has gone a share of a path.</summary>
internal static class Paths
{
    /// <summary>
    /// Needs at least one place.
    /// </summary>
    public static Vector3 OnLines(Vector3 start, IReadOnlyList<Vector3> places, float share)
    {
        var length = 0f;
        for (var i = 0; i < places.Count; i++)
        {
            length += Vector3.Distance(i == 0 ? start : places[i - 1], places[i]);
        }

        // Lines of 3 and 1 with a share of 0.9 give 3.6: the first takes 3, and the point lies 0.6
        // along the second.
        var left = length * share;
        for (var i = 0; i < places.Count; i++)
        {
            var from = i == 0 ? start : places[i - 1];
            var line = Vector3.Distance(from, places[i]);
            // With nothing left, a line of no length is passed over, so it is not divided by.
            if (left < line)
            {
                return Vector3.Lerp(from, places[i], left / line);
            }

            left -= line;
        }

        return places[^1];
    }

    public static Vector3 OnBezier(Vector3 start, Vector3 startControl, Vector3 endControl, Vector3 end, float share)
    {
        // At a share of 0.5 the four points weigh 1/8, 3/8, 3/8 and 1/8. Equal steps of the share
        // need not cover equal distances.
        var rest = 1 - share;
        return (start * rest * rest * rest)
            + (startControl * 3 * rest * rest * share)
            + (endControl * 3 * rest * share * share)
            + (end * share * share * share);
    }
}
