using System.ComponentModel;
using System.Diagnostics;

namespace Runa.Desktop;

/// <summary>Hands addresses to the player's browser or mail program. The window library would report success even where there is none.</summary>
internal static class AddressOpener
{
    /// <summary>Some systems start a browser that only ends when the player closes it.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(2);

    public static Task<bool> Open(Uri address) => Open(address, Patience);

    /// <param name="patience">A program that still runs after it has taken the address.</param>
    internal static Task<bool> Open(Uri address, TimeSpan patience) => Application.Workers.Run(() => Start(address, patience));

    private static async Task<bool> Start(Uri address, TimeSpan patience)
    {
        try
        {
            if (OperatingSystem.IsWindows())
            {
                Process.Start(new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true })?.Dispose();
                return true;
            }

            using var program = Process.Start(OperatingSystem.IsMacOS() ? "open" : "xdg-open", [address.AbsoluteUri]);
            await program.WaitForExitAsync().WaitAsync(patience);
            return program.ExitCode == 0;
        }
        catch (TimeoutException)
        {
            return true;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }
}
