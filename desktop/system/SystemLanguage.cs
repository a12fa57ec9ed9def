namespace Runa.Desktop;

/// <summary>The language that the player's system speaks. .NET does not tell it while cultures are switched off.</summary>
internal static class SystemLanguage
{
    /// <returns>A tag like "de" or "pt-BR"; English when the system has none.</returns>
    public static string Find()
    {
        // The first one that is set decides, as everywhere on the system.
        foreach (var name in (string[])["LC_ALL", "LC_MESSAGES", "LANG"])
        {
            if (Environment.GetEnvironmentVariable(name) is { Length: > 0 } locale)
            {
                return ToTag(locale);
            }
        }

        return Sdl.PreferredLocale() is { } preferred ? ToTag(preferred) : "en";
    }

    /// <summary>"de_AT.UTF-8" becomes "de-AT"; "C" and "POSIX" are no language.</summary>
    public static string ToTag(string locale)
    {
        var name = locale.Split('.', '@')[0].Replace('_', '-');
        return name is "" or "C" or "POSIX" ? "en" : name;
    }
}
