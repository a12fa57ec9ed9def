namespace Rackmoor;

/// <summary>Where the player gets the cues that he doesn't have. Each field that gives some answers when the game starts.</summary>
public sealed partial class CuesService
{
    /// <summary>So many stars lead to a cue; 0 for one that is not to be had for stars.</summary>
    public Func<CueData, int> GetStarRequirements { get; set; } = static _ => 0;

    /// <summary>The level, as the player reads it, at which a cue waits in a box; 0 for one that doesn't.</summary>
    public Func<CueData, int> GetBoxLevel { get; set; } = static _ => 0;

    /// <summary>Where a cue can be bought now or later; null for one that isn't for sale.</summary>
    public Func<CueData, CueSale?> GetSale { get; set; } = static _ => null;
}
