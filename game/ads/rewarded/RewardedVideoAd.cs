using Kv.Ads;

namespace Rackmoor;

/// <summary>
/// A place in the game where the player may watch a video for something. It says whether the video may be offered, has it shown,
/// and counts how often he has watched it.
/// </summary>
public partial class RewardedVideoAd : CollectionItem<RewardedVideoAd>, IAdPlacement
{
    public required string placementId;

    private Placement? kvAdsPlacement;
    private bool rewardGiven;

    /// <summary>The player is back in the game. Says whether he has got what he watched for.</summary>
    public event Action<bool>? OnAdDismissed;

    /// <summary>He has watched it, and gets something.</summary>
    public event Action? OnRewarded;

    /// <summary>False: the video could not be shown. The player is told.</summary>
    public event Action<bool>? OnShown;

    public string PlacementId => placementId;

    public bool IsInitialized { get; private set; }

    /// <summary>What one video brings, for reports.</summary>
    public IReadOnlyList<RewardedVideoRewardData> Rewards { get; set; } = [];

    protected static AdsService Ads => AdsService.Instance;

    public static bool IsRewardedVideoAd(string? name) => Values.Items.Any(placement => placement.placementId == name);

    public bool IsAdReady() => Ads.IsAdReady(this);

    /// <returns>False while another video is on: this one counts for nothing.</returns>
    public bool ShowAd()
    {
        if (Ads.IsBusy)
        {
            return false;
        }

        // It may fail at once.
        rewardGiven = false;
        return Ads.ShowAd(this);
    }

    /// <summary>Videos can be shown from now on.</summary>
    public virtual void Initialize(Placement placement)
    {
        kvAdsPlacement = placement;
        Ads.OnRewardedVideoAdShown += OnRewardedVideoAdShown;
        Ads.OnRewardedVideoAdDismissed += OnRewardedVideoAdDismissed;
        Ads.OnRewardedVideoAdRewarded += OnRewardedVideoAdRewarded;
        ApplicationEvents.Instance?.Paused += OnApplicationPaused;

        // Its time may have run out while the game was closed.
        IsMeetingAdLimitRequirement();
        StartWaitForResetResumable();
        IsInitialized = true;
    }

    /// <summary>He gets it now. What comes with it is saved together.</summary>
    protected virtual void OnReward()
    {
        Data.DecreaseAdLimitCount(placementId, 1);
        StartWaitForResetResumable();
        foreach (var reward in Rewards)
        {
            EventReport.RewardedVideosRewardAttribution(kvAdsPlacement, reward.ProductId, reward.Amount);
        }

        rewardGiven = true;
        OnRewarded?.Invoke();
    }

    private void OnRewardedVideoAdShown(bool success, string? name)
    {
        if (name != placementId)
        {
            return;
        }

        OnShown?.Invoke(success);
        if (!success)
        {
            Application.Log.Warning($"The {placementId} ad did not finish due to an error.");
            StateIdentifier.NoAdsAvailablePopupState.Enter();

            // Whoever waits for the end of the video waits for this too.
            OnAdDismissed?.Invoke(rewardGiven);
        }
    }

    private void OnRewardedVideoAdRewarded(string? name)
    {
        if (name == placementId)
        {
            PlayerDataService.Instance.SaveTogether(OnReward);
        }
    }

    private void OnRewardedVideoAdDismissed(string? name)
    {
        if (name == placementId)
        {
            OnAdDismissed?.Invoke(rewardGiven);
        }
    }
}

/// <summary>So much of a product.</summary>
public sealed record RewardedVideoRewardData(string ProductId, int Amount);
