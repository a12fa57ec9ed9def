namespace Korvelin.Core;

/// <summary>
/// A shared array. Adding and removing install a new array, so one that was handed out, or saved for undo, stays as it was.
/// </summary>
public abstract class ArrayVariable<T> : BaseVariable, IReadOnlyArrayVariable<T>
{
    public const int InvalidIndex = -1;

    public T[] values = [];

    public event Action<T[]>? OnValuesChanged;

    public T[] Values => values;

    public int IndexOfValue(T item) => Array.IndexOf(values, item);

    public bool Contains(T item) => IndexOfValue(item) != InvalidIndex;

    public virtual void AddValue(T item) => SetAndFire([.. values, item]);

    /// <summary>Takes over the given array itself.</summary>
    public virtual void SetValues(T[] array) => SetAndFire(array);

    /// <summary>Takes out the first one that is equal.</summary>
    public virtual void RemoveValue(T item)
    {
        var index = IndexOfValue(item);
        if (index != InvalidIndex)
        {
            SetAndFire([.. values[..index], .. values[(index + 1)..]]);
        }
    }

    public virtual void Clear() => SetAndFire([]);

    /// <summary>Sorts in place. Nobody is told.</summary>
    public void Sort(IComparer<T> comparer) => Array.Sort(values, comparer);

    /// <summary>Empties the places; their number stays.</summary>
    public override void ResetVariable() => Array.Clear(values);

    public override IHistoryElement GetHistoryElement() => historyElement ??= new ArrayVariableHistoryElement<T>(this);

    public void FireOnValuesChanged(T[] array)
    {
        OnValuesChanged?.Invoke(array);
        FireOnUntypedValueSet();
    }

    private void SetAndFire(T[] array)
    {
        values = array;
        FireOnValuesChanged(array);
    }
}
