using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;

namespace Runa.Desktop;

/// <summary>
/// Hears every event of the window as it happens and feeds the game, in order. MonoGame only looks at the mouse once a
/// frame and misses a press and release in between: a touchpad's tap, for one.
/// </summary>
internal sealed unsafe class WindowEvents : IDisposable
{
    private const float PixelCentre = 0.5f;

    private readonly GCHandle self;
    private readonly InputMethod inputMethod = new();
    private bool isAltHeld;

    public WindowEvents()
    {
        self = GCHandle.Alloc(this);
        Sdl.AddEventWatch(&Hear, GCHandle.ToIntPtr(self));
    }

    public bool HasFocus { get; private set; } = true;

    public bool IsMinimised { get; private set; }

    /// <summary>The window was uncovered, resized or the like; whoever draws it anew forgets it.</summary>
    public bool HasLostPicture { get; set; }

    /// <summary>F11 or Alt+Enter was pressed; the window forgets it when it has answered.</summary>
    public bool WantsOtherMode { get; set; }

    /// <summary>Tells the system where the player types now.</summary>
    public void FollowTyping() => inputMethod.Follow(EventSystem.Current?.Selected as TextField);

    public void Dispose()
    {
        Sdl.RemoveEventWatch(&Hear, GCHandle.ToIntPtr(self));
        self.Free();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Hear(nint listener, byte* raw)
    {
        ((WindowEvents)GCHandle.FromIntPtr(listener).Target!).Hear((SdlEvent*)raw);
        return 0;
    }

    private void Hear(SdlEvent* e)
    {
        switch (e->Kind)
        {
            case SdlEventKind.Motion:
                Feed(new(InputKind.PointerMove, Place(e->PointerX, e->PointerY)));
                break;
            case SdlEventKind.ButtonDown:
                Feed(new(InputKind.PointerDown, Place(e->PointerX, e->PointerY), Button(e->Button)));
                break;
            case SdlEventKind.ButtonUp:
                Feed(new(InputKind.PointerUp, Place(e->PointerX, e->PointerY), Button(e->Button)));
                break;
            case SdlEventKind.Wheel:
                Feed(new(InputKind.Wheel, new(e->WheelX, e->WheelY)));
                break;
            case SdlEventKind.KeyDown when inputMethod.HasDraft:
                // They choose and finish the word: not every system keeps them from us.
                break;
            case SdlEventKind.KeyDown:
                Press(Keyboard.KeyOf(e->ScanCode), isRepeat: e->IsRepeat != 0);
                break;
            case SdlEventKind.KeyUp:
                var key = Keyboard.KeyOf(e->ScanCode);
                isAltHeld &= key is not (KeyCode.LeftAlt or KeyCode.RightAlt);
                Feed(new(InputKind.KeyUp, Key: key));
                break;
            case SdlEventKind.Text:
                inputMethod.Write(ReadText(e));
                break;
            case SdlEventKind.Draft:
                inputMethod.Show(ReadText(e));
                break;
            case SdlEventKind.Window:
                Hear(e->WindowChange);
                break;
        }
    }

    private void Hear(SdlWindowChange change)
    {
        if (change == SdlWindowChange.PointerLeft)
        {
            Feed(new(InputKind.PointerLeave));
        }

        HasLostPicture |= change is not (SdlWindowChange.PointerEntered or SdlWindowChange.PointerLeft);
        HasFocus = change switch
        {
            SdlWindowChange.FocusGained => true,
            SdlWindowChange.FocusLost => false,
            _ => HasFocus,
        };
        IsMinimised = change switch
        {
            SdlWindowChange.Minimised => true,
            SdlWindowChange.Restored or SdlWindowChange.Maximised => false,
            _ => IsMinimised,
        };
    }

    private void Press(KeyCode key, bool isRepeat)
    {
        isAltHeld |= key is KeyCode.LeftAlt or KeyCode.RightAlt;
        if (key == KeyCode.F11 || (key == KeyCode.Return && isAltHeld))
        {
            // The window's own keys: the game must not confirm something because of them.
            WantsOtherMode |= !isRepeat;
            return;
        }

        Feed(new(InputKind.KeyDown, Key: key));
    }

    private static string ReadText(SdlEvent* e) =>
        Encoding.UTF8.GetString(MemoryMarshal.CreateReadOnlySpanFromNullTerminated((byte*)e + SdlEvent.TextOffset));

    private static void Feed(InputEvent happened) => Application.Input.Feed(happened);

    private static Vector2 Place(int x, int y) => new(x + PixelCentre, Application.Screen.Height - y - PixelCentre);

    private static int Button(byte number) => number switch
    {
        1 => InputEvent.LeftButton,
        2 => InputEvent.MiddleButton,
        3 => InputEvent.RightButton,
        _ => number,
    };
}
