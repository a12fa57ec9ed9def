/*
 * Offers one of two things. Where IsIabCountry holds, Create returns a card with just a button for
 * the consent options, and no SettingsAds is made. Elsewhere the card holds a choice that OnWake
 * fills and listens to, with place 0 for allowed and 1 for not allowed.
 */
using Korvelin.Localization;
using Korvelin.Privacy;

namespace Rackmoor;

/// <summary>Lets the player change his answers about his data: those of the form, or the one about advertisements. Where no law asks for them, it isn't there.</summary>
public sealed class SettingsAds : SceneComponent
{
    private readonly SceneNode allowance = Choice.Create(Place.Fill(14, 8, 14, 40), LocalizationKeys.SETTINGS_TARGET_ADS_ALLOW, LocalizationKeys.SETTINGS_TARGET_ADS_DONT_ALLOW);

    private static PrivacyManager Privacy => PrivacyManager.Instance;

    private static int Answer => Privacy.GdprManager.ConsentManager.GetTargetedAdsConsent() ? 0 : 1;

    /// <summary>
    /// The pattern also gives false while there is no PrivacyManager.
    /// </summary>
    public static bool IsNeeded => Privacy is { HasCountryConsentLegislation: true };

    public static SceneNode Create(RectTransform place)
    {
        if (Privacy.IsIabCountry)
        {
            return Card.Create(CardFace.White, place, GameButton.Create(LocalizationKeys.CONSENT_MANAGEMENT, ButtonColor.Blue, () => Privacy.GetOnConsentManageOptions().ReportErrors(), Place.Centre(place.SizeDelta.X - 28, 58)));
        }

        var settings = new SettingsAds();
        var title = new Label { Style = TextStyles.Body with { Size = 20 }, MinSize = 14 };
        var card = Card.Create(CardFace.White, place, new SceneNode("Title", Place.Top(28, -8)) { title, new GTX_LocalizedKey(LocalizationKeys.SETTINGS_TARGET_ADS_TITLE) }, settings.allowance);
        card.Add(settings);
        return card;
    }

    protected override void OnWake()
    {
        var choice = allowance.GetComponent<Choice>()!;
        choice.Show(Answer);
        choice.Changed += chosen => Ask(choice, chosen).ReportErrors(this);
    }

    /// <summary>Closed without an answer, it shows the old one again.</summary>
    private static async Task Ask(Choice choice, int chosen)
    {
        // Picking the answer already in force asks nothing and reports nothing.
        if (chosen == Answer)
        {
            return;
        }

        // Reports only when the outcome matches the pick: for place 1, a result of false maps to 1
        // and is reported, while true maps to 0 and is not.
        if ((await Privacy.OpenTargetedAdsFromSettings(isRevoke: chosen == 1) ? 0 : 1) == chosen)
        {
            PrivacyReport.ClickInSettings(isAllowed: chosen == 0);
        }

        // The settings may have been closed during the wait, and the choice with them.
        if (choice.Exists())
        {
            choice.Show(Answer);
        }
    }
}
