namespace Runa;

/// <summary>A line of text being written: a caret, and a selection that reaches from the anchor to it.</summary>
internal sealed class TextEditor
{
    public string Text { get; private set; } = "";

    /// <summary>Stands before the character of this index.</summary>
    public int Caret { get; private set; }

    public int Anchor { get; private set; }

    public int SelectionStart => Math.Min(Anchor, Caret);

    public int SelectionEnd => Math.Max(Anchor, Caret);

    public string Selection => Text[SelectionStart..SelectionEnd];

    public void SetText(string text)
    {
        Text = text;
        MoveTo(Caret, selects: false);
    }

    public void SelectAll() => (Anchor, Caret) = (0, Text.Length);

    /// <summary>Puts the caret to this place, never into the middle of a letter.</summary>
    public void MoveTo(int place, bool selects)
    {
        var forward = place > Caret;
        place = Math.Clamp(place, 0, Text.Length);
        while (place > 0 && place < Text.Length && LineBreaks.IsInsideLetter(Text, place))
        {
            place += forward ? 1 : -1;
        }

        Caret = place;
        Anchor = selects ? Anchor : place;
    }

    /// <summary>One letter, or one word, to the left (-1) or to the right (1).</summary>
    public void Step(int direction, bool byWord, bool selects)
    {
        if (!selects && Anchor != Caret && !byWord)
        {
            MoveTo(direction < 0 ? SelectionStart : SelectionEnd, selects: false);
            return;
        }

        var place = Caret + direction;
        while (byWord && place > 0 && place < Text.Length && !(char.IsWhiteSpace(Text[place - 1]) && !char.IsWhiteSpace(Text[place])))
        {
            place += direction;
        }

        MoveTo(place, selects);
    }

    /// <summary>Writes at the caret, over the selection.</summary>
    public void Insert(char character)
    {
        DeleteSelection();
        Text = Text.Insert(Caret, character.ToString());
        Anchor = ++Caret;
    }

    /// <summary>Deletes the selection, or else the letter or word beside the caret.</summary>
    public void Delete(int direction, bool byWord)
    {
        if (Anchor == Caret)
        {
            Step(direction, byWord, selects: true);
        }

        DeleteSelection();
    }

    public void DeleteSelection()
    {
        var start = SelectionStart;
        Text = Text.Remove(start, SelectionEnd - start);
        Caret = Anchor = start;
    }
}
