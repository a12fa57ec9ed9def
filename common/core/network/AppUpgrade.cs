using System.Net;

namespace Korvelin.Core;

/// <summary>Asks whether this version of the game should or must be replaced by a newer one.</summary>
public static class AppUpgrade
{
    private static readonly TimeSpan DefaultTimeout = TimeSpan.FromSeconds(2);

    public enum Type
    {
        None = 0,
        Suggested = 1,
        Forced = 2,
        Emergency = 3,
    }

    /// <summary>Never fails: without an answer in time the operation has no configuration.</summary>
    public static async Task<RequestOperation> RequestUpdateTypeForThisAppVersionAsync(string configFileUrl, TimeSpan? timeout = null)
    {
        try
        {
            var body = await SharedHttp.Client.GetTextAsync(configFileUrl).TimeoutAfter(timeout ?? DefaultTimeout, "");
            return new() { AppUpgradeConfig = Config.Read(body) };
        }
        catch (HttpRequestException e) when (e.StatusCode == HttpStatusCode.NotFound)
        {
            return new() { IsAbsent = true };
        }
        catch (Exception e)
        {
            Application.Log.Warning($"The upgrade check had no answer: {e.Message}");
            return new();
        }
    }

    /// <summary>The folder of the upgrade files for this kind of device.</summary>
    public static string GetPlatformSuffix() => "Android";

    public sealed class Config
    {
        public string upgradeType = "none";
        public string upgradeToVersion = "";

        public Type UpgradeType => upgradeType.ToLowerInvariant() switch
        {
            "suggested" => Type.Suggested,
            "forced" => Type.Forced,
            "emergency" => Type.Emergency,
            _ => Type.None,
        };

        public override string ToString() => $"upgrade type : {UpgradeType} - upgrade to version: {upgradeToVersion}";

        public string Write() => Json.Serialize(new Dictionary<string, object?> { [nameof(upgradeType)] = upgradeType, [nameof(upgradeToVersion)] = upgradeToVersion });

        public static Config Read(string body)
        {
            var members = Json.Deserialize(body) as Dictionary<string, object?> ?? throw new FormatException("The upgrade file holds no object.");
            var config = new Config();
            config.upgradeType = members.GetValueOrDefault(nameof(upgradeType)) as string ?? config.upgradeType;
            config.upgradeToVersion = members.GetValueOrDefault(nameof(upgradeToVersion)) as string ?? config.upgradeToVersion;
            return config;
        }
    }

    public sealed class RequestOperation
    {
        public Config? AppUpgradeConfig { get; init; }

        /// <summary>The server has answered that there is none.</summary>
        public bool IsAbsent { get; init; }

        public bool Success => AppUpgradeConfig is not null;
    }
}
