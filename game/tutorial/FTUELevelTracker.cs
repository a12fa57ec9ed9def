namespace Rackmoor;

/// <summary>A lesson that belongs to certain levels.</summary>
public class FTUELevelTracker : FTUEPopupTracker
{
    /// <summary>Count from 0.</summary>
    public int[] onLevels = [];

    protected override bool IsOutOfDate => onLevels.Length > 0 && onLevels.Max() < Profile.MaximumUnlockedLevelIndex;

    public override bool ShouldShowFTUE() => onLevels.Contains(Profile.CurrentLevelNumberIndex);
}
