namespace Rackmoor;

/// <summary>One of the map's sequences: what is shown when the player comes back from a match, or goes to another level.</summary>
public sealed class AnimationSequence : CollectionItem<AnimationSequence>
{
    public static AnimationSequence TourUnlock => Values[nameof(TourUnlock)];

    public static AnimationSequence FinalLevel => Values[nameof(FinalLevel)];

    public static AnimationSequence LevelRetried => Values[nameof(LevelRetried)];

    public static AnimationSequence CityUnlock => Values[nameof(CityUnlock)];

    public static AnimationSequence LevelUnlock => Values[nameof(LevelUnlock)];

    public static AnimationSequence PlayerPinJump => Values[nameof(PlayerPinJump)];

    public static AnimationSequence LevelUnlockFromPreviousTour => Values[nameof(LevelUnlockFromPreviousTour)];

    public TimelineAsset? Timeline { get; set; }

    /// <summary>How the player's pin jumps in it; null where it doesn't.</summary>
    public LevelJumpClipSettings? JumpSettings { get; set; }
}

public sealed class AnimationSequences : AssetCollection<AnimationSequence>
{
    protected override IEnumerable<AnimationSequence> CreateItems() => SagaMapTimelines.CreateAll();
}
