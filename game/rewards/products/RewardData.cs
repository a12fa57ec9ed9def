namespace Rackmoor;

/// <summary>Coins and products that the player gets together, at once or out of a box.</summary>
/// <param name="context">Why he gets them, for the reports.</param>
/// <param name="name">Its own. That of a box is the box's id.</param>
public class RewardData(TransactionContext context, string name = "")
{
    private readonly OrderedDictionary<string, RewardInfo> rewardsToGive = [];

    /// <summary>Of several boxes that wait the lowest opens first.</summary>
    public enum BoxRewardOpeningPriority
    {
        Default = 0,
        High = -10000,
    }

    public TransactionContext Context => context;

    public string RewardName { get; protected set; } = name;

    public BoxRewardOpeningPriority Priority { get; private set; }

    public long Coins { get; private set; }

    public IReadOnlyDictionary<string, RewardInfo> RewardsToGive => rewardsToGive;

    /// <summary>The player has got it. Nobody gets it twice.</summary>
    public bool Consumed { get; private set; }

    /// <summary>Null for a reward that doesn't come out of a box.</summary>
    public OpenBoxAnimationSettings? OpenBoxAnimationSettings { get; private set; }

    /// <summary>Several pieces of one product share a card.</summary>
    public bool StackCards { get; set; }

    public virtual bool HasPrizes => Coins > 0 || rewardsToGive.Count > 0;

    protected OpenBoxAnimationSettings.Card[]? CachedCards { get; set; }

    /// <param name="productId">What he gets.</param>
    /// <param name="bundleId">Given in its place: a cue and endless lives need one.</param>
    /// <param name="amount">Added to what is there already. That keeps its bundle.</param>
    public void AddProduct(string productId, string? bundleId, int amount) =>
        rewardsToGive[productId] = rewardsToGive.TryGetValue(productId, out var there) ? new(productId, there.Amount + amount, there.QelBundleKey) : new(productId, amount, bundleId);

    public void AddProduct(RewardInfo reward) => AddProduct(reward.Id, reward.QelBundleKey, reward.Amount);

    /// <summary>All that a bundle of the catalogue holds. There is no card for it: it doesn't come out of a box.</summary>
    public void AddBundle(string id) => AddProduct(id, id, 1);

    public void SetCoins(long amount) => Coins = amount;

    public void SetPriority(BoxRewardOpeningPriority priority) => Priority = priority;

    public void SetAnimationSettings(OpenBoxAnimationSettings settings) => OpenBoxAnimationSettings = settings;

    public void SetAsConsumed() => Consumed = true;

    /// <summary>Endless lives begin, and a new cue comes into the player's hand. <see cref="HasPrizes"/> then says whether there was anything to give.</summary>
    public virtual void AddToThePlayer() => RewardService.Instance.AddRewardToPlayer(this);

    /// <summary>Pays it now, and lets the player open a box with it as soon as he can look at one.</summary>
    /// <param name="noteCollected">Saves together with it that it has been paid, so that it never is again.</param>
    public void AddToPlayerAsBox(Action? noteCollected = null) => MysteryBoxesService.Instance.SendToPlayerAsBox(this, noteCollected);

    /// <param name="force">Makes them anew.</param>
    /// <param name="stackCards">Several pieces of one product share a card.</param>
    public virtual OpenBoxAnimationSettings.Card[] GenerateCards(bool force, bool stackCards)
    {
        if (force || CachedCards is null)
        {
            StackCards = stackCards;
            CachedCards = [.. RewardCards.OfCoins(Coins), .. rewardsToGive.Values.SelectMany(reward => RewardCards.Of(reward, stackCards))];
        }

        return CachedCards;
    }

    public override string ToString() => $"Coins: {Coins}\nConsumables {string.Join(',', rewardsToGive.Keys)}\nConsumed {Consumed}";

    /// <summary>Something that can't be given: no card may promise it.</summary>
    internal void RemoveProduct(string productId) => rewardsToGive.Remove(productId);
}
