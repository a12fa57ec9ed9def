using System.Runtime.InteropServices;

namespace Runa.Desktop;

/// <summary>Finds the native libraries that come with the game, whose files have other names on each system.</summary>
internal static class NativeLibraries
{
    public const string Sdl = "SDL2";
    public const string OpenAl = "openal";

    static NativeLibraries() => NativeLibrary.SetDllImportResolver(typeof(NativeLibraries).Assembly, static (name, assembly, path) =>
        FileOf(name) is { } file ? NativeLibrary.Load(file, assembly, path) : 0);

    /// <summary>Called before the first import of a library.</summary>
    public static void Prepare()
    {
        // The static constructor did it.
    }

    private static string? FileOf(string name) => name switch
    {
        Sdl => OperatingSystem.IsWindows() ? "SDL2.dll" : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib" : "libSDL2-2.0.so.0",
        OpenAl => OperatingSystem.IsWindows() ? "openal.dll" : OperatingSystem.IsMacOS() ? "libopenal.dylib" : "libopenal.so",
        _ => null,
    };
}
