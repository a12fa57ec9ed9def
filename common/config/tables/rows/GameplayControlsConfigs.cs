using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>The controls that there are.</summary>
public sealed class GameplayControlsConfigs : Table<string, GameplayControlsConfig>
{
    protected override string GetPrimaryKey(GameplayControlsConfig entity) => entity.Key;
}

public sealed class GameplayControlsConfig
{
    public required string Key { get; init; }

    public bool NewControlsEnabled { get; init; }

    /// <summary>From this level on the cue points at any of the balls that count when a turn begins.</summary>
    public int RandomAimMinLevel { get; init; }
}
