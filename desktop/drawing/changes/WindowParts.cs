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

    private readonly delegate* unmanaged[Cdecl]<nint> display;
    private readonly delegate* unmanaged[Cdecl]<nint> window;
    private readonly delegate* unmanaged[Cdecl]<nint, nint, int, int, int, int, void> copy;

    private WindowParts(nint library)
    {
        display = (delegate* unmanaged[Cdecl]<nint>)NativeLibrary.GetExport(library, "glXGetCurrentDisplay");
        window = (delegate* unmanaged[Cdecl]<nint>)NativeLibrary.GetExport(library, "glXGetCurrentDrawable");
        if (display() != 0)
        {
            copy = (delegate* unmanaged[Cdecl]<nint, nint, int, int, int, int, void>)Sdl.GetDrawingCall("glXCopySubBufferMESA");
        }
    }

    /// <summary>Null where there is a card, or no such call.</summary>
    public static WindowParts? Find()
    {
        var nameOf = (delegate* unmanaged[Cdecl]<int, byte*>)Sdl.GetDrawingCall("glGetString");
        var renderer = Encoding.ASCII.GetString(MemoryMarshal.CreateReadOnlySpanFromNullTerminated(nameOf(RendererName)));
        return renderer.StartsWith("llvmpipe", StringComparison.Ordinal)
            && NativeLibrary.TryLoad("libGL.so.1", out var library)
            && new WindowParts(library) is var parts && parts.copy != null
                ? parts
                : null;
    }

    /// <summary>What was drawn stays as it is, to be drawn on.</summary>
    public void Show(ReadOnlySpan<Rect> areas)
    {
        foreach (var area in areas)
        {
            copy(display(), window(), (int)area.X, (int)area.Y, (int)area.Width, (int)area.Height);
        }
    }
}
