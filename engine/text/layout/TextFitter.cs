/*
 * Picks a font size first, breaks the text at that size, and shortens it only when it still leaves
 * the room and the room asks for an ellipsis. The size search and that last check both go through
 * Fits, so they agree on what leaving the room means. Lines are indexes into one text: when
 * Shorten makes a new text, its lines must be used with it.
 */
namespace Runa;

/// <summary>Lays a text out in the room that it has.</summary>
internal static class TextFitter
{
    private const float SizeStep = 0.25f;

    public static TextLayout Fit(ShapedText shaped, TextStyle style, TextRoom room)
    {
        var size = ChooseSize(shaped, style, room);
        // Break gives null only when words may not be cut, so here there is a result.
        var lines = Break(shaped, size, room, cutsWords: true)!;
        if (room.Overflow == TextOverflow.Ellipsis && !Fits(shaped, style, size, lines, room))
        {
            (shaped, lines) = Shorten(shaped, style, size, lines, room);
        }

        return new(shaped, style, size, lines);
    }

    /// <summary>Nothing leaves the room, and no word is cut.</summary>
    public static bool HasRoom(ShapedText shaped, TextStyle style, TextRoom room, float size) =>
        Break(shaped, size, room, cutsWords: false) is { } lines && Fits(shaped, style, size, lines, room);

    private static List<(int Start, int End)>? Break(ShapedText shaped, float size, TextRoom room, bool cutsWords) =>
        LineBreaker.Break(shaped, size, room.Wraps ? room.Area.X : float.PositiveInfinity, cutsWords);

    /// <summary>The largest size in which everything fits and no word is cut.</summary>
    private static float ChooseSize(ShapedText shaped, TextStyle style, TextRoom room)
    {
        if (room.MinSize >= room.MaxSize || FitsAt(room.MaxSize))
        {
            return room.MaxSize;
        }

        // tooLarge has failed the test; MinSize is not tested and is the answer when nothing fits.
        // From 10 to 20 with a limit of 13, the sizes tried are 15, 12.5, 13.75, 13.125, 12.8125
        // and 12.96875, which is rounded down to 12.75.
        var (fits, tooLarge) = (room.MinSize, room.MaxSize);
        while (tooLarge - fits > SizeStep)
        {
            var middle = (fits + tooLarge) / 2;
            (fits, tooLarge) = FitsAt(middle) ? (middle, tooLarge) : (fits, middle);
        }

        // Rounding down could pass below a MinSize such as 10.1, so that stays the floor.
        return Math.Max(room.MinSize, MathF.Floor(fits / SizeStep) * SizeStep);

        bool FitsAt(float size) => HasRoom(shaped, style, room, size);
    }

    private static bool Fits(ShapedText shaped, TextStyle style, float size, List<(int Start, int End)> lines, TextRoom room)
    {
        // The last line needs no gap below it.
        if ((lines.Count - 1) * size * style.LineHeight + size > room.Area.Y + TextRoom.RoundingError)
        {
            return false;
        }

        // Lines that do not wrap were broken at an infinite width, so only this check finds them
        // too wide.
        foreach (var (start, end) in lines)
        {
            if (Width(shaped, size, start, LineBreaker.TrimEnd(shaped.Text, start, end)) > room.Area.X + TextRoom.RoundingError)
            {
                return false;
            }
        }

        return true;
    }

    private static float Width(ShapedText shaped, float size, int start, int end)
    {
        var width = 0f;
        for (var i = start; i < end; i++)
        {
            width += shaped.Advance(i, size);
        }

        return width;
    }

    /// <summary>Ends the last line that has room with three dots.</summary>
    private static (ShapedText Shaped, List<(int Start, int End)> Lines) Shorten(
        ShapedText shaped, TextStyle style, float size, List<(int Start, int End)> lines, TextRoom room)
    {
        // With a height of 68, size 20 and line height 1.2, 48 / 24 + 1.01 gives 3 lines. The
        // extra 0.01 keeps a rounding error from losing the third. One line stays even in a room
        // too low for it.
        var count = Math.Clamp((int)((room.Area.Y - size) / (size * style.LineHeight) + 1.01f), 1, lines.Count);
        var (start, end) = lines[count - 1];
        var dots = new ShapedText(MarkedText.Unmarked("…"), style).Advance(0, size);
        end = LineBreaker.TrimEnd(shaped.Text, start, end);
        while (end > start && (Width(shaped, size, start, end) + dots > room.Area.X || (end < shaped.Text.Length && LineBreaks.IsInsideLetter(shaped.Text, end))))
        {
            end--;
        }

        end = LineBreaker.TrimEnd(shaped.Text, start, end);
        // The dots are the character at index end of the new text, so the line ends one after it.
        return (new(shaped.Source.Shorten(end), style), [.. lines[..(count - 1)], (start, end + 1)]);
    }
}
