namespace Korvelin.Core;

/// <summary>A shared value of one type. It starts with its initial value each time the game does.</summary>
public abstract class Variable<T> : BaseVariable, IReadOnlyVariable<T>
{
    public T initialValue = default!;

    /// <summary>Remember also what is done to the variable while no game runs.</summary>
    public bool allowEditOutsideRuntime;

    private T value = default!;
    private bool setValueOnce;
    private bool resetToInitialValueOnce;

    public event Action<T>? OnValueSet;

    public event Action<T>? OnValueChanged;

    public virtual T InitialValue => initialValue;

    public virtual T Value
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
            var hasChanged = !EqualityComparer<T>.Default.Equals(this.value, value);
            this.value = value;
            // Before the news: a listener that reads the value first must not bring the initial one back.
            setValueOnce |= CountsAsUse;
            FireOnValueSet(value);
            if (hasChanged)
            {
                FireOnValueChanged(value);
            }
        }
    }

    private bool CountsAsUse => Application.IsPlaying || allowEditOutsideRuntime;

    public void SetInitialValue(T newValue) => initialValue = newValue;

    /// <param name="force">Also when a value has been set since.</param>
    public virtual void ResetToInitialValue(bool force)
    {
        if (force || !setValueOnce)
        {
            value = InitialValue;
        }

        resetToInitialValueOnce |= CountsAsUse;
    }

    public override void ResetVariable() => ResetToInitialValue(true);

    public override string ValuesAsString() => Value?.ToString() ?? "";

    /// <summary>Announces a value that was set without an assignment.</summary>
    public void FireOnValueSet(T newValue)
    {
        OnValueSet?.Invoke(newValue);
        FireOnUntypedValueSet();
    }

    /// <summary>Announces a value that changed without an assignment.</summary>
    public void FireOnValueChanged(T newValue)
    {
        OnValueChanged?.Invoke(newValue);
        FireOnUntypedValueChanged();
    }
}
