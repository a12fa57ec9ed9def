namespace Rackmoor;

/// <summary>Darkens less over another popup, which has darkened the screen already.</summary>
internal sealed class PopupDimmer : SceneComponent, IOnStateHandleOrderChanged
{
    public void OnOrderChanged(int order)
    {
        var isOverPopup = StateMachine.Instance.OpenStates.Take(order).Any(state => state.StateSceneNode?.GetComponent<Popup>() is not null);
        GetComponent<Image>()?.SetAlpha(isOverPopup ? Node.GetComponentInParent<Popup>()!.DimOverPopup : 1);
    }
}
