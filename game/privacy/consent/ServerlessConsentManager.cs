/*
 * Holds the consent data and the policies in memory and mirrors both in the preferences as JSON.
 * Load has to run before the properties say anything about an earlier start; until then the state
 * is Unavailable and there are no policies. Save and Forget change memory and preferences
 * together, so the two agree.
 */
using System.Text.Json;

namespace Korvelin.Privacy;

/// <summary>Keeps the player's answer about advertisements, and which laws count for him. Both stay on this machine.</summary>
public sealed class ServerlessConsentManager
{
    private const string ConsentDataKey = "Consent";
    private const string PoliciesKey = "Policies";

    /// <summary>
    /// ConsentData has public fields and no properties. Without IncludeFields it would be written
    /// as an empty object, and the answer would be lost at the next start.
    /// </summary>
    private static readonly JsonSerializerOptions options = new() { IncludeFields = true };

    private GDPR.ConsentData cachedConsentData;
    private string[] cachedPolicies = [];

    public bool HasAnswered => cachedConsentData.state == GDPR.ConsentState.Answered;

    public bool HasCountryConsentLegislation => cachedPolicies.Length > 0;

    public bool IsPopupConsentTypeIabCertified => HasCountryConsentLegislation && cachedConsentData.consentPopupType == GDPR.ConsentPopupType.Iab;

    /// <summary>
    /// Unavailable data asks. OptIn data (not given, shouldAskConsent true) asks too, until
    /// SetUserAnswer clears the flag, so a no isn't questioned again. OptOut starts as given and
    /// doesn't ask.
    /// </summary>
    public bool ShouldAskKorvelinConsent =>
        cachedConsentData.state == GDPR.ConsentState.Unavailable || (!cachedConsentData.consentIsGiven && cachedConsentData.shouldAskConsent);

    public bool GetTargetedAdsConsent() => cachedConsentData.consentIsGiven;

    /// <summary>What can't be read counts as no answer.</summary>
    public void Load() => (cachedConsentData, cachedPolicies) = (Read<GDPR.ConsentData>(ConsentDataKey), Read<string[]>(PoliciesKey) ?? []);

    public void Save(GDPR.ConsentData data, string[] policies)
    {
        (cachedConsentData, cachedPolicies) = (data, policies);
        Application.Preferences.Set(ConsentDataKey, JsonSerializer.Serialize(data, options));
        Application.Preferences.Set(PoliciesKey, JsonSerializer.Serialize(policies));
    }

    /// <summary>
    /// The popup type and the policies are carried over, so the same law holds after the answer.
    /// </summary>
    public void SetUserAnswer(bool value) =>
        Save(cachedConsentData with { consentIsGiven = value, state = GDPR.ConsentState.Answered, shouldAskConsent = false }, cachedPolicies);

    public void Forget()
    {
        (cachedConsentData, cachedPolicies) = (default, []);
        Application.Preferences.Delete(ConsentDataKey);
        Application.Preferences.Delete(PoliciesKey);
    }

    private static T? Read<T>(string key)
    {
        try
        {
            return Application.Preferences.Has(key) ? JsonSerializer.Deserialize<T>(Application.Preferences.GetText(key), options) : default;
        }
        catch (JsonException)
        {
            return default;
        }
    }
}
