namespace Rackmoor;

/// <summary>Lets the player pull the list by something on it that takes the pointer for itself.</summary>
public sealed class ScrollRectDragger : SceneComponent, IBeginDrag, IDrag, IEndDrag
{
    private ScrollView? ScrollRect => Node.Parent?.GetComponentInParent<ScrollView>();

    public void OnBeginDrag(PointerEvent pointer) => ScrollRect?.OnBeginDrag(pointer);

    public void OnDrag(PointerEvent pointer) => ScrollRect?.OnDrag(pointer);

    public void OnEndDrag(PointerEvent pointer) => ScrollRect?.OnEndDrag(pointer);
}
