/*
 * Composes a lesson of two steps: one points at the game stats and tells how many balls to pot,
 * the other at the turns plate and tells how many shots are left.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Shows what there is to do, and with how many shots.</summary>
public sealed class FTUEHighlightObjectivesPopup : FTUEPopup
{
    public static SceneNode Compose()
    {
        var (balls, shots) = (LocalizationKeys.FTUE_OBJECTIVES_POT_X, LocalizationKeys.FTUE_OBJECTIVES_X_SHOTS);
        // Both numbers are read by delegates when the text is formatted, not while the lesson is
        // composed. Without a ruleset the shots count as 0.
        balls.SetFormatProvider(() => TableVariables.Instance.matchTotalTargetBalls.Value);
        shots.SetFormatProvider(() => MatchVariables.Instance.currentRuleset.Value?.TurnRule.RemainingTurns() ?? 0);
        var popup = new FTUEHighlightObjectivesPopup { tracker = FTUETracker.FtueObjectivesHighlightTracker };
        return LessonLook.Compose(popup, StateIdentifier.FtueHighlightObjectivesState,
            LessonLook.CreateStep(balls, CoachPose.Tip, UITag.GameStats),
            LessonLook.CreateStep(shots, CoachPose.Yes, UITag.TurnsPlate));
    }
}
