namespace Rackmoor;

/// <summary>Makes its scene object that of a state: for a state that is part of a scene.</summary>
public class RegisterNonFetchableStateIdentifier(StateIdentifier stateIdentifier) : SceneComponent
{
    protected override void OnWake() => stateIdentifier.SetStateSceneNode(Node);

    protected override void OnDestroy()
    {
        // The next scene may have given the state another one already.
        if (stateIdentifier.StateSceneNode == Node)
        {
            stateIdentifier.ClearStateSceneNode();
        }
    }
}
