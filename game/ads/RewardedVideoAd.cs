namespace Rackmoor;

/// <summary>A place in the game where the player may watch an advertisement for a reward. There are no advertisements yet.</summary>
public class RewardedVideoAd
{
    private static readonly PerGame<RewardedVideoAd> outOfTurns = new(() => new());
    private static readonly PerGame<RentCueRewardedVideoAd> rentCue = new(() => new());

    /// <summary>More shots for a player who has run out of turns.</summary>
    public static RewardedVideoAd OutOfTurnsRewardedVideo => outOfTurns.Value;

    /// <summary>A cue for some matches.</summary>
    public static RentCueRewardedVideoAd RentCueRewardedVideo => rentCue.Value;

    /// <summary>The player has earned the reward.</summary>
    public event Action? OnRewarded;

    public bool IsMeetingAllRequirements() => false;

    /// <summary>Without advertisements the reward comes at once.</summary>
    public void ShowAd() => OnRewarded?.Invoke();
}
