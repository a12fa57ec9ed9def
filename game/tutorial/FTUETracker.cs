namespace Rackmoor;

/// <summary>Knows whether the player has had a lesson. There are no lessons yet, so he knows everything.</summary>
public class FTUETracker : DataAsset
{
    public bool IsComplete => true;
}

/// <summary>The lesson that teaches to take a failed shot back.</summary>
public sealed class FTUEForcedUndoTracker : FTUETracker
{
    public bool ShouldShowFTUE() => !IsComplete;
}
