namespace Runa.Desktop;

/// <summary>What the player is told when there is no game to tell it, and perhaps no content that has its texts.</summary>
internal sealed class WindowTexts(string title)
{
    private readonly bool isGerman = SystemLanguage.Find().StartsWith("de", StringComparison.Ordinal);

    // Where the system lacks its own language, a plain message box ends at the first umlaut.
    public string RunsAlready => isGerman ? $"{title} ist schon offen." : $"{title} is running already.";

    public string CannotDraw => isGerman
        ? $"{title} kann hier nicht zeichnen: Es braucht eine Grafikkarte mit OpenGL 2.1 oder neuer."
        : $"{title} can't draw here: it needs a graphics card with OpenGL 2.1 or newer.";

    /// <param name="record">The file that explains it; null where the disk took none.</param>
    public string EndedByFault(string? record) => (isGerman, record) switch
    {
        (true, null) => $"{title} wurde durch einen Fehler beendet.",
        (true, _) => $"{title} wurde durch einen Fehler beendet. Was geschehen ist, steht in\n{record}",
        (_, null) => $"{title} ended by a fault.",
        _ => $"{title} ended by a fault. What happened stands in\n{record}",
    };
}
