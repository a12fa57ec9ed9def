namespace Rackmoor;

/// <summary>What friends may see of the player.</summary>
public sealed class PublicProgress : IRecord
{
    /// <summary>Counted from 0.</summary>
    public int MaximumUnlockedLevel { get; set; }

    /// <summary>In percent.</summary>
    public float TotalAccuracy { get; set; }

    public int CushionShots { get; set; }

    public int ComboShots { get; set; }

    public int MultiShots { get; set; }

    public int HighestPotStreak { get; set; }

    public int TotalStars { get; set; }

    public int TotalCitiesCleared { get; set; }

    public string CueProductID { get; set; } = "";

    public int BallsPotted { get; set; }

    public int TotalCrowns { get; set; }

    public void NameFields(RecordFields fields)
    {
        MaximumUnlockedLevel = fields.Value("maximumUnlockedLevel", MaximumUnlockedLevel);
        TotalAccuracy = fields.Value("totalAccuracy", TotalAccuracy);
        CushionShots = fields.Value("cushionShots", CushionShots);
        ComboShots = fields.Value("comboShots", ComboShots);
        MultiShots = fields.Value("multiShots", MultiShots);
        HighestPotStreak = fields.Value("highestPotStreak", HighestPotStreak);
        TotalStars = fields.Value("totalStars", TotalStars);
        TotalCitiesCleared = fields.Value("totalCitiesCleared", TotalCitiesCleared);
        CueProductID = fields.Value("cueProductID", CueProductID);
        BallsPotted = fields.Value("ballsPotted", BallsPotted);
        TotalCrowns = fields.Value("totalCrowns", TotalCrowns);
    }
}
