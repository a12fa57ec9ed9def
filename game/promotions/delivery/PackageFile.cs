using System.Text.Json.Serialization;

namespace Korvelin.PromoSystem;

/// <summary>The campaigns that there are.</summary>
public sealed class PackageFile : DataAsset
{
    public required DataAccess<PromoPackageInfo[]> Packages { get; init; }
}

/// <summary>A campaign: a folder of offers. Its dates limit it only where they stand.</summary>
public sealed record PromoPackageInfo
{
    public required string CampaignId { get; init; }

    [JsonConverter(typeof(DateByWords))]
    public long DownloadDate { get; init; } = -1;

    [JsonConverter(typeof(DateByWords))]
    public long ExpireDate { get; init; } = -1;

    public bool IsOn(long timestamp) => timestamp >= DownloadDate && (ExpireDate < 0 || timestamp < ExpireDate);
}
