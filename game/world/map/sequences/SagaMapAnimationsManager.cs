namespace Rackmoor;

/// <summary>Plays the map's sequences: the pin jumps, levels and cities open, won stars fly off.</summary>
public sealed partial class SagaMapAnimationsManager : SceneComponent
{
    public required SagaMapPlayerPin playerPin;

    /// <summary>Lies over all buttons while a sequence plays.</summary>
    public required SceneNode inputBlocker;
    public required TrackPlayer director;

    /// <summary>The pace after a click.</summary>
    public float animationSkippingSpeed = 8;

    public SagaMapTimelineData timelineData = new();

    private LoadingScreen? currentLoadingScreen;

    public bool IsPlaying { get; private set; }

    public SagaMapTimelineData Data => timelineData;

    /// <summary>Chooses what is shown after a match, and shows it.</summary>
    /// <param name="fromLevel">Where the player stands.</param>
    /// <param name="toLevel">The level behind it; null at a tour's end.</param>
    /// <param name="onComplete">Runs when the sequence is over; never at the world's end when there is nothing to show.</param>
    public void AnimateEntrance(LevelLauncher? fromLevel, LevelLauncher? toLevel, Action? onComplete)
    {
        if (!IsPlaying)
        {
            CacheData(fromLevel, toLevel, onComplete);
        }
    }

    /// <summary>Says what the next sequence is about.</summary>
    public void CacheData(LevelLauncher? fromLevel, LevelLauncher? toLevel, Action? onComplete)
    {
        timelineData.Cache(fromLevel, toLevel, onComplete);
        listeners.Value.CachedData?.Invoke(timelineData);
    }

    public void PlaySequence(AnimationSequence sequence)
    {
    }

    /// <summary>Opens the first level of a tour that the player has reached from the one before.</summary>
    public void PlayLevelUnlockSequenceFromTourUnlock()
    {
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
}
