/*
 * Fits a ribbon's width to its title, and measures again when the text has changed.
 */
namespace Rackmoor;

/// <summary>Widens a ribbon for a long title.</summary>
internal sealed class RibbonWidth(Label title, float least) : LayoutRule
{
    private const float Margin = 65;

    private string? measured;

    protected override bool Apply()
    {
        // Unchanged text needs no new layout, so this reports that nothing was done.
        if (measured == title.Text)
        {
            return false;
        }

        measured = title.Text;
        // A title 300 wide gives 300 + 2 * 65 = 430; a short one stops at the least width. The
        // height stays.
        Node.Rect.SetSize(new(Math.Max(least, title.PreferredWidth + 2 * Margin), Node.Rect.Rect.Height));
        return true;
    }
}
