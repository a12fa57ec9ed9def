namespace Rackmoor;

/// <summary>Brings videos to the game. It goes by the names of the game's own placements, and answers on the main thread.</summary>
public abstract class AdsImplementation : DataAsset
{
    public abstract event Action? OnCoreAdsInitialized;

    public abstract event Action<bool, string?>? OnAdLoaded;

    /// <summary>False: it could not be shown.</summary>
    public abstract event Action<bool, string?>? OnAdShown;

    public abstract event Action<string?>? OnAdStarted;

    public abstract event Action<string?>? OnAdDismissed;

    public abstract event Action<string?>? OnAdRewarded;

    public abstract event Action<string?>? OnAdClicked;

    public abstract bool IsInitialized { get; }

    /// <summary>Off: it needs neither a connection nor the server's time.</summary>
    public abstract bool NeedsNetwork { get; }

    /// <summary>From then on a banner may show.</summary>
    public abstract bool IsGameLoadingFinished { get; set; }

    public abstract void Initialize(AdsConfiguration configuration);

    public abstract void ShowAd(string placement);

    public abstract void LoadAd(string placement);

    public abstract bool IsReady(string placement);

    /// <summary>It is being loaded. Off: it is there, or none comes.</summary>
    public abstract bool IsComing(string placement);

    public abstract void PreloadAllAds();

    public abstract void HideBanner();

    public abstract void ShowBanner();
}

/// <summary>A place in the game where a video may come.</summary>
public interface IAdPlacement
{
    string PlacementId { get; }
}
