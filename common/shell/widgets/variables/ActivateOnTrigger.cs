namespace Rackmoor;

/// <summary>Switches its object on and off with shared events.</summary>
public sealed class ActivateOnTrigger : SceneComponent
{
    public bool startHidden = true;
    public IScriptableEvent? activateTrigger;
    public IScriptableEvent? deactivateTrigger;

    // Goes on listening while the object is off, or nothing could switch it on again.
    protected override void OnWake()
    {
        Node.IsActive = !startHidden;
        Listen(activateTrigger, true);
        Listen(deactivateTrigger, false);
    }

    private void Listen(IScriptableEvent? trigger, bool isActive)
    {
        if (trigger is not null)
        {
            this.Follow(trigger, () => Node.IsActive = isActive);
        }
    }
}
