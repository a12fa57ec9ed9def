namespace Rackmoor;

/// <summary>A video that the player asks for himself, whether it is there yet or not.</summary>
public partial class RewardedVideoAd
{
    /// <summary>The next one is being loaded, as it is for some seconds after each.</summary>
    public bool IsOnItsWay => !IsAdReady() && Ads.IsAdComing(this);

    /// <summary>Shows it as soon as it is there. The player is told when there is none.</summary>
    /// <param name="onRefused">Runs when none is shown. What becomes of one that is, the events tell.</param>
    public void Watch(Action? onRefused = null) => Ads.CheckIfConnected(
        isConnected =>
        {
            if (Ads.IsBusy)
            {
                onRefused?.Invoke();
            }
            else if (isConnected && IsOnItsWay)
            {
                Popup.Open<VideoComingPopup>(StateIdentifier.VideoComingPopupState, popup => popup.WaitFor(this, onRefused));
            }
            else if (!isConnected || !IsAdReady() || !ShowAd())
            {
                StateIdentifier.NoAdsAvailablePopupState.Enter();
                onRefused?.Invoke();
            }
        },
        forceCheck: true,
        showOfflinePopup: false);
}
