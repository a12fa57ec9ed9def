namespace Rackmoor;

/// <summary>A place in the game where the player may watch an advertisement for a reward. There are no advertisements yet.</summary>
public class RewardedVideoAd
{
    private static readonly PerGame<RewardedVideoAd> outOfTurns = new(() => new());
    private static readonly PerGame<RentCueRewardedVideoAd> rentCue = new(() => new());
    private static readonly PerGame<ExtraCardRewardedVideoAd> extraCard = new(() => new());
    private static readonly PerGame<ProgressiveRewardVideoAd> progressiveReward = new(() => new());

    /// <summary>More shots for a player who has run out of turns.</summary>
    public static RewardedVideoAd OutOfTurnsRewardedVideo => outOfTurns.Value;

    /// <summary>A cue for some matches.</summary>
    public static RentCueRewardedVideoAd RentCueRewardedVideo => rentCue.Value;

    /// <summary>One more card out of a box.</summary>
    public static ExtraCardRewardedVideoAd ExtraCardRewardedVideo => extraCard.Value;

    /// <summary>Prizes that grow with each video.</summary>
    public static ProgressiveRewardVideoAd ProgressiveRewardRewardedVideo => progressiveReward.Value;

    /// <summary>The player has earned the reward.</summary>
    public event Action? OnRewarded;

    public bool IsMeetingAllRequirements() => false;

    /// <summary>Without advertisements the reward comes at once.</summary>
    public void ShowAd() => OnRewarded?.Invoke();
}
