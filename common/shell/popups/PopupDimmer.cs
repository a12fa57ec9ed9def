namespace Rackmoor;

/// <summary>Darkens less over another popup, as far as that darkens the screen already.</summary>
internal sealed class PopupDimmer : SceneComponent
{
    protected override void OnLateUpdate()
    {
        if (Node.GetComponentInParent<Popup>() is { } popup && popup.StateIdentifier.IsOpen())
        {
            GetComponent<Image>()!.SetAlpha(1 - (1 - popup.DimOverPopup) * popup.ShownBelow);
        }
    }
}
