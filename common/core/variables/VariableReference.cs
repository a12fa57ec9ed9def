namespace Korvelin.Core;

/// <summary>Points at a variable that may be exchanged, and passes on what it says.</summary>
public abstract class VariableReference<T> : DataAsset
{
    private Variable<T>? referencedVariable;

    public event Action<T?>? OnValueSet;

    /// <summary>The variable itself. A new one is announced with its value.</summary>
    public Variable<T>? Value
    {
        get => referencedVariable;
        set
        {
            if (referencedVariable is not null)
            {
                referencedVariable.OnValueSet -= OnReferencedVariableValueSet;
            }

            referencedVariable = value;
            if (value is not null)
            {
                value.OnValueSet += OnReferencedVariableValueSet;
            }

            OnValueSet?.Invoke(value is null ? default : value.Value);
        }
    }

    public bool IsNull() => referencedVariable is null;

    public void OnReferencedVariableValueSet(T value) => OnValueSet?.Invoke(value);
}
