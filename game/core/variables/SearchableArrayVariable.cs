namespace Rackmoor;

/// <summary>An array variable whose elements are also found by a key, which no two of them may share.</summary>
public abstract class SearchableArrayVariable<K, T> : ArrayVariable<T>
    where K : notnull
{
    private readonly Dictionary<K, T> valuesDict = [];

    protected abstract K KeyForComponent(T item);

    public T? GetValueForKey(K key) => valuesDict.GetValueOrDefault(key);

    public void AddComponentToDictionary(T item) => valuesDict.Add(KeyForComponent(item), item);

    public override void AddValue(T item)
    {
        AddComponentToDictionary(item);
        base.AddValue(item);
    }

    public override void RemoveValue(T item)
    {
        valuesDict.Remove(KeyForComponent(item));
        base.RemoveValue(item);
    }

    public override void SetValues(T[] array)
    {
        valuesDict.Clear();
        foreach (var item in array.Where(item => item is not null))
        {
            AddComponentToDictionary(item);
        }

        base.SetValues(array);
    }

    public override void Clear()
    {
        valuesDict.Clear();
        base.Clear();
    }
}
