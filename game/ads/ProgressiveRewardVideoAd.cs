namespace Rackmoor;

/// <summary>A ladder of videos, each of which pays more than the one before. Only testers climb it yet: their videos are over at once.</summary>
public sealed class ProgressiveRewardVideoAd
{
    private static readonly TimeSpan Window = TimeSpan.FromHours(24);

    private DateTimeOffset begin = Application.Clock.GetUtcNow();

    /// <summary>The prize was given, and the player has come to the next step.</summary>
    public event Action? OnRewarded;

    /// <summary>The ladder begins anew.</summary>
    public event Action? OnResetEvent;

    /// <summary>Lets testers see it.</summary>
    public bool IsOpenToTesters { get; set; }

    public Dictionary<int, List<RewardInfo>> RewardsForSteps
    {
        get => field ??= ProgressiveVideoRewardsRewardHandler.FetchRewards(MaximumViews);
        private set;
    }

    public int CurrentProgressionStep => PlayerDataService.Instance.PlayerData.MetaGame.ProgressiveVideoRewardsData.CurrentProgressionStep;

    public int MaximumViews => 5;

    public int RemainingViews => MaximumViews + 1 - CurrentProgressionStep;

    public bool HasBeganProgression => CurrentProgressionStep > 1;

    public TimeSpan TimeLeftToResetWithOffset => begin + Window - Application.Clock.GetUtcNow();

    public bool CanShowAdsForCurrentProgression => TimeLeftToResetWithOffset > TimeSpan.Zero;

    public bool IsProgressiveVideoRewardsInitialized => true;

    public bool IsMeetingUnlockedLevelRequirement() => IsOpenToTesters;

    public void ShowAd()
    {
        if (RemainingViews > 0)
        {
            ProgressiveVideoRewardsRewardHandler.GiveStepReward(RewardsForSteps.GetValueOrDefault(CurrentProgressionStep) ?? []);
            OnRewarded?.Invoke();
        }
    }

    public void ResetAdPlacement()
    {
        begin = Application.Clock.GetUtcNow();
        RewardsForSteps = ProgressiveVideoRewardsRewardHandler.Reset(MaximumViews);
        OnResetEvent?.Invoke();
    }
}
