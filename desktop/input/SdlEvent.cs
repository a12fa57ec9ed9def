using System.Runtime.InteropServices;

namespace Runa.Desktop;

internal enum SdlEventKind : uint
{
    Window = 0x200,
    KeyDown = 0x300,
    KeyUp = 0x301,
    Draft = 0x302,
    Text = 0x303,
    Motion = 0x400,
    ButtonDown = 0x401,
    ButtonUp = 0x402,
    Wheel = 0x403,
}

internal enum SdlWindowChange : byte
{
    Minimised = 7,
    Maximised = 8,
    Restored = 9,
    PointerEntered = 10,
    PointerLeft = 11,
    FocusGained = 12,
    FocusLost = 13,
}

/// <summary>What we read of the window library's events, where each kind keeps it.</summary>
[StructLayout(LayoutKind.Explicit)]
internal struct SdlEvent
{
    /// <summary>Where typed text or an unfinished word begins; it ends with a zero byte.</summary>
    public const int TextOffset = 12;

    [FieldOffset(0)]
    public SdlEventKind Kind;

    [FieldOffset(12)]
    public SdlWindowChange WindowChange;

    [FieldOffset(13)]
    public byte IsRepeat;

    [FieldOffset(16)]
    public int ScanCode;

    [FieldOffset(16)]
    public byte Button;

    [FieldOffset(20)]
    public int PointerX;

    [FieldOffset(24)]
    public int PointerY;

    /// <summary>In notches; a touchpad moves by parts of one.</summary>
    [FieldOffset(28)]
    public float WheelX;

    [FieldOffset(32)]
    public float WheelY;
}
