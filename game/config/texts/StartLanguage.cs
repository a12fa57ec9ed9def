namespace Korvelin.Localization;

/// <summary>Chooses the language in which the game starts, and loads it.</summary>
public static class StartLanguage
{
    private const string FileEnding = "_text.json";

    /// <summary>The player's choice, else the system's language, else English.</summary>
    public static async Task LoadAsync()
    {
        var builder = new LanguageBuilderFromFetchable
        {
            LocalizedLanguages = [.. Application.Content.List("texts", $"*{FileEnding}").Select(address => Path.GetFileName(address)[..^FileEnding.Length])],
        };
        var options = PlayerDataService.Instance.PlayerData.Options;
        var chosen = DefaultLocalizationService.GetLocalizedLanguageCode(options.Language, builder, LocalizationUtils.English);
        if (chosen != options.Language)
        {
            options.SetLanguage(chosen);
        }

        await DefaultLocalizationService.BuildAndSetAsImplementationAsync(builder, LocalizationUtils.English, chosen);
    }
}
