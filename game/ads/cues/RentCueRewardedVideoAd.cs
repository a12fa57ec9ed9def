namespace Rackmoor;

/// <summary>A cue for some matches. Nobody counts how often, and only a video has to be there.</summary>
public sealed class RentCueRewardedVideoAd : RewardedVideoAd
{
    private Action? watched;

    /// <param name="onWatched">Called when the player has watched it to its end.</param>
    public void WatchFor(Action onWatched)
    {
        if (!Ads.IsBusy)
        {
            watched = onWatched;
            Watch();
        }
    }

    protected override void OnReward()
    {
        watched?.Invoke();
        watched = null;
        Rewards = [new(CuesService.Instance.EquippedCueData!.CueProductId, 1)];
        base.OnReward();
    }
}
