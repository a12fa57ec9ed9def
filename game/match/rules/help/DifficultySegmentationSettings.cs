using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>The turns that a player gets as a gift after several lost matches.</summary>
[TableSchema("difficultySegmentationSettings")]
public sealed class DifficultySegmentationSettings() : Table<string, DifficultySegmentationSetting>(row => row.Key);

public sealed class DifficultySegmentationSetting
{
    public required string Key { get; init; }

    public int FailsCounterMinInclusive { get; init; }

    /// <summary>No upper bound when it equals the lower one.</summary>
    [AtLeast(0, NotBelow = nameof(FailsCounterMinInclusive))]
    public int FailsCounterMaxExclusive { get; init; }

    public int ShotsToAdd { get; init; }
}
