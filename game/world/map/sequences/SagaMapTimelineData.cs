using System.Numerics;

namespace Rackmoor;

/// <summary>What the next sequence of the map is about, and what its tracks move.</summary>
public sealed partial class SagaMapTimelineData : TimelineData
{
    public LevelResult lastLevelPlayedResult = LevelService.Instance.LastLevelPlayedResult;

    /// <summary>One entry for each number of stars, from one on.</summary>
    public StarsAnimationData[] starsAnimationData =
    [
        new(LevelLauncher.States.Star1, LevelLauncherClips.CreateStars(1), LevelLauncherClips.CreateShine(1)),
        new(LevelLauncher.States.Star2, LevelLauncherClips.CreateStars(2), LevelLauncherClips.CreateShine(2)),
        new(LevelLauncher.States.Star3, LevelLauncherClips.CreateStars(3), LevelLauncherClips.CreateShine(3)),
    ];

    /// <summary>The level that the pin leaves; null when the player sends it elsewhere.</summary>
    public LevelLauncher? FromLevel { get; private set; }

    /// <summary>The level that the pin goes to; null at a tour's end.</summary>
    public LevelLauncher? ToLevel { get; private set; }

    /// <summary>At the end of the tour that the map shows; null in the last one.</summary>
    public TourLauncher? NextTourLauncher { get; set; }

    public StarsCache Stars { get; private set; } = new([]);

    public SagaMapPlayerPin? PlayerPin { get; set; }

    public SignalReceiver? SignalReceiver { get; set; }

    /// <summary>A level that waits for it opens in this sequence.</summary>
    public bool IsLevelUnlock { get; private set; }

    /// <summary>So does a city, or the world is finished.</summary>
    public bool IsCityUnlock { get; private set; }

    /// <summary>An old level was played again, and brought more stars.</summary>
    public bool IsLastLevelImproved { get; private set; }

    public Action? OnComplete { get; private set; }

    public bool HasPreviousLevel => FromLevel is not null;

    public bool HasNextLevel => ToLevel is not null;

    /// <summary>The world's layout knows it: the launcher may not be there yet.</summary>
    public bool HasNextTour => World.visibleTourLayout.Value is { } tour && World.WorldLayoutData?.GetNextTour(tour) is not null;

    public bool HasDestination => HasNextLevel || HasNextTour;

    public bool IsTourUnlock => !HasNextLevel && HasNextTour;

    public bool IsFinalLevel => !HasDestination;

    public static UnlockingLevel UnlockingLevel => PlayerDataService.Instance.PlayerData.MetaGame.UnlockingLevel;

    /// <summary>Where the pin's jump begins on the map.</summary>
    public Vector2 FromPosition => FromLevel?.GetPinPlace(hasStars: FromLevel.State >= LevelLauncher.States.Star1 || Stars.Delta > 0) ?? PlayerPin!.OffsetPinImagePosition;

    public Vector2 ToPosition => ToLevel?.PlayerPinPlaceholder ?? (HasNextTour ? NextTourLauncher?.PlayerPinPlaceholder : null) ?? PlayerPin!.OffsetPinImagePosition;

    private static WorldLayoutService World => WorldLayoutService.Instance;

    public override void Initialize()
    {
        var byAmount = new Dictionary<int, StarsAnimationData>();
        for (var i = 0; i < starsAnimationData.Length; i++)
        {
            byAmount[i + 1] = starsAnimationData[i];
        }

        Stars = new(byAmount);
    }

    internal void Cache(LevelLauncher? fromLevel, LevelLauncher? toLevel, Action? onComplete)
    {
        (FromLevel, ToLevel, OnComplete) = (fromLevel, toLevel, onComplete);
        // A level that waits elsewhere waits on. At a tour's end the one behind it counts.
        IsLevelUnlock = UnlockingLevel.IsUnlocking && UnlockingLevel.UnlockingLevelNumber == (toLevel?.LevelNumber ?? fromLevel?.LevelNumber + 1);
        IsCityUnlock = IsLevelUnlock && (IsFinalLevel || (toLevel is not null && World.IsFirstCityLevel(toLevel.LevelNumber)));
        IsLastLevelImproved = !IsLevelUnlock && lastLevelPlayedResult.StarsToAnimate > 0;
        Stars.Cache(lastLevelPlayedResult.StarsHighScore, lastLevelPlayedResult.StarsToAnimate);
    }

    internal void Clear()
    {
        (FromLevel, ToLevel, OnComplete) = (null, null, null);
        (IsLevelUnlock, IsCityUnlock, IsLastLevelImproved) = (false, false, false);
        Stars.Clear();
    }
}
