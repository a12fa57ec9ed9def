namespace Rackmoor;

/// <summary>Stands out over the edge of a popup, and would run into the edge of one that lies on it.</summary>
internal sealed class GivesWayToPopups : SceneComponent
{
    protected override void OnLateUpdate()
    {
        if (Node.GetComponentInParent<Popup>() is { } popup && popup.StateIdentifier.IsOpen())
        {
            this.GetOrAddComponent<CanvasGroup>().Alpha = 1 - popup.ShownAbove;
        }
    }
}
