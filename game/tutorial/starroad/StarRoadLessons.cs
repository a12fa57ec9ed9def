using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The lessons about the road on which stars lead to prizes.</summary>
public static class StarRoadLessons
{
    /// <summary>The player has fetched a prize there.</summary>
    public static bool AreOutOfDate => PlayerDataService.Instance.PlayerData.MetaGame.StarRoadData.HasCollectedPrizes;

    public static SceneNode ComposeReady()
    {
        var popup = new FTUEPopup { tracker = FTUETracker.FtueStarRoadReadyTracker };
        return LessonLook.Compose(popup, StateIdentifier.FtueStarRoadReadyState,
            LessonLook.CreateStep(new FTUEStarRoadCollectStep1(), LocalizationKeys.FTUE_STAR_ROAD_COLLECT_LABEL, CoachPose.Yes, UITag.StarRoadButton),
            // A road that can't be opened holds nobody.
            new("Step", Place.Fill()) { new FTUEStarRoadCollectStep2(), new FTUETimedStep(), new CanvasGroup() });
    }

    public static SceneNode ComposeCollect() => LessonLook.Compose(
        new FTUEPopup { tracker = FTUETracker.FtueStarRoadCollectTracker },
        StateIdentifier.FtueStarRoadCollectState,
        LessonLook.CreateStep(LocalizationKeys.FTUE_STAR_ROAD_COLLECT_BUTTON_LABEL, CoachPose.Tip, UITag.StarRoadCollectButton));

    public static SceneNode ComposeRoad() => LessonLook.Compose(
        new FTUEStarRoadPopup { tracker = FTUETracker.FtueStarRoadTracker },
        StateIdentifier.FtueStarRoadState,
        LessonLook.CreateStep(new FTUEStarRoadStep(), LocalizationKeys.FTUE_STAR_ROAD_LABEL, CoachPose.Tip, UITag.StarRoadButton));
}
