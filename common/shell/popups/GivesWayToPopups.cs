namespace Rackmoor;

/// <summary>Fades while another popup lies on its own: what stands out over an edge would run into the other's.</summary>
/// <param name="onlyToFullScreens">It leaves only for one that needs the whole screen.</param>
internal sealed class GivesWayToPopups(bool onlyToFullScreens = false) : SceneComponent
{
    private CanvasGroup? group;

    protected override void OnLateUpdate()
    {
        if (Node.GetComponentInParent<Popup>() is { } popup && popup.StateIdentifier.IsOpen()
            && (onlyToFullScreens ? popup.FilledAbove : popup.ShownAbove) is var covered && (covered > 0 || group is not null))
        {
            group ??= this.GetOrAddComponent<CanvasGroup>();
            group.Alpha = 1 - covered;
        }
    }
}
