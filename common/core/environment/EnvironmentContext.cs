namespace Korvelin.FetchableAssets;

/// <summary>Where fetched content comes from.</summary>
public sealed class EnvironmentContext(string dataStorageEndpoint, string name, RuntimeProfile runtimeProfile)
{
    public string DataStorageEndpoint { get; set; } = dataStorageEndpoint;

    public string Name { get; } = name;

    /// <summary>Each server counts its versions by itself.</summary>
    public string Server => ServerName.Of(DataStorageEndpoint);

    public RuntimeProfile RuntimeProfile { get; } = runtimeProfile;
}

/// <summary>The content that belongs to a build.</summary>
public sealed class RuntimeProfile
{
    public string identifier = "";
    public string generationVersion = "";
    public int contentVersion = -1;
}
