namespace Rackmoor;

/// <summary>A reward of one or more products.</summary>
/// <param name="context">Why it is given, for the reports.</param>
/// <param name="name">Its own.</param>
public sealed class RewardData(TransactionContext context, string name)
{
    private readonly OrderedDictionary<string, RewardInfo> rewardsToGive = [];

    /// <summary>A product that is there already stays as it is.</summary>
    public void AddProduct(string productId, string bundleId, int amount) => rewardsToGive.TryAdd(productId, new(productId, amount, bundleId));

    /// <summary>Gives it to the player, takes a new cue into his hand, and shows him what he got.</summary>
    /// <returns>False: there was nothing to give.</returns>
    public bool AddToPlayerAsBox()
    {
        var given = rewardsToGive.Values.Where(reward => EconomyWrapper.AwardBundle(reward.QelBundleKey!, context)).ToArray();
        foreach (var reward in given)
        {
            if (CuesService.TryGetCueDataByBundleKey(reward.QelBundleKey!, out var cue))
            {
                CuesService.Instance.SetCurrentCue(cue);
            }
        }

        if (given is [var first, ..])
        {
            var visual = RewardService.Instance.GetRewardVisualDataForProductID(first.Id, first.Amount, first.QelBundleKey);
            Popup.Open<RewardCollectPopup>(StateIdentifier.StarRoadRewardState, popup => popup.ShowPopup(visual, null));
        }

        return given.Length > 0;
    }

    public override string ToString() => $"{name}: {string.Join(", ", rewardsToGive.Keys)}";
}
