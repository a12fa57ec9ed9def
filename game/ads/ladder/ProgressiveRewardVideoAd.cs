namespace Rackmoor;

/// <summary>A ladder of videos, each of which pays more than the one before. It begins with the first, and ends a day later.</summary>
public sealed class ProgressiveRewardVideoAd : RewardedVideoAd
{
    /// <summary>Shortly before the end no video is offered: the prize would come too late.</summary>
    private static readonly TimeSpan TIME_LEFT_OFFSET = TimeSpan.FromSeconds(45);

    private Dictionary<int, List<RewardInfo>>? rewardsForSteps;

    public Dictionary<int, List<RewardInfo>> RewardsForSteps => rewardsForSteps ??= ProgressiveVideoRewardsRewardHandler.FetchRewards(MaximumViews);

    /// <summary>1 for the first.</summary>
    public int CurrentProgressionStep => PlayerDataService.Instance.PlayerData.MetaGame.ProgressiveVideoRewardsData.CurrentProgressionStep;

    public bool HasBeganProgression => CurrentProgressionStep > 1;

    public TimeSpan TimeLeftToResetWithOffset => TimeLeftToReset - TIME_LEFT_OFFSET;

    public bool CanShowAdsForCurrentProgression => TimeLeftToResetWithOffset > TimeSpan.Zero;

    /// <summary>A film waits on it, or on the next one.</summary>
    public bool CanBeClimbed => IsInitialized && IsMeetingUnlockedLevelRequirement() && (!HasBeganProgression || (RemainingViews > 0 && CanShowAdsForCurrentProgression));

    public override void ResetAdPlacement()
    {
        rewardsForSteps = ProgressiveVideoRewardsRewardHandler.Reset(MaximumViews);
        base.ResetAdPlacement();
    }

    /// <summary>For developers: as if the film of this stair had been watched.</summary>
    internal void PayStep() => PlayerDataService.Instance.SaveTogether(OnReward);

    /// <summary>For developers: so much time is left.</summary>
    internal void EndIn(TimeSpan left)
    {
        AdLimitCooldown.MoveTracker(left - TimeLeftToResetWithOffset);
        StartWaitForResetResumable();
    }

    protected override void OnReward()
    {
        if (RemainingViews <= 0)
        {
            return;
        }

        if (!HasBeganProgression)
        {
            ResetAdLimitCooldown();
        }

        var prizes = RewardsForSteps.GetValueOrDefault(CurrentProgressionStep) ?? [];
        ProgressiveVideoRewardsRewardHandler.GiveStepReward(prizes);
        Rewards = [.. prizes.Select(prize => new RewardedVideoRewardData(prize.Id, prize.Amount))];
        base.OnReward();
    }
}
