/*
 * Names the ad formats and the states a placement passes through while it loads and shows.
 */
namespace Kv.Ads;

public enum AdFormat
{
    Banners = 1,
    Interstitials = 2,
    OfferWalls = 3,
    RewardedVideos = 4,
}

public enum PlacementState
{
    None = 0,
    Loading = 1,
    Ready = 2,
    RequestingShow = 3,
    Showing = 4,
    Hidden = 5,
}
