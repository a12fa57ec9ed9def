/*
 * Queues a PrivacyPolicyConsent event for each question shown or answered, made of a result, the
 * place of the question and the kind of action.
 */
using Korvelin.VandrelEvents;

namespace Rackmoor;

/// <summary>Tells how the player deals with questions about his data.</summary>
internal static class PrivacyReport
{
    public const string Allowed = "gave_ad_permission";
    public const string Denied = "denied_ad_permission";
    public const string Policy = "privacy_policy";
    public const string Terms = "terms_and_conditions";

    private const string Popups = "privacy_policy_and_terms_with_ad_consent";

    /// <summary>
    /// The result is null, since nothing has been answered when a popup appears.
    /// </summary>
    public static void Show() => new PrivacyPolicyConsent(null, Popups, "impression").Queue();

    public static void Click(string result) => new PrivacyPolicyConsent(result, Popups, "click").Queue();

    public static void ClickInSettings(bool isAllowed) => new PrivacyPolicyConsent(isAllowed ? Allowed : Denied, "settings", "click").Queue();
}
