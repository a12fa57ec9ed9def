namespace Rackmoor;

/// <summary>Shows the button of the cue room when the first cue can be rented.</summary>
public sealed class FTUECueRoomEntryTracker : FTUELevelTracker;
