using Korvelin.Configuration;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Pays rewards, and knows how they are shown.</summary>
public sealed class RewardService : BootstrapServiceBase<RewardService>
{
    public ProductVisuals productVisuals = new();

    public override void Initialize()
    {
    }

    /// <summary>So often one piece of the product can be used.</summary>
    public static int GetProductUsageMultiplier(string productId) =>
        ConfigurationService.Get<ProductUsageMultiplier>().GetValueOrDefault(productId)?.UsageMultiplier ?? 1;

    /// <summary>What can't be given is taken out of the reward, so that it holds what the player has got.</summary>
    public void AddRewardToPlayer(RewardData reward) => PayOnce(reward, refId =>
    {
        foreach (var product in reward.RewardsToGive.Values.ToArray())
        {
            if (!TryGive(GetAmounts(product), reward.Context, refId))
            {
                Application.Log.Error($"The player can't get {product.Amount} {product.Id} ({product.QelBundleKey})");
                reward.RemoveProduct(product.Id);
            }
        }
    });

    /// <param name="productID">What is shown.</param>
    /// <param name="amount">How much of it; of endless lives, how many of the bundle.</param>
    /// <param name="qelBundleKey">What is given: it says how long endless lives last.</param>
    public RewardVisualData GetRewardVisualDataForProductID(string productID, int amount, string? qelBundleKey)
    {
        if (CuesService.TryGetCueDataByProductId(productID, out var cue))
        {
            return new(cue.LocalizedName, SmallCueCard.CreateSprite(cue), 1);
        }

        var visual = productVisuals.GetVisualForProductByID(productID);
        var title = new LocalizedKey(visual?.LocalizationKey ?? productID).Localize();
        return productID switch
        {
            ProductIds.InfiniteLives => new(title, visual?.Sprite, 1, LivesService.GetInfiniteLivesDurationText(amount * LivesService.GetInfiniteLivesMinutes(qelBundleKey ?? ""))),
            ProductIds.ExtraShots => new(title, visual?.Sprite, amount, rewardIconLabelPosition: RewardIconLabelPosition.BottomLeft),
            _ => new(title, visual?.Sprite, amount),
        };
    }

    /// <summary>Pays the coins, and then the rest, unless the reward was paid before.</summary>
    /// <param name="reward">What to pay.</param>
    /// <param name="payRest">Gets what ties the reports of this payment together.</param>
    internal static void PayOnce(RewardData reward, Action<string> payRest)
    {
        if (reward.Consumed)
        {
            return;
        }

        reward.SetAsConsumed();
        var refId = VandrelRefId.GenerateUniqueRefId();
        PlayerDataService.Instance.SaveTogether(() =>
        {
            if (reward.Coins > 0 && !TryGive([new LocalProductAmount(EconomyWrapper.CoinProduct()!, reward.Coins)], reward.Context, refId))
            {
                reward.SetCoins(0);
            }

            payRest(refId);
        });
        if (reward is RewardBoxData ? reward.Context != TransactionsContextKeys.EXTRA_CARD : MysteryBoxesService.IsBox(reward.RewardName))
        {
            BoxInteractionImplementation.QueueWithProductIdAndContext(reward.RewardName, reward.Context, refId);
        }
    }

    /// <summary>Endless lives begin at once, and a new cue comes into the player's hand.</summary>
    /// <returns>False: there is nothing to give.</returns>
    internal static bool TryGive(IReadOnlyCollection<IProductAmount> amounts, TransactionContext context, string refId)
    {
        var minutes = amounts.Where(given => given.Product.TextId == ProductIds.InfiniteLives).Sum(given => given.Amount);
        var stock = amounts.Where(given => given.Product.TextId != ProductIds.InfiniteLives).ToArray();
        if (amounts.Count == 0 || WalletServiceProvider.Implementation is not IChangeableWallet wallet || !wallet.Credit(stock, out var changes))
        {
            return false;
        }

        ProductReports.OnObtained(changes, context, refId);
        if (minutes > 0)
        {
            var endless = EconomyWrapper.GetProduct(ProductIds.InfiniteLives)!;
            ProductReports.OnObtained([new LocalProductAmountChange(endless, 0, minutes)], context, refId);
            LivesService.Instance.AddInfiniteLives(minutes);
        }

        foreach (var change in changes)
        {
            if (CuesService.TryGetCueDataByProductId(change.Product.TextId, out var cue))
            {
                CuesService.Instance.SetCurrentCue(cue);
            }
        }

        return true;
    }

    internal static IReadOnlyCollection<IProductAmount> Times(IBundle? bundle, int times) =>
        [.. bundle?.ProductAmounts.Select(given => new LocalProductAmount(given.Product, times * given.Amount)) ?? []];

    protected override void OnWake() => Application.Assets.LoadAll(this);

    /// <summary>A cue and endless lives lie in their bundle, and so does what the catalogue knows by no other name.</summary>
    private static IReadOnlyCollection<IProductAmount> GetAmounts(RewardInfo reward)
    {
        var bundle = EconomyWrapper.GetBundle(reward.QelBundleKey ?? "");
        var product = EconomyWrapper.GetProduct(reward.Id);
        return product is null or { Type: "cue" } ? bundle?.ProductAmounts ?? []
            : product.TextId == ProductIds.InfiniteLives ? Times(bundle, reward.Amount)
            : [new LocalProductAmount(product, reward.Amount * GetProductUsageMultiplier(reward.Id))];
    }
}
