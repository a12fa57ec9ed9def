/*
 * Picks the font folders by operating system, those of the whole machine before the player's own,
 * and returns the paths without checking that they exist.
 */
namespace Runa.Desktop;

/// <summary>Where the player's system keeps its fonts.</summary>
internal static class FontFolders
{
    public static string[] Find()
    {
        if (OperatingSystem.IsWindows())
        {
            // Windows keeps fonts installed for a single user apart from the shared ones, below
            // local application data.
            return [Of(Environment.SpecialFolder.Fonts), Path.Combine(Of(Environment.SpecialFolder.LocalApplicationData), "Microsoft", "Windows", "Fonts")];
        }

        var home = Of(Environment.SpecialFolder.UserProfile);
        return OperatingSystem.IsMacOS()
            ? ["/System/Library/Fonts", "/Library/Fonts", Path.Combine(home, "Library", "Fonts")]
            : ["/usr/share/fonts", "/usr/local/share/fonts", Path.Combine(home, ".local", "share", "fonts"), Path.Combine(home, ".fonts")];
    }

    private static string Of(Environment.SpecialFolder folder) => Environment.GetFolderPath(folder);
}
