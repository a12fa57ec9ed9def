using Korvelin.Localization;
using Rackmoor;

namespace Korvelin.Framework.NativeAppSharing;

/// <summary>A way to tell others about the game.</summary>
/// <param name="DisplayName">What reports call it.</param>
public abstract record NativeAppShareBase(string DisplayName)
{
    /// <returns>False when nothing has taken the text.</returns>
    public abstract Task<bool> ShareMessage(string message);
}

/// <summary>The player pastes the text wherever he likes.</summary>
public sealed record ClipboardShare() : NativeAppShareBase("clipboard")
{
    public override Task<bool> ShareMessage(string message)
    {
        Application.Host.Clipboard.Text = message;
        ShortNote.Show(LocalizationKeys.SHARE_COPIED.Localize());
        return Task.FromResult(true);
    }
}

/// <summary>He finds the text in a new mail, and says to whom it goes.</summary>
public sealed record MailShare() : NativeAppShareBase("mail")
{
    // No address: a table could give one that makes the mail program send a file along.
    public override Task<bool> ShareMessage(string message) =>
        UrlOpener.Open($"mailto:?subject={Uri.EscapeDataString(LocalizationKeys.SHARE_LINKS_SUBJECT.Localize())}&body={Uri.EscapeDataString(message)}", message);
}
