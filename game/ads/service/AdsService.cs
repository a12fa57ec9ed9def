using System.Collections;
using Korvelin.Rackmoor.Connectivity;
using Korvelin.Rackmoor.TimeManagement;

namespace Rackmoor;

/// <summary>
/// Stands between the game and whoever brings its videos: has them loaded at quiet moments, shows one at a time, and tells each
/// placement what becomes of its own.
/// </summary>
public sealed partial class AdsService : BootstrapServiceBase<AdsService>
{
    public const string BannerPlacement = "CoreAdsBannerPlacement";

    public AdsConfiguration configuration = new();
    public required AdsImplementation adsImplementation;

    /// <summary>The row whose switch holds for all rewarded videos.</summary>
    public RewardedVideosAdPlacementsEntityObserver config = new() { entityKey = "default" };

    private bool isRequested;

    public event Action<string?>? OnInterstitialAdStart;

    public event Action<bool, string?>? OnInterstitialAdShown;

    public event Action<bool, string?>? OnRewardedVideoAdShown;

    public event Action<string?>? OnRewardedVideoAdDismissed;

    public event Action<string?>? OnRewardedVideoAdRewarded;

    /// <summary>From the moment in which a video shows until the player is back in the game.</summary>
    public bool IsShowingAd { get; private set; }

    private static StateIdentifier[] ScreensWithoutBanner => [StateIdentifier.StarRoadState, StateIdentifier.ShopPopupState, StateIdentifier.CueRoomState];

    /// <summary>A video is on, or about to be.</summary>
    public bool IsBusy => isRequested || IsShowingAd;

    public bool IsRewardedVideosEnabled => config.Entity.Enabled;

    /// <summary>Developers let every placement offer its video.</summary>
    public bool BypassAdRequirements { get; set; }

    /// <summary>The code of the player's country. Null: nobody is asked where he is.</summary>
    public string? UserCountry { get; internal set; }

    /// <summary>Dates can be relied on, or nobody has to.</summary>
    public bool HasReliableTime => !adsImplementation.NeedsNetwork || TimeService.Instance.IsReliable;

    public static bool IsRewardedVideoPlacement(string? name) => RewardedVideoAd.IsRewardedVideoAd(name);

    public static bool IsBannerPlacement(string? name) => name == BannerPlacement;

    public override void Initialize()
    {
        IsShowingAd = false;
        adsImplementation.OnCoreAdsInitialized += OnCoreAdsInitialized;
        adsImplementation.OnAdStarted += OnAdStarted;
        adsImplementation.OnAdDismissed += OnAdDismissed;
        adsImplementation.OnAdShown += OnAdShown;
        adsImplementation.OnAdRewarded += OnAdRewarded;
        StateMachine.SubscribeToStateEntered(StateIdentifier.SagaMapState, OnScreenEntered);
        StateMachine.SubscribeToStateEntered(StateIdentifier.GameplayState, OnScreenEntered);
        StateMachine.SubscribeToStateExit(StateIdentifier.LoadingState, OnLoadingFinished);
        foreach (var screen in ScreensWithoutBanner)
        {
            StateMachine.SubscribeToStateEntered(screen, OnBannerCovered);
            StateMachine.SubscribeToStateEvent(screen, StateEventType.OnWillExit, OnBannerUncovered);
        }

        GameplayService.Instance.OnCurrentMatchStateChanged += OnMatchStateChanged;
        TimeService.Instance.OnTimeInformationTypeChangedEvent += OnTimeInformationTypeChanged;
        ListenForDevelopers();
        GameplayService.Instance.CanWatchForShot = RewardedVideoAd.OutOfTurnsRewardedVideo.IsMeetingAllRequirements;
        RentalCuesService.Instance.WatchVideo = RewardedVideoAd.RentCueRewardedVideo.WatchFor;
        LevelCommands.Instance.Break = InterstitialAd.GameplayInterstitial.TakeBreakEnumerator;
    }

    public bool IsAdReady(IAdPlacement placement) => adsImplementation.IsReady(placement.PlacementId);

