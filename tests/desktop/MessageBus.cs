using System.Diagnostics;

namespace Tests.Desktop;

/// <summary>A message bus of its own, as a desktop session has one. It starts none of the services that are installed here.</summary>
internal sealed class MessageBus : IDisposable
{
    private const string Settings = """
        <busconfig>
          <type>session</type>
          <listen>unix:tmpdir=/tmp</listen>
          <policy context="default"><allow send_destination="*" eavesdrop="true"/><allow eavesdrop="true"/><allow own="*"/></policy>
        </busconfig>
        """;

    private readonly string settings = Path.GetTempFileName();
    private readonly Process daemon;

    public MessageBus()
    {
        File.WriteAllText(settings, Settings);
        daemon = Process.Start(new ProcessStartInfo("dbus-daemon", $"--config-file={settings} --nofork --nopidfile --print-address=1") { RedirectStandardOutput = true })!;
        Address = daemon.StandardOutput.ReadLine()!;
    }

    public static bool IsInstalled => Environment.GetEnvironmentVariable("PATH")!.Split(Path.PathSeparator).Any(folder => File.Exists(Path.Combine(folder, "dbus-daemon")));

    public string Address { get; }

    public void Dispose()
    {
        daemon.Kill();
        daemon.WaitForExit();
        daemon.Dispose();
        File.Delete(settings);
    }
}

/// <summary>A test that needs one.</summary>
internal sealed class BusFactAttribute : FactAttribute
{
    public BusFactAttribute() => Skip = MessageBus.IsInstalled ? null : "dbus-daemon is not installed";
}
