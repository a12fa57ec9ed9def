namespace Korvelin.FetchableAssets;

/// <summary>How this build fetches content, and the addresses that follow from it. What the file leaves out is off.</summary>
public sealed class KVFetchablesRuntimeSettings
{
    public const string FileName = "kv_settings.json";

    /// <summary>Catalogues are fetched packed.</summary>
    public bool useCompressedRemoteCatalog;

    /// <summary>The way from the server's address to a version.</summary>
    public string remoteInfix = "";

    /// <summary>A developer's own server, which he is asked about at the start.</summary>
    public string DataStorageEndpoint = "";

    public bool WaitForDebugIpInput;

    public static KVFetchablesRuntimeSettings Load()
    {
        var members = ReadMembers();
        return new()
        {
            useCompressedRemoteCatalog = members.GetValueOrDefault(nameof(useCompressedRemoteCatalog)) is true,
            remoteInfix = members.GetValueOrDefault(nameof(remoteInfix)) as string ?? "",
            DataStorageEndpoint = members.GetValueOrDefault(nameof(DataStorageEndpoint)) as string ?? "",
            WaitForDebugIpInput = members.GetValueOrDefault(nameof(WaitForDebugIpInput)) is true,
        };
    }

    public static string GetCatalogName(int version) => $"catalog_{version}.json";

    /// <summary>The folder of all versions that this build can read.</summary>
    public static string DefaultGenerationPath(EnvironmentContext environment) => Join(environment.DataStorageEndpoint, environment.RuntimeProfile.generationVersion);

    /// <summary>The folder of a version on the server.</summary>
    public string DynamicLoadPath(EnvironmentContext environment, int contentVersion) =>
        Join(environment.DataStorageEndpoint, remoteInfix.Replace("{GenerationVersion}", environment.RuntimeProfile.generationVersion).Replace("{ContentVersion}", $"{contentVersion}"));

    public string GetRemoteCatalogPath(EnvironmentContext environment, int version) => Join(DynamicLoadPath(environment, version), GetCatalogName(version));

    public string GetCompressedCatalogRemotePath(EnvironmentContext environment, int version) => $"{GetRemoteCatalogPath(environment, version)}.gz";

    private static Dictionary<string, object?> ReadMembers()
    {
        using var file = new StreamReader(Application.Content.Shipped.Open(FileName));
        try
        {
            return Json.Deserialize(file.ReadToEnd()) as Dictionary<string, object?> ?? throw new FormatException("it holds no settings");
        }
        catch (FormatException e)
        {
            throw new ContentException(FileName, e.Message, e);
        }
    }

    private static string Join(string folder, string name) => folder.EndsWith('/') ? folder + name : $"{folder}/{name}";
}
