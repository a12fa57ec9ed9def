namespace Korvelin.Qel;

/// <summary>The catalogue's entries of one kind, each found by its number and by its name.</summary>
public sealed class EntityList<T> where T : class, IBaseEntity
{
    private readonly Dictionary<int, T> byId = [];
    private readonly Dictionary<string, T> byTextId = [];

    public EntityList()
    {
    }

    /// <summary>For the rows of a table, whose numbers differ. Of two with one name the first has it.</summary>
    public EntityList(IEnumerable<T> entries)
    {
        foreach (var entry in entries)
        {
            byId.Add(entry.Id, entry);
            byTextId.TryAdd(entry.TextId, entry);
        }
    }

    public IReadOnlyCollection<T> All => byId.Values;

    public T? Find(int id) => byId.GetValueOrDefault(id);

    public T? Find(string textId) => byTextId.GetValueOrDefault(textId);

    /// <summary>Takes the place of an entry of the same number or name.</summary>
    public T Add(T entry) => byId[entry.Id] = byTextId[entry.TextId] = entry;
}
