using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>What the game adds as the player gets on.</summary>
[TableSchema("levelUnlockables")]
public sealed class LevelUnlockables() : Table<string, LevelUnlockable>(row => row.Key);

public sealed class LevelUnlockable
{
    public required string Key { get; init; }

    /// <summary>From the level with this index on; 0 is the first.</summary>
    public int LevelUnlock { get; init; }
}

public sealed class LevelUnlockablesEntityObserver : EntityObserver<LevelUnlockables, LevelUnlockable, string>;
