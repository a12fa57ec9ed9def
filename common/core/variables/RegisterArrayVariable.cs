namespace Rackmoor;

/// <summary>Lists a component of this object in an array variable, as long as the object lives.</summary>
public abstract class RegisterArrayVariable<TComponentType, TComponentVariableType> : SceneComponent
    where TComponentType : class
    where TComponentVariableType : ArrayVariable<TComponentType>
{
    public required TComponentVariableType componentVariable;

    protected override void OnWake()
    {
        if (GetComponent<TComponentType>() is { } component && !componentVariable.Contains(component))
        {
            componentVariable.AddValue(component);
        }
    }

    protected override void OnDestroy()
    {
        if (GetComponent<TComponentType>() is { } component)
        {
            componentVariable.RemoveValue(component);
        }
    }
}
