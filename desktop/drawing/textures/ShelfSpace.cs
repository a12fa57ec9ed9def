/*
 * Stacks shelves upward from y 0 and puts rectangles side by side on each. Take tries the shelves
 * from the lowest up, then opens a new one on top. Free knows a rectangle only by the x and y that
 * Take returned, so the caller must keep both.
 */
namespace Runa.Desktop;

/// <summary>Divides a square among rectangles that come and go. They stand on shelves, each for about one height.</summary>
internal sealed class ShelfSpace(int size)
{
    private const int HeightStep = 8;

    private readonly List<Shelf> shelves = [];

    /// <summary>Finds room; null when there is none.</summary>
    public (int X, int Y)? Take(int width, int height)
    {
        // A height of 20 may waste less than 8 + 5 = 13 pixels, so a shelf of 32 takes it but one
        // of 40 only while empty.
        foreach (var shelf in shelves)
        {
            // A low rectangle would waste a high shelf, unless that is empty.
            if (height <= shelf.Height && (shelf.IsEmpty || shelf.Height - height < HeightStep + height / 4) && shelf.Take(width, size) is { } x)
            {
                return (x, shelf.Y);
            }
        }

        var y = shelves.Count == 0 ? 0 : shelves[^1].Y + shelves[^1].Height;
        // Rounded up to a multiple of 8, 13 to 16, so that similar heights can share the shelf
        // later.
        var rounded = (height + HeightStep - 1) / HeightStep * HeightStep;
        if (width > size || y + rounded > size)
        {
            return null;
        }

        shelves.Add(new(y, rounded));
        return (shelves[^1].Take(width, size)!.Value, y);
    }

    public void Free(int x, int y)
    {
        shelves.Find(shelf => shelf.Y == y)!.Free(x);
        // An empty shelf below a used one stays, since those above keep their y; only the top of
        // the stack shrinks.
        while (shelves.Count > 0 && shelves[^1].IsEmpty)
        {
            shelves.RemoveAt(shelves.Count - 1);
        }
    }

    private sealed class Shelf(int y, int height)
    {
        private readonly List<(int Start, int End)> taken = [];

        public int Y => y;

        public int Height => height;

        public bool IsEmpty => taken.Count == 0;

        public int? Take(int width, int room)
        {
            var start = 0;
            // The spans stay sorted by start, and the last round tests the gap up to the right
            // edge. With 0-10 and 30-40 taken, a width of 20 gets 10.
            for (var i = 0; i <= taken.Count; i++)
            {
                if (start + width <= (i < taken.Count ? taken[i].Start : room))
                {
                    taken.Insert(i, (start, start + width));
                    return start;
                }

                start = i < taken.Count ? taken[i].End : room;
            }

            return null;
        }

        public void Free(int start) => taken.RemoveAt(taken.FindIndex(span => span.Start == start));
    }
}
