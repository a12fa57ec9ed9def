namespace Korvelin.Core;

/// <summary>An entry of the debug menu: a callback, and a keyboard shortcut for it.</summary>
public sealed class DebuggableActionCommand : Command
{
    private Action? action;
    private string hotKey = "";
    private HotKeyData? cachedHotKey;

    public HotKeyData HotKey => cachedHotKey ??= new HotKeyData(hotKey);

    public override void Execute() => action?.Invoke();

    public void SetDescription(string caption) => description = caption;

    public void SetAction(Action newAction) => action = newAction;

    public void SetHotKey(string attributeHotkey) => hotKey = attributeHotkey;

    /// <summary>A shortcut written as a key's name with marks: % is Ctrl, # is Shift, &amp; is Alt.</summary>
    public sealed record HotKeyData
    {
        public HotKeyData(string textHotKey)
        {
            Ctrl = textHotKey.Contains('%');
            Shift = textHotKey.Contains('#');
            Alt = textHotKey.Contains('&');
            var keyName = textHotKey.Replace("%", "").Replace("#", "").Replace("&", "").ToUpperInvariant();
            // The comparison keeps out plain numbers, which would be read as positions in the list of keys.
            IsValidShortcut = Enum.TryParse(keyName, out KeyCode key) && key.ToString() == keyName;
            KeyCode = IsValidShortcut ? key : KeyCode.None;
        }

        public KeyCode KeyCode { get; }

        public bool Alt { get; }

        public bool Shift { get; }

        public bool Ctrl { get; }

        public bool IsValidShortcut { get; }

        /// <summary>Its key went down in this frame. Other modifiers may be held too.</summary>
        public bool Triggered() =>
            IsValidShortcut
            && Application.Input.WentDown(KeyCode)
            && (!Alt || IsAnyHeld(KeyCode.AltGr, KeyCode.LeftAlt, KeyCode.RightAlt))
            && (!Shift || IsAnyHeld(KeyCode.LeftShift, KeyCode.RightShift))
            && (!Ctrl || IsAnyHeld(KeyCode.LeftControl, KeyCode.RightControl, KeyCode.LeftMeta, KeyCode.RightMeta));

        private static bool IsAnyHeld(params ReadOnlySpan<KeyCode> keys)
        {
            foreach (var key in keys)
            {
                if (Application.Input.IsHeld(key))
                {
                    return true;
                }
            }

            return false;
        }
    }
}
