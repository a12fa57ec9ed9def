using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>The levels that are hard. The others have no row.</summary>
[TableSchema("levelDifficultySettings")]
public sealed class LevelDifficultySettings() : Table<int, LevelDifficultySetting>(row => row.LevelNumber);

public sealed class LevelDifficultySetting
{
    /// <summary>As the player sees it.</summary>
    [AtLeast(1)]
    public int LevelNumber { get; init; }

    /// <summary>A name of <see cref="Rackmoor.LevelDifficulty"/>; its words may stand apart.</summary>
    [NamesDifficulty]
    public string LevelDifficulty { get; init; } = "";

    public static bool TryRead(string name, out LevelDifficulty difficulty) => Enum.TryParse(name.Replace(" ", ""), out difficulty);
}

public sealed class NamesDifficultyAttribute() : NamesAttribute("difficulty")
{
    public override bool IsThere(object name) => LevelDifficultySetting.TryRead((string)name, out var difficulty) && Enum.IsDefined(difficulty);
}
