namespace Runa;

/// <summary>Cuts a text into lines.</summary>
internal static class LineBreaker
{
    /// <summary>Finds the lines for a width; null when a word is too long for it, unless words may be cut.</summary>
    public static List<(int Start, int End)>? Break(ShapedText shaped, float size, float width, bool cutsWords)
    {
        var text = shaped.Text;
        var lines = new List<(int Start, int End)>();
        var start = 0;
        var chance = 0;
        var wordStart = 0;
        var widthBefore = 0f;
        var used = 0f;
        for (var i = 0; i < text.Length; i++)
        {
            if (text[i] == '\n')
            {
                lines.Add((start, i));
                (start, used) = (i + 1, 0);
                continue;
            }

            if (i > start && LineBreaks.IsBefore(text, i))
            {
                chance = i;
                if (LineBreaks.IsBeforeWord(text, i))
                {
                    (wordStart, widthBefore) = (i, used);
                }
            }

            used += shaped.Advance(i, size);
            if (used <= width + TextRoom.RoundingError || char.IsWhiteSpace(text[i]))
            {
                continue;
            }

            if (chance <= start)
            {
                if (!cutsWords)
                {
                    return null;
                }

                chance = i;
                while (chance > start && LineBreaks.IsInsideLetter(text, chance))
                {
                    chance--;
                }

                if (chance == start)
                {
                    continue;
                }
            }

            // A short line looks better than a word in two pieces.
            chance = wordStart > start && widthBefore > width / 2 ? wordStart : chance;
            lines.Add((start, chance));
            (start, used, i) = (chance, 0, chance - 1);
        }

        lines.Add((start, text.Length));
        return lines;
    }

    /// <summary>The line's end without the spaces there.</summary>
    public static int TrimEnd(string text, int start, int end)
    {
        while (end > start && char.IsWhiteSpace(text[end - 1]))
        {
            end--;
        }

        return end;
    }
}
