using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>
/// The player's boxes. What a box holds is paid when it enters the queue; then it waits until he can open it. All boxes wait
/// here and open one at a time, whoever gives them.
/// </summary>
[DebuggableClass("Box Reward Service")]
public sealed partial class BoxRewardService : BootstrapServiceBase<BoxRewardService>
{
    public BoxRewardsVariable boxRewardsVariable = new();

    private static WalletVariables Wallet => WalletVariables.Instance;

    private static BoolVariable EndlessInBox => LivesVariables.Instance.areEndlessLivesInBox;

    public override void Initialize()
    {
        DebugMenu.RegisterDebuggableObject(this);
        PlayerDataService.Instance.OnPlayerDataReplacedEvent += DropBoxes;
        CuesService.Instance.GetBoxLevel = cue => IsRewardableCue(cue) ? GetCueUnlockLevel(cue) : 0;
    }

    /// <summary>It waits in a box on the map, or has done so.</summary>
    public static bool IsRewardableCue(CueData cue) => FindLevelWith(cue) is not null;

    /// <summary>Of a cue that waits on the map: at which level, as the player reads it.</summary>
    public static int GetCueUnlockLevel(CueData cue) => FindLevelWith(cue)!.LevelNumber;

    /// <summary>What the player gets for one piece of a booster that was drawn; null when that is just the booster.</summary>
    public static IBundle? GetBundleIdForBoxConsumable(string consumableId) =>
        EconomyWrapper.GetBundle(ConfigurationService.Get<DailyBonusWeights>().GetValueOrDefault(consumableId)?.QelBundleKey ?? "");

    /// <summary>Pays what the box holds, and lets the player open it as soon as he can look at it. A box in which nothing can be given doesn't come.</summary>
    /// <param name="reward">With the settings of its opening. Its cards are made here.</param>
    /// <param name="noteCollected">Saves together with it that it has been paid, so that it never is again.</param>
    public void AddRewardToQueue(RewardData reward, Action? noteCollected = null)
    {
        HideFromCounters(() => PlayerDataService.Instance.SaveTogether(() =>
        {
            reward.AddToThePlayer();
            if (reward.HasPrizes)
            {
                noteCollected?.Invoke();
            }
        }), reward);
        if (reward.HasPrizes)
        {
            reward.SetAnimationSettings(reward.OpenBoxAnimationSettings ?? new());
            reward.OpenBoxAnimationSettings!.cards = reward.GenerateCards(true, reward.StackCards);
            boxRewardsVariable.Queue(reward);
            TryToShowReward();
        }
    }

    /// <summary>What can't be given is taken out of the box.</summary>
    public void AddBoxRewardToPlayer(RewardBoxData box) => RewardService.PayOnce(box, refId =>
    {
        foreach (var (id, count) in box.ConsumablesToQuantity.ToArray())
        {
            var product = EconomyWrapper.GetProduct(id);
            IReadOnlyCollection<IProductAmount> amounts = GetBundleIdForBoxConsumable(id) is { } bundle ? RewardService.Times(bundle, count)
                : product is null ? []
                : [new LocalProductAmount(product, count * RewardService.GetProductUsageMultiplier(id))];
            if (!RewardService.TryGive(amounts, box.Context, refId))
            {
                Application.Log.Error($"The player can't get {count} {id} out of a box");
                box.RemoveConsumable(id);
            }
        }

        foreach (var key in box.BundleKeys.ToArray())
        {
            if (!RewardService.TryGive(RewardService.Times(EconomyWrapper.GetBundle(key), 1), box.Context, refId))
            {
                Application.Log.Error($"The player can't get {key} out of a box");
                box.RemoveBundle(key);
            }
        }
    });

    protected override void OnWake() => Application.Assets.LoadAll(this);

    protected override void OnDestroy()
    {
        DebugMenu.UnregisterDebuggableObject(this);
        PlayerDataService.Instance?.OnPlayerDataReplacedEvent -= DropBoxes;
    }

    private static MidCityRewardLevel? FindLevelWith(CueData cue) => ConfigurationService.Get<MidCityRewardLevels>().Values.FirstOrDefault(
        level => EconomyWrapper.GetBundle(level.QelBundleKey)?.Products.Any(product => product.TextId == cue.CueProductId) ?? false);

    /// <summary>They must not tell what the player hasn't seen, not even while it is paid.</summary>
    private static void HideFromCounters(Action pay, RewardData reward)
    {
        var coins = reward.Coins;
        Wallet.coinsInBoxes.Value += coins;
        EndlessInBox.Value |= !LivesService.Instance.HasInfiniteLivesModifier;
        try
        {
            pay();
        }
        finally
        {
            // What couldn't be given isn't hidden.
            Wallet.coinsInBoxes.Value -= coins - reward.Coins;
            EndlessInBox.Value &= LivesService.Instance.HasInfiniteLivesModifier;
        }
    }

    /// <summary>Another game has taken the place of the one in which they were won.</summary>
    private void DropBoxes()
    {
        boxRewardsVariable.ResetVariable();
        TellCounters();
        Opening.Exit();
    }
}
