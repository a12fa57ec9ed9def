using static Korvelin.Rackmoor.PlayerDataService;

namespace Rackmoor;

/// <summary>The levels that the player has tried. Levels count from 0.</summary>
public sealed class LevelAttemptsData : IRecord
{
    private readonly List<LevelAttemptData> levelAttempts = [];

    public void NameFields(RecordFields fields) => fields.Collection("levelAttempts", levelAttempts);

    /// <summary>Counts an attempt.</summary>
    public void Add(int levelNumber)
    {
        if (!TryGetLevelAttemptData(levelNumber, out var attempt))
        {
            levelAttempts.Add(attempt = new(levelNumber));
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

public sealed class LevelAttemptData(int levelNumber) : IRecord
{
    private LevelAttemptData() : this(0)
    {
    }

    public int LevelNumber { get; private set; } = levelNumber;

    public int Attempts { get; set; }

    /// <summary>The one try for the level's crown is used up.</summary>
    public bool CrownActive { get; set; }

    public void NameFields(RecordFields fields)
    {
        LevelNumber = fields.Value("LevelNumber", LevelNumber);
        Attempts = fields.Value("Attempts", Attempts);
        CrownActive = fields.Value("CrownActive", CrownActive);
    }
}
