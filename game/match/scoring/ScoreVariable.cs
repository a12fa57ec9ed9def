using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The score of the match.</summary>
public class ScoreVariable : IntVariable
{
    /// <summary>As the player reads it.</summary>
    public string DisplayValue => FormatValueToScore(Value);

    public static string FormatValueToScore(int score) => LocalizationKeys.WIN_POPUP_SCORE_AMOUNT.FormatLocalized(score);
}
