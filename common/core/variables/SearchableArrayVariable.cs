namespace Rackmoor;

/// <summary>An array variable whose elements are also found by a key, which no two of them may share.</summary>
public abstract class SearchableArrayVariable<K, T> : ArrayVariable<T>
    where K : notnull
{
    private Dictionary<K, T>? valuesDict;

    protected abstract K KeyForComponent(T item);

    public T? GetValueForKey(K key) => valuesDict is null ? default : valuesDict.GetValueOrDefault(key);

    public void AddComponentToDictionary(T item)
    {
        valuesDict ??= [];
        valuesDict.Add(KeyForComponent(item), item);
    }

    public override void AddValue(T item)
    {
        AddComponentToDictionary(item);
        base.AddValue(item);
    }

    /// <summary>Takes out only what came in with its key: elements that the array had from the start stay.</summary>
    public override void RemoveValue(T item)
    {
        if (valuesDict is not null)
        {
            valuesDict.Remove(KeyForComponent(item));
            base.RemoveValue(item);
        }
    }

    public override void SetValues(T[] array)
    {
        valuesDict?.Clear();
        foreach (var item in array.Where(item => item is not null))
        {
            AddComponentToDictionary(item);
        }

        base.SetValues(array);
    }

    public override void Clear()
    {
        valuesDict?.Clear();
        base.Clear();
    }
}
