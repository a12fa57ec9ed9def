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
        var builder = new LanguageBuilderFromFetchable { LocalizedLanguages = ConfigurationService.Get<Languages>().Keys };
        var options = PlayerDataService.Instance.PlayerData.Options;
        var chosen = DefaultLocalizationService.GetLocalizedLanguageCode(options.Language, builder, LocalizationUtils.English);

        // Empty is a choice too: to follow the system.
        if (options.Language != "" && chosen != options.Language)
        {
            options.SetLanguage(chosen);
        }

        await DefaultLocalizationService.BuildAndSetAsImplementationAsync(builder, LocalizationUtils.English, chosen);
        // For what is on the screen already.
        LocalizationService.SignalLanguageUpdated();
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
