namespace Rackmoor;

/// <summary>What sequences call at their seconds.</summary>
public sealed partial class SagaMapAnimationsManager
{
    /// <summary>The view goes along with the pin, in so many seconds.</summary>
    private const float FollowingTime = 0.8f;

    public void OnTimelineAnimOnPlayerPinJump()
    {
        playerPin.LeaveCurrentLevelLauncher();
        timelineData.ToLevel?.DispatchOnPlayerPinWillLand();
        if (timelineData.HasPreviousLevel)
        {
            scrollRect.TravelTo(timelineData.ToPosition.X, FollowingTime / (float)director.Speed);
        }
    }

    public void OnTimelineAnimOnPlayerPinLand()
    {
        playerPin.PlayLandingAnimation();
        playerPin.LandTargetLevelLauncher(timelineData.ToLevel);
    }

    public void OnTimelineAnimLevelShowWinStarAnimationEnd()
    {
        if (timelineData is { FromLevel: { } won, Stars.Delta: > 0 and var count })
        {
            starsCollectedAnimation.StartAnimation(won, count);
        }

        if (timelineData is { IsCityUnlock: true, HasNextLevel: true })
        {
            // Another city lies farther off: its lock comes into view before it opens.
            scrollRect.TravelTo((timelineData.FromPosition.X + timelineData.ToPosition.X) / 2, FollowingTime / (float)director.Speed);
        }

        timelineData.Stars.Amount = 0;
        listeners.Value.LevelStarsWonAnimationEnd?.Invoke(timelineData);
    }

    /// <summary>The aeroplane gets ready for the player.</summary>
    public void OnTimelineAnimEngineStart()
    {
        timelineData.NextTourLauncher?.TourLauncherAnimator.Wait(isPinWaiting: true);
        timelineData.NextTourLauncher?.TourLauncherAnimator.PlayUnlockSound();
    }

    public void OnTimelineAnimCelebrate() => Finale.Create(timelineData.IsCityUnlock).Enter(Node);
}
