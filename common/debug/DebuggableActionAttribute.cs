namespace Korvelin.DebugTools;

/// <summary>Makes a method without arguments an entry of the debug menu.</summary>
/// <param name="caption">The entry's name; the method's own without one.</param>
/// <param name="hotKey">As <see cref="DebuggableActionCommand.HotKeyData"/> reads it.</param>
[AttributeUsage(AttributeTargets.Method, Inherited = false)]
public sealed class DebuggableActionAttribute(string? caption, string hotKey = "") : Attribute
{
    public string? Caption => caption;

    public string Hotkey => hotKey;
}
