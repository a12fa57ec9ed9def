/*
 * Turns coins and rewards into the cards that a box shows. RewardData.GenerateCards puts the coin
 * card first and then calls Of for each product, which reads the bundle if the reward names one
 * and otherwise goes by the reward's own id and amount. Names and pictures come from
 * RewardService, but a cue's card carries the cue's id in place of a picture.
 */
namespace Rackmoor;

/// <summary>The cards that tell what a reward holds.</summary>
public static class RewardCards
{
    public static IEnumerable<OpenBoxAnimationSettings.Card> OfCoins(long coins)
    {
        if (coins > 0)
        {
            yield return new(RewardService.Instance.GetRewardVisualDataForProductID(ProductIds.Coins, (int)coins, null) with { subTitle = $"{coins}" });
        }
    }

    public static IEnumerable<OpenBoxAnimationSettings.Card> Of(RewardInfo reward, bool stackCards)
    {
        if (!string.IsNullOrEmpty(reward.QelBundleKey))
        {
            // A bundle that isn't found counts as empty: the reward gets no card, and nothing is
            // logged.
            var products = EconomyWrapper.GetBundle(reward.QelBundleKey)?.Products ?? [];
            return products.SelectMany(product => product.Type switch
            {
                "cue" => OfCue(product.TextId),
                "consumable" => [OfConsumable(reward.Id, reward.Amount, reward.QelBundleKey, 1)],
                _ => [],
            });
        }

        // For an amount of 3, stacking gives one card with count 3, otherwise three cards with
        // count 1; 0 gives none.
        return OfConsumables(reward.Id, null, reward.Amount, stackCards);
    }

    /// <summary>A card for each of them, or one that counts them.</summary>
    public static IEnumerable<OpenBoxAnimationSettings.Card> OfConsumables(string productId, string? bundleId, int count, bool stackCards) =>
        Enumerable.Repeat(OfConsumable(productId, 1, bundleId, stackCards ? count : 1), stackCards ? Math.Min(count, 1) : Math.Max(count, 0));

    /// <summary>
    /// An iterator: a missing cue is logged when the cards are enumerated, not at the call.
    /// </summary>
    public static IEnumerable<OpenBoxAnimationSettings.Card> OfCue(string productId)
    {
        if (CuesService.TryGetCueDataByProductId(productId, out var cue))
        {
            yield return new(new(cue.LocalizedName, null, 1), cueIdentifier: cue.CueProductId, displayType: CardDisplayType.Cue);
        }
        else
        {
            Application.Log.Error($"Cannot find cue with ID {productId}");
        }
    }

    /// <summary>One piece may be good for several uses, as three shots are: the card names those.</summary>
    private static OpenBoxAnimationSettings.Card OfConsumable(string productId, int amount, string? bundleId, int count) =>
        new(RewardService.Instance.GetRewardVisualDataForProductID(productId, amount * RewardService.GetProductUsageMultiplier(productId), bundleId), count);
}
