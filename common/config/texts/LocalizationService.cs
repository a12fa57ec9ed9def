using System.Diagnostics.CodeAnalysis;

namespace Korvelin.Localization;

/// <summary>Every text that the player reads comes from here, in his language.</summary>
public static class LocalizationService
{
    private static readonly PerGame<LanguageUpdatedEventHandler?> languageUpdated = new(() => null);

    public delegate void LanguageUpdatedEventHandler(string language);

    /// <summary>Raised with the new language's code.</summary>
    public static event LanguageUpdatedEventHandler LanguageUpdated
    {
        add => languageUpdated.Value += value;
        remove => languageUpdated.Value -= value;
    }

    /// <summary>Until one is set, every text is its key.</summary>
    [AllowNull]
    public static ILocalizationService Implementation
    {
        get => ServiceProvider<ILocalizationService, DefaultLocalizationService>.Implementation;
        set => ServiceProvider<ILocalizationService, DefaultLocalizationService>.Implementation = value;
    }

    public static string CurrentLanguage => Implementation.CurrentLanguage;

    /// <summary>The key itself where there is no text.</summary>
    public static string GetLocalizedText(string key) => Implementation.GetLocalizedText(key);

    /// <param name="code">Empty for the system's language.</param>
    public static Task<LanguageChangeResult> ChangeLanguageAsync(string? code) => Implementation.ChangeLanguageAsync(code);

    public static void SignalLanguageUpdated()
    {
        Application.Fonts.Language = CurrentLanguage;
        languageUpdated.Value?.Invoke(CurrentLanguage);
    }
}

public interface ILocalizationService
{
    string CurrentLanguage { get; }

    bool IsLanguageLocalized(string code);

    string GetLocalizedText(string key);

    Task<LanguageChangeResult> ChangeLanguageAsync(string? code);
}
