using Korvelin.Configuration;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Knows how rewards are shown, and how often they can be used.</summary>
public sealed class RewardService : BootstrapServiceBase<RewardService>
{
    public ProductVisuals productVisuals = new();

    public override void Initialize()
    {
    }

    /// <summary>So often one piece of the product can be used.</summary>
    public static int GetProductUsageMultiplier(string productId) =>
        ConfigurationService.Get<ProductUsageMultiplier>().GetValueOrDefault(productId)?.UsageMultiplier ?? 1;

    /// <param name="productID">What is shown.</param>
    /// <param name="amount">How much of it; of endless lives, how many of the bundle.</param>
    /// <param name="qelBundleKey">What is given: it says how long endless lives last.</param>
    public RewardVisualData GetRewardVisualDataForProductID(string productID, int amount, string? qelBundleKey)
    {
        if (CuesService.TryGetCueDataByProductId(productID, out var cue))
        {
            return new(cue.LocalizedName, CardPrizeCue.CreateSprite(cue), 1);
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

    protected override void OnWake() => Application.Assets.LoadAll(this);
}
