using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>The levels that are hard. The others have no row.</summary>
public sealed class LevelDifficultySettings : Table<int, LevelDifficultySetting>
{
    protected override int GetPrimaryKey(LevelDifficultySetting entity) => entity.LevelNumber;
}

public sealed class LevelDifficultySetting
{
    /// <summary>As the player sees it.</summary>
    public int LevelNumber { get; init; }

    /// <summary>A name of <c>LevelDifficulty</c>; its words may stand apart.</summary>
    public string LevelDifficulty { get; init; } = "";
}
