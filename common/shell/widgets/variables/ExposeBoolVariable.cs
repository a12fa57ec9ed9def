namespace Rackmoor;

/// <summary>Lets a button or an animation set a shared value.</summary>
public sealed class ExposeBoolVariable : SceneComponent
{
    public required BoolVariable variable;

    public void Activate() => variable.Value = true;

    public void Deactivate() => variable.Value = false;
}
