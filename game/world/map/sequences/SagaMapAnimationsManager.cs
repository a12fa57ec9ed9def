using System.Collections;

namespace Rackmoor;

/// <summary>Chooses which sequence the map plays: the pin jumps, levels and cities open, won stars fly off.</summary>
public sealed partial class SagaMapAnimationsManager : SceneComponent
{
    public required SagaMapPlayerPin playerPin;
    public required SagaMapScrollRect scrollRect;

    public required SagaMapInputBlocker inputBlocker;
    public required TrackPlayer director;
    public required StarsCollectedAnimation starsCollectedAnimation;
    public required FogOfWarController fogOfWarController;

    /// <summary>The pace after a click.</summary>
    public float animationSkippingSpeed = 8;

    /// <summary>Seconds from the start of its sequence until a city's lock opens.</summary>
    public float cityUnlockDelay = 2;

    public SagaMapTimelineData timelineData = new();

    private LoadingScreen? currentLoadingScreen;

    public SagaMapTimelineData Data => timelineData;

    public static UnlockingLevel UnlockingLevel => SagaMapTimelineData.UnlockingLevel;

    /// <summary>Shows what a match has brought.</summary>
    /// <param name="fromLevel">Where the player stands.</param>
    /// <param name="toLevel">The level behind it; null at a tour's end.</param>
    /// <param name="onComplete">Runs when the sequence is over, or there was none.</param>
    public void AnimateEntrance(LevelLauncher? fromLevel, LevelLauncher? toLevel, Action? onComplete)
    {
        if (IsBusy)
        {
            return;
        }

        CacheData(fromLevel, toLevel, onComplete);
        if (timelineData is { IsLevelUnlock: true, HasNextLevel: true })
        {
            StartRoutine(PlayLevelUnlockSequenceEnumerator());
        }
        else if (ChooseSequence() is { } sequence)
        {
            PlaySequence(sequence);
            if (timelineData.IsCityUnlock)
            {
                StartRoutine(UnlockLastCityEnumerator());
            }
        }
        else
        {
            StartRoutine(ReleaseMapEnumerator());
        }
    }

    /// <summary>Says what the next sequence is about.</summary>
    public void CacheData(LevelLauncher? fromLevel, LevelLauncher? toLevel, Action? onComplete)
    {
        timelineData.Cache(fromLevel, toLevel, onComplete);
        listeners.Value.CachedData?.Invoke(timelineData);
    }

    /// <summary>Opens the first level of a tour that the player has reached from the one before.</summary>
    public void PlayLevelUnlockSequenceFromTourUnlock()
    {
        if (!IsBusy)
        {
            StartRoutine(PlayLevelUnlockSequenceFromTourUnlockEnumerator());
        }
    }

    /// <param name="onComplete">Runs when nothing but clouds can be seen.</param>
    public void ShowLoadingScreen(Action? onComplete)
    {
        currentLoadingScreen = LoadingScreen.Create();
        currentLoadingScreen.Show(onComplete);
    }

    public void HideLoadingScreen()
    {
        currentLoadingScreen?.Hide();
        currentLoadingScreen = null;
    }

    /// <summary>Null at the world's end, when an old level was played and brought nothing.</summary>
    private AnimationSequence? ChooseSequence() => timelineData switch
    {
        { IsLevelUnlock: true, IsFinalLevel: true } or { IsLastLevelImproved: true, IsFinalLevel: true } => AnimationSequence.FinalLevel,
        { IsLevelUnlock: true } => AnimationSequence.TourUnlock,
        { IsLastLevelImproved: true } => AnimationSequence.LevelRetried,
        { HasDestination: true } => AnimationSequence.PlayerPinJump,
        _ => null,
    };

    private IEnumerator PlayLevelUnlockSequenceEnumerator()
    {
        var isCity = timelineData.IsCityUnlock;
        PlaySequence(isCity ? AnimationSequence.CityUnlock : AnimationSequence.LevelUnlock);
        if (isCity)
        {
            yield return StateIdentifier.TimelineState.WaitBeOpenEnumerator();
            timelineData.ToLevel?.CityPrizeController.HandleCityUnlock(cityUnlockDelay, fogOfWarController.CleanCityFog, isFinalLevel: false);
        }
    }

    private IEnumerator UnlockLastCityEnumerator()
    {
        yield return StateIdentifier.TimelineState.WaitBeOpenEnumerator();
        timelineData.FromLevel?.CityPrizeController.HandleCityUnlock(cityUnlockDelay, null, isFinalLevel: true);
    }

    /// <summary>There is nothing to play. A crown comes all the same.</summary>
    private IEnumerator ReleaseMapEnumerator()
    {
        listeners.Value.BeforeAnimation?.Invoke(timelineData);
        yield return StateIdentifier.CrownRewardAnimationState.WaitExitEnumerator();
        var onComplete = timelineData.OnComplete;
        timelineData.Clear();
        inputBlocker.IsActive = false;
        onComplete?.Invoke();
    }

    private IEnumerator PlayLevelUnlockSequenceFromTourUnlockEnumerator()
    {
        isPreparing = true;
        yield return PrepareAnimationStateEnumerator();
        // A click opens the lock faster too, and what follows it.
        SkipInput.StartListening(tap: true);
        timelineData.ToLevel?.CityPrizeController.HandleCityUnlock(0, OnCityLockOpen, isFinalLevel: false);
    }

    private void OnCityLockOpen()
    {
        isPreparing = false;
        fogOfWarController.CleanCityFog();
        PlaySequence(AnimationSequence.LevelUnlockFromPreviousTour);
    }
}
