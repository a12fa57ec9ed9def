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
        if (OperatingSystem.IsWindows())
        {
            // Else the system stretches the window, and all is blurred.
            Set("SDL_WINDOWS_DPI_AWARENESS", "permonitorv2");
        }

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
    }

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetNative(string name, string value, int overwrite);
}
