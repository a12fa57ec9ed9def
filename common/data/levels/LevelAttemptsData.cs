using static Korvelin.Rackmoor.PlayerDataService;

namespace Rackmoor;

/// <summary>The levels that the player has tried and not won since. Levels count from 0.</summary>
public sealed class LevelAttemptsData
{
    private readonly List<LevelAttemptData> levelAttempts = [];

    /// <summary>Counts an attempt.</summary>
    public void Add(int levelNumber)
    {
        if (!TryGetLevelAttemptData(levelNumber, out var attempt))
        {
            levelAttempts.Add(attempt = new() { LevelNumber = levelNumber });
        }

        attempt!.Attempts = Changed(attempt.Attempts + 1);
    }

    /// <summary>Forgets the level's attempts.</summary>
    public void Remove(int levelNumber)
    {
        if (TryGetLevelAttemptData(levelNumber, out var attempt))
        {
            levelAttempts.Remove(Changed(attempt!));
        }
    }

    public bool HasAttempted(int levelNumber) => TryGetLevelAttemptData(levelNumber, out _);

    public bool TryGetLevelAttemptData(int levelNumber, out LevelAttemptData? attempt)
    {
        attempt = levelAttempts.Find(data => data.LevelNumber == levelNumber);
        return attempt is not null;
    }
}

public sealed class LevelAttemptData
{
    public required int LevelNumber { get; init; }

    public int Attempts { get; set; }

    /// <summary>The player plays for the level's crown.</summary>
    public bool CrownActive { get; set; }
}
