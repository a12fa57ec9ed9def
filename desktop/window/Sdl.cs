using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;

namespace Runa.Desktop;

/// <summary>The few calls to the window library that MonoGame does not offer.</summary>
internal static unsafe partial class Sdl
{
    private const uint FullScreenDesktop = 0x1001;
    private const uint Minimised = 0x40;
    private const uint Maximised = 0x80;
    private const uint Video = 0x20;

    private const string Library = "SDL2";

    // The library's file, which comes with MonoGame, has another name on each system.
    static Sdl() => NativeLibrary.SetDllImportResolver(typeof(Sdl).Assembly, static (name, assembly, path) =>
        name == Library ? NativeLibrary.Load(FileName, assembly, path) : 0);

    private static string FileName =>
        OperatingSystem.IsWindows() ? "SDL2.dll" : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib" : "libSDL2-2.0.so.0";

    /// <summary>The library falls back to drawing for nobody when there is no display.</summary>
    public static bool HasDisplay()
    {
        NativeEnvironment.Complete();
        return Init(Video) == 0 && Marshal.PtrToStringUTF8(GetCurrentVideoDriver()) is not (null or "offscreen" or "dummy");
    }

    /// <summary>The first language of the player's list, "de_AT" say.</summary>
    public static string? PreferredLocale()
    {
        var locales = GetPreferredLocales();
        if (locales is null)
        {
            return null;
        }

        var language = Marshal.PtrToStringUTF8(locales[0]);
        var country = Marshal.PtrToStringUTF8(locales[1]);
        Free(locales);
        return country is null ? language : $"{language}_{country}";
    }

    /// <summary>The text that any program copied last.</summary>
    public static string ReadClipboard()
    {
        var text = GetClipboardText();
        var read = Marshal.PtrToStringUTF8((nint)text) ?? "";
        Free(text);
        return read;
    }

    [LibraryImport(Library, EntryPoint = "SDL_SetClipboardText", StringMarshalling = StringMarshalling.Utf8)]
    public static partial int WriteClipboard(string text);

    /// <summary>Shown in the title bar and the list of running programs.</summary>
    /// <param name="window">The window.</param>
    /// <param name="pixels">Red, green, blue and alpha, which is not multiplied in.</param>
    /// <param name="width">Of the icon.</param>
    /// <param name="height">Of the icon.</param>
    public static void SetIcon(nint window, nint pixels, int width, int height)
    {
        var icon = CreateSurface(pixels, width, height, 32, width * 4, 0xFF, 0xFF00, 0xFF0000, 0xFF000000);
        SetWindowIcon(window, icon);
        FreeSurface(icon);
    }

    /// <summary>Returns when the player has closed it. It needs no window of the game.</summary>
    public static void ShowMessage(string title, string text)
    {
        const uint Error = 0x10;
        _ = ShowMessageBox(Error, title, text, 0);
    }

    public static bool IsFullScreen(nint window) => (GetWindowFlags(window) & 1) != 0;

    public static bool IsMinimised(nint window) => (GetWindowFlags(window) & Minimised) != 0;

    public static bool IsMaximised(nint window) => (GetWindowFlags(window) & Maximised) != 0;

    /// <summary>Shows a minimised window over all others, as large as it was.</summary>
    public static void BringBack(nint window)
    {
        var wasMaximised = IsMaximised(window);
        Restore(window);
        if (wasMaximised)
        {
            Maximise(window);
        }

        Raise(window);
    }

    /// <summary>Covers the screen without changing its mode; back again, the window has its old size and place.</summary>
    public static void SetFullScreen(nint window, bool on) => _ = SetWindowFullscreen(window, on ? FullScreenDesktop : 0);

    /// <summary>
    /// How far the window's inside lies from the corner by which it is placed when it opens: under X11 that is the corner
    /// of its frame.
    /// </summary>
    public static Point FrameOffset(nint window) =>
        OperatingSystem.IsLinux() && GetWindowBordersSize(window, out var top, out var left, out _, out _) == 0 ? new(left, top) : default;

    /// <summary>Frames that the screen under the window shows in a second.</summary>
    public static int RefreshRate(nint window) =>
        GetCurrentDisplayMode(GetWindowDisplayIndex(window), out var mode) == 0 && mode.RefreshRate > 0 ? mode.RefreshRate : 60;

    public static float DotsPerInch(nint window) =>
        GetDisplayDPI(GetWindowDisplayIndex(window), out var diagonal, out _, out _) == 0 && diagonal > 0 ? diagonal : 96;

    /// <summary>Below the caret, an input method shows the words to choose from. Its Y grows downwards.</summary>
    public static void PlaceTextInput(Rectangle caret) => SetTextInputRect(&caret);

    /// <summary>Returns when all that the graphics card was told is drawn.</summary>
    public static void FinishDrawing() => ((delegate* unmanaged[Cdecl]<void>)GetDrawingCall("glFinish"))();

