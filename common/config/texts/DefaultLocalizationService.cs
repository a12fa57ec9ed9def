/*
 * Answers a key from the selected language, then from the fallback, and else with the key itself.
 * BuildAndSetAsImplementationAsync loads both through an ILanguageBuilder and then puts the
 * service in LocalizationService; ChangeLanguageAsync later replaces only the selected one and
 * signals it. Before anything is loaded both are void, so keys come back as they are.
 */
namespace Korvelin.Localization;

/// <summary>Looks texts up in the player's language first, then in a language that has them all.</summary>
public sealed class DefaultLocalizationService : DataAsset, ILocalizationService, IServiceImplementation
{
    /// <summary>
    /// Null unless BuildAndSetAsImplementationAsync made the service; then no language counts as
    /// localized and none can be loaded.
    /// </summary>
    private ILanguageBuilder? languageBuilder;
    private Language fallbackLanguage = VoidLanguage;
    private Language selectedLanguage = VoidLanguage;

    /// <summary>Loads languages.</summary>
    public interface ILanguageBuilder
    {
        Task<LanguageChangeResult> BuildLanguageAsync(string code);

        bool IsLanguageLocalized(string code);
    }

    /// <summary>
    /// Each call makes a new object, so test for it by Code and not by reference.
    /// </summary>
    public static Language VoidLanguage => new("void-language", new Dictionary<string, string?>());

    public string CurrentLanguage => selectedLanguage.Code;

    public string FallbackLanguage => fallbackLanguage.Code;

    /// <summary>Loads both languages and then serves all texts of the game. A language that can't be loaded stays empty.</summary>
    public static async Task BuildAndSetAsImplementationAsync(ILanguageBuilder languageBuilder, string fallbackLanguage, string? selectedLanguage)
    {
        var service = Load(new DefaultLocalizationService { languageBuilder = languageBuilder });
        service.fallbackLanguage = await Build(fallbackLanguage);
        // With the same code for both, say "en" and "en", one object serves twice and its file is
        // read once. Null leaves the selection void, so texts come from the fallback.
        service.selectedLanguage = selectedLanguage == fallbackLanguage ? service.fallbackLanguage
            : selectedLanguage is not null ? await Build(selectedLanguage)
            : VoidLanguage;
        // Comes after both loads, so LocalizationService keeps its former implementation while
        // they run.
        service.SetSelfAsImplementation();

        async Task<Language> Build(string code) => (await languageBuilder.BuildLanguageAsync(code)).Language ?? VoidLanguage;
    }

    /// <summary>A language that the game speaks: the wished one, else English.</summary>
    /// <param name="languageCode">Empty for the system's language.</param>
    public static string GetLocalizedLanguageCode(string? languageCode, ILanguageBuilder languageBuilder, string fallbackLanguage)
    {
        var code = string.IsNullOrEmpty(languageCode) ? GetDefaultLanguageCode(languageBuilder) : languageCode;
        // The fallback is returned without being looked up, so the caller must name one that can
        // be loaded.
        return languageBuilder.IsLanguageLocalized(code) ? code : fallbackLanguage;
    }

    /// <summary>The system's language, with its region where only that is translated: pt_br, say.</summary>
    public static string GetDefaultLanguageCode(ILanguageBuilder languageBuilder)
    {
        var system = LocalizationUtils.GetSystemLanguageComponents();
        // For pt-BR, "pt" is tried first; if it isn't localized the answer is "pt_br", unchecked.
        // GetLocalizedLanguageCode does that check.
        return languageBuilder.IsLanguageLocalized(system.LanguageCode) ? system.LanguageCode : AddRegionCode(system);
    }

    public static string AddRegionCode(LocalizationUtils.LanguageComponents languageComponents) =>
        $"{languageComponents.LanguageCode}_{languageComponents.RegionCode}";

    public bool IsLanguageLocalized(string code) => languageBuilder?.IsLanguageLocalized(code) ?? false;

    /// <summary>
    /// Only null moves on to the next source: a text that is empty counts as found and is shown
    /// empty.
    /// </summary>
    public string GetLocalizedText(string key) =>
        selectedLanguage.GetLocalizedText(key) ?? fallbackLanguage.GetLocalizedText(key) ?? key;

    /// <summary>A language that can't be loaded changes nothing.</summary>
    public async Task<LanguageChangeResult> ChangeLanguageAsync(string? code)
    {
        if (languageBuilder is null)
        {
            SetDefaultSelectedLanguage();
            return new(null, false);
        }

        // An unknown code becomes English here, whatever the fallback is, so the loaded language
        // may differ from the one asked for.
        var result = await languageBuilder.BuildLanguageAsync(GetLocalizedLanguageCode(code, languageBuilder, LocalizationUtils.English));
        if (result is { IsSuccessful: true, Language: { } language })
        {
            // Must be set before the signal, because listeners read their texts again while it
            // runs.
            selectedLanguage = language;
            LocalizationService.SignalLanguageUpdated();
        }

        return result;
    }

    public void SetDefaultLanguages()
    {
        SetDefaultFallbackLanguage();
        SetDefaultSelectedLanguage();
    }

    public void SetDefaultFallbackLanguage() => fallbackLanguage = VoidLanguage;

    public void SetDefaultSelectedLanguage() => selectedLanguage = VoidLanguage;

    public void SetSelfAsImplementation() => LocalizationService.Implementation = this;

    public void OnSetAsImplementation(object? previousImplementation)
    {
    }

    public void OnRemovedAsImplementation()
    {
    }
}
