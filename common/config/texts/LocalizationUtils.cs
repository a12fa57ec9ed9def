/*
 * Splits the device's language tag into parts, maps SystemLanguage values to codes and fills
 * values into texts. GetSystemLanguageComponents reads the device anew with each call;
 * DefaultLocalizationService builds its default code from the result, and SystemLanguageCode tests
 * the language part against GetLanguageCode. Format stands apart from these and serves
 * LocalizedKey. Nothing is kept between calls.
 */
namespace Korvelin.Localization;

public static class LocalizationUtils
{
    /// <summary>The language that has every text.</summary>
    public const string English = "en";

    /// <summary>Null for a system whose language the game has no code for.</summary>
    public static string? SystemLanguageCode
    {
        get
        {
            var code = GetSystemLanguageComponents().LanguageCode;
            // Goes through the enum and compares exactly: "de" is found through German. A value
            // without a code gives null, which equals no language part, so it can't match by
            // accident.
            return Enum.GetValues<SystemLanguage>().Any(language => GetLanguageCode(language) == code) ? code : null;
        }
    }

    public static LanguageComponents GetSystemLanguageComponents()
    {
        var tag = DeviceInfo.GetSystemLanguage();
        var parts = tag.ToLowerInvariant().Split('-');
        return new(parts[0], parts.ElementAtOrDefault(1) ?? "", tag);
    }

    /// <summary>Puts the values into a text. One that has no right place for them stays as it is written.</summary>
    /// <param name="text">As the content has it.</param>
    /// <param name="name">Names the text in the log.</param>
    /// <param name="values">The first one stands for {0}.</param>
    public static string Format(string text, string name, params object[] values)
    {
        try
        {
            // Throws when the text asks for more than it gets, as "{1}" does with one value, or
            // has a stray brace. Values that the text doesn't use are ignored without a warning.
            return string.Format(NumberFormats.Spaced, text, values);
        }
        catch (FormatException e)
        {
            Application.Log.Warning($"The text {name} can't be shown with its values: {e.Message}");
            // The player then sees the placeholders themselves, which keeps a bad translation from
            // stopping the label's update.
            return text;
        }
    }

    /// <summary>
    /// Callers must expect null, which Unknown gives. Codes are not all lower case: the two written
    /// forms of Chinese have a capital in theirs, so compare with care.
    /// </summary>
    public static string? GetLanguageCode(SystemLanguage systemLanguage) => systemLanguage switch
    {
        SystemLanguage.Afrikaans => "af",
        SystemLanguage.Arabic => "ar",
        SystemLanguage.Basque => "eu",
        SystemLanguage.Belarusian => "be",
        SystemLanguage.Bulgarian => "bg",
        SystemLanguage.Catalan => "ca",
        SystemLanguage.Chinese => "zh",
        SystemLanguage.ChineseSimplified => "zh-Hans",
        SystemLanguage.ChineseTraditional => "zh-Hant",
        SystemLanguage.Czech => "cs",
        SystemLanguage.Danish => "da",
        SystemLanguage.Dutch => "nl",
        SystemLanguage.English => English,
        SystemLanguage.Estonian => "et",
        SystemLanguage.Faroese => "fo",
        SystemLanguage.Finnish => "fi",
        SystemLanguage.French => "fr",
        SystemLanguage.German => "de",
        SystemLanguage.Greek => "el",
        SystemLanguage.Hebrew => "he",
        SystemLanguage.Hungarian => "hu",
        SystemLanguage.Icelandic => "is",
        SystemLanguage.Indonesian => "id",
        SystemLanguage.Italian => "it",
        SystemLanguage.Japanese => "ja",
        SystemLanguage.Korean => "ko",
        SystemLanguage.Latvian => "lv",
        SystemLanguage.Lithuanian => "lt",
        SystemLanguage.Norwegian => "no",
        SystemLanguage.Polish => "pl",
        SystemLanguage.Portuguese => "pt",
        SystemLanguage.Romanian => "ro",
        SystemLanguage.Russian => "ru",
        SystemLanguage.SerboCroatian => "sh",
        SystemLanguage.Slovak => "sk",
        SystemLanguage.Slovenian => "sl",
        SystemLanguage.Spanish => "es",
        SystemLanguage.Swedish => "sv",
        SystemLanguage.Thai => "th",
        SystemLanguage.Turkish => "tr",
        SystemLanguage.Ukrainian => "uk",
        SystemLanguage.Vietnamese => "vi",
        _ => null,
    };

    /// <param name="LanguageCode">"pt" of pt-BR.</param>
    /// <param name="RegionCode">"br" of pt-BR; empty without a region.</param>
    /// <param name="Id">The whole tag.</param>
    public sealed record LanguageComponents(string LanguageCode, string RegionCode, string Id);
}

/// <summary>
/// Unknown is first and so the default value. A new member also needs its line in GetLanguageCode;
/// without one it has no code and SystemLanguageCode can't find it.
/// </summary>
public enum SystemLanguage
{
    Unknown,
    Afrikaans,
    Arabic,
    Basque,
    Belarusian,
    Bulgarian,
    Catalan,
    Chinese,
    ChineseSimplified,
    ChineseTraditional,
    Czech,
    Danish,
    Dutch,
    English,
    Estonian,
    Faroese,
    Finnish,
    French,
    German,
    Greek,
    Hebrew,
    Hindi,
    Hungarian,
    Icelandic,
    Indonesian,
    Italian,
    Japanese,
    Korean,
    Latvian,
    Lithuanian,
    Norwegian,
    Polish,
    Portuguese,
    Romanian,
    Russian,
    SerboCroatian,
    Slovak,
    Slovenian,
    Spanish,
    Swedish,
    Thai,
    Turkish,
    Ukrainian,
    Vietnamese,
}
