using System.Numerics;

namespace Rackmoor;

/// <summary>
/// A border along a loop, laid side by side and mitred. It grows away from the cloth. In a narrow corner short sides are used up on
/// the way, and their neighbours meet without them.
/// </summary>
internal sealed partial class Bevel
{
    /// <summary>Sides that look at each other meet all at once.</summary>
    private const float Opposite = -0.9995f;

    private readonly Loop loop;
    private readonly Corner[] corners;
    private readonly List<Vector2>[] starts;
    private readonly List<Vector2>[] ends;
    private readonly List<(Vector2 From, Vector2 To)> mitres = [];
    private readonly Vector2[] outwards;
    private int first;
    private int count;

    /// <param name="loop">Where it begins.</param>
    /// <param name="width">An island may have less room.</param>
    public Bevel(Loop loop, float width)
    {
        this.loop = loop;
        count = loop.Count;
        outwards = [.. Enumerable.Range(0, count).Select(loop.GetOutward), default];
        corners = [.. Enumerable.Range(0, count).Select(i => new Corner(loop[i], 0, loop.IsBend(i), (i + count - 1) % count, (i + 1) % count)), default];
        starts = [.. corners.Select(corner => new List<Vector2> { corner.Place })];
        ends = [.. corners.Select(corner => new List<Vector2> { corners[corner.Next].Place })];
        if (!loop.IsIsland)
        {
            GrowToMeeting(width);
        }

        Grow(width);
        Edge = [.. Sides(first).Select(side => (GetPlace(side), GetSide(corners[side].Before), GetSide(side)))];
        EndAll();
    }

    /// <summary>As far as it came.</summary>
    public float Width { get; private set; }

    /// <summary>Where it ends: each corner, and the sides of the loop that meet there.</summary>
    public IReadOnlyList<(Vector2 Place, int Before, int After)> Edge { get; }

    /// <summary>Where pieces meet at a real corner.</summary>
    public IReadOnlyList<(Vector2 From, Vector2 To)> Mitres => mitres;

    /// <summary>What the side that begins at this corner of the loop takes up, as a polygon.</summary>
    public Vector2[] GetPiece(int side) => side == halved
        ? [.. starts[side], .. Enumerable.Reverse(ends[side]), .. starts[^1], .. Enumerable.Reverse(ends[^1])]
        : [.. starts[side], .. Enumerable.Reverse(ends[side])];

    private void Grow(float width)
    {
        while (count > 2 && FindNextToVanish() is var (side, at) && at < width)
        {
            Width = MathF.Max(Width, at);
            Vanish(side);
        }

        Width = count > 2 ? width : Width;
    }

    private void EndAll()
    {
        foreach (var (side, place) in Sides(first).Select(side => (side, GetPlace(side))).ToArray())
        {
            End(side, place);
        }
    }

    private IEnumerable<int> Sides(int from)
    {
        var side = from;
        do
        {
            yield return side;
            side = corners[side].Next;
        }
        while (side != from);
    }

    private (int Side, float At) FindNextToVanish()
    {
        var (found, soonest) = (first, float.MaxValue);
        for (var (i, side) = (0, first); i < count; i++, side = corners[side].Next)
        {
            var (along, next) = (loop.GetDirection(GetSide(side)), corners[side].Next);
            var shrinking = Vector2.Dot(GetSpeed(side) - GetSpeed(next), along);
            var at = shrinking > 0 ? Width + MathF.Max(0, Vector2.Dot(GetPlace(next) - GetPlace(side), along)) / shrinking : float.MaxValue;
            (found, soonest) = at < soonest ? (side, at) : (found, soonest);
        }

        return (found, soonest);
    }

    private void Vanish(int side)
    {
        var place = (GetPlace(side) + GetPlace(corners[side].Next)) / 2;
        SkipOpposite(Remove(side, place), place);
    }

    private void SkipOpposite(int next, Vector2 place)
    {
        while (count > 2 && Vector2.Dot(outwards[corners[next].Before], outwards[next]) < Opposite)
        {
            // Both lie on one line now: the shorter one is used up.
            var (before, after) = (corners[next].Before, corners[next].Next);
            var (back, ahead) = (GetPlace(before), GetPlace(after));
            next = Vector2.Distance(place, back) < Vector2.Distance(place, ahead) ? Remove(before, place = back) : Remove(next, place = ahead);
        }
    }

    /// <summary>Its two corners become one.</summary>
    /// <returns>The side that begins there.</returns>
    private int Remove(int side, Vector2 place)
    {
        var (before, next) = (corners[side].Before, corners[side].Next);
        End(side, place);
        End(next, place);
        corners[next] = new(place, Width, corners[side].IsBend || corners[next].IsBend, before, corners[next].Next);
        corners[before] = corners[before] with { Next = next };
        (first, count) = (next, count - 1);
        return next;
    }

    /// <summary>The corner where this side begins has come to its last place.</summary>
    private void End(int side, Vector2 place)
    {
        starts[side].Add(place);
        ends[corners[side].Before].Add(place);
        if (corners[side].IsBend)
        {
            mitres.Add((corners[side].Place, place));
        }
    }

    private Vector2 GetPlace(int side) => GetPlace(side, Width);

    private Vector2 GetPlace(int side, float width) => corners[side].Place + GetSpeed(side) * (width - corners[side].Since);

    private Vector2 GetSpeed(int side)
    {
        var (before, after) = (outwards[corners[side].Before], outwards[side]);
        return (before + after) / (1 + Vector2.Dot(before, after));
    }

    /// <summary>Where a side begins.</summary>
    private readonly record struct Corner(Vector2 Place, float Since, bool IsBend, int Before, int Next);
}
