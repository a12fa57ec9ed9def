using Rackmoor;

namespace Korvelin.Privacy;

/// <summary>Finds out by which law the player is asked. His answers count only for the machine that he was told of.</summary>
public sealed class ServerlessGdprManager
{
    /// <summary>Where the player is, for testers: "US-CA", say.</summary>
    public const string CountryKey = "PrivacyCountry";

    private const string ServerKey = "PrivacyServer";

    private static readonly TimeSpan LookupTime = TimeSpan.FromSeconds(5);

    public ServerlessConsentManager ConsentManager { get; } = new();

    /// <summary>The machine on which the player's game lies as well. Null: it stays on this one.</summary>
    public static string? OtherMachine =>
        Uri.TryCreate(((EnvironmentVariable)BuildEnvironmentRouter.Instance).Settings.Holdryurl, UriKind.Absolute, out var address) && !address.IsLoopback ? address.Host : null;

    public static bool KnowsMachine => Application.Preferences.GetText(ServerKey) == (OtherMachine ?? "");

    public static void RememberMachine() => Application.Preferences.Set(ServerKey, OtherMachine ?? "");

    /// <summary>Without a country no law is known. The next start asks again.</summary>
    public async Task FetchCurrentConsentsAndPolicies()
    {
        ConsentManager.Load();
        if (!ConsentManager.HasAnswered)
        {
            var regime = OtherMachine is null ? await FindRegimeOfCountry() : ConsentRegime.Form;
            if (regime is null)
            {
                ConsentManager.Forget();
            }
            else
            {
                ConsentManager.Save(regime.Data, regime.Policies);
            }
        }
    }

    /// <returns>Null when the country can't be found out.</returns>
    private static async Task<ConsentRegime?> FindRegimeOfCountry()
    {
        if (Application.Preferences.GetText(CountryKey) is { Length: > 0 } chosen)
        {
            var parts = chosen.Split('-');
            return ConsentRegime.Find(parts[0], parts.ElementAtOrDefault(1));
        }

        if (Ip2Country.Ip2CountryServiceUrl.Length == 0)
        {
            return ConsentRegime.None;
        }

        try
        {
            return (await Ip2Country.GetCountryAsync(LookupTime)).Result is { } country ? ConsentRegime.Find(country.Code, country.Region) : null;
        }
        catch (Exception e)
        {
            Application.Log.Warning($"Nobody knows in which country this is: {e.Message}");
            return null;
        }
    }
}
