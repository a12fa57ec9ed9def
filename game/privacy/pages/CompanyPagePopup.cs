/*
 * Shows a heading and a text in a panel that grows with the text up to a limit, beyond which the
 * list scrolls. Compose builds the panel, and Show fills and sizes it, so Show must come second.
 */
namespace Rackmoor;

/// <summary>A page to read. What doesn't fit can be scrolled.</summary>
public sealed class CompanyPagePopup : Popup
{
    private const float Width = 900;
    private const float LargestHeight = 750;

    /// <summary>Above, below and beside the text.</summary>
    private const float Margin = 44;

    private readonly Label text = new() { Style = TextStyles.Body with { Size = 27 }, Align = TextAlign.Left, VerticalAlign = VerticalAlign.Top, Wraps = true };
    /// <summary>
    /// Null until Compose has set it.
    /// </summary>
    private SceneNode panel = null!;

    public static SceneNode Compose()
    {
        var popup = new CompanyPagePopup();
        var page = VerticalScrollList.Create(Place.Fill(Margin, 30, Margin, 62));
        page.GetComponent<VerticalScrollList>()!.AddObject(new("Text", Place.Top(0)) { popup.text, new ContentSizeFitter { FitHeight = true } });
        popup.panel = Panel.Create("", popup.ClosePopup, Place.Centre(Width, LargestHeight), page);
        return PopupScreen.Create(popup, popup.panel);
    }

    /// <summary>A short one gets a small panel.</summary>
    public void Show(string heading, string content)
    {
        Panel.GetTitle(panel).Text = heading;
        text.Text = content.Replace("<b>", "<color=#2F7FEA><b>").Replace("</b>", "</b></color>");
        // A text 100 high would need 260 and gets 300, one of 400 gets 560, and one of 700 stays
        // at 750 and scrolls.
        panel.Rect.SizeDelta = new(Width, Math.Clamp(text.PreferredHeight + 160, 300, LargestHeight));
    }
}
