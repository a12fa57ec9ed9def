namespace Rackmoor;

/// <summary>The products that the game itself speaks of.</summary>
public static class ProductIds
{
    public const string Coins = "coin";
    public const string Life = "life";
    public const string Undo = "cons:Undo";
    public const string Reposition = "cons:Reposition";
    public const string AimBoost = "cons:AimBoost";

    /// <summary>Counted in turns.</summary>
    public const string ExtraShots = "cons:Shots";

    /// <summary>Counted in minutes.</summary>
    public const string InfiniteLives = "cons:InfiniteLives";
    public const string LifeRefill = "cons:life_refill";

    /// <summary>The ids of all cues begin with it.</summary>
    public const string CuePrefix = "cue:";

    public static bool IsCue(string productId) => productId.StartsWith(CuePrefix, StringComparison.OrdinalIgnoreCase);
}
