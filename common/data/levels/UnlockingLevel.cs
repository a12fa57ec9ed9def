using static Korvelin.Rackmoor.PlayerDataService;

namespace Rackmoor;

/// <summary>The level that the map still has to unlock before the player's eyes.</summary>
public sealed class UnlockingLevel : IRecord
{
    private const int None = -1;

    /// <summary>Counts from 0.</summary>
    public int UnlockingLevelNumber { get; private set; } = None;

    /// <summary>The first level is open from the start.</summary>
    public bool IsUnlocking => UnlockingLevelNumber > 0;

    public void NameFields(RecordFields fields) => UnlockingLevelNumber = fields.Value("unlockingLevelNumber", UnlockingLevelNumber);

    public void SetUnlockingLevel(int levelNumber) => UnlockingLevelNumber = Changed(levelNumber);

    public void ClearUnlockingLevel() => SetUnlockingLevel(None);
}
