namespace Rackmoor;

/// <summary>What a cue is to the player now.</summary>
public enum CueState
{
    Unavailable,

    /// <summary>The player owns it.</summary>
    Available,
    InUse,
    LockedByLevel,
    LockedByStars,
    Claimable,
    Rentable,
}
