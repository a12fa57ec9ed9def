using Korvelin.Configuration;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The prizes of the ladder of videos: draws one for each step, shows and pays them.</summary>
public static class ProgressiveVideoRewardsRewardHandler
{
    private const string RequiredMode = "required";
    private const string RandomMode = "random";
    private const string SingleProduct = "single_product";
    private const string Box = "box";

    private static ProgressiveVideoRewardsPrizes Prizes => ConfigurationService.Get<ProgressiveVideoRewardsPrizes>();

    private static ProgressiveVideoRewardsData Record => PlayerDataService.Instance.PlayerData.MetaGame.ProgressiveVideoRewardsData;

    /// <summary>What is always given on this step, and one of those that take turns.</summary>
    public static bool TryGetRewardsForStep(int step, out List<ProgressiveVideoRewardsPrize> prizes)
    {
        var rows = Prizes.Values.Where(row => row.Step == step).ToLookup(row => row.Mode);
        prizes = [.. rows[RequiredMode]];
        if (rows[RandomMode].ToArray() is { Length: > 0 } candidates)
        {
            prizes.Add(candidates.PickRandom());
        }

        return prizes.Count > 0;
    }

    public static ProgressiveVideoRewardsPrize GetPrizeByRewardInfoAndStep(RewardInfo info, int step) => Prizes[new(step, info.Id)];

    public static RewardVisualData GetStepRewardVisual(RewardInfo info, int step)
    {
        var row = GetPrizeByRewardInfoAndStep(info, step);
        var product = row.Reward;
        if (row.RewardType is not (SingleProduct or Box))
        {
            Application.Log.Error($"Reward type {row.RewardType} not found! Falling back into coin reward.");
            product = ProductIds.Coins;
        }

        return RewardService.Instance.GetRewardVisualDataForProductID(product, row.Amount * RewardService.GetProductUsageMultiplier(product), row.RewardBundleID);
    }

    /// <summary>Those that were drawn when the player began. Where newer content has one of them no more, all are drawn anew.</summary>
    /// <param name="steps">So many has the ladder.</param>
    public static Dictionary<int, List<RewardInfo>> FetchRewards(int steps)
    {
        var all = Enumerable.Range(1, steps).ToArray();
        if (LocalProgressiveVideoRewardsPersistence.StepToRewardPrizes is { } stored
            && all.All(step => stored.GetValueOrDefault(step) is { Count: > 0 } prizes && prizes.TrueForAll(prize => Prizes.ContainsKey(new(step, prize.Id)))))
        {
            return stored;
        }

        var drawn = new Dictionary<int, List<RewardInfo>>();
        foreach (var step in all)
        {
            if (TryGetRewardsForStep(step, out var prizes))
            {
                drawn[step] = [.. prizes.Select(row => new RewardInfo(row.Reward, row.Amount, row.RewardBundleID))];
            }
            else
            {
                Application.Log.Error($"Could not retrieve rewards for step: {step}");
            }
        }

        LocalProgressiveVideoRewardsPersistence.SaveRewards(drawn);
        return drawn;
    }

    /// <summary>The ladder begins anew, with other prizes.</summary>
    public static Dictionary<int, List<RewardInfo>> Reset(int steps)
    {
        LocalProgressiveVideoRewardsPersistence.ClearPrizes();
        Record.ResetVariable();
        return FetchRewards(steps);
    }

    public static RewardData CreateBox(string id = "box_progressive_video_rewards")
    {
        var box = new RewardData(TransactionsContextKeys.PROGRESSIVE_REWARDS, id);
        MysteryBoxesService.Instance.TryGetMysteryBoxRewardDataByBoxID(id, box);
        box.OpenBoxAnimationSettings!.SetTitleAndSubtitle(LocalizationKeys.MYSTERY_BOX_TITLE.Localize(), LocalizationKeys.MYSTERY_BOX_SUBTITLE.Localize());
        return box;
    }

    /// <summary>Pays the player's step and takes him to the next, both or neither. A box he can open when he is back on the map.</summary>
    public static void GiveStepReward(IEnumerable<RewardInfo> prizes) => PlayerDataService.Instance.SaveTogether(() =>
    {
        var reward = new RewardData(TransactionsContextKeys.PROGRESSIVE_REWARDS);
        foreach (var prize in prizes)
        {
            if (MysteryBoxesService.IsBox(prize.Id))
            {
                CreateBox(prize.Id).AddToPlayerAsBox();
            }
            else if (prize.Id == ProductIds.Coins)
            {
                reward.SetCoins(prize.Amount);
            }
            else
            {
                reward.AddProduct(prize);
            }
        }

        reward.AddToThePlayer();
        Record.IncrementProgressionStep();
    });
}
