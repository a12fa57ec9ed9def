namespace Rackmoor;

public static class ProfileDataExtensions
{
    /// <summary>Remembers the cue with which the player plays.</summary>
    public static void SetCurrentCueIdentifier(this ProfileData profile, CueData cue) => profile.SetCurrentCueIdentifier(cue.CueProductId);
}
