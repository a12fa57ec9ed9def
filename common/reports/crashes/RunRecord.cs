using Korvelin.FetchableAssets;

namespace Korvelin.Analytics;

/// <summary>
/// Keeps on the disk what this run was doing, and what went wrong in it. A run that ends properly and without an error leaves
/// nothing; the record of any other is there for the next one.
/// </summary>
public sealed class RunRecord
{
    private const int MostErrors = 20;

    /// <summary>Of all errors together, in characters.</summary>
    private const int LongestErrors = 15_000;

    private readonly string path = Path.Combine(Application.Host.DataFolder, "run.json");
    private readonly string home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
    private readonly Lock gate = new();
    private readonly Dictionary<string, object?> keys = [];
    private readonly List<string> errors = [];
    private readonly Lazy<Dictionary<string, object?>?> last;
    private bool isWriting;
    private bool isFinished;

    public RunRecord() => last = new(Take);

    /// <summary>What the run before has left; null when it ended well. It is read from the disk, and deleted there.</summary>
    public Dictionary<string, object?>? Last => last.Value;

    /// <summary>Where the player is, or something like it.</summary>
    public void Set(string key, string value)
    {
        lock (gate)
        {
            if (value.Equals(keys.GetValueOrDefault(key)))
            {
                return;
            }

            keys[key] = value;
        }

        WriteSoon();
    }

    /// <summary>Any thread logs.</summary>
    public void Note(LogEntry entry)
    {
        if (entry.Level != LogLevel.Error)
        {
            return;
        }

        var text = home.Length > 1 ? entry.ToString().Replace(home, "~", StringComparison.Ordinal) : entry.ToString();
        lock (gate)
        {
            var room = LongestErrors - errors.Sum(error => error.Length);
            if (errors.Count == MostErrors || room <= 0 || errors.Contains(text))
            {
                return;
            }

            errors.Add(text[..Math.Min(text.Length, room)]);
        }

        WriteSoon();
    }

    /// <summary>The game ends properly.</summary>
    public void Finish()
    {
        lock (gate)
        {
            if (errors.Count == 0)
            {
                Take();
            }
            else
            {
                Write(hasEnded: true);
            }

            isFinished = true;
        }
    }

    private Dictionary<string, object?>? Take()
    {
        try
        {
            var found = File.Exists(path) ? Json.Deserialize(File.ReadAllText(path)) as Dictionary<string, object?> : null;
            File.Delete(path);
            return found;
        }
        catch (Exception e) when (e is FormatException || e.IsDiskRefusal())
        {
            return null;
        }
    }

    private void WriteSoon()
    {
        lock (gate)
        {
            if (isWriting)
            {
                return;
            }

            isWriting = true;
        }

        Application.Workers.Run(() =>
        {
            lock (gate)
            {
                isWriting = false;
                Write(hasEnded: false);
            }
        }).ReportErrors(this);
    }

    private void Write(bool hasEnded)
    {
        _ = Last;
        if (isFinished)
        {
            return;
        }

        var record = new Dictionary<string, object?>
        {
            ["version"] = CatalogCache.ApplicationVersion,
            ["platform"] = VandrelDefaults.Platform,
            ["ended"] = hasEnded,
            ["keys"] = keys,
            ["errors"] = errors,
        };
        try
        {
            // A killed process has written it all the same; only a power cut loses it.
            File.WriteAllText(path + ".new", Json.Serialize(record));
            File.Move(path + ".new", path, overwrite: true);
        }
        catch (Exception e) when (e.IsDiskRefusal())
        {
            // A game that can't write has other worries.
        }
    }
}
