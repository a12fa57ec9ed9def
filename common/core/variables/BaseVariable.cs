namespace Korvelin.Core;

/// <summary>A value that parts of the game share without knowing each other: they hold the variable and hear of its changes.</summary>
public abstract class BaseVariable : DataAsset
{
    protected IHistoryElement? historyElement;

    /// <summary>Raised on every assignment.</summary>
    public event Action<BaseVariable>? OnUntypedValueSet;

    /// <summary>Raised when an assignment brought another value.</summary>
    public event Action<BaseVariable>? OnUntypedValueChanged;

    protected override void OnEnable() => ResetVariable();

    /// <summary>The variable's undo stack, the same one each time; null for kinds that have none.</summary>
    public virtual IHistoryElement? GetHistoryElement()
    {
        Application.Log.Error("Can't get history element from a BaseVariable object. Call it on derived classes only.", this);
        return null;
    }

    /// <summary>Puts the initial value back. Nobody is told.</summary>
    public virtual void ResetVariable() => Application.Log.Error("Reset not supported for this variable type.", this);

    public virtual string ValuesAsString()
    {
        Application.Log.Error("ValuesAsString not supported for this variable type.", this);
        return "";
    }

    public void FireOnUntypedValueSet() => OnUntypedValueSet?.Invoke(this);

    public void FireOnUntypedValueChanged() => OnUntypedValueChanged?.Invoke(this);
}
