namespace Rackmoor;

/// <summary>The player's cues. He has the first one, until there is a room to choose others in.</summary>
public static class CuesService
{
    public static CueDataVariable CurrentCueData => CueVariables.Instance.currentCueData;

    public static CueData? EquippedCueData => CurrentCueData.Value;

    public static bool IsCueInUse(CueData cue) => EquippedCueData?.CueProductId == cue.CueProductId;

    public static bool IsOnFavoriteList(CueData cue) => false;
}
