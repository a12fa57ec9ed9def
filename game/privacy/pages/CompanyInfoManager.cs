/*
 * Opens the game's text pages, each through Show, which localizes title and text and hands them to
 * a CompanyPagePopup.
 */
using Korvelin.Localization;
using Rackmoor;
using static Korvelin.Localization.LocalizationKeys;

namespace Korvelin.Services;

/// <summary>Opens help and privacy policy, as pages in the game: no browser is needed.</summary>
public static class CompanyInfoManager
{
    private static Host Host => Application.Host;

    /// <summary>
    /// The values fill the placeholders of the localized text by position, so their number and
    /// order must suit that text in each language.
    /// </summary>
    public static void DisplayCustomerSupportPage() => Show(SETTINGS_CUSTOMER_SUPPORT, PAGE_HELP, Host.DataFolder);

    public static void DisplayTervantPrivacyPolicy() => Show(SETTINGS_PRIVACY_POLICY, PAGE_PRIVACY, Host.DataFolder, Host.ConfigFolder, Host.CacheFolder);

    public static void DisplayTervantTermsAndConditions() => Show(SETTINGS_TERMS_CONDITIONS, PAGE_TERMS);

    public static void DisplayAccountDeletionInfo() =>
        Show(SETTINGS_DELETE_ACCOUNT_LABEL, PAGE_DELETION, ConfigurableSettings.DaysToThink);

    /// <summary>
    /// The popup gets its content in the callback, once Popup.Open has one to give.
    /// </summary>
    private static void Show(LocalizedKey title, LocalizedKey text, params object[] values) =>
        Popup.Open<CompanyPagePopup>(StateIdentifier.CompanyPageState, popup => popup.Show(title.Localize(), text.FormatLocalized(values)));
}
