namespace Rackmoor;

/// <summary>A cue for some matches. Nobody counts how often, and only a video has to be there.</summary>
public sealed class RentCueRewardedVideoAd : RewardedVideoAd
{
    private Action? watched;

    /// <param name="onWatched">Called when the player has watched it to its end.</param>
    public void Watch(Action onWatched) => AdsService.Instance.CheckIfConnected(
        isConnected =>
        {
            if (AdsService.Instance.IsBusy)
            {
                return;
            }

            if (isConnected && IsAdReady())
            {
                watched = onWatched;
                ShowAd();
            }
            else
            {
                StateIdentifier.NoAdsAvailablePopupState.Enter();
            }
        },
        forceCheck: true,
        showOfflinePopup: false);

    protected override void OnReward()
    {
        watched?.Invoke();
        watched = null;
        Rewards = [new(CuesService.Instance.EquippedCueData!.CueProductId, 1)];
        base.OnReward();
    }
}
