using Korvelin.Localization;

namespace Korvelin.PromoSystem;

/// <summary>Knows the texts behind their keys.</summary>
public class LocalizationDelegate
{
    public virtual string GetLocalizedString(string localizationTag) => localizationTag;

    /// <summary>Puts the replacements where {0}, {1} and so on stand.</summary>
    public virtual string ReplaceString(string stringToReplace, params object[] replacements) => LocalizationUtils.Format(stringToReplace, stringToReplace, replacements);
}
