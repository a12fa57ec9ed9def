namespace Korvelin.Localization;

/// <summary>The texts of one language. Null stands for a text that is missing.</summary>
public sealed class Language(string code, IReadOnlyDictionary<string, string?> texts)
{
    public string Code { get; } = code;

    public string? GetLocalizedText(string key) => texts.GetValueOrDefault(key);
}

/// <param name="Language">Null when it could not be loaded.</param>
public sealed record LanguageChangeResult(Language? Language, bool IsSuccessful);
