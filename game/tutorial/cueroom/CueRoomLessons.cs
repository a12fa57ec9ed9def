using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The lessons about the player's cues.</summary>
public static class CueRoomLessons
{
    public static SceneNode ComposeEntry()
    {
        var place = new SceneNode("Button", Place.Fill()) { new SafeArea() };
        var step = LessonLook.CreateStep(new FTUECueRoomEntryStep1 { cueButtonEntryButtonParent = place }, LocalizationKeys.FTUE_CUEROOM_TEXT_1, CoachPose.Tip, UITag.CueRoomEntry, content: place);
        return LessonLook.Compose(new FTUECueRoomEntryPopup { tracker = FTUETracker.FtueCueRoomEntryTracker }, StateIdentifier.FtueCueRoomEntryState, step);
    }

    public static SceneNode ComposeRoom() => LessonLook.Compose(
        new FTUEPopup { tracker = FTUETracker.FtueCueRoomTracker },
        StateIdentifier.FtueCueRoomState,
        LessonLook.CreateStep(new(), LocalizationKeys.FTUE_CUEROOM_TEXT_2, CoachPose.Tip, UITag.CueRatings, hasHand: false),
        LessonLook.CreateStep(new(), LocalizationKeys.FTUE_CUEROOM_TEXT_3, CoachPose.Yes, UITag.CueToRent, hasHand: false),
        LessonLook.CreateStep(new(), LocalizationKeys.FTUE_CUEROOM_TEXT_4, CoachPose.Hello, UITag.LockedCue, hasHand: false));
}
