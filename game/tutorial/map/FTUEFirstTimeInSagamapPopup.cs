/*
 * Composes the map lesson from three steps and lays a sky of haze, cloud banks and passing clouds
 * over them. The first step fades the shared overlay group, and the banks and passing clouds read
 * its alpha, so one fade clears the whole sky. The banks have a group of their own, which stays at
 * 0 until their pictures are prepared. Closing the lesson brings back the menu and moves the map
 * to the player's position.
 */
using System.Collections;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The player's first sight of the map. It begins behind clouds, which lie there before the screen clears.</summary>
public sealed class FTUEFirstTimeInSagamapPopup : FTUEPopup
{
    private const float CloudFadeTime = 0.3f;

    public required CanvasGroup banks;

    public static SceneNode Compose()
    {
        var (overlay, banks) = (new CanvasGroup(), new CanvasGroup { Alpha = 0 });
        var packStep = WelcomePackLook.Compose(out var flights);
        var popup = new FTUEFirstTimeInSagamapPopup { tracker = FTUETracker.FtueFirstTimeInSagamapTracker, banks = banks };
        var screen = LessonLook.Compose(popup, StateIdentifier.FtueFirstTimeOnSagamapState,
            LessonLook.CreateBrightStep(new FTUEFirstTimeInSagamapStep1 { overlay = overlay }),
            LessonLook.CreateBrightStep(new FTUEFirstTimeInSagamapStep2(), Coach.Create(LocalizationKeys.FTUE_SAGAMAP_FIRSTTIME, CoachPose.Hello, hint: LocalizationKeys.FTUE_WELCOME_TAP_CONTINUE)),
            packStep);
        screen.Add(flights);
        // The banks get a * (2 - a) of the overlay's alpha a: at 0.5 that is still 0.75, so they
        // thin out later than the haze, yet both reach 0 together.
        screen.Add(new SceneNode("Sky", Place.Fill())
        {
            new SceneNode("Haze", Place.Fill()) { overlay, new SceneNode("Picture", Place.Fill()) { new Image { Picture = new CloudHaze(), IsHitTarget = false } } },
            new SceneNode("Banks", Place.Fill()) { banks, CloudCover.Create(() => overlay.Alpha * (2 - overlay.Alpha)) },
            PassingClouds.Create(() => overlay.Alpha),
        });
        return screen;
    }

    public override void ShowPopup()
    {
        base.ShowPopup();
        // Ends the fade that the base call has begun, so the clouds cover the map at once.
        CanvasGroup.KillTweens(complete: true);
    }

    /// <summary>Also when he skips it, the map gets its buttons back, and shows where he stands.</summary>
    public override void ClosePopup(Action? endAction, float duration)
    {
        // The first step plays the menu out and only the last one plays it in, so a lesson skipped
        // in between needs this.
        FTUEWelcomePackPopupStep.ShowMenu();
        // Without a map, or while it is still gliding, no second scroll is started.
        if (SagaMapService.Instance.SagaMapInstance is { scrollRect.IsTravelling: false } map)
        {
            map.OnScrollToCurrentPosition();
        }

        base.ClosePopup(endAction, duration);
    }

    protected override void OnStart() => StartRoutine(ShowBanks());

    /// <summary>All at once: they take a moment to paint.</summary>
    private IEnumerator ShowBanks()
    {
        yield return Task.WhenAll(banks.Node.GetComponentsInChildren<Image>().Select(image => image.Prepare()));
        banks.FadeTo(1, CloudFadeTime);
    }
}
