using System.Numerics;

namespace Runa;

/// <summary>
/// Finds colliders in the plane of the scene. They are always where their objects are: after moving objects there is nothing
/// to bring up to date.
/// </summary>
public sealed class Casts
{
    public const uint AllLayers = uint.MaxValue;

    private readonly List<Collider> colliders = [];

    public IReadOnlyList<Collider> Colliders => colliders;

    /// <summary>The first collider that a ray meets.</summary>
    public CastHit? Ray(Vector2 origin, Vector2 direction, float distance = float.PositiveInfinity, uint layerMask = AllLayers) =>
        Circle(origin, 0, direction, distance, layerMask);

    /// <summary>The first collider that a circle meets on its way.</summary>
    public CastHit? Circle(Vector2 origin, float radius, Vector2 direction, float distance = float.PositiveInfinity, uint layerMask = AllLayers)
    {
        var first = default(CastHit);
        return Circle(origin, radius, direction, new Span<CastHit>(ref first), distance, layerMask) > 0 ? first : null;
    }

    /// <summary>All colliders that a circle meets on its way, nearest first; those that don't fit into the buffer are left out.</summary>
    /// <returns>How many hits the buffer holds.</returns>
    public int Circle(
        Vector2 origin, float radius, Vector2 direction, Span<CastHit> hits, float distance = float.PositiveInfinity, uint layerMask = AllLayers)
    {
        var length = direction.Length();
        var sweep = new Sweep(origin, length > 0 ? direction / length : Vector2.Zero, radius, length > 0 ? distance : 0);
        var count = 0;
        foreach (var collider in colliders)
        {
            if (!IsIn(collider, layerMask))
            {
                continue;
            }

            collider.Follow();
            if (collider.Meet(sweep) is { } touch)
            {
                var centre = origin + (touch.Distance > 0 ? direction / length * touch.Distance : Vector2.Zero);
                count = Insert(hits, count, new(centre - touch.Normal * radius, touch.Normal, touch.Distance, collider));
            }
        }

        return count;
    }

    /// <summary>A collider that this circle overlaps; touching is not enough.</summary>
    public Collider? OverlapCircle(Vector2 centre, float radius, uint layerMask = AllLayers)
    {
        foreach (var collider in colliders)
        {
            if (IsIn(collider, layerMask))
            {
                collider.Follow();
                if (collider.Overlap(centre, radius) > 0)
                {
                    return collider;
                }
            }
        }

        return null;
    }

    internal void Add(Collider collider) => colliders.Add(collider);

    internal void Remove(Collider collider) => colliders.Remove(collider);

    private static bool IsIn(Collider collider, uint layerMask) => (layerMask >> collider.Node.Layer & 1) != 0;

    private static int Insert(Span<CastHit> hits, int count, CastHit hit)
    {
        var place = count;
        while (place > 0 && hits[place - 1].Distance > hit.Distance)
        {
            place--;
        }

        if (place == hits.Length)
        {
            return count;
        }

        var kept = Math.Min(count + 1, hits.Length);
        hits[place..(kept - 1)].CopyTo(hits[(place + 1)..]);
        hits[place] = hit;
        return kept;
    }
}
