namespace Rackmoor;

/// <summary>Widens a ribbon for a long title, as far as what it hangs on allows.</summary>
public sealed class RibbonWidth(Label title, float least) : LayoutRule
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
        var most = Node.Parent?.Transform is RectTransform room ? room.Rect.Width - 2 * Margin : float.MaxValue;
        Node.Rect.SetSize(new(Math.Max(least, Math.Min(title.PreferredWidth + 2 * Margin, most)), Node.Rect.Rect.Height));
        return true;
    }
}
