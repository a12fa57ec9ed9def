namespace Korvelin.Core;

/// <summary>
/// The game's only way to the browser and the mail program. Addresses may come from downloaded tables, and the system would
/// start programs by some: only web pages and mails pass.
/// </summary>
public static class UrlOpener
{
    /// <returns>False for any other address, and when no program takes it.</returns>
    public static bool Open(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && (uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps || uri.Scheme == Uri.UriSchemeMailto))
        {
            return Application.Host.OpenAddress(uri);
        }

        Application.Log.Warning($"This is no address to open: {address}");
        return false;
    }
}
