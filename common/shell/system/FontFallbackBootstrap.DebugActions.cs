namespace Rackmoor;

/// <summary>What developers can try with the system's font.</summary>
public sealed partial class FontFallbackBootstrap
{
    /// <summary>The next start searches again.</summary>
    [DebuggableAction("Clear stored font")]
    public void ClearStoredFontPath() => Application.Preferences.Delete(CachedFontKey);

    [DebuggableAction("Print Available Fonts")]
    public void PrintAvailableFonts()
    {
        var paths = string.Join('\n', GetSystemFontPaths());
        Application.Log.Message(paths);
        DebugMenu.Instance?.Log(paths);
    }

    /// <summary>Puts a rare sign into every text, to see how another font stands beside the usual one.</summary>
    [DebuggableAction("Apply random characters to visible text")]
    public void DebugCharacters()
    {
        foreach (var label in Application.Scenes.FindAll<Label>().Where(label => label.Text.Length > 1))
        {
            var place = Application.Random.Next(label.Text.Length - 1);
            label.Text = label.Text[..place] + '\u20AA' + label.Text[(place + 1)..];
        }
    }
}
