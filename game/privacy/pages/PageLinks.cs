/*
 * Builds a row of two text links, to the privacy policy and to the terms, for a popup to place
 * among its controls. A click goes through Open, which blocks the popup's input for a while, shows
 * the page and reports the click.
 */
using Korvelin.Localization;
using Korvelin.Services;

namespace Rackmoor;

/// <summary>Leads from a question to what the player may want to read first.</summary>
internal static class PageLinks
{
    /// <summary>A second click would open the page twice.</summary>
    public const float Pause = 1.5f;

    public static SceneNode Create(Popup popup, RectTransform place)
    {
        // Each link takes half of the row, so a place 600 wide gives two of 300. The width is read
        // from SizeDelta, which must therefore hold it.
        var width = place.SizeDelta.X / 2;
        return new("Links", place)
        {
            CreateLink(LocalizationKeys.GDPR_PRIVACY_POPUP_LINK_BUTTON_PRIVACY, Place.At(0, 0.5f, width, place.SizeDelta.Y), () => Open(CompanyInfoManager.DisplayTervantPrivacyPolicy, PrivacyReport.Policy)),
            CreateLink(LocalizationKeys.GDPR_PRIVACY_POPUP_LINK_BUTTON_TERMS, Place.At(1, 0.5f, width, place.SizeDelta.Y), () => Open(CompanyInfoManager.DisplayTervantTermsAndConditions, PrivacyReport.Terms)),
        };

        void Open(Action page, string name)
        {
            // The block comes before the page opens, so that no further click on this popup gets
            // in between.
            popup.DisableInputForSeconds(Pause);
            page();
            PrivacyReport.Click(name);
        }
    }

    private static SceneNode CreateLink(LocalizedKey text, RectTransform place, Action clicked)
    {
        var button = new Button();
        button.Clicked += clicked;
        return new(text.Key, place)
        {
            new NonDrawingGraphic(),
            button,
            new ClickSound(),
            new SceneNode("Text", Place.Fill()) { new Label { Style = TextStyles.Body with { Size = 24, Color = ButtonColor.Blue }, MinSize = 16 }, new GTX_LocalizedKey(text) },
        };
    }
}
