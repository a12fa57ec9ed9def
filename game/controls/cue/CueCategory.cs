namespace Rackmoor;

/// <summary>How a player comes by a cue.</summary>
public enum CueCategory
{
    Owned,
    Standard,
    Rental,
}
