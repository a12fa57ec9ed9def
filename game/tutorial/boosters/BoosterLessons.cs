using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The lessons that give a booster and use it at the player's click.</summary>
public static class BoosterLessons
{
    public static SceneNode ComposeAimBoost() => Compose(FTUETracker.FtueAimBoostTracker, LocalizationKeys.FTUE_AIMBOOST_LABEL, CoachPose.Hello);

    public static SceneNode ComposeUndo() => Compose(FTUETracker.FtueForcedUndoTracker, LocalizationKeys.FTUE_FORCED_UNDO_LABEL, CoachPose.Oops);

    private static SceneNode Compose(FTUEPopupTracker tracker, LocalizedKey text, CoachPose pose) =>
        LessonLook.Compose(new FTUEPopup { tracker = tracker }, tracker.popupState, LessonLook.CreateGiftStep(text, pose, tracker.Gift!));
}
