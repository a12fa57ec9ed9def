using Korvelin.Qel;
using Korvelin.Rackmoor;

namespace Rackmoor.Start;

/// <summary>What a reward is worth in coins, at the prices for which a match sells the same. Cues have none.</summary>
internal static class RewardWorth
{
    /// <summary>In coins.</summary>
    private const double HourOfEndlessLives = 300;

    private static readonly Dictionary<string, string> Purchases = new()
    {
        [ProductIds.AimBoost] = "buy_aim_boost",
        [ProductIds.Undo] = "buy_undo",
        [ProductIds.Reposition] = "buy_reposition",
        [ProductIds.ExtraShots] = "buy_shots",
    };

    public static double Of(RewardData reward) => reward.Coins + reward.RewardsToGive.Values.Sum(Of);

    public static double Of(RewardInfo reward) => reward.Amount * (EconomyWrapper.GetBundle(reward.QelBundleKey ?? "") is { } bundle ? Of(bundle) : Of(reward.Id));

    public static double Of(IBundle bundle) => bundle.ProductAmounts.Sum(product => product.Amount * Of(product.Product.TextId));

    /// <summary>For one piece, or a minute.</summary>
    public static double Of(string product) => product switch
    {
        ProductIds.Coins => 1,
        ProductIds.InfiniteLives => HourOfEndlessLives / 60,
        _ => Purchases.TryGetValue(product, out var purchase) ? (double)EconomyWrapper.CoinPrice(purchase) / EconomyWrapper.GetTransactionProductAmount(product, purchase) : 0,
    };
}
