namespace Rackmoor;

/// <summary>Explains the cue room to who enters it for the first time.</summary>
public sealed class FTUECueRoomTracker : FTUEPopupTracker
{
    /// <summary>Whoever has come farther knows the room. Counts from 0.</summary>
    public required int maxLevelToShow;

    protected override bool IsOutOfDate => maxLevelToShow < Profile.MaximumUnlockedLevelIndex;

    /// <summary>The lesson that leads there comes first.</summary>
    public override bool ShouldShowFTUE() => FtueCueRoomEntryTracker.IsComplete;
}
