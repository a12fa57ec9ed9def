using System.Reflection;
using System.Runtime.InteropServices;

namespace Runa.Desktop;

/// <summary>Explains to whoever reads it later why the game ended by a fault.</summary>
internal sealed class CrashFile(string path, WindowOptions options, LogFile log)
{
    /// <summary>Null as long as there is none, or when the disk took none.</summary>
    public string? Written { get; private set; }

    /// <summary>Any thread may end the game. The first fault explains those that follow from it.</summary>
    /// <returns>True, for a filter of exceptions: that runs while the game still stands and can say what it played.</returns>
    public bool Write(Exception fault)
    {
        lock (this)
        {
            if (Written is null && Unreliable.Try(() => File.WriteAllText(path, Describe(fault))))
            {
                Written = path;
            }
        }

        if (Application.IsPlaying)
        {
            // The game itself keeps a record of what went wrong.
            Application.Log.Exception(fault);
        }
        else
        {
            log.Write(new(LogLevel.Error, fault.ToString(), null));
        }

        return true;
    }

    private string Describe(Exception fault) => $"""
        {options.Title} ended by a fault on {TimeProvider.System.GetLocalNow():yyyy-MM-dd 'at' HH:mm:ss zzz}.
        Version: {Assembly.GetEntryAssembly()?.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion}
        Content: {DescribeContent()}
        System: {RuntimeInformation.OSDescription}, {RuntimeInformation.ProcessArchitecture}, {RuntimeInformation.FrameworkDescription}

        {fault}

        The last lines of the log:
        {string.Join(Environment.NewLine, log.Latest)}

        """;

    private string? DescribeContent()
    {
        try
        {
            return options.DescribeContent?.Invoke();
        }
        catch (Exception e)
        {
            // There may be no game yet.
            return e.Message;
        }
    }
}
