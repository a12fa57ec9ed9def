namespace Rackmoor;

/// <summary>Enters a state when its scene starts.</summary>
public class EnterStateIdentifier(StateIdentifier stateIdentifier) : SceneComponent
{
    protected override void OnStart() => stateIdentifier.Enter();
}
