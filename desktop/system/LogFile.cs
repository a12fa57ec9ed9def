using System.Text;

namespace Runa.Desktop;

/// <summary>
/// Keeps the log in a file, and that of the run before beside it; errors go to the console too. Where the disk takes no file,
/// there is none, and warnings go there as well: one of them may say that the disk is full.
/// </summary>
internal sealed class LogFile : IDisposable
{
    public const string FileName = "log.txt";

    /// <summary>A fault that comes in every frame must not fill the player's disk.</summary>
    private const int LargestSize = 10_000_000;

    private const int LatestLines = 100;

    private readonly Queue<string> latest = new(LatestLines);
    private FileStream? file;

    /// <param name="path">The log before gets the ending ".old.txt".</param>
    public LogFile(string path)
    {
        Unreliable.Try(() => File.Move(path, Path.ChangeExtension(path, ".old.txt"), overwrite: true));
        Unreliable.Try(() => file = new(path, FileMode.Create, FileAccess.Write, FileShare.ReadWrite, bufferSize: 0));
    }

    /// <summary>The last hundred, the oldest first.</summary>
    public string[] Latest
    {
        get
        {
            lock (this)
            {
                return [.. latest];
            }
        }
    }

    /// <summary>Any thread may log.</summary>
    public void Write(LogEntry entry)
    {
        lock (this)
        {
            if (latest.Count == LatestLines)
            {
                latest.Dequeue();
            }

            // Some of it may come from a server: no line within it must pass for an entry of its own.
            var line = $"{TimeProvider.System.GetLocalNow():HH:mm:ss.fff} {entry.ToString().ReplaceLineEndings($"{Environment.NewLine}  | ")}";
            latest.Enqueue(line);
            var isLost = !Unreliable.Try(() => Append(line));
            if (entry.Level == LogLevel.Error || (entry.Level == LogLevel.Warning && isLost))
            {
                Console.Error.WriteLine(entry);
            }
        }
    }

    /// <exception cref="IOException">The disk takes nothing.</exception>
    private void Append(string line)
    {
        // The game may have emptied it.
        if ((file ?? throw new IOException("There is no file.")).Seek(0, SeekOrigin.End) < LargestSize)
        {
            file.Write(Encoding.UTF8.GetBytes(line + Environment.NewLine));
        }
    }

    public void Dispose()
    {
        lock (this)
        {
            file?.Dispose();
            file = null;
        }
    }
}
