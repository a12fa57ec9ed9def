namespace Korvelin.Core;

/// <summary>A shared list that grows and shrinks in place.</summary>
public abstract class ListVariable<T> : BaseVariable
{
    public T[] initialValue = [];

    /// <summary>Remember also what is done to the variable while no game runs.</summary>
    public bool allowEditOutsideRuntime;

    private List<T> value = [];
    private bool setValueOnce;
    private bool resetToInitialValueOnce;

    public event Action<List<T>>? OnValueSet;

    public T[] InitialValue => initialValue;

    public virtual List<T> Value
    {
        get
        {
            if (!resetToInitialValueOnce)
            {
                ResetToInitialValue(false);
            }

            return value;
        }

        set
        {
            this.value = value;
            // Before the news: a listener that reads the value first must not bring the initial one back.
            setValueOnce |= CountsAsUse;
            FireOnValueSet(value);
        }
    }

    private bool CountsAsUse => Application.IsPlaying || allowEditOutsideRuntime;

    public void SetInitialValue(IEnumerable<T> items) => initialValue = [.. items];

    public void Add(T item)
    {
        Value.Add(item);
        FireOnValueSet(Value);
    }

    public void Remove(T item)
    {
        Value.Remove(item);
        FireOnValueSet(Value);
    }

    /// <param name="force">Also when a list has been set since.</param>
    public void ResetToInitialValue(bool force)
    {
        if (force || !setValueOnce)
        {
            value = [.. initialValue];
        }

        resetToInitialValueOnce |= CountsAsUse;
    }

    public override void ResetVariable() => ResetToInitialValue(true);

    public override string ValuesAsString() => Value.ToString()!;

    public void FireOnValueSet(List<T> list)
    {
        OnValueSet?.Invoke(list);
        FireOnUntypedValueSet();
    }
}
