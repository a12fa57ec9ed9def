namespace Rackmoor;

/// <summary>Says what the map is.</summary>
public sealed class FTUEFirstTimeInSagamapStep2 : FTUEPopupStep;
