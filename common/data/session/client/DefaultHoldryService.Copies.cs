using Korvelin.Persistence;

namespace Korvelin.Holdry;

/// <summary>Makes copies of the records and reads them back.</summary>
public sealed partial class DefaultHoldryService
{
    private const int RememberedSendings = 4;

    private SavedData lastSyncedSnapshot = new();

    /// <summary>
    /// What this device has sent, whether an answer came or not. When the server has one of these copies, nobody has played
    /// elsewhere; it may even arrive after a later one.
    /// </summary>
    private string[] sentDigests = [];

    /// <summary>The main thread only writes the records' own texts.</summary>
    private async Task<SavedData> CreateSnapshotAsync()
    {
        var state = ReadRecords();
        var summaries = Summarize();
        var device = DeviceID;
        return await Application.Workers.Run(() =>
        {
            var text = CopyText.Pack(state.GameElements!.ToDictionary(entry => entry.Key, object? (entry) => entry.Value));
            return new SavedData(new(device, CopyText.GetDigest(text), 0, summaries), 0, state, text);
        });
    }

    private Dictionary<string, Dictionary<string, object?>> Summarize() => registeredHoldryables.ToDictionary(entry => entry.Key, entry =>
    {
        var (record, relevantEntries) = entry.Value;
        return new Dictionary<string, object?>(record.HoldrySummary(relevantEntries) ?? []) { [DataInfo.Version] = record.HoldryDataVersion };
    });

    private GameState ReadRecords() => new(registeredHoldryables.ToDictionary(entry => entry.Key, entry => entry.Value.Record.ToHoldry()));

    private bool HasChangedSince(SavedData snapshot)
    {
        var now = ReadRecords();
        return registeredHoldryables.Keys.Any(id => !AreEqual(now.Get(id), snapshot.GameState!.Get(id)));
    }

    private static bool AreEqual(Dictionary<string, object?> one, Dictionary<string, object?> other) =>
        one.Count == other.Count && one.All(entry => other.TryGetValue(entry.Key, out var value) && Equals(entry.Value, value));

    private static Dictionary<string, object?> CreatePackage(SavedData snapshot) => new()
    {
        ["data"] = snapshot.EncodedData,
        ["metadata"] = CopyText.Pack(new() { ["digest"] = snapshot.Digest, ["summary"] = snapshot.SummarizedState }),
    };

    /// <summary>Null when it can't be read.</summary>
    private DataInfo? ReadIndexInfo(Dictionary<string, object?> index)
    {
        try
        {
            var content = CopyText.Unpack(index.GetValueOrDefault("m") as string ?? "");
            var time = index.GetValueOrDefault("t") is int or long ? Convert.ToInt64(index["t"]) : throw new FormatException("The copy has no time.");
            var summaries = content.GetValueOrDefault("summary") as Dictionary<string, object?> ?? throw new FormatException("Failed to read summary from metadata.");
            var known = SelectKnown(summaries);
            if (summaries.GetValueOrDefault(History.Key) is Dictionary<string, object?> history)
            {
                known[History.Key] = history;
            }

            return new(index.GetValueOrDefault("d") as string, content.GetValueOrDefault("digest") as string, time, known);
        }
        catch (FormatException)
        {
            return null;
        }
    }

    /// <exception cref="FormatException">It is no text of a copy.</exception>
    private GameState DecodeGameState(string text) => new(SelectKnown(CopyText.Unpack(text)));

    /// <summary>What belongs to the records of this game; another one may have more.</summary>
    private Dictionary<string, Dictionary<string, object?>> SelectKnown(Dictionary<string, object?> content) => registeredHoldryables.Keys
        .Where(content.ContainsKey)
        .ToDictionary(id => id, id => content[id] as Dictionary<string, object?> ?? throw new FormatException($"Failed to read '{id}'."));

    private bool CanRead(SavedData copy) =>
        registeredHoldryables.Values.All(entry => entry.Record.CanRead(copy.GameState!.Get(entry.Record.HoldryID), copy.GetDataVersion(entry.Record.HoldryID)));

    private void Replace(SavedData copy)
    {
        PersistenceService.StartBulkSave();
        try
        {
            foreach (var (id, (record, _)) in registeredHoldryables)
            {
                record.FromHoldry(copy.GameState!.Get(id), copy.GetDataVersion(id));
            }

            UpdateLastSyncedData(copy, copy);
        }
        finally
        {
            PersistenceService.StopBulkSave();
        }
    }

    /// <param name="copy">What both have now, or what the player has turned down.</param>
    /// <param name="remote">The same as the server knows it.</param>
    private void UpdateLastSyncedData(DataInfo copy, DataInfo remote)
    {
        var history = new History(lastSyncedSnapshot);
        history.Add(new(remote));
        history.WriteTo(copy);
        lastSyncedSnapshot = new(copy, remote.Timestamp);
        StoredAccount.SetLastSynced(UserID, lastSyncedSnapshot);
        SetUnaskedSteps(SelectReachable());
    }

    private void LoadLastSynced() =>
        (lastSyncedSnapshot, sentDigests, unaskedSteps) = (StoredAccount.GetLastSynced(UserID) ?? new(), StoredAccount.GetSent(UserID), ReadSteps(StoredAccount.GetUnaskedSteps(UserID)));

    /// <summary>The next sync finds two games of which nobody knows which is newer.</summary>
    private void ForgetLastSynced()
    {
        (lastSyncedSnapshot, sentDigests) = (new(), []);
        StoredAccount.SetLastSynced(UserID, null);
        StoredAccount.SetSent(UserID, []);
        SetUnaskedSteps([]);
    }

    private Task NoteSendingAsync(string digest)
    {
        sentDigests = [.. sentDigests.Where(sent => sent != digest).TakeLast(RememberedSendings - 1), digest];
        StoredAccount.SetSent(UserID, sentDigests);
        return WriteSavesAsync();
    }

    private static Task<bool> WriteSavesAsync() => Application.Workers.Run(PersistenceService.WriteAll);
}
