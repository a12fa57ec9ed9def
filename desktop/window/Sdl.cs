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

    static Sdl() => NativeLibraries.Prepare();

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

    public static bool IsFullScreen(nint window) => (GetWindowFlags(window) & 1) != 0;

    public static bool IsMinimised(nint window) => (GetWindowFlags(window) & Minimised) != 0;

    public static bool IsMaximised(nint window) => (GetWindowFlags(window) & Maximised) != 0;

    /// <summary>Covers the screen without changing its mode; back again, the window has its old size and place.</summary>
    public static void SetFullScreen(nint window, bool on) => _ = SetWindowFullscreen(window, on ? FullScreenDesktop : 0);

    /// <summary>Frames that the screen under the window shows in a second.</summary>
    public static int RefreshRate(nint window) =>
        GetCurrentDisplayMode(GetWindowDisplayIndex(window), out var mode) == 0 && mode.RefreshRate > 0 ? mode.RefreshRate : 60;

    public static float DotsPerInch(nint window) =>
        GetDisplayDPI(GetWindowDisplayIndex(window), out var diagonal, out _, out _) == 0 && diagonal > 0 ? diagonal : 96;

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

    [LibraryImport(NativeLibraries.Sdl, EntryPoint = "SDL_AddEventWatch")]
    public static partial void AddEventWatch(delegate* unmanaged[Cdecl]<nint, byte*, int> watch, nint data);

    [LibraryImport(NativeLibraries.Sdl, EntryPoint = "SDL_DelEventWatch")]
    public static partial void RemoveEventWatch(delegate* unmanaged[Cdecl]<nint, byte*, int> watch, nint data);

    [LibraryImport(NativeLibraries.Sdl, EntryPoint = "SDL_MaximizeWindow")]
    public static partial void Maximise(nint window);

    [LibraryImport(NativeLibraries.Sdl, EntryPoint = "SDL_Init")]
    private static partial int Init(uint parts);

    [LibraryImport(NativeLibraries.Sdl, EntryPoint = "SDL_GetCurrentVideoDriver")]
    private static partial nint GetCurrentVideoDriver();

    [LibraryImport(NativeLibraries.Sdl, EntryPoint = "SDL_GetPreferredLocales")]
    private static partial nint* GetPreferredLocales();

    [LibraryImport(NativeLibraries.Sdl, EntryPoint = "SDL_free")]
    private static partial void Free(void* memory);

    [LibraryImport(NativeLibraries.Sdl, EntryPoint = "SDL_GetWindowFlags")]
    private static partial uint GetWindowFlags(nint window);

    [LibraryImport(NativeLibraries.Sdl, EntryPoint = "SDL_SetWindowFullscreen")]
    private static partial int SetWindowFullscreen(nint window, uint flags);

    [LibraryImport(NativeLibraries.Sdl, EntryPoint = "SDL_GetWindowDisplayIndex")]
    private static partial int GetWindowDisplayIndex(nint window);

    [LibraryImport(NativeLibraries.Sdl, EntryPoint = "SDL_GetCurrentDisplayMode")]
    private static partial int GetCurrentDisplayMode(int display, out DisplayMode mode);

    [LibraryImport(NativeLibraries.Sdl, EntryPoint = "SDL_GetDisplayDPI")]
    private static partial int GetDisplayDPI(int display, out float diagonal, out float horizontal, out float vertical);

    [LibraryImport(NativeLibraries.Sdl, EntryPoint = "SDL_GetNumVideoDisplays")]
    private static partial int GetNumVideoDisplays();

    [LibraryImport(NativeLibraries.Sdl, EntryPoint = "SDL_GetDisplayUsableBounds")]
    private static partial int GetDisplayUsableBounds(int display, Rectangle* area);
}
