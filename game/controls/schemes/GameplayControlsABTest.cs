using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Which controls the game chooses for a player who has not chosen.</summary>
[TableSchema("gameplayControlsABTest")]
public sealed class GameplayControlsABTest() : Table<string, GameplayControlsABTestEntity>(row => row.Key);

public sealed class GameplayControlsABTestEntity
{
    public required string Key { get; init; }

    /// <summary>The key of a row of <see cref="GameplayControlsConfigs"/>.</summary>
    [NamesRow<GameplayControlsConfigs>]
    public string GameplayControls { get; init; } = "";
}
