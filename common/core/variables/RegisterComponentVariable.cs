namespace Korvelin.Core;

/// <summary>Makes a component of this object known through a variable, as long as the object lives.</summary>
public abstract class RegisterComponentVariable<TComponentType, TComponentVariableType> : SceneComponent
    where TComponentType : class
    where TComponentVariableType : Variable<TComponentType?>
{
    public required TComponentVariableType componentVariable;
    public bool registerOnAwake = true;

    private TComponentType? componentVariableValue;

    public void RegisterComponent()
    {
        componentVariableValue = FindComponent();
        componentVariable.Value = componentVariableValue;
    }

    protected virtual TComponentType? FindComponent() => GetComponent<TComponentType>();

    protected override void OnWake()
    {
        if (registerOnAwake)
        {
            RegisterComponent();
        }
    }

    protected override void OnDestroy()
    {
        // Another object may have taken the place since.
        if (componentVariableValue is not null && componentVariable.Value == componentVariableValue)
        {
            componentVariable.ResetVariable();
        }
    }
}
