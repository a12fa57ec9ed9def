namespace Korvelin.Core;

public static class DeviceInfo
{
    /// <summary>The system's language tag, "pt-BR" say.</summary>
    public static string GetSystemLanguage() =>
        Application.Host.Language is { Length: > 0 } language ? language.Replace('_', '-') : "en";
}
