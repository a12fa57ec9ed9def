using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>How lives come back.</summary>
[TableSchema("livesToPlay")]
public sealed class LivesToPlay() : Table<string, LivesToPlayEntity>(row => row.Key);

public sealed class LivesToPlayEntity
{
    public required string Key { get; init; }

    /// <summary>No more come back by themselves.</summary>
    [AtLeast(1)]
    public int MaxLives { get; init; }

    [AtLeast(1, AtMost = 86400)]
    public float RechargeIntervalSeconds { get; init; }
}

public sealed class LivesToPlayEntityObserver : EntityObserver<LivesToPlay, LivesToPlayEntity, string>;
