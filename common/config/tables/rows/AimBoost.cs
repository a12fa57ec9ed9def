using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>By how much an aim boost makes the cue's aim better, on its scale from 0 to 100.</summary>
public sealed class AimBoost : Table<string, AimBoostEntity>
{
    protected override string GetPrimaryKey(AimBoostEntity entity) => entity.Key;
}

public sealed class AimBoostEntity
{
    public required string Key { get; init; }

    public int BoostAmount { get; init; }
}
