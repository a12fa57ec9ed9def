namespace Runa.Desktop;

/// <summary>Keeps the log of the present run in a file; errors go to the console too.</summary>
internal sealed class LogFile : IDisposable
{
    private readonly StreamWriter? writer;

    /// <param name="path">Null keeps only the errors on the console.</param>
    public LogFile(string? path) => writer = path is null ? null : new StreamWriter(path) { AutoFlush = true };

    /// <summary>Any thread may log.</summary>
    public void Write(LogEntry entry)
    {
        lock (this)
        {
            writer?.WriteLine($"{TimeProvider.System.GetLocalNow():HH:mm:ss.fff} {entry}");
            if (entry.Level == LogLevel.Error)
            {
                Console.Error.WriteLine(entry);
            }
        }
    }

    public void Dispose() => writer?.Dispose();
}
