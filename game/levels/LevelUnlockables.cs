using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>What the game adds as the player gets on.</summary>
[TableSchema("levelUnlockables")]
public sealed class LevelUnlockables() : Table<string, LevelUnlockable>(row => row.Key);

public sealed class LevelUnlockable
{
    public required string Key { get; init; }

    /// <summary>From this level on; 1 is the first. Pockets hold rewards from the one after it.</summary>
    public int LevelUnlock { get; init; }

    /// <summary>The player has come so far.</summary>
    public bool HasBeenReached() => PlayerDataService.Instance.PlayerData.Profile.MaximumUnlockedLevelIndex + 1 >= LevelUnlock;
}

public sealed class LevelUnlockablesEntityObserver : EntityObserver<LevelUnlockables, LevelUnlockable, string>;
