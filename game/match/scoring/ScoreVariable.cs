using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The score of the match.</summary>
public class ScoreVariable : IntVariable
{
    /// <summary>As the player reads it.</summary>
    public string DisplayValue => FormatValueToScore(Value);

    public static string FormatValueToScore(int score) => string.Format(LocalizationService.GetLocalizedText("win_popup_score_amount"), score);
}
