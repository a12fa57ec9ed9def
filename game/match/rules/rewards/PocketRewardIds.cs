namespace Rackmoor;

/// <summary>The rewards that pockets may hold.</summary>
public static class PocketRewardIds
{
    public const string ExtraShot = "extraShot";
    public const string MoveCueBall = "moveCueBall";
    public const string AimBoost = "aimBoost";

    /// <summary>Collected for a tournament.</summary>
    public const string PocketGoodies = "pocketGoodies";

    // Coins: five times, seven and a half times and ten times what the level costs.
    public const string Coins5Entry = "coins5Entry";
    public const string Coins7_5Entry = "coins7_5Entry";
    public const string Coins10Entry = "coins10Entry";
}
