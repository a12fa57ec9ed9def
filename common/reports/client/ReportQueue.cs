using System.Collections.Concurrent;
using System.Text;
using Korvelin.Persistence;

namespace Korvelin.Analytics;

/// <summary>
/// The events that wait for the collector, in memory and in a file with a line for each. They leave it once they are confirmed;
/// those of a killed game may go out twice. Any thread adds to it, workers do the rest.
/// </summary>
/// <param name="disk">Writes the file anew.</param>
/// <param name="path">Of the file.</param>
/// <param name="collector">For whom they are. What another one was to get is dropped.</param>
internal sealed class ReportQueue(Disk disk, string path, string collector)
{
    /// <summary>Without a server the oldest go.</summary>
    private const int MostWaiting = 5000;

    private const int MostInPackage = 20;

    private readonly ConcurrentQueue<QueuedEvent> incoming = new();
    private readonly Lock gate = new();
    private readonly HashSet<(long Moment, string Content)> newest = [];
    private List<QueuedEvent>? waiting;
    private int linesInFile;
    private bool isFileBehind;
    private bool isRefused;
    private int urgent;

    public bool HasUrgent => Volatile.Read(ref urgent) > 0;

    public void Add(QueuedEvent item)
    {
        incoming.Enqueue(item);
        if (item.IsUrgent)
        {
            Interlocked.Increment(ref urgent);
        }
    }

    /// <summary>Brings what was added to the disk.</summary>
    public void Write()
    {
        lock (gate)
        {
            TakeIn();
        }
    }

    /// <summary>What is to be sent next: an urgent event by itself, or some of the same player and session.</summary>
    public QueuedEvent[] GetNext()
    {
        lock (gate)
        {
            var all = TakeIn();
            return all.Find(item => item.IsUrgent) is { } urgent ? [urgent]
                : [.. all.TakeWhile(item => item.Parameters == all[0].Parameters).Take(MostInPackage)];
        }
    }

    /// <summary>These need no longer be sent.</summary>
    public void Remove(QueuedEvent[] sent)
    {
        lock (gate)
        {
            var all = TakeIn();
            Calm(sent);
            all.RemoveAll(sent.Contains);
            if (all.Count == 0 || linesInFile > 2 * MostWaiting)
            {
                WriteAnew();
            }
        }
    }

    /// <summary>They wait with the others from now on.</summary>
    public void Calm(IEnumerable<QueuedEvent> items)
    {
        foreach (var item in items.Where(item => item.IsUrgent))
        {
            item.IsUrgent = false;
            Interlocked.Decrement(ref urgent);
        }
    }

    /// <summary>The game ends.</summary>
    public void Finish()
    {
        lock (gate)
        {
            if (TakeIn().Count < linesInFile)
            {
                WriteAnew();
            }
        }
    }

    public void Clear()
    {
        lock (gate)
        {
            Calm(TakeIn());
            waiting!.Clear();
            WriteAnew();
        }
    }

    private List<QueuedEvent> TakeIn()
    {
        var all = waiting ??= Load();
        var lines = new StringBuilder();
        while (incoming.TryDequeue(out var added))
        {
            MakeDistinct(added);
            all.Add(added);
            lines.Append(added.ToLine(collector)).Append('\n');
            linesInFile++;
        }

        if (all.Count > MostWaiting)
        {
            Calm(all[..^MostWaiting]);
            all.RemoveRange(0, all.Count - MostWaiting);
        }

        if (lines.Length > 0)
        {
            Append($"{lines}");
        }

        return all;
    }

    private List<QueuedEvent> Load()
    {
        try
        {
            var text = File.Exists(path) ? File.ReadAllText(path) : "";
            var lines = text.Split('\n', StringSplitOptions.RemoveEmptyEntries);
            var read = lines.Select(line => QueuedEvent.Read(line, collector)).OfType<QueuedEvent>().ToList();
            linesInFile = lines.Length;
            // The next line must not go on where a broken one ends.
            isFileBehind = read.Count < lines.Length || (text.Length > 0 && !text.EndsWith('\n'));
            return read;
        }
        catch (Exception e) when (e.IsDiskRefusal())
        {
            Application.Log.Warning($"Reports that wait can't be read: {e.Message}");
            return [];
        }
    }

    /// <summary>Two equal ones of the same millisecond would pass for one that was sent twice.</summary>
    private void MakeDistinct(QueuedEvent item)
    {
        var (moment, content) = (item.Time / TimeSpan.TicksPerMillisecond, $"{item.Type}{item.Json}");
        if (newest.All(known => known.Moment < moment))
        {
            newest.Clear();
        }

        while (!newest.Add((moment, content)))
        {
            moment++;
            item.Time += TimeSpan.TicksPerMillisecond;
        }
    }

    private void Append(string lines)
    {
        if (isFileBehind || !Directory.Exists(Path.GetDirectoryName(path)))
        {
            WriteAnew();
        }
        else
        {
            Try(() => File.AppendAllText(path, lines));
        }
    }

    private void WriteAnew() => Try(() =>
    {
        if (waiting!.Count > 0)
        {
            disk.Replace(path, Encoding.UTF8.GetBytes(string.Concat(waiting.Select(item => $"{item.ToLine(collector)}\n"))));
        }
        else if (File.Exists(path))
        {
            disk.Delete(path);
        }

        linesInFile = waiting.Count;
    });

    /// <summary>What the disk refuses stays in memory, and is written with the next event.</summary>
    private void Try(Action write)
    {
        try
        {
            write();
            (isFileBehind, isRefused) = (false, false);
        }
        catch (Exception e) when (e.IsDiskRefusal())
        {
            if (!isRefused)
            {
                Application.Log.Warning($"Reports can't be written down: {e.Message}");
            }

            (isFileBehind, isRefused) = (true, true);
        }
    }
}
