using System.Collections;
using Korvelin.Configuration;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Chooses the language in which the game starts, and loads it.</summary>
public sealed class InitializeLocalizationOperation : LoadOperation
{
    /// <summary>The player's choice, else the system's language, else English.</summary>
    public static async Task LoadLanguageAsync()
    {
        var options = PlayerDataService.Instance.PlayerData.Options;
        var loaded = await LoadLanguageAsync(options.Language);

        // Empty is a choice too: to follow the system.
        if (options.Language != "" && loaded != options.Language)
        {
            options.SetLanguage(loaded);
        }
    }

    /// <param name="wanted">Empty for the system's language.</param>
    /// <returns>What the game speaks in its place.</returns>
    public static async Task<string> LoadLanguageAsync(string? wanted)
    {
        var builder = new LanguageBuilderFromFetchable { LocalizedLanguages = ConfigurationService.Get<Languages>().Keys };
        var code = DefaultLocalizationService.GetLocalizedLanguageCode(wanted, builder, LocalizationUtils.English);
        await DefaultLocalizationService.BuildAndSetAsImplementationAsync(builder, LocalizationUtils.English, code);

        // For what is on the screen already.
        LocalizationService.SignalLanguageUpdated();
        return code;
    }

    protected override IEnumerator LoadInternalEnumerator()
    {
        yield return LoadLanguageAsync().AsResumable();
        if (KVFetchablesManager.PlaysFetchedContent && LocalizationService.Implementation is DefaultLocalizationService texts && texts.FallbackLanguage == DefaultLocalizationService.VoidLanguage.Code)
        {
            // Without texts the game can be played, but what came with the build has some.
            throw new ContentException("texts", "there is no English");
        }
    }
}
