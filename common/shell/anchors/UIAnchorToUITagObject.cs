namespace Rackmoor;

/// <summary>Keeps an interface element over whatever carries a tag, as soon as there is such a thing.</summary>
public class UIAnchorToUITagObject(UITag targetTag) : UIAnchorToWorldObjectBase
{
    protected override void OnLateUpdate()
    {
        SetWorldTarget(UIMark.Find(targetTag));
        base.OnLateUpdate();
    }
}
