using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>How the counter of lost matches moves.</summary>
[TableSchema("failsCounterSettings")]
public sealed class FailsCounterSettings() : Table<string, FailsCounterSetting>(row => row.Key);

public sealed class FailsCounterSetting
{
    public required string Key { get; init; }

    /// <summary>Added when a match begins.</summary>
    public int Increment { get; init; }

    /// <summary>A won match takes the increment back, and this as well.</summary>
    public int Decrement { get; init; }

    public int Min { get; init; }

    [AtLeast(0, NotBelow = nameof(Min))]
    public int Max { get; init; }
}

public sealed class FailsCounterSettingsEntityObserver : EntityObserver<FailsCounterSettings, FailsCounterSetting, string>;
