namespace Rackmoor;

/// <summary>Makes a bubble as large as its text, in lines of about the same length.</summary>
public sealed class BubbleSize(Label text) : LayoutRule
{
    private const float MostWidth = 560;
    private const float NarrowWidth = 360;
    private const float Margin = 36;
    private const float MarginAbove = 20;
    private const float LeastHeight = 92;

    private const float Step = 12;

    private string? fitted;

    /// <summary>Rather more lines than longer ones: there is little room beside him.</summary>
    public bool IsNarrow
    {
        get;
        set => (field, fitted) = (value, field == value ? fitted : null);
    }

    protected override bool Apply()
    {
        if (fitted == text.Text)
        {
            return false;
        }

        fitted = text.Text;
        var (whole, room) = (text.PreferredWidth + 2, (IsNarrow ? NarrowWidth : MostWidth) - 2 * Margin);
        var lines = MathF.Ceiling(whole / room);
        var line = GetHeight(whole);

        // Words are long: the last one must not stand alone on a line of its own.
        var width = whole / lines;
        while (width < room && GetHeight(width) > (lines + 0.5f) * line)
        {
            width = Math.Min(room, width + Step);
        }

        Node.Rect.SetSize(new(width + 2 * Margin, Math.Max(LeastHeight, GetHeight(width) + 2 * MarginAbove)));
        return true;
    }

    private float GetHeight(float width)
    {
        Node.Rect.SetSize(new(width + 2 * Margin, Node.Rect.Rect.Height));
        return text.PreferredHeight;
    }
}