    public bool IsAdComing(IAdPlacement placement) => adsImplementation.IsComing(placement.PlacementId);

    /// <summary>A second video counts for nothing until the first is over.</summary>
    /// <returns>Whether the placement will hear what becomes of it.</returns>
    public bool ShowAd(IAdPlacement placement)
    {
        if (IsBusy)
        {
            return false;
        }

        isRequested = true;
        adsImplementation.ShowAd(placement.PlacementId);
        return true;
    }

    public void ShowBanner() => adsImplementation.ShowBanner();

    public void HideBanner() => adsImplementation.HideBanner();

    /// <summary>Whether there could ever be a break with a video for this player.</summary>
    public bool CanDisplayInterstitial() =>
        !PlayerDataService.Instance.PlayerData.Profile.IsPayingUser && InterstitialAd.Values.Items.Any(interstitial => interstitial.IsEnabled && interstitial.MeetCountryRequirement());

    /// <summary>As the service for connections does. Videos that need none are always in reach.</summary>
    public Routine? CheckIfConnected(Action<bool> isConnectedCallback, bool forceCheck = false, bool showOfflinePopup = true)
    {
        if (adsImplementation.NeedsNetwork)
        {
            return ConnectivityService.Instance.CheckIfConnected(isConnectedCallback, forceCheck, showOfflinePopup);
        }

        isConnectedCallback(true);
        return null;
    }

    /// <summary>Ends when the player is back in the game.</summary>
    public IEnumerator WaitForVideoEnumerator()
    {
        while (IsShowingAd)
        {
            yield return null;
        }
    }

    public void TryToInitializeAdsImplementation()
    {
        if (!adsImplementation.IsInitialized)
        {
            adsImplementation.Initialize(configuration);
        }
    }

    public void TryToPreloadAllAds()
    {
        if (adsImplementation.IsInitialized)
        {
            adsImplementation.PreloadAllAds();
        }
    }

    protected override void OnWake() => Load(adsImplementation);

    private void OnCoreAdsInitialized()
    {
        adsImplementation.OnCoreAdsInitialized -= OnCoreAdsInitialized;
        TryToPreloadAllAds();
    }

    private void OnTimeInformationTypeChanged()
    {
        if (TimeService.Instance.IsLastTimeFromServer)
        {
            Prepare();
        }
    }

    private void OnMatchStateChanged(MatchState state)
    {
        if (state == MatchState.Ongoing)
        {
            Prepare();
        }
    }

    private void OnBannerCovered(StateIdentifier screen) => HideBanner();

    private void OnBannerUncovered(StateIdentifier screen) => ShowBanner();

    private void OnScreenEntered(StateIdentifier state) => Prepare();

    private void Prepare()
    {
        TryToInitializeAdsImplementation();
        TryToPreloadAllAds();
    }

    private void OnLoadingFinished(StateIdentifier state)
    {
        StateMachine.UnsubscribeToStateExit(StateIdentifier.LoadingState, OnLoadingFinished);
        adsImplementation.IsGameLoadingFinished = true;
        ShowBanner();
    }

    private void OnAdStarted(string? placement)
    {
        if (!IsRewardedVideoPlacement(placement) && !IsBannerPlacement(placement))
        {
            OnInterstitialAdStart?.Invoke(placement);
        }
    }

    private void OnAdShown(bool success, string? placement)
    {
        if (IsBannerPlacement(placement))
        {
            return;
        }

        (isRequested, IsShowingAd) = (false, success);
        (IsRewardedVideoPlacement(placement) ? OnRewardedVideoAdShown : OnInterstitialAdShown)?.Invoke(success, placement);
    }

    private void OnAdDismissed(string? placement)
    {
        IsShowingAd = false;
        if (IsRewardedVideoPlacement(placement))
        {
            OnRewardedVideoAdDismissed?.Invoke(placement);
        }
    }

    private void OnAdRewarded(string? placement) => OnRewardedVideoAdRewarded?.Invoke(placement);
}
