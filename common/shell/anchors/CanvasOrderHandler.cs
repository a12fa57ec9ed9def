namespace Rackmoor;

/// <summary>Sorts a canvas by the place of its state among the open ones.</summary>
public sealed class CanvasOrderHandler : SceneComponent, IOnStateHandleOrderChanged
{
    public void OnOrderChanged(int order) => GetComponent<Canvas>()?.SortingOrder = order;
}
