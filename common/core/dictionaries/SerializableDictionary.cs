namespace Korvelin.Core;

/// <summary>A map that can be stored where only lists are: as its keys and, in the same order, its values.</summary>
public class SerializableDictionary<TKey, TValue> : Dictionary<TKey, TValue>
    where TKey : notnull
{
    public List<TKey>? keys = [];
    public List<TValue>? values = [];

    /// <summary>Copies the map into its lists.</summary>
    public void BeforeWrite()
    {
        keys = [.. Keys];
        values = [.. Values];
    }

    /// <summary>Fills the map from its lists. A key without a value is left out; of a repeated one the last counts.</summary>
    public void AfterRead()
    {
        Clear();
        foreach (var (key, value) in (keys ?? []).Zip(values ?? []))
        {
            this[key] = value;
        }
    }
}
