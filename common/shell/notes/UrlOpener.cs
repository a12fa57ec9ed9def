using Korvelin.Localization;

namespace Rackmoor;

/// <summary>
/// The game's only way to the browser and the mail program. Addresses may come from downloaded tables, and the system would
/// start programs by some: only web pages and mails pass.
/// </summary>
public static class UrlOpener
{
    /// <param name="address">Of a page or a mail.</param>
    /// <param name="text">What the player finds in his clipboard when no program takes the address; without it the address itself.</param>
    /// <returns>False for any other address, and when no program takes it. The answer may take seconds.</returns>
    public static async Task<bool> Open(string address, string? text = null)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || (uri.Scheme != Uri.UriSchemeHttp && uri.Scheme != Uri.UriSchemeHttps && uri.Scheme != Uri.UriSchemeMailto))
        {
            Application.Log.Warning($"This is no address to open: {address}");
            return false;
        }

        if (await Application.Host.OpenAddress(uri))
        {
            return true;
        }

        Application.Host.Clipboard.Text = text ?? address;

        // In an emergency no language is loaded yet.
        ShortNote.Show(LocalizationService.CurrentLanguage == DefaultLocalizationService.VoidLanguage.Code
            ? "No program opened this. It is in your clipboard now."
            : LocalizationKeys.ADDRESS_COPIED.Localize());
        return false;
    }
}
