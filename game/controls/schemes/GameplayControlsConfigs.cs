using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>The ways to aim and shoot, classic and new.</summary>
[TableSchema("gameplayControlsConfigs")]
public sealed class GameplayControlsConfigs() : Table<string, GameplayControlsConfig>(row => row.Key);

public sealed class GameplayControlsConfig
{
    public required string Key { get; init; }

    public bool NewControlsEnabled { get; init; }

    /// <summary>From this level on the cue points at any of the balls that count when a turn begins.</summary>
    public int RandomAimMinLevel { get; init; }

    public float AimWheelSensitivity { get; init; }

    public float AimWheelSensitivityBall { get; init; }

    public float GuidelineMinLength { get; init; }
}
