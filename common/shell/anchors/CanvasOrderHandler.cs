namespace Rackmoor;

/// <summary>Sorts a canvas by the place of its state among the open ones, as popups do.</summary>
public sealed class CanvasOrderHandler : SceneComponent, IOnStateHandleOrderChanged
{
    public void OnOrderChanged(int order) => GetComponent<Canvas>()?.SortingOrder = Popup.GetSortingOrder(order);
}
