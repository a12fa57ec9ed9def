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
    private const int Width = 0x801D;
    private const int Height = 0x801E;

    /// <summary>Pixels. Each call waits for the X server: copying some more takes less.</summary>
    private const int WorthOneCall = 60_000;

    private readonly ChangedAreas joined = new(WorthOneCall);
    private readonly delegate* unmanaged[Cdecl]<nint> display;
    private readonly delegate* unmanaged[Cdecl]<nint> window;
    private readonly delegate* unmanaged[Cdecl]<nint, nint, int, uint*, void> ask;
    private readonly delegate* unmanaged[Cdecl]<nint, nint, int, int, int, int, void> copy;

    private WindowParts(nint library)
    {
        display = (delegate* unmanaged[Cdecl]<nint>)NativeLibrary.GetExport(library, "glXGetCurrentDisplay");
        window = (delegate* unmanaged[Cdecl]<nint>)NativeLibrary.GetExport(library, "glXGetCurrentDrawable");
        ask = (delegate* unmanaged[Cdecl]<nint, nint, int, uint*, void>)NativeLibrary.GetExport(library, "glXQueryDrawable");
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
        // Without a window manager it may be smaller than the game was told. To copy what lies outside ends the game.
        var inside = new Rect(0, 0, Ask(Width), Ask(Height));
        joined.Clear();
        foreach (var area in areas)
        {
            joined.Add(area);
        }

        foreach (var area in joined.All)
        {
            if (area.Intersect(inside) is { Width: > 0, Height: > 0 } part)
            {
                copy(display(), window(), (int)part.X, (int)part.Y, (int)part.Width, (int)part.Height);
            }
        }
    }

    private uint Ask(int what)
    {
        uint answer = 0;
        ask(display(), window(), what, &answer);
        return answer;
    }
}
