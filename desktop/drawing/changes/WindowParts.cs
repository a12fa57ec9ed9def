using System.Runtime.InteropServices;
using System.Text;

namespace Runa.Desktop;

/// <summary>
/// Brings parts of the drawn frame into the window. Without a graphics card that saves most of the work of a small change;
/// only X11 offers it.
/// </summary>
internal sealed unsafe class WindowParts
{
    private const int RendererName = 0x1F01;

    private readonly delegate* unmanaged[Cdecl]<nint> display = (delegate* unmanaged[Cdecl]<nint>)Sdl.GetDrawingCall("glXGetCurrentDisplay");
    private readonly delegate* unmanaged[Cdecl]<nint> window = (delegate* unmanaged[Cdecl]<nint>)Sdl.GetDrawingCall("glXGetCurrentDrawable");
    private readonly delegate* unmanaged[Cdecl]<nint, nint, int, int, int, int, void> copy =
        (delegate* unmanaged[Cdecl]<nint, nint, int, int, int, int, void>)Sdl.GetDrawingCall("glXCopySubBufferMESA");

    private WindowParts()
    {
    }

    /// <summary>Null where there is a card, or no such call.</summary>
    public static WindowParts? Find()
    {
        var nameOf = (delegate* unmanaged[Cdecl]<int, byte*>)Sdl.GetDrawingCall("glGetString");
        var renderer = Encoding.ASCII.GetString(MemoryMarshal.CreateReadOnlySpanFromNullTerminated(nameOf(RendererName)));
        return renderer.StartsWith("llvmpipe", StringComparison.Ordinal) && new WindowParts() is { HasAll: true } parts ? parts : null;
    }

    private bool HasAll => display != null && window != null && copy != null && display() != 0;

    /// <summary>What was drawn stays as it is, to be drawn on.</summary>
    public void Show(ReadOnlySpan<Rect> areas)
    {
        foreach (var area in areas)
        {
            copy(display(), window(), (int)area.X, (int)area.Y, (int)area.Width, (int)area.Height);
        }
    }
}
