namespace Rackmoor;

/// <summary>Writes how a match ended into the player's records, and into the result that the map shows.</summary>
public static class MatchOutcome
{
    private static PlayerData Player => PlayerDataService.Instance.PlayerData;

    private static string Tour => WorldLayoutService.Instance.currentTourLayout.Value!.name;

    private static LevelResult Result => LevelService.Instance.LastLevelPlayedResult;

    /// <summary>The best of this level so far.</summary>
    public static int GetStars(int level) => Math.Max(0, Player.MetaGame.ToursData.GetStars(Tour, level));

    /// <summary>A match begins: the last one's result is over.</summary>
    public static void Clear(int level)
    {
        Result.Stars = 0;
        Result.StarsCollected = 0;
        Result.StarsHighScore = GetStars(level);
        // A level that is only played again leaves to the map what the match before has unlocked.
        Result.LevelUnlocked &= MatchVariables.Instance.isReplay.Value;
        Result.AdvanceToNextLevel = false;
    }

    public static void RecordWin(int level, int stars)
    {
        var previous = GetStars(level);
        Result.AdvanceToNextLevel = true;
        Result.LevelPlayedIndex = level;
        Result.Stars = stars;
        Result.StarsCollected = Math.Max(0, stars - previous);
        Result.StarsHighScore = Math.Max(stars, previous);
        Result.StarsToAnimate += Result.StarsCollected;
        Player.Profile.IncreaseTotalStars(Result.StarsCollected);
        Player.MetaGame.ToursData.SetStars(Tour, level, stars, keepMaximum: true);

        Result.LevelUnlocked = level >= Player.Profile.MaximumUnlockedLevelIndex;
        if (Result.LevelUnlocked)
        {
            Player.Profile.SetMaximumUnlockedLevel(level + 1);
            Player.MetaGame.UnlockingLevel.SetUnlockingLevel(level + 1);
        }
    }

    public static void RecordLoss(int level)
    {
        Result.LevelPlayedIndex = level;
        Result.Stars = 0;
        Result.StarsCollected = 0;
        Result.StarsHighScore = GetStars(level);
    }
}
