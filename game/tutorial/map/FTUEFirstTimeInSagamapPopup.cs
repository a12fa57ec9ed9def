using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The player's first sight of the map. It begins behind clouds, which lie there before the screen clears.</summary>
public sealed class FTUEFirstTimeInSagamapPopup : FTUEPopup
{
    public static SceneNode Compose()
    {
        var clouds = new CanvasGroup();
        var (firstStep, packStep) = (new FTUEFirstTimeInSagamapStep1 { overlay = clouds }, WelcomePackLook.Compose(out var flights));
        var popup = new FTUEFirstTimeInSagamapPopup { tracker = FTUETracker.FtueFirstTimeInSagamapTracker };
        var screen = LessonLook.Compose(popup, StateIdentifier.FtueFirstTimeOnSagamapState,
            LessonLook.CreateBrightStep(firstStep),
            LessonLook.CreateBrightStep(new FTUEFirstTimeInSagamapStep2(), Coach.Create(LocalizationKeys.FTUE_SAGAMAP_FIRSTTIME, CoachPose.Hello, hasHint: true)),
            packStep);
        screen.Add(flights);
        screen.Add(new SceneNode("Sky", Place.Fill())
        {
            new SceneNode("Haze", Place.Fill()) { clouds, new SceneNode("Picture", Place.Fill()) { new Image { Picture = new CloudHaze(), IsHitTarget = false } } },
            CloudCover.Create(() => clouds.Alpha * (2 - clouds.Alpha)),
            PassingClouds.Create(() => clouds.Alpha),
        });
        return screen;
    }

    public override void ShowPopup()
    {
        base.ShowPopup();
        CanvasGroup.KillTweens(complete: true);
    }
}
