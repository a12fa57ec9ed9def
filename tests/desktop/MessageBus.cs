using System.Diagnostics;

namespace Tests.Desktop;

/// <summary>A message bus of its own, as a desktop session has one.</summary>
internal sealed class MessageBus : IDisposable
{
    private readonly Process daemon = Process.Start(new ProcessStartInfo("dbus-daemon", "--session --nofork --nopidfile --print-address=1") { RedirectStandardOutput = true })!;

    public MessageBus() => Address = daemon.StandardOutput.ReadLine()!;

    public static bool IsInstalled => Environment.GetEnvironmentVariable("PATH")!.Split(Path.PathSeparator).Any(folder => File.Exists(Path.Combine(folder, "dbus-daemon")));

    public string Address { get; }

    public void Dispose()
    {
        daemon.Kill();
        daemon.WaitForExit();
        daemon.Dispose();
    }
}

/// <summary>A test that needs one.</summary>
internal sealed class BusFactAttribute : FactAttribute
{
    public BusFactAttribute() => Skip = MessageBus.IsInstalled ? null : "dbus-daemon is not installed";
}
