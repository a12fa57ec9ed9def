namespace Rackmoor;

/// <summary>A place in the game where the player may watch an advertisement for a reward. There are no advertisements yet.</summary>
public sealed class RewardedVideoAd
{
    /// <summary>More shots for a player who has run out of turns.</summary>
    public static RewardedVideoAd OutOfTurnsRewardedVideo { get; } = new();

    public bool IsMeetingAllRequirements() => false;
}
