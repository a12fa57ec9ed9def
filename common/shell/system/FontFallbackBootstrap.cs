using System.Diagnostics.CodeAnalysis;

namespace Rackmoor;

/// <summary>
/// Lends the game's texts a font of the player's system, for letters that none of its own has. It is looked for when a text
/// first needs it.
/// </summary>
[DebuggableClass("Font Fallback")]
public sealed partial class FontFallbackBootstrap : DataAssetServiceBase
{
    private const string CachedFontKey = "CACHED_FONT";

    /// <summary>Parts of the paths of fonts that know many scripts, the most preferred first.</summary>
    public string[] fallbackFontNames = ["DejaVuSans.ttf", "seguisym", "Arial Unicode", "NotoSans-Regular"];

    public override void Initialize()
    {
        DebugMenu.RegisterDebuggableObject(this);
        Application.Fonts.AddFallback(new("font of the system", () => TryGetTargetDeviceFont(out var deviceFont) ? File.ReadAllBytes(deviceFont) : null));
    }

    /// <param name="deviceFont">Where its file lies. The choice is remembered, so that the next start needn't search.</param>
    public bool TryGetTargetDeviceFont([NotNullWhen(true)] out string? deviceFont)
    {
        deviceFont = Application.Preferences.GetText(CachedFontKey);
        if (File.Exists(deviceFont))
        {
            return true;
        }

        deviceFont = FindBest(GetSystemFontPaths());
        if (deviceFont is null)
        {
            Application.Log.Warning("Failed to find alternative font on the device, please add more font options on the FontFallbackBootstrap");
            return false;
        }

        Application.Preferences.Set(CachedFontKey, deviceFont);
        return true;
    }

    protected override void OnDestroy() => DebugMenu.UnregisterDebuggableObject(this);

    private static string[] GetSystemFontPaths() =>
    [
        .. Application.Host.FontFolders
            .Where(Directory.Exists)
            .SelectMany(folder => Directory.EnumerateFiles(folder, "*", new EnumerationOptions { RecurseSubdirectories = true }))
            .Order(StringComparer.Ordinal),
    ];

    private string? FindBest(string[] paths) =>
        fallbackFontNames.Select(name => Array.Find(paths, path => path.Contains(name, StringComparison.OrdinalIgnoreCase))).FirstOrDefault(path => path is not null);
}
