using System.Runtime.InteropServices;
using Korvelin.FetchableAssets;
using Korvelin.Localization;

namespace Korvelin.Analytics;

/// <summary>What is reported of the computer: how strong it is, and never whose.</summary>
public static class VandrelDefaults
{
    public const string ClientModuleVersion = "5.0.0.0-runa";
    public const string VendorId = "rackmoor";

    /// <summary>A desktop has no id for advertising.</summary>
    public const string DeviceId = "none";

    /// <summary>Its own name often tells its owner's.</summary>
    public const string DeviceName = "desktop";

    public static string ClientGameVersion => CatalogCache.ApplicationVersion;

    public static string DeviceLanguage => LocalizationUtils.SystemLanguageCode ?? "--";

    public static int DeviceNrCores => Environment.ProcessorCount;

    /// <summary>In megabytes.</summary>
    public static long DeviceRam => GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20;

    public static string DeviceType => $"Unknown (platform=\"{Platform}\")";

    public static string OsVersion => RuntimeInformation.OSDescription;

    public static string Platform =>
        OperatingSystem.IsWindows() ? "windows"
        : OperatingSystem.IsMacOS() ? "osx"
        : OperatingSystem.IsLinux() ? "linux"
        : "?";

    public static string Timezone => WriteTimezone(Application.Clock.LocalTimeZone.GetUtcOffset(Application.Clock.GetUtcNow()));

    internal static string WriteTimezone(TimeSpan offset) => $"GMT{(offset < TimeSpan.Zero ? '-' : '+')}{offset.Duration():hh\\:mm}";
}
