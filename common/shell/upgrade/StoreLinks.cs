using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Where new versions of the game are to be had.</summary>
[TableSchema("storeLinks")]
public sealed class StoreLinks() : Table<string, StoreLink>(row => row.Key);

public sealed class StoreLink
{
    public required string Key { get; init; }

    /// <summary>For all but Android.</summary>
    public string Appstore { get; init; } = "";

    /// <summary>For Android.</summary>
    public string Playstore { get; init; } = "";
}

public sealed class StoreLinksConfigurationObserver : EntityObserver<StoreLinks, StoreLink, string>;
