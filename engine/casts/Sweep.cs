/*
 * Works out where a moving circle first touches a circle or a segment. The direction must have
 * length 1, or be zero for a circle that stands still, as the formulas take it for a unit. A
 * segment is tried along its side first, then at its ends, as circles without a radius.
 */
using System.Numerics;

namespace Runa;

internal readonly record struct Touch(float Distance, Vector2 Normal);

/// <summary>A circle that moves along a straight line.</summary>
internal readonly struct Sweep(Vector2 origin, Vector2 direction, float radius, float length)
{
    // Balls lie against cushions and each other. As a share of their size: what they sink in by rounding is no hit while
    // they roll past or away.
    private const float Graze = 0.001f;

    public Touch? MeetCircle(Vector2 centre, float itsRadius)
    {
        var reach = radius + itsRadius;
        var graze = reach * Graze;
        var away = origin - centre;
        var distance = away.Length();
        var ahead = -Vector2.Dot(away, direction);
        if (distance < reach)
        {
            // Within reach 2 the graze is 0.002: sunk in by 0.001 and moving away is no touch,
            // sunk in by 0.01 is one at distance 0.
            var isLeaving = reach - distance <= graze && ahead <= graze;
            return isLeaving ? null : new(0, distance > 0 ? away / distance : -direction);
        }

        // Rounding may push the difference just below 0, which would make the root NaN.
        var passing = MathF.Sqrt(Math.Max(0, distance * distance - ahead * ahead));
        if (ahead <= 0 || passing >= reach - graze)
        {
            return null;
        }

        // With the centre 10 ahead, passing at 3 and reach 5, the way is 10 - 4 = 6.
        var travel = ahead - MathF.Sqrt(reach * reach - passing * passing);
        return travel <= length ? new(Math.Max(0, travel), (away + direction * travel) / reach) : null;
    }

    public Touch? MeetSegment(Vector2 a, Vector2 b)
    {
        var along = b - a;
        var segment = along.Length();
        if (segment <= 0)
        {
            return radius > 0 ? MeetCircle(a, 0) : null;
        }

        var normal = new Vector2(-along.Y, along.X) / segment;
        var height = Vector2.Dot(origin - a, normal);
        // The normal must face the side the circle comes from; from a start on the line itself, it
        // faces against the direction.
        if (height < 0 || (height == 0 && Vector2.Dot(direction, normal) > 0))
        {
            (normal, height) = (-normal, -height);
        }

        var sinking = -Vector2.Dot(direction, normal);
        var graze = radius * Graze;
        if (height >= radius - graze && sinking > 1e-6f)
        {
            var travel = Math.Max(0, (height - radius) / sinking);
            // Where the touch falls along the segment, 0 at a and 1 at b; beyond that only the
            // ends can be met.
            var share = Vector2.Dot(origin + direction * travel - a, along) / (segment * segment);
            if (share is >= 0 and <= 1)
            {
                return travel <= length ? new(travel, normal) : null;
            }
        }
        else if (height < radius - graze && Vector2.Dot(origin - a, along) is var at && at >= 0 && at <= segment * segment)
        {
            // The circle already lies across the segment. A ray never gets here, as its height is
            // not below 0.
            return new(0, height > 0 ? normal : -direction);
        }

        return radius > 0 ? Nearer(MeetCircle(a, 0), MeetCircle(b, 0)) : null;
    }

    public static Vector2 Nearest(Vector2 point, Vector2 a, Vector2 b)
    {
        var along = b - a;
        var squared = along.LengthSquared();
        return squared > 0 ? a + along * Math.Clamp(Vector2.Dot(point - a, along) / squared, 0, 1) : a;
    }

    private static Touch? Nearer(Touch? first, Touch? second) =>
        first is null || (second is { } other && other.Distance < first.Value.Distance) ? second : first;
}
