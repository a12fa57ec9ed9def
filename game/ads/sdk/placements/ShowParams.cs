/*
 * Describes how an ad is to be shown. A banner without a layout gets a default one: no size
 * limits, at the bottom centre.
 */
using Kv.Ads.CoreAds;

namespace Kv.Ads
{
    public sealed record ShowParams(BannerLayout? Layout = null);
}

namespace Kv.Ads.CoreAds
{
    public enum BannerPosition
    {
        TOP_LEFT = 0,
        TOP_CENTER = 1,
        TOP_RIGHT = 2,
        CENTERED = 3,
        BOTTOM_LEFT = 4,
        BOTTOM_CENTER = 5,
        BOTTOM_RIGHT = 6,
    }

    /// <summary>In pixels; 0 sets no limit.</summary>
    public sealed record BannerLayout(float MaxWidth = 0, float MaxHeight = 0, BannerPosition Position = BannerPosition.BOTTOM_CENTER);
}
