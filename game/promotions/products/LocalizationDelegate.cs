/*
 * Gives plain default texts that a subclass can override one by one.
 */
using Korvelin.Localization;

namespace Korvelin.PromoSystem;

/// <summary>Knows the texts behind their keys.</summary>
public class LocalizationDelegate
{
    /// <summary>
    /// Returns the key itself, so a text without a translation shows its key.
    /// </summary>
    public virtual string GetLocalizedString(string localizationTag) => localizationTag;

    /// <summary>Puts the replacements where {0}, {1} and so on stand.</summary>
    public virtual string ReplaceString(string stringToReplace, params object[] replacements) => LocalizationUtils.Format(stringToReplace, stringToReplace, replacements);

    /// <summary>
    /// This and the next four append a fixed letter to a number that is already text: "3" becomes
    /// "3w".
    /// </summary>
    public virtual string ReplaceTimeStringWeeksComponent(string weeks) => $"{weeks}w";

    public virtual string ReplaceTimeStringDaysComponent(string days) => $"{days}d";

    public virtual string ReplaceTimeStringHoursComponent(string hours) => $"{hours}h";

    public virtual string ReplaceTimeStringMinutesComponent(string minutes) => $"{minutes}m";

    public virtual string ReplaceTimeStringSecondsComponent(string seconds) => $"{seconds}s";
}
