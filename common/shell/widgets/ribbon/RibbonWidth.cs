namespace Rackmoor;

/// <summary>Widens a ribbon for a long title, as far as what it hangs on allows.</summary>
/// <param name="title">What it is to hold.</param>
/// <param name="least">Its width for a short title.</param>
/// <param name="most">Left out, something must show at both of its ends.</param>
public sealed class RibbonWidth(Label title, float least, float? most = null) : LayoutRule
{
    private const float Margin = 65;

    private string? measured;

    protected override bool Apply()
    {
        if (measured == title.Text)
        {
            return false;
        }

        measured = title.Text;
        var room = most ?? (Node.Parent?.Transform is RectTransform parent ? parent.Rect.Width - 2 * Margin : float.MaxValue);
        Node.Rect.SetSize(new(Math.Max(least, Math.Min(title.PreferredWidth + 2 * Margin, room)), Node.Rect.Rect.Height));
        return true;
    }
}
