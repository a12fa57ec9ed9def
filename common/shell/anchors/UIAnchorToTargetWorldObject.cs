namespace Rackmoor;

/// <summary>Keeps an interface element over one object of the world.</summary>
public sealed class UIAnchorToTargetWorldObject(Transform targetToFollow) : UIAnchorToWorldObjectBase
{
    protected override void OnWake() => SetWorldTarget(targetToFollow);
}
