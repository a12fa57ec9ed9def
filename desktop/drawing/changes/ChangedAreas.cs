using System.Runtime.InteropServices;

namespace Runa.Desktop;

/// <summary>The few rectangles of the window, in whole pixels, that hold all that has changed.</summary>
/// <param name="wasteful">Pixels that may lie in them unchanged, to have one area less.</param>
internal sealed class ChangedAreas(float wasteful = 0)
{
    private const int Most = 24;

    private readonly List<Rect> areas = [];

    public ReadOnlySpan<Rect> All => CollectionsMarshal.AsSpan(areas);

    /// <summary>Pixels that lie in them.</summary>
    public float Size
    {
        get
        {
            var size = 0f;
            foreach (var area in areas)
            {
                size += area.Width * area.Height;
            }

            return size;
        }
    }

    public void Clear() => areas.Clear();

    public void Add(Rect area)
    {
        if (area.Width <= 0 || area.Height <= 0)
        {
            return;
        }

        // One that has grown may reach others; no pixel may lie in two, or it would be mixed twice.
        var added = Rect.Between(Floor(area.Min), Ceiling(area.Max));
        while (FindPartner(added) is var partner and >= 0)
        {
            added = added.Union(areas[partner]);
            areas.RemoveAt(partner);
        }

        areas.Add(added);
    }

    /// <summary>One that it overlaps; when there are too many, the one with which it grows least.</summary>
    private int FindPartner(Rect added)
    {
        var (nearest, least) = (-1, float.PositiveInfinity);
        for (var i = 0; i < areas.Count; i++)
        {
            if (areas[i].Overlaps(added))
            {
                return i;
            }

            var both = added.Union(areas[i]);
            var growth = both.Width * both.Height - areas[i].Width * areas[i].Height;
            (nearest, least) = growth < least ? (i, growth) : (nearest, least);
        }

        return areas.Count == Most || least - added.Width * added.Height < wasteful ? nearest : -1;
    }

    private static System.Numerics.Vector2 Floor(System.Numerics.Vector2 point) => new(MathF.Floor(point.X), MathF.Floor(point.Y));

    private static System.Numerics.Vector2 Ceiling(System.Numerics.Vector2 point) => new(MathF.Ceiling(point.X), MathF.Ceiling(point.Y));
}
