namespace Rackmoor;

/// <summary>Asks the player for his name.</summary>
public sealed class FTUEPickYourNameTracker : FTUEPopupTracker
{
    /// <summary>Counts from 0. Before it is open he is not asked, and behind it no more.</summary>
    public int maxUnlockedLevel = 9;

    protected override bool IsOutOfDate => maxUnlockedLevel < Profile.MaximumUnlockedLevelIndex;

    public override bool ShouldShowFTUE() => Profile.MaximumUnlockedLevelIndex >= maxUnlockedLevel;
}
