using System.Text;

namespace Runa.Desktop;

/// <summary>Keeps the log of the present run in a file; errors go to the console too. Where the disk takes no file, there is none.</summary>
internal sealed class LogFile : IDisposable
{
    private FileStream? file;

    /// <param name="path">Null keeps only the errors on the console.</param>
    public LogFile(string? path) => Unreliable.Try(() => file = path is null ? null : new(path, FileMode.Create, FileAccess.Write, FileShare.Read, bufferSize: 0));

    /// <summary>Any thread may log.</summary>
    public void Write(LogEntry entry)
    {
        lock (this)
        {
            Unreliable.Try(() => file?.Write(Encoding.UTF8.GetBytes($"{TimeProvider.System.GetLocalNow():HH:mm:ss.fff} {entry}{Environment.NewLine}")));
            if (entry.Level == LogLevel.Error)
            {
                Console.Error.WriteLine(entry);
            }
        }
    }

    public void Dispose() => file?.Dispose();
}
