using Korvelin.FetchableAssets;

namespace Korvelin.Core;

/// <summary>The addresses and ids of one environment. An empty address means that there is no such server.</summary>
public class BuildEnvironmentSettings : DataAsset
{
    public NetworkSettings NetworkSettings { get; init; } = new();

    public string DisplayName { get; init; } = "";

    /// <summary>Where content can be fetched.</summary>
    public string DataStorageEndPoint { get; set; } = "";

    /// <summary>Where the player's consents are kept.</summary>
    public string PemmixEndPoint { get; init; } = "";

    public string FacebookAppId { get; init; } = "";

    public string[] FacebookLoginPermissions { get; init; } = [];

    public RuntimeProfile FetchableProfile { get; init; } = new();

    public EnvironmentContext CreateContext() => new(DataStorageEndPoint, DisplayName, FetchableProfile);
}

public sealed class NetworkSettings
{
    public string quorlEndpoint = "";
    public string mirevastEndpoint = "";

    /// <summary>Tells in which country the player is.</summary>
    public string ip2CountryEndpoint = "";
}
