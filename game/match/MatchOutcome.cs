namespace Rackmoor;

/// <summary>Writes how a match ended into the player's records, and into the result that the map shows.</summary>
public static class MatchOutcome
{
    /// <summary>The best of this level so far.</summary>
    public static int StoredStars => Math.Max(0, Player.MetaGame.ToursData.GetStars(Tour, Level));

    private static PlayerData Player => PlayerDataService.Instance.PlayerData;

    private static int Level => Player.Profile.CurrentLevelNumberIndex;

    private static string Tour => WorldLayoutService.Instance.currentTourLayout.Value!.name;

    private static LevelResult Result => LevelService.Instance.LastLevelPlayedResult;

    /// <summary>A match begins: the last one's result is over.</summary>
    public static void Clear()
    {
        Result.Stars = 0;
        Result.StarsCollected = 0;
        Result.StarsHighScore = StoredStars;
        // A level that is only played again leaves to the map what the match before has unlocked.
        Result.LevelUnlocked &= MatchVariables.Instance.isReplay.Value;
        Result.AdvanceToNextLevel = false;
    }

    public static void RecordWin(int stars)
    {
        var previous = StoredStars;
        Result.AdvanceToNextLevel = true;
        Result.LevelPlayedIndex = Level;
        Result.Stars = stars;
        Result.StarsCollected = Math.Max(0, stars - previous);
        Result.StarsHighScore = Math.Max(stars, previous);
        Result.StarsToAnimate += Result.StarsCollected;
        Player.Profile.IncreaseTotalStars(Result.StarsCollected);
        Player.MetaGame.ToursData.SetStars(Tour, Level, stars, keepMaximum: true);

        Result.LevelUnlocked = Level >= Player.Profile.MaximumUnlockedLevelIndex;
        if (Result.LevelUnlocked)
        {
            Player.Profile.SetMaximumUnlockedLevel(Level + 1);
            Player.MetaGame.UnlockingLevel.SetUnlockingLevel(Level + 1);
        }
    }

    public static void RecordLoss()
    {
        Result.LevelPlayedIndex = Level;
        Result.Stars = 0;
        Result.StarsCollected = 0;
        Result.StarsHighScore = StoredStars;
    }
}
