/*
 * Listens to the application's log from its construction on, splits each entry into lines and
 * keeps the newest 1000 in a queue. Readers get a copy of that queue and can watch Version to
 * learn of changes. Commands are kept by name, regardless of case, and what they log arrives in
 * the same queue.
 */
namespace Rackmoor;

/// <summary>Keeps the latest lines of the log, and runs commands by their names.</summary>
public sealed class InGameConsole
{
    private const int MostLines = 1000;

    private readonly Lock linesLock = new();
    private readonly Queue<ConsoleLine> lines = new();
    private readonly Dictionary<string, (string Description, Action Run)> commands = new(StringComparer.OrdinalIgnoreCase);

    public InGameConsole() => Application.Log.Written += Write;

    public ConsoleLine[] Lines
    {
        get
        {
            lock (linesLock)
            {
                // A copy leaves the reader free to walk through the lines while other threads add
                // more.
                return [.. lines];
            }
        }
    }

    /// <summary>Grows with each line.</summary>
    public int Version { get; private set; }

    public string Log => string.Join('\n', Lines.Select(line => line.Text));

    /// <summary>
    /// Adding a name that is already there, in whatever case, replaces the earlier command.
    /// </summary>
    public void AddCommand(string command, string description, Action run) => commands[command] = (description, run);

    /// <summary>What can't be run is answered with what can.</summary>
    public void Run(string command)
    {
        if (commands.TryGetValue(command.Trim(), out var found))
        {
            found.Run();
            return;
        }

        Application.Log.Message($"There is no command \"{command}\". These are:");
        foreach (var (name, (description, _)) in commands)
        {
            Application.Log.Message($"{name}: {description}");
        }
    }

    /// <summary>Any thread may log.</summary>
    private void Write(LogEntry entry)
    {
        lock (linesLock)
        {
            foreach (var line in entry.ToString().Split('\n'))
            {
                lines.Enqueue(new(entry.Level, line.TrimEnd('\r')));
                // An entry of three lines adds 3. Dropping old lines takes nothing away, so a
                // change shows even while the count stays at 1000.
                Version++;
            }

            while (lines.Count > MostLines)
            {
                lines.Dequeue();
            }
        }
    }
}

public readonly record struct ConsoleLine(LogLevel Level, string Text);
