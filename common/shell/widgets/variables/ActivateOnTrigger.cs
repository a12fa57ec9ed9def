namespace Rackmoor;

/// <summary>Switches its object on and off with shared events.</summary>
public sealed class ActivateOnTrigger : SceneComponent
{
    public bool startHidden = true;
    public ScriptableEvent? activateTrigger;
    public ScriptableEvent? deactivateTrigger;

    // Goes on listening while the object is off, or nothing could switch it on again.
    protected override void OnWake()
    {
        Node.IsActive = !startHidden;
        activateTrigger?.OnTriggered += Activate;
        deactivateTrigger?.OnTriggered += Deactivate;
    }

    protected override void OnDestroy()
    {
        activateTrigger?.OnTriggered -= Activate;
        deactivateTrigger?.OnTriggered -= Deactivate;
    }

    private void Activate() => Node.IsActive = true;

    private void Deactivate() => Node.IsActive = false;
}
