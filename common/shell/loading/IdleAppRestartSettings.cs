using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>After how long in the background the game starts afresh.</summary>
[TableSchema("idleAppRestartSettings")]
public sealed class IdleAppRestartSettings() : Table<string, IdleAppRestartSetting>(row => row.Key);

public sealed class IdleAppRestartSetting
{
    public required string Key { get; init; }

    /// <summary>Seconds.</summary>
    [AtLeast(1, AtMost = 604800)]
    public int BackgroundTimeout { get; init; }
}
