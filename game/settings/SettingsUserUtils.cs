using Korvelin.Localization;
using Korvelin.Services;
using static Korvelin.Localization.LocalizationKeys;

namespace Rackmoor;

/// <summary>The pages of the settings, and by what helpers know the game and its player.</summary>
public static class SettingsUserUtils
{
    /// <summary>Beside the word on a button.</summary>
    private const float WordMargin = 14;

    private static readonly TextStyle Small = TextStyles.Body with { Size = 22, Color = Color.Hex("#5A72AB") };

    public static SceneNode CreateMoreButton(RectTransform place) => Card.Create(CardFace.White, place,
        new SceneNode("Sign", Place.At(0, 0.5f, 44, 44, 16)) { new Image { Picture = Glyphs.Info, Color = ButtonColor.Blue } },
        GameButton.Create(SETTINGS_MORE, ButtonColor.Blue, StateIdentifier.MoreSettingsState.Enter, Place.At(1, 0.5f, 292, 58, -16)));

    /// <summary>Help and rules to read, and the way out for good.</summary>
    public static SceneNode CreatePageButtons(Popup settings, RectTransform place)
    {
        const float gap = 14;
        SceneNode[] buttons =
        [
            CreatePageButton(SETTINGS_CUSTOMER_SUPPORT, CompanyInfoManager.DisplayCustomerSupportPage),
            CreatePageButton(SETTINGS_PRIVACY_POLICY, CompanyInfoManager.DisplayTervantPrivacyPolicy),
            CreatePageButton(SETTINGS_TERMS_CONDITIONS, CompanyInfoManager.DisplayTervantTermsAndConditions),
            .. SettingsDeleteAccountButton.IsNeeded ? new[] { SettingsDeleteAccountButton.Create(Place.Centre(0, 58)) } : [],
        ];

        // Who has more to say gets more room, so that all can say it equally loud.
        var words = buttons.Select(button => button.GetComponentInChildren<Label>(includeInactive: true)!.PreferredWidth).ToArray();
        var scale = (place.SizeDelta.X - gap - (buttons.Length * (gap + 2 * WordMargin))) / words.Sum();
        var left = gap - (place.SizeDelta.X / 2);
        for (var i = 0; i < buttons.Length; i++)
        {
            var width = (words[i] * scale) + (2 * WordMargin);
            (buttons[i].Rect.SizeDelta, buttons[i].Rect.AnchoredPosition) = (new(width, 58), new(left + (width / 2), 0));
            left += width + gap;
        }

        var card = Card.Create(CardFace.White, place, buttons);
        card.Add(GameButton.EqualizeWords(buttons));
        return card;

        SceneNode CreatePageButton(LocalizedKey name, Action show) => GameButton.Create(name, ButtonColor.Blue, () =>
        {
            // A second click would open the page twice.
            settings.DisableInputForSeconds(PageLinks.Pause);
            show();
        }, Place.Centre(0, 58));
    }

    /// <summary>What a player reads out when he asks for help.</summary>
    public static SceneNode CreateIdentification(RectTransform place) => new("Identification", place)
    {
        new SceneNode("User", Place.Top(62)) { CreateLines(), new UserIDLabel() },
        new SceneNode("Version", Place.Bottom(32)) { CreateLines(), new VersionLabel() },
    };

    private static Label CreateLines() => new() { Style = Small, Align = TextAlign.Left, VerticalAlign = VerticalAlign.Bottom, MinSize = 12, HasMarkup = false };
}
