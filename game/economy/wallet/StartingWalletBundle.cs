using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>What a new player starts with.</summary>
[TableSchema("startingWalletBundle")]
public sealed class StartingWalletBundle() : Table<string, StartingWalletBundleEntity>(row => row.Key);

public sealed class StartingWalletBundleEntity
{
    public required string Key { get; init; }

    /// <summary>What the welcome shows.</summary>
    [NamesBundle]
    public string BundleId { get; init; } = "";

    /// <summary>Done once; it fills the wallet.</summary>
    [NamesTransaction]
    public string Transaction { get; init; } = "";
}
