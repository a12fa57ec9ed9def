namespace Rackmoor;

/// <summary>Tells, in the first match for a crown, what counts as a try.</summary>
public sealed class FTUECrownTracker : FTUEPopupTracker
{
    public override bool ShouldShowFTUE() =>
        !DevelopmentSettings.NeverShowCrownAnimation && CrownsService.Instance.isCurrentMatchCrownWorth && CrownsService.Instance.HasPassedMinimumLevel;
}
