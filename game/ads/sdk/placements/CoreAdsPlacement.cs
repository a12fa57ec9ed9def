using CoreAds.API;

namespace Kv.Ads.CoreAds;

/// <summary>A placement whose videos the plugin brings.</summary>
public class CoreAdsPlacement : Placement
{
    public CoreAdsPlacement(AdFormat adFormat, string mediatorKey) : base(adFormat, mediatorKey) => Register();

    /// <summary>By it the plugin knows the ad.</summary>
    protected string UniqueKey { get; private set; } = "";

    public override bool IsReady() => CoreAdsAdManagement.IsReady(UniqueKey);

    /// <summary>The plugin was asked to show something and says nothing: that has failed, and if it still comes it is closed.</summary>
    public void GiveUpShowing()
    {
        if (State == PlacementState.RequestingShow)
        {
            DisposeImpl();
            Register();
            OnPlacementShown(UNKNOWN_NETWORK, false, "The plugin did not answer.");
        }
    }

    protected override bool PreloadImpl() => CoreAdsAdManagement.LoadAd(UniqueKey);

    protected override bool ShowImpl() => CoreAdsAdManagement.ShowAd(UniqueKey, CustomParams);

    protected override void DisposeImpl()
    {
        CoreAdsAdManagement.DestroyAd(UniqueKey);
        CoreAdsAdManagementAux.Unregister(UniqueKey);
        UniqueKey = "";
    }

    private void Register()
    {
        UniqueKey = CoreAdsAdManagementAux.CreateUniqueKey(AdFormat);
        CoreAdsAdManagementAux.Register(UniqueKey, new(this));
        CoreAdsAdManagement.CreateAd(UniqueKey, AdFormat, MediatorKey);
    }
}

/// <summary>A strip at the window's edge.</summary>
public sealed class CoreAdsBannerPlacement(string mediatorKey) : CoreAdsPlacement(AdFormat.Banners, mediatorKey)
{
    public void HideBanner()
    {
        if (CoreAdsAdManagement.HideBanner(UniqueKey))
        {
            State = PlacementState.Hidden;
        }
    }

    protected override bool ShowImpl() => CoreAdsAdManagement.ShowBanner(UniqueKey, ShowParams?.Layout ?? new());
}
