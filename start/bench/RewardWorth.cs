using Korvelin.Rackmoor;

namespace Rackmoor.Start;

/// <summary>What a reward is worth in coins, at the prices for which a match sells the same.</summary>
internal static class RewardWorth
{
    public static double Of(RewardData reward) => reward.Coins + reward.RewardsToGive.Values.Sum(Of);

    private static double Of(RewardInfo reward) =>
        reward.Amount * (EconomyWrapper.GetBundle(reward.QelBundleKey ?? "") is { } bundle
            ? bundle.ProductAmounts.Sum(product => product.Amount * GetPrice(product.Product.TextId))
            : GetPrice(reward.Id));

    private static double GetPrice(string product) => product switch
    {
        "coin" => 1,
        "cons:AimBoost" or "cons:Shots" => 100,
        "cons:Undo" => 120,
        "cons:Reposition" => 150,
        "cons:InfiniteLives" => 5, // for a minute
        _ => 0,
    };
}
