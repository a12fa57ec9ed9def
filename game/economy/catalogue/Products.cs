namespace Rackmoor;

/// <summary>What the player can own.</summary>
public static class Products
{
    public const string Coins = "coin";
    public const string Undo = "cons:Undo";
    public const string Reposition = "cons:Reposition";
    public const string AimBoost = "cons:AimBoost";

    /// <summary>Counted in turns.</summary>
    public const string ExtraShots = "cons:Shots";
}
