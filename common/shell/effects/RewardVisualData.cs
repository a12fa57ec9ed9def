namespace Rackmoor;

/// <summary>What a card says of a reward.</summary>
public sealed record RewardVisualData(
    string title,
    Sprite? sprite,
    int amount,
    string iconText = "",
    string? subTitle = null,
    RewardIconLabelPosition rewardIconLabelPosition = RewardIconLabelPosition.Center)
{
    /// <summary>Where nothing else is said, how many there are.</summary>
    public string subTitle { get; init; } = string.IsNullOrEmpty(subTitle) ? $"+{amount}" : subTitle;
}

/// <summary>Where the text lies on a reward's icon.</summary>
public enum RewardIconLabelPosition
{
    Center,
    BottomLeft,
    BottomRight,
    TopLeft,
    TopRight,
}
