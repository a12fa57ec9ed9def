using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>What shots are worth.</summary>
[TableSchema("shotAwardConfiguration")]
public sealed class ShotAwardConfiguration() : Table<string, ShotAwardConfigurationEntity>(row => row.Key);

public sealed class ShotAwardConfigurationEntity
{
    public required string Key { get; init; }

    /// <summary>For each ball that counts.</summary>
    public int TargetAward { get; init; }

    /// <summary>For a ball that another one pushed in.</summary>
    public int CombinationShotAward { get; init; }

    /// <summary>For the second ball in a row; twice as much for the third, and so on.</summary>
    public int ConsecutiveShotAward { get; init; }

    public int CushionShotAward { get; init; }

    /// <summary>For each ball after the first of one shot.</summary>
    public int MultiShotAward { get; init; }

    /// <summary>For each turn that is left at the end.</summary>
    public int RemainingShotAward { get; init; }

    /// <summary>The same once the player took extra turns.</summary>
    public int RemainingExtraShotAward { get; init; }
}

public sealed class ShotAwardConfigurationEntityObserver : EntityObserver<ShotAwardConfiguration, ShotAwardConfigurationEntity, string>;
