namespace Runa.Desktop;

/// <summary>The clipboard that all programs share.</summary>
internal sealed class SystemClipboard : Clipboard
{
    public override string Text
    {
        get => Sdl.ReadClipboard();
        set => _ = Sdl.WriteClipboard(value);
    }
}
