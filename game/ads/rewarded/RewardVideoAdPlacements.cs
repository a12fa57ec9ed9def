/*
 * Builds the rewarded video placements, pairing the identifier by which the catalogue looks each
 * one up with the placementId that keys its config row, view count and ad events.
 */
namespace Rackmoor;

/// <summary>All places where a video brings something. Saves hold their names: they never change.</summary>
public sealed class RewardVideoAdPlacements : AssetCollection<RewardedVideoAd>
{
    public override string Identifier => "14841f53a7cf5c9eae90aa3db30c9bc1";

    /// <summary>
    /// ExtraCard, ProgressiveReward and RentCue must stay of these types, because the catalogue
    /// casts what it finds under those identifiers.
    /// </summary>
    protected override IEnumerable<RewardedVideoAd> CreateItems() =>
    [
        new FreeLifeRewardedVideoAd { Identifier = RewardedVideoAd.FreeLife, placementId = "FreeLife", Rewards = [new(ProductIds.Life, 1)] },
        new OutOfTurnsRewardedVideoAd { Identifier = RewardedVideoAd.OutOfTurns, placementId = "OutOfTurns", Rewards = [new(ProductIds.ExtraShots, 1)] },
        new ExtraCardRewardedVideoAd { Identifier = RewardedVideoAd.ExtraCard, placementId = "ExtraCard" },
        new ProgressiveRewardVideoAd { Identifier = RewardedVideoAd.ProgressiveReward, placementId = "Ladder" },
        new RewardedVideoAd { Identifier = RewardedVideoAd.Daily, placementId = "DailyLogin" },
        new RentCueRewardedVideoAd { Identifier = RewardedVideoAd.RentCue, placementId = "RentCue" },
    ];
}
