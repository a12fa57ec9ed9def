using System.Numerics;

namespace Rackmoor;

/// <summary>What the next sequence of the map is about, and what its tracks move.</summary>
public sealed class SagaMapTimelineData : TimelineData
{
    public LevelResult lastLevelPlayedResult = LevelService.Instance.LastLevelPlayedResult;

    /// <summary>The level that the pin leaves; null when the player sends it elsewhere.</summary>
    public LevelLauncher? FromLevel { get; private set; }

    /// <summary>The level that the pin goes to; null at a tour's end.</summary>
    public LevelLauncher? ToLevel { get; private set; }

    /// <summary>At the end of the tour that the map shows; null in the last one.</summary>
    public TourLauncher? NextTourLauncher { get; set; }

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

    public bool HasNextTour => NextTourLauncher is not null;

    public bool HasDestination => HasNextLevel || HasNextTour;

    public bool IsTourUnlock => !HasNextLevel && HasNextTour;

    public bool IsFinalLevel => !HasDestination;

    /// <summary>Where the pin's jump begins on the map.</summary>
    public Vector2 FromPosition => FromLevel?.PlayerPinPlaceholder ?? PlayerPin!.Node.Rect.AnchoredPosition;

    public Vector2 ToPosition => ToLevel?.PlayerPinPlaceholder ?? NextTourLauncher?.PlayerPinPlaceholder ?? PlayerPin!.Node.Rect.AnchoredPosition;

    public static UnlockingLevel UnlockingLevel => PlayerDataService.Instance.PlayerData.MetaGame.UnlockingLevel;

    internal void Cache(LevelLauncher? fromLevel, LevelLauncher? toLevel, Action? onComplete) =>
        (FromLevel, ToLevel, OnComplete) = (fromLevel, toLevel, onComplete);

    internal void Clear()
    {
        (FromLevel, ToLevel, OnComplete) = (null, null, null);
        (IsLevelUnlock, IsCityUnlock, IsLastLevelImproved) = (false, false, false);
    }
}
