using Kv.Ads;

namespace Rackmoor;

/// <summary>One more shot for a player who has run out of turns and owns none. Each match offers it anew.</summary>
public sealed class OutOfTurnsRewardedVideoAd : RewardedVideoAd
{
    private static bool OwnsShots => BoosterVariables.Instance.extraShotsDefinition.WalletVariable.Value > 0;

    public override void Initialize(Placement placement)
    {
        base.Initialize(placement);

        // A match may have begun before there were videos.
        ResetAdPlacement();
        GameplayService.Instance.OnMatchAwakeEvent += ResetAdPlacement;
    }

    public override bool IsMeetingAdLimitRequirement() => RemainingViews > 0;

    public override string RequirementsToString() => base.RequirementsToString() + $"No extra shots: {!OwnsShots}\n";

    protected override bool IsMeetingAdSpecificRequirements() => IsMeetingUnlockedLevelRequirement() && !OwnsShots;
}
