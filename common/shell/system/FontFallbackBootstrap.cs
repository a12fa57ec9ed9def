using System.Diagnostics.CodeAnalysis;

namespace Rackmoor;

/// <summary>
/// Lends the game's texts a font of the player's system, for letters that none of its own has. It is looked for when a text
/// first needs it.
/// </summary>
[DebuggableClass("Font Fallback")]
public sealed partial class FontFallbackBootstrap : DataAssetServiceBase
{
    private const string CACHED_FONT_INDEX_KEY = "CACHED_FONT_INDEX";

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
        var paths = GetSystemFontPaths();
        var index = Application.Preferences.GetInt(CACHED_FONT_INDEX_KEY, -1);
        if (index < 0 || index >= paths.Length)
        {
            index = FindBest(paths);
            if (index < 0)
            {
                Application.Log.Warning("Failed to find alternative font on the device, please add more font options on the FontFallbackBootstrap");
                deviceFont = null;
                return false;
            }

            Application.Preferences.Set(CACHED_FONT_INDEX_KEY, index);
        }

        deviceFont = paths[index];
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

    private int FindBest(string[] paths)
    {
        foreach (var name in fallbackFontNames)
        {
            var index = Array.FindIndex(paths, path => path.Contains(name, StringComparison.OrdinalIgnoreCase));
            if (index >= 0)
            {
                return index;
            }
        }

        return -1;
    }
}
