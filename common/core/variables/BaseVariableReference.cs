namespace Korvelin.Core;

/// <summary>Points at a variable of any type. Whoever listens when it is pointed elsewhere hears of the new one.</summary>
public class BaseVariableReference : DataAsset
{
    private BaseVariable? referencedVariable;
    private Action<BaseVariable?>? listeners;

    public event Action<BaseVariable?>? OnReferencedVariableUntypedValueSet;

    public BaseVariable? ReferencedVariable
    {
        get => referencedVariable;
        set
        {
            if (referencedVariable is not null)
            {
                referencedVariable.OnUntypedValueSet -= listeners;
            }

            // Whoever joins later is not in this list: only the list itself can be taken out again.
            referencedVariable = value;
            listeners = OnReferencedVariableUntypedValueSet;
            if (value is not null)
            {
                value.OnUntypedValueSet += listeners;
            }

            listeners?.Invoke(value);
        }
    }
}
