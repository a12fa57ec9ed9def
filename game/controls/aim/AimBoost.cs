using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>By how much an aim boost makes the cue's aim better, on its scale from 0 to 100.</summary>
[TableSchema("aimBoost")]
public sealed class AimBoost() : Table<string, AimBoostEntity>(row => row.Key);

public sealed class AimBoostEntity
{
    public required string Key { get; init; }

    [AtLeast(1)]
    public int BoostAmount { get; init; }
}

public sealed class AimBoostEntityObserver : EntityObserver<AimBoost, AimBoostEntity, string>;
