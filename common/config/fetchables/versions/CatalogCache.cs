using System.Text;
using Korvelin.Persistence;

namespace Korvelin.FetchableAssets;

/// <summary>The catalogues on this machine, and which version was put in place last. All of it can be fetched again.</summary>
internal static class CatalogCache
{
    public static string Root => Path.Combine(Application.Host.CacheFolder, "_kv_fetchables_");

    /// <summary>A new build begins with its own content again.</summary>
    public static string ApplicationVersion => typeof(CatalogCache).Assembly.GetName().Version!.ToString(3);

    public static string CatalogVersionPrefsKey(EnvironmentContext environment) =>
        $"{environment.Name}_{ApplicationVersion}_{environment.RuntimeProfile.generationVersion}_{environment.Server}___kv_catalog_version__";

    public static int GetLatestUsedCatalogVersion(EnvironmentContext environment) =>
        Application.Preferences.GetInt(CatalogVersionPrefsKey(environment), environment.RuntimeProfile.contentVersion);

    public static void SetLatestUsedCatalogVersion(EnvironmentContext environment, int version) =>
        Application.Preferences.Set(CatalogVersionPrefsKey(environment), version);

    /// <summary>Null when it isn't here, or broken. May run on any thread.</summary>
    public static ContentCatalogData? Read(EnvironmentContext environment, int version)
    {
        var path = GetCachedCatalogPath(environment, version);
        try
        {
            return File.Exists(path) ? ContentCatalogData.Read(File.ReadAllText(path), version) : null;
        }
        catch (Exception e) when (e is FormatException || e.IsDiskRefusal())
        {
            Application.Log.Warning($"{path} can't be read: {e.Message}");
            return null;
        }
    }

    /// <summary>It stands in its place only when it is whole. May run on any thread.</summary>
    public static void SaveCatalogToDisk(Disk disk, EnvironmentContext environment, ContentCatalogData catalogue) =>
        disk.Replace(GetCachedCatalogPath(environment, catalogue.Version), Encoding.UTF8.GetBytes(catalogue.Text));

    /// <summary>Deletes those of all other versions. May run on any thread.</summary>
    public static void DeleteOthers(Disk disk, EnvironmentContext environment, IEnumerable<ContentCatalogData> needed)
    {
        var names = needed.Select(catalogue => KVFetchablesRuntimeSettings.GetCatalogName(catalogue.Version)).ToHashSet();
        foreach (var file in Directory.CreateDirectory(GetFolder(environment)).EnumerateFiles().Where(file => !names.Contains(file.Name)))
        {
            disk.Delete(file.FullName);
        }
    }

    private static string GetCachedCatalogPath(EnvironmentContext environment, int version) =>
        Path.Combine(GetFolder(environment), KVFetchablesRuntimeSettings.GetCatalogName(version));

    private static string GetFolder(EnvironmentContext environment) => Path.Combine(Root, environment.Name, environment.RuntimeProfile.generationVersion, environment.Server);
}
