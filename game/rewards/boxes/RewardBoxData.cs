/*
 * Holds what was drawn for a box, as a count for each product id and a list of bundle keys, beside
 * what RewardData keeps. After filling, AddToThePlayer hands the box to BoxRewardService, which
 * takes out again what it can't give. Cards are made from what is left, so GenerateCards belongs
 * after the payment.
 */
namespace Rackmoor;

public enum BoxRewardType
{
    /// <summary>Coins and boosters, as the draw wants it.</summary>
    Random = 0,

    Cue = 1,
}

/// <summary>A box whose content was drawn: coins, boosters and bundles.</summary>
public class RewardBoxData(BoxRewardType boxRewardType, TransactionContext context) : RewardData(context)
{
    /// <summary>
    /// Keeps the order in which the ids first came, and the cards follow it. Raising a count
    /// doesn't move an entry.
    /// </summary>
    private readonly OrderedDictionary<string, int> consumablesToQuantity = [];
    private readonly List<string> bundleKeys = [];

    public BoxRewardType RewardType => boxRewardType;

    public IReadOnlyDictionary<string, int> ConsumablesToQuantity => consumablesToQuantity;

    public IReadOnlyList<string> BundleKeys => bundleKeys;

    /// <summary>The days that are shown after its opening. Only the daily bonus has some.</summary>
    public ConsecutiveRewardAnimationSettings? ConsecutiveRewardSettings { get; private set; }

    /// <summary>
    /// BoxRewardService asks this after paying, when failed items have been removed; a box that is
    /// empty by then isn't queued.
    /// </summary>
    public override bool HasPrizes => base.HasPrizes || consumablesToQuantity.Count > 0 || bundleKeys.Count > 0;

    /// <summary>One piece of each. A product may come several times.</summary>
    public void AddConsumables(IEnumerable<string> productIds)
    {
        foreach (var id in productIds)
        {
            // An id that isn't there yet counts as 0: the ids a, b, a give a = 2 and b = 1.
            consumablesToQuantity[id] = consumablesToQuantity.GetValueOrDefault(id) + 1;
        }
    }

    public void AddBundleKeys(params IEnumerable<string> keys) => bundleKeys.AddRange(keys);

    public void SetBoxName(string name) => RewardName = name;

    public void SetConsecutiveRewardAnimationSettings(ConsecutiveRewardAnimationSettings settings) => ConsecutiveRewardSettings = settings;

    public override void AddToThePlayer() => BoxRewardService.Instance.AddBoxRewardToPlayer(this);

    public override OpenBoxAnimationSettings.Card[] GenerateCards(bool force, bool stackCards)
    {
        // Adding or removing content doesn't clear the cached cards, so whoever has changed the
        // box must pass force to see the change.
        if (force || CachedCards is null)
        {
            var consumables = consumablesToQuantity.SelectMany(entry => RewardCards.OfConsumables(entry.Key, BoxRewardService.GetBundleIdForBoxConsumable(entry.Key)?.TextId, entry.Value, stackCards));
            // Of a bundle only the products of type "cue" get cards here. A key without a bundle
            // adds none.
            var cues = bundleKeys.SelectMany(key => EconomyWrapper.GetBundle(key)?.Products ?? []).Where(product => product.Type == "cue");
            CachedCards = [.. RewardCards.OfCoins(Coins), .. consumables, .. cues.SelectMany(cue => RewardCards.OfCue(cue.TextId))];
        }

        return CachedCards;
    }

    public override string ToString() => string.Join(
        '\n',
        $"Box Name: {RewardName}",
        $"Coins: {Coins}",
        $"Consumables {string.Join(',', consumablesToQuantity.Keys)}",
        $"Bundles {string.Join(',', bundleKeys)}",
        $"Consumed {Consumed}");

    /// <summary>
    /// Takes out the id with its whole count, not one piece.
    /// </summary>
    internal void RemoveConsumable(string productId) => consumablesToQuantity.Remove(productId);

    /// <summary>
    /// Takes out only the first equal key; if the same key was added twice, the other stays.
    /// </summary>
    internal void RemoveBundle(string key) => bundleKeys.Remove(key);
}
