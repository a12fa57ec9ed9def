namespace Rackmoor;

/// <summary>Switches objects on and off with a shared value.</summary>
public sealed class ActivateWithBoolVariable : SceneComponent
{
    public SceneNode[] sceneNodesToActivate = [];
    public required IReadOnlyVariable<bool> variable;

    /// <summary>They are on while the value is false.</summary>
    public bool invert;

    // Its own object may be among them.
    protected override void OnWake()
    {
        Activate(variable.Value);
        this.FollowChanges(variable, Activate);
    }

    private void Activate(bool value)
    {
        foreach (var node in sceneNodesToActivate)
        {
            node.IsActive = value != invert;
        }
    }
}
