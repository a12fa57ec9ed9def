namespace Rackmoor;

/// <summary>Widens a ribbon for a long title, as far as what it hangs on allows.</summary>
/// <param name="title">What it is to hold.</param>
/// <param name="least">Its width for a short title.</param>
/// <param name="most">Left out, something must show at both of its ends.</param>
/// <param name="free">How much there.</param>
public sealed class RibbonWidth(Label title, float least, float? most = null, float free = 65) : LayoutRule
{
    private const float Margin = 65;

    private (string Text, float Room) measured;

    protected override bool Apply()
    {
        var room = most ?? (Node.Parent?.Transform is RectTransform parent ? parent.Rect.Width - 2 * free : float.MaxValue);
        if (measured == (title.Text, room))
        {
            return false;
        }

        measured = (title.Text, room);
        Node.Rect.SetSize(new(Math.Max(least, Math.Min(title.PreferredWidth + 2 * Margin, room)), Node.Rect.Rect.Height));
        return true;
    }
}
