using System.Numerics;

namespace Rackmoor;

/// <summary>
/// Where two parts of the loop come close to each other, they share what lies between. The border falls into the one around and a
/// rest that closes. That may happen once.
/// </summary>
internal sealed partial class Bevel
{
    /// <summary>A side that is used up at the same moment is no meeting.</summary>
    private const float Slack = 0.02f;

    /// <summary>The side on which both met. Its other half is counted as one more side, behind all others.</summary>
    private int halved = -1;

    private int GetSide(int side) => side == loop.Count ? halved : side;

    private void GrowToMeeting(float width)
    {
        foreach (var (corner, side, at) in FindMeetings(width))
        {
            Grow(at + Slack);
            if (AreMeeting(corner, side))
            {
                CloseRest(corner, side, width);
                return;
            }
        }
    }

    /// <summary>Corners that come upon a side elsewhere, if nothing happens to both before. The first comes first.</summary>
    private IEnumerable<(int Corner, int Side, float At)> FindMeetings(float width)
    {
        var found = new List<(int Corner, int Side, float At)>();
        for (var corner = 0; corner < count; corner++)
        {
            var (place, before, speed) = (corners[corner].Place, corners[corner].Before, GetSpeed(corner));
            if (Vector2.Dot(outwards[before], loop.GetDirection(corner)) >= 0)
            {
                // Its sides move towards each other.
                continue;
            }

            for (var side = 0; side < count; side++)
            {
                var outward = outwards[side];
                var (distance, approach) = (Vector2.Dot(outward, place - corners[side].Place), 1 - Vector2.Dot(outward, speed));
                if (approach > 1 && distance > 0 && distance < width * approach && side != corner && side != before
                    && IsBetween(place + speed * (distance / approach), side, distance / approach))
                {
                    found.Add((corner, side, distance / approach));
                }
            }
        }

        return found.OrderBy(meeting => meeting.At);
    }

    private bool AreMeeting(int corner, int side) =>
        Sides(first).Contains(corner) && Sides(first).Contains(side) && corners[corner].Since == 0 && IsBetween(GetPlace(corner), side, Width);

    /// <summary>Whether the place lies on the side, or beside it, when the border is so wide.</summary>
    private bool IsBetween(Vector2 place, int side, float width)
    {
        var (next, along) = (corners[side].Next, loop.GetDirection(side));
        return Vector2.Dot(place - GetPlace(side, width), along) >= 0 && Vector2.Dot(GetPlace(next, width) - place, along) >= 0;
    }

    /// <summary>Halves the side where a corner meets it. One part then runs around the other, which closes.</summary>
    private void CloseRest(int corner, int side, float width)
    {
        var (place, met, rest) = (GetPlace(corner), Width, loop.Count);
        var (before, next) = (corners[corner].Before, corners[side].Next);
        End(corner, place);
        (halved, outwards[rest]) = (side, outwards[side]);
        (starts[rest], ends[rest], ends[side]) = ([place], ends[side], [place]);
        corners[rest] = new(place, met, true, before, next);
        corners[next] = corners[next] with { Before = rest };
        corners[before] = corners[before] with { Next = rest };
        corners[corner] = new(place, met, true, side, corners[corner].Next);
        corners[side] = corners[side] with { Next = corner };

        int[] parts = [corner, rest];
        var around = parts.MinBy(part => Sides(part).Min(i => corners[i].Place.X));
        Enter(parts.Single(part => part != around), place);
        Grow(width);
        EndAll();
        Width = met;
        Enter(around, place);
    }

    /// <summary>Goes on with the part that this side belongs to, and begins at the place where both met.</summary>
    private void Enter(int side, Vector2 place)
    {
        (first, count) = (side, Sides(side).Count());
        SkipOpposite(side, place);
    }
}
