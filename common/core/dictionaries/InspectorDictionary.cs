namespace Korvelin.Core;

/// <summary>All such tables alike, whatever they hold.</summary>
public abstract class InspectorDictionaryBase : DataAsset;

/// <summary>A list that a designer keeps, found by the key that each entry has. Of entries with one key the last counts.</summary>
public abstract class InspectorDictionary<TInstance, TKey, TValue> : InspectorDictionaryBase
    where TInstance : InspectorDictionary<TInstance, TKey, TValue>
    where TKey : notnull
    where TValue : class, IInspectorDictionaryEntry<TKey>
{
    public List<TValue?> entries = [];

    private Dictionary<TKey, TValue>? entryByKey;

    public List<TValue?> Entries => entries;

    public TValue? this[TKey key]
    {
        get
        {
            if (entryByKey is not null && entryByKey.TryGetValue(key, out var entry))
            {
                return entry;
            }

            Application.Log.Error($"{name} does not contain an entry for {key}", this);
            return null;
        }
    }

    public bool ContainsKey(TKey key) => entryByKey?.ContainsKey(key) ?? false;

    /// <summary>The key under which the entry is first listed; none for one that is not.</summary>
    public TKey? GetKey(TValue value) => entries.Find(entry => entry is not null && entry.Equals(value)) is { } found ? found.Key : default;

    /// <summary>Builds the table from the list, once: later changes of the list don't count.</summary>
    public void Initialize()
    {
        if (entryByKey is not null)
        {
            return;
        }

        entryByKey = [];
        foreach (var entry in entries)
        {
            if (entry is null)
            {
                Application.Log.Error("Entry is null, ignoring it", this);
            }
            else if (entry.Key is null)
            {
                Application.Log.Error($"Entry {entry} has null Key, ignoring it", this);
            }
            else
            {
                entryByKey[entry.Key] = entry;
            }
        }
    }

    protected override void OnEnable() => Initialize();
}
