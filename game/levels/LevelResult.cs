namespace Rackmoor;

/// <summary>How the last match ended, for the map that shows it.</summary>
public sealed class LevelResult : DataAsset
{
    /// <summary>It was won.</summary>
    public bool AdvanceToNextLevel { get; set; }

    public int Stars { get; set; }

    /// <summary>Stars that the map still has to fly to their level.</summary>
    public int StarsToAnimate { get; set; }

    /// <summary>How many more stars than the best match before.</summary>
    public int StarsCollected { get; set; }

    /// <summary>The best of all matches of this level.</summary>
    public int StarsHighScore { get; set; }

    /// <summary>The match unlocked the next level.</summary>
    public bool LevelUnlocked { get; set; }

    /// <summary>Counts from 0.</summary>
    public int LevelPlayedIndex { get; set; }

    protected override void OnDisable()
    {
        AdvanceToNextLevel = LevelUnlocked = false;
        Stars = StarsToAnimate = StarsCollected = StarsHighScore = LevelPlayedIndex = 0;
    }
}
