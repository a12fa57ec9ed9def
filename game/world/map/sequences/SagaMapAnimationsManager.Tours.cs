using System.Collections;

namespace Rackmoor;

/// <summary>The flight to another tour, before and after the map is exchanged.</summary>
public sealed partial class SagaMapAnimationsManager
{
    /// <summary>Seconds in the clouds after which the game says that it loads.</summary>
    private const float Patience = 0.5f;

    public required MainMenuItemsAnimationsManager mainMenuItemsAnimationsManager;

    /// <summary>While nothing but clouds can be seen.</summary>
    public required LoadingText loadingText;

    private RunningRoutine? waiting;
    private (TourLauncherAnimator Aeroplane, TourClouds Clouds) flight;
    private bool isFlightHurried;

    /// <param name="isNextTour">Else he flies back to the one before.</param>
    /// <param name="tourLauncher">The aeroplane, which takes off.</param>
    /// <param name="clouds">They close when it is halfway.</param>
    /// <param name="onComplete">Runs when nothing but clouds can be seen.</param>
    public void PlayLaunchTourSequencePart1(bool isNextTour, TourLauncher tourLauncher, TourClouds clouds, Action<bool> onComplete)
    {
        if (isNextTour && playerPin.IsHoveringNextTourLauncher)
        {
            // He sits in the aeroplane now.
            playerPin.PlayHideAnimation();
        }

        isFlightHurried = false;
        BeginFlight(tourLauncher, clouds);
        tourLauncher.TourLauncherAnimator.PlayLaunchTour(() =>
        {
            PlacePinLayer(clouds.Node.Parent!.SiblingIndex);
            mainMenuItemsAnimationsManager.PlayOutAnimation(clouds.AnimationTime);
            clouds.PlaySlideToMiddleAnim(() =>
            {
                waiting = StartRoutine(ShowLoadingText());
                onComplete(isNextTour);
            }, isNextTour ? 1 : -1);
        });
    }

    /// <param name="isNextTour">As before.</param>
    /// <param name="clouds">The same: they open again.</param>
    /// <param name="tourLauncher">The aeroplane that comes in to land.</param>
    /// <param name="onComplete">Runs when it has landed.</param>
    public void PlayLaunchTourSequencePart2(bool isNextTour, TourClouds clouds, TourLauncher tourLauncher, Action<bool> onComplete)
    {
        StopRoutine(waiting);
        loadingText.Hide();
        BeginFlight(tourLauncher, clouds);
        mainMenuItemsAnimationsManager.PlayInAnimation(clouds.AnimationTime);
        clouds.PlaySlideToPositionAnim(null);
        tourLauncher.TourLauncherAnimator.PlayReenter(() =>
        {
            PlacePinLayer(int.MaxValue);
            EndFlight();
            onComplete(isNextTour);
        });
    }

    /// <summary>A click hurries it to its end, however long the tour takes to load meanwhile.</summary>
    private void BeginFlight(TourLauncher tourLauncher, TourClouds clouds)
    {
        flight = (tourLauncher.TourLauncherAnimator, clouds);
        SetFlightSpeed(isFlightHurried ? animationSkippingSpeed : 1);
        SkipInput.StartListening(tap: true);
        SkipInput.UnsubscribeToSkip(HurryFlight);
        SkipInput.SubscribeToSkip(HurryFlight, chainedSkip: false);
    }

    private void HurryFlight()
    {
        isFlightHurried = true;
        SetFlightSpeed(animationSkippingSpeed);
    }

    private void EndFlight()
    {
        if (isFlightHurried)
        {
            // However long the clouds were closed: what opens now is part of what he wants to hurry.
            SkipInput.TriggerSkip();
        }

        StopSkipping();
        SetFlightSpeed(1);
    }

    private void SetFlightSpeed(float speed)
    {
        flight.Clouds.Speed = speed;
        // Its tour may be gone already.
        if (flight.Aeroplane.Exists())
        {
            flight.Aeroplane.Animator.Speed = speed;
        }
    }

    private IEnumerator ShowLoadingText()
    {
        yield return new WaitForSeconds(Patience);
        loadingText.Show();
    }

    /// <summary>Below the clouds, or above all of the map.</summary>
    private void PlacePinLayer(int index) => playerPin.Node.Parent!.SiblingIndex = index;
}
