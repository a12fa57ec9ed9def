using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Boxes of which a table says what may lie in them. It is drawn each time one is given.</summary>
[DebuggableClass("Mystery Boxes")]
public sealed class MysteryBoxesService : BootstrapServiceBase<MysteryBoxesService>
{
    public const string RewardTypeRequiredPrize = "required";
    public const string RewardTypeRandomPrize = "random";
    public const string RewardTypeRandomIndependentPrize = "random-independent";

    /// <summary>With these words the id of a box begins.</summary>
    public const string Prefix = "box_";

    /// <summary>Comes in place of a box that there isn't.</summary>
    private const string SubstituteBox = "small";

    public override void Initialize() => DebugMenu.RegisterDebuggableObject(this);

    public static bool IsBox(string productId) => productId.StartsWith(Prefix, StringComparison.OrdinalIgnoreCase);

    /// <summary>False when there is no such box, or nothing in it.</summary>
    public static bool TryGetBoxRewards(string mysteryBoxId, out List<MysteryBoxesAvailableEntity> prizesToGive)
    {
        var rows = ConfigurationService.Get<MysteryBoxesAvailable>().Values.Where(row => row.BoxID == mysteryBoxId).ToLookup(row => row.RewardType);
        prizesToGive = [.. rows[RewardTypeRequiredPrize]];
        if (rows[RewardTypeRandomPrize].ToArray().PickRandomWithWeights(row => row.PrizeChance) is { } drawn)
        {
            prizesToGive.Add(drawn);
        }

        prizesToGive.AddRange(rows[RewardTypeRandomIndependentPrize].PickRandomsWithChances(row => 1 - row.PrizeChance));
        return prizesToGive.Count > 0;
    }

    /// <summary>For who fixes today what he gives tomorrow.</summary>
    public static bool TryGetBoxRewardsByBoxID(string mysteryBoxId, out List<RewardInfo> rewards)
    {
        var isDrawn = TryGetBoxRewards(mysteryBoxId, out var rows);
        rewards = [.. rows.Select(row => new RewardInfo(row.Reward, row.RewardAmount, row.RewardBundleID))];
        return isDrawn;
    }

    /// <summary>Fills a reward with what the box holds this time, and says how its opening looks: without words on the ribbon.</summary>
    /// <returns>False: nothing could be drawn.</returns>
    public bool TryGetMysteryBoxRewardDataByBoxID(string mysteryBoxId, RewardData reward)
    {
        if (!TryGetBoxRewardsByBoxID(mysteryBoxId, out var rewards))
        {
            Application.Log.Error($"There is nothing in the box {mysteryBoxId}: the player gets a small one");
            rewards = DrawSubstitute();
        }

        Fill(reward, rewards);
        reward.SetAnimationSettings(CreateSettings("", RewardService.Instance.productVisuals.GetVisualForProductByID(mysteryBoxId)?.Sprite));
        return reward.HasPrizes;
    }

    /// <summary>Pays a reward now, and lets the player open a box with it as soon as he can look at one.</summary>
    /// <param name="reward">With the settings of its opening.</param>
    /// <param name="noteCollected">Saves together with it that it has been paid, so that it never is again.</param>
    public void SendToPlayerAsBox(RewardData reward, Action? noteCollected = null) => BoxRewardService.Instance.AddRewardToQueue(reward, noteCollected);

    /// <summary>One box with all of it, after one for each box that is among it.</summary>
    /// <param name="boxTitle">Stands on the ribbons.</param>
    /// <param name="rewards">What he gets.</param>
    /// <param name="context">Why, for the reports.</param>
    /// <param name="noteCollected">Saves together with it that it has been paid, so that it never is again.</param>
    public void SendToPlayerAsBox(string boxTitle, IReadOnlyCollection<RewardInfo> rewards, TransactionContext context, Action? noteCollected = null) => PlayerDataService.Instance.SaveTogether(() =>
    {
        foreach (var box in rewards.Where(reward => IsBox(reward.Id)))
        {
            var content = new RewardData(context, box.Id);
            TryGetMysteryBoxRewardDataByBoxID(box.Id, content);
            content.OpenBoxAnimationSettings!.SetTitleAndSubtitle(boxTitle, null);
            SendToPlayerAsBox(content);
        }

        var combined = new RewardData(context);
        Fill(combined, rewards.Where(reward => !IsBox(reward.Id)));
        if (combined.HasPrizes)
        {
            var hasCue = rewards.Any(reward => ProductIds.IsCue(reward.Id));
            combined.SetAnimationSettings(CreateSettings(boxTitle, hasCue ? RewardBoxVisual.MidCityCue.Sprite : RewardBoxVisual.MidCityRandom.Sprite));
            SendToPlayerAsBox(combined);
        }

        noteCollected?.Invoke();
    });

    protected override void OnDestroy() => DebugMenu.UnregisterDebuggableObject(this);

    private static List<RewardInfo> DrawSubstitute()
    {
        var box = DailyBonusRewardHandler.GetReward(SubstituteBox);
        var boosters = box.ConsumablesToQuantity.Select(entry => new RewardInfo(entry.Key, entry.Value, BoxRewardService.GetBundleIdForBoxConsumable(entry.Key)?.TextId));
        return box.Coins > 0 ? [new(ProductIds.Coins, (int)box.Coins, null), .. boosters] : [.. boosters];
    }

    private static void Fill(RewardData reward, IEnumerable<RewardInfo> prizes)
    {
        foreach (var prize in prizes)
        {
            if (prize.Id == ProductIds.Coins)
            {
                reward.SetCoins(prize.Amount);
            }
            else
            {
                reward.AddProduct(prize);
            }
        }

        reward.StackCards = true;
    }

    private static OpenBoxAnimationSettings CreateSettings(string title, Sprite? box) => new() { fadeoutOnComplete = true, showRibbon = true, ribbonTitle = title, boxSprite = box };

    [DebuggableAction("Give box_progressive_video_rewards")]
    private void TriggerBoxOpening() => ProgressiveVideoRewardsRewardHandler.CreateBox().AddToPlayerAsBox();
}
