using System.Runtime.InteropServices;

namespace Runa.Desktop;

/// <summary>Environment variables as native libraries see them: .NET's own setter does not reach them everywhere.</summary>
internal static partial class NativeEnvironment
{
    public static void Set(string name, string value)
    {
        Environment.SetEnvironmentVariable(name, value);
        if (!OperatingSystem.IsWindows())
        {
            _ = SetNative(name, value, 1);
        }
    }

    /// <summary>What the libraries for window and sound must find before they load.</summary>
    public static void Complete()
    {
        ReturnLargeMemory();
        if (OperatingSystem.IsWindows())
        {
            // Else the system stretches the window, and all is blurred.
            Set("SDL_WINDOWS_DPI_AWARENESS", "permonitorv2");
        }

        // Else Windows hides the words that an input method offers.
        Set("SDL_IME_SHOW_UI", "1");
        if (Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") is null)
        {
            // On a bare system it complains on the console.
            Set("XDG_RUNTIME_DIR", Path.GetTempPath());
        }

        if (OperatingSystem.IsLinux() && !Directory.Exists("/dev/snd") && Environment.GetEnvironmentVariable("ALSOFT_DRIVERS") is null)
        {
            // Without a card this one driver fills the console with complaints.
            Set("ALSOFT_DRIVERS", "-alsa,");
        }

        if (!HasOwnSoundSettings())
        {
            Set("ALSOFT_CONF", Path.Combine(AppContext.BaseDirectory, "sound.conf"));
        }
    }

    /// <summary>The sound library would take ours before those that the player has made for all his games.</summary>
    private static bool HasOwnSoundSettings() =>
        Environment.GetEnvironmentVariable("ALSOFT_CONF") is not null
        || File.Exists(Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), ".alsoftrc"))
        || File.Exists(Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.ApplicationData), OperatingSystem.IsWindows() ? "alsoft.ini" : "alsoft.conf"));

    /// <summary>
    /// Pictures come and go. Linux would take the first that goes as a sign to keep the room of all later ones, in pieces
    /// that are soon of no use.
    /// </summary>
    private static void ReturnLargeMemory()
    {
        const int LeastSizeOnItsOwn = -3;
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out var library) && NativeLibrary.TryGetExport(library, "mallopt", out _))
        {
            _ = SetMemoryOption(LeastSizeOnItsOwn, 1 << 20);
        }
    }

    [LibraryImport("libc.so.6", EntryPoint = "mallopt")]
    private static partial int SetMemoryOption(int option, int value);

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetNative(string name, string value, int overwrite);
}
