using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Draws whether there is a reward, and which. Who has lost lately gets more of them.</summary>
public sealed partial class PocketRewardsRuleOn
{
    public PocketRewardsEntityObserver pocketRewardsEntityObserver = new() { entityKey = "default" };
    public LevelUnlockablesEntityObserver pocketRewardsUnlockEntityObserver = new() { entityKey = "pocketRewards" };

    /// <summary>Of no use after the last ball.</summary>
    public string[] lastBallBlacklistedRewardKeys = [PocketRewardIds.ExtraShot, PocketRewardIds.MoveCueBall, PocketRewardIds.AimBoost];

    private List<PocketRewardsWeight> cachedRewardsList = [];
    private RewardProbabilityHelper.RewardChanceEntry[] rewardChanceEntries = [];

    /// <summary>The rewards that may still appear in this match.</summary>
    public IReadOnlyList<PocketRewardsWeight> CachedRewardsList => cachedRewardsList;

    private static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    private PocketReward Settings => pocketRewardsEntityObserver.Entity;

    public override bool IsActive(RulesetIndexer indexer) =>
        Settings.Enabled && Profile.MaximumUnlockedLevelIndex >= pocketRewardsUnlockEntityObserver.Entity.LevelUnlock;

    private void CollectRewards()
    {
        cachedRewardsList = [.. ConfigurationService.Get<PocketRewardsWeights>().Values];
        var match = GameplayService.Instance.CurrentMatch!;
        if (!match.HasAttempted() || match.Ruleset.TurnRule.HasUnlimitedTurns())
        {
            RemoveReward(PocketRewardIds.ExtraShot);
        }

        if (!FTUETracker.FtueRepositionTracker.IsComplete)
        {
            RemoveReward(PocketRewardIds.MoveCueBall);
        }

        if (!FTUETracker.FtueAimBoostTracker.IsComplete)
        {
            RemoveReward(PocketRewardIds.AimBoost);
        }

        if (LevelVariables.Instance.currentLevel.Value!.CoinEntryCost() == 0)
        {
            // Many times nothing is nothing.
            Array.ForEach([PocketRewardIds.Coins5Entry, PocketRewardIds.Coins7_5Entry, PocketRewardIds.Coins10Entry], RemoveReward);
        }

        ProcessRewardProbabilities(isLastBall: false);
    }

    private void RemoveReward(string key) => cachedRewardsList.RemoveAll(reward => reward.Key == key);

    private void ProcessRewardProbabilities(bool isLastBall)
    {
        if (isLastBall)
        {
            Array.ForEach(lastBallBlacklistedRewardKeys, RemoveReward);
        }

        rewardChanceEntries = RewardProbabilityHelper.ProcessRewardProbabilities(cachedRewardsList, Profile.FailsCounter);
    }

    private bool ShouldAwardReward() =>
        MatchState == MatchState.Ongoing
        && TurnVariables.Instance.currentTurn.Value > Settings.TurnLimitMin
        && matchAppearanceCounter.Value < Settings.MatchMaxAppearanceLimit
        && Application.Random.NextSingle() <= Settings.FixedChanceRate + Settings.VariableChanceRate * Profile.FailsCounter;

    private void SelectRewardOnPocket(VisualPocket pocket)
    {
        var draw = Application.Random.NextSingle();
        var chosen = Array.Find(rewardChanceEntries, entry => entry.MaximumChance != 0 && entry.MaximumChance >= draw);
        if (chosen.RewardId is { } awardId)
        {
            SelectAward(awardId, pocket);
        }
    }
}
