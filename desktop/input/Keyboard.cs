namespace Runa.Desktop;

/// <summary>Translates places on the keyboard, as the window library numbers them.</summary>
internal static class Keyboard
{
    private static readonly KeyCode[] Keys = List();

    public static KeyCode KeyOf(int scanCode) => scanCode >= 0 && scanCode < Keys.Length ? Keys[scanCode] : KeyCode.None;

    private static KeyCode[] List()
    {
        var keys = new KeyCode[232];
        Fill(4, KeyCode.A, KeyCode.Z);
        Fill(30, KeyCode.Alpha1, KeyCode.Alpha9);
        Put(39, KeyCode.Alpha0);
        Fill(58, KeyCode.F1, KeyCode.F12);
        Put(40, KeyCode.Return, KeyCode.Escape, KeyCode.Backspace, KeyCode.Tab, KeyCode.Space, KeyCode.Minus, KeyCode.Equals, KeyCode.LeftBracket, KeyCode.RightBracket, KeyCode.Backslash);
        Put(51, KeyCode.Semicolon, KeyCode.Quote, KeyCode.BackQuote, KeyCode.Comma, KeyCode.Period, KeyCode.Slash);
        Put(73, KeyCode.Insert, KeyCode.Home, KeyCode.PageUp, KeyCode.Delete, KeyCode.End, KeyCode.PageDown, KeyCode.RightArrow, KeyCode.LeftArrow, KeyCode.DownArrow, KeyCode.UpArrow);
        Put(224, KeyCode.LeftControl, KeyCode.LeftShift, KeyCode.LeftAlt, KeyCode.LeftMeta, KeyCode.RightControl, KeyCode.RightShift, KeyCode.RightAlt, KeyCode.RightMeta);

        // The number pad's enter key.
        keys[88] = KeyCode.Return;
        return keys;

        void Fill(int from, KeyCode first, KeyCode last)
        {
            for (var key = first; key <= last; key++)
            {
                keys[from + (key - first)] = key;
            }
        }

        void Put(int from, params KeyCode[] row) => row.CopyTo(keys, from);
    }
}
