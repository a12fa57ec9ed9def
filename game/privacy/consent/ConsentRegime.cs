using System.Collections.Immutable;
using static Korvelin.Privacy.GDPR;

namespace Korvelin.Privacy;

/// <summary>How a player is asked about advertisements, by the law of his country.</summary>
/// <param name="Data">What counts until he answers.</param>
/// <param name="Policies">The laws; none where no consent is needed.</param>
public sealed record ConsentRegime(ConsentData Data, params string[] Policies)
{
    /// <summary>The form of the consent service asks.</summary>
    public static readonly ConsentRegime Form = new(Create(ConsentState.NotSeen, ConsentPopupType.Iab, asks: true, isGiven: false), "gdpr");

    /// <summary>The game itself asks.</summary>
    public static readonly ConsentRegime OptIn = new(Create(ConsentState.NotSeen, ConsentPopupType.Kc, asks: true, isGiven: false), "gdpr");

    /// <summary>Nobody asks, but he can refuse in the settings.</summary>
    public static readonly ConsentRegime OptOut = new(Create(ConsentState.NotSeen, ConsentPopupType.Kc, asks: false, isGiven: true), "ccpa");

    public static readonly ConsentRegime None = new(Create(ConsentState.NotRelevant, ConsentPopupType.Unknown, asks: false, isGiven: true));

    /// <summary>The European Union, and those that have taken over its law.</summary>
    private static readonly ImmutableArray<string> cmpCountries =
    [
        "AT", "BE", "BG", "CY", "CZ", "DE", "DK", "EE", "ES", "FI", "FR", "GR", "HR", "HU", "IE", "IT", "LT", "LU", "LV", "MT", "NL", "PL", "PT", "RO", "SE", "SI", "SK",
        "CH", "GB", "IS", "LI", "NO",
    ];

    private static readonly ImmutableArray<string> optInCountries = ["BR", "TH", "ZA"];
    private static readonly ImmutableArray<string> optOutStates = ["CA", "CO", "CT", "VA"];

    /// <param name="country">Two letters.</param>
    /// <param name="region">Empty when nobody knows it.</param>
    public static ConsentRegime Find(string? country, string? region) =>
        country is null ? None
        : cmpCountries.Contains(country) ? Form
        : optInCountries.Contains(country) ? OptIn
        : country == "US" && optOutStates.Contains(region ?? "") ? OptOut
        : None;

    private static ConsentData Create(ConsentState state, ConsentPopupType popup, bool asks, bool isGiven) =>
        new() { type = ConsentType.TargetedAds, state = state, shouldAskConsent = asks, consentIsGiven = isGiven, consentPopupType = popup };
}