    /// <summary>What a window may cover of each screen, without the system's bars.</summary>
    public static List<Rectangle> Screens()
    {
        var screens = new List<Rectangle>();
        for (var i = 0; i < GetNumVideoDisplays(); i++)
        {
            Rectangle area;
            if (GetDisplayUsableBounds(i, &area) == 0)
            {
                screens.Add(area);
            }
        }

        return screens;
    }

    [StructLayout(LayoutKind.Sequential)]
    private readonly struct DisplayMode
    {
        public readonly uint Format;
        public readonly int Width;
        public readonly int Height;
        public readonly int RefreshRate;
        public readonly nint Driver;
    }

    /// <summary>Returns at the next event, which stays in the queue, or when the time is over.</summary>
    public static void WaitForEvent(int milliseconds) => _ = WaitEventTimeout(0, milliseconds);

    [LibraryImport(Library, EntryPoint = "SDL_AddEventWatch")]
    public static partial void AddEventWatch(delegate* unmanaged[Cdecl]<nint, byte*, int> watch, nint data);

    [LibraryImport(Library, EntryPoint = "SDL_DelEventWatch")]
    public static partial void RemoveEventWatch(delegate* unmanaged[Cdecl]<nint, byte*, int> watch, nint data);

    /// <summary>From now on, what the player types arrives as text, too.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_StartTextInput")]
    public static partial void StartTextInput();

    [LibraryImport(Library, EntryPoint = "SDL_StopTextInput")]
    public static partial void StopTextInput();

    [LibraryImport(Library, EntryPoint = "SDL_HideWindow")]
    public static partial void Hide(nint window);

    [LibraryImport(Library, EntryPoint = "SDL_MaximizeWindow")]
    public static partial void Maximise(nint window);

    [LibraryImport(Library, EntryPoint = "SDL_SetWindowSize")]
    public static partial void Resize(nint window, int width, int height);

    [LibraryImport(Library, EntryPoint = "SDL_RestoreWindow")]
    private static partial void Restore(nint window);

    [LibraryImport(Library, EntryPoint = "SDL_RaiseWindow")]
    private static partial void Raise(nint window);

    [LibraryImport(Library, EntryPoint = "SDL_WaitEventTimeout")]
    private static partial int WaitEventTimeout(nint noEvent, int milliseconds);

    [LibraryImport(Library, EntryPoint = "SDL_Init")]
    private static partial int Init(uint parts);

    [LibraryImport(Library, EntryPoint = "SDL_GL_GetProcAddress", StringMarshalling = StringMarshalling.Utf8)]
    public static partial nint GetDrawingCall(string name);

    [LibraryImport(Library, EntryPoint = "SDL_GetCurrentVideoDriver")]
    private static partial nint GetCurrentVideoDriver();

    [LibraryImport(Library, EntryPoint = "SDL_GetPreferredLocales")]
    private static partial nint* GetPreferredLocales();

    [LibraryImport(Library, EntryPoint = "SDL_GetClipboardText")]
    private static partial void* GetClipboardText();

    [LibraryImport(Library, EntryPoint = "SDL_free")]
    private static partial void Free(void* memory);

    [LibraryImport(Library, EntryPoint = "SDL_GetWindowFlags")]
    private static partial uint GetWindowFlags(nint window);

    [LibraryImport(Library, EntryPoint = "SDL_CreateRGBSurfaceFrom")]
    private static partial nint CreateSurface(nint pixels, int width, int height, int depth, int pitch, uint red, uint green, uint blue, uint alpha);

    [LibraryImport(Library, EntryPoint = "SDL_FreeSurface")]
    private static partial void FreeSurface(nint surface);

    [LibraryImport(Library, EntryPoint = "SDL_SetWindowIcon")]
    private static partial void SetWindowIcon(nint window, nint icon);

    [LibraryImport(Library, EntryPoint = "SDL_ShowSimpleMessageBox", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int ShowMessageBox(uint kind, string title, string text, nint window);

    [LibraryImport(Library, EntryPoint = "SDL_SetWindowFullscreen")]
    private static partial int SetWindowFullscreen(nint window, uint flags);

    [LibraryImport(Library, EntryPoint = "SDL_GetWindowBordersSize")]
    private static partial int GetWindowBordersSize(nint window, out int top, out int left, out int bottom, out int right);

    [LibraryImport(Library, EntryPoint = "SDL_SetTextInputRect")]
    private static partial void SetTextInputRect(Rectangle* caret);

    [LibraryImport(Library, EntryPoint = "SDL_GetWindowDisplayIndex")]
    private static partial int GetWindowDisplayIndex(nint window);

    [LibraryImport(Library, EntryPoint = "SDL_GetCurrentDisplayMode")]
    private static partial int GetCurrentDisplayMode(int display, out DisplayMode mode);

    [LibraryImport(Library, EntryPoint = "SDL_GetDisplayDPI")]
    private static partial int GetDisplayDPI(int display, out float diagonal, out float horizontal, out float vertical);

    [LibraryImport(Library, EntryPoint = "SDL_GetNumVideoDisplays")]
    private static partial int GetNumVideoDisplays();

    [LibraryImport(Library, EntryPoint = "SDL_GetDisplayUsableBounds")]
    private static partial int GetDisplayUsableBounds(int display, Rectangle* area);
}
