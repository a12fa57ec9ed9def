/*
 * Reads a clock that counts from the machine's start, through GetTickCount64 on Windows and the C
 * library's clock_gettime elsewhere, and gives either as a TimeSpan.
 */
using System.Runtime.InteropServices;

namespace Runa.Desktop;

/// <summary>How long the machine has run. Its sleep counts, and whoever sets its clock changes nothing.</summary>
internal static partial class MachineUptime
{
    private const int LinuxClock = 7;
    private const int AppleClock = 6;

    public static TimeSpan Now
    {
        get
        {
            if (OperatingSystem.IsWindows())
            {
                return TimeSpan.FromMilliseconds(GetTickCount64());
            }

            _ = GetTime(OperatingSystem.IsMacOS() ? AppleClock : LinuxClock, out var time);
            // Dividing by 1000.0 keeps the fraction: 1500 nanoseconds are 1.5 microseconds, where
            // a whole division would give 1.
            return TimeSpan.FromSeconds(time.Seconds) + TimeSpan.FromMicroseconds(time.Nanoseconds / 1000.0);
        }
    }

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int GetTime(int clock, out UnixTime time);

    [LibraryImport("kernel32")]
    private static partial ulong GetTickCount64();

    private record struct UnixTime(nint Seconds, nint Nanoseconds);
}
