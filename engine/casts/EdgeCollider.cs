/*
 * Keeps a chain of points in world units and tests it segment by segment: the nearest touch wins
 * for a sweep, the nearest segment for an overlap. Fewer than two points make no segment and are
 * never met.
 */
using System.Numerics;

namespace Runa;

/// <summary>A line through points. It has no inside, and is met from both sides.</summary>
public sealed class EdgeCollider : Collider
{
    private Vector2[] placed = [];

    /// <summary>
    /// Assign an array to change the line; writing to one of its elements does not mark the outline
    /// as stale.
    /// </summary>
    public Vector2[] Points
    {
        get;
        set => Change(ref field, value);
    } = [];

    internal override Touch? Meet(in Sweep sweep)
    {
        Touch? first = null;
        for (var i = 1; i < placed.Length; i++)
        {
            if (sweep.MeetSegment(placed[i - 1], placed[i]) is { } touch && (first is null || touch.Distance < first.Value.Distance))
            {
                first = touch;
            }
        }

        return first;
    }

    internal override float Overlap(Vector2 centre, float radius)
    {
        var nearest = float.MaxValue;
        for (var i = 1; i < placed.Length; i++)
        {
            nearest = Math.Min(nearest, Vector2.Distance(centre, Sweep.Nearest(centre, placed[i - 1], placed[i])));
        }

        return radius - nearest;
    }

    private protected override void Place(in Matrix4x4 localToWorld)
    {
        if (placed.Length != Points.Length)
        {
            placed = new Vector2[Points.Length];
        }

        for (var i = 0; i < placed.Length; i++)
        {
            // The offset is added before the transform, so it turns and scales with the object.
            placed[i] = Vector2.Transform(Points[i] + Offset, localToWorld);
        }
    }
}
