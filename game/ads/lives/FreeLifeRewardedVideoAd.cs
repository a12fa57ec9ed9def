namespace Rackmoor;

/// <summary>A life for a player who has not all of them.</summary>
public sealed class FreeLifeRewardedVideoAd : RewardedVideoAd
{
    private static LivesService Lives => LivesService.Instance;

    public override string RequirementsToString() =>
        base.RequirementsToString() + $"Lives not full: {!Lives.IsFull}\nDoesn't have infinite lives: {!Lives.HasInfiniteLivesModifier}\n";

    /// <summary>Also for developers, who let every video be offered.</summary>
    protected override bool IsMeetingAdSpecificRequirements() => IsMeetingUnlockedLevelRequirement() && !Lives.IsFull && !Lives.HasInfiniteLivesModifier;

    protected override void OnReward()
    {
        // The last one may have come by itself meanwhile: then the video has cost nothing.
        if (Lives.AddLife(TransactionsContextKeys.REWARDED_VIDEO))
        {
            base.OnReward();
        }
    }
}
