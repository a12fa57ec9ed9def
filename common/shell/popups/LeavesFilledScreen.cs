namespace Rackmoor;

/// <summary>Hides what a popup shows while one above it needs the whole screen.</summary>
internal sealed class LeavesFilledScreen : SceneComponent
{
    private CanvasGroup? group;

    protected override void OnLateUpdate()
    {
        if (Node.GetComponentInParent<Popup>() is { } popup && popup.StateIdentifier.IsOpen() && popup.FilledAbove is var filled && (filled > 0 || group is not null))
        {
            group ??= this.GetOrAddComponent<CanvasGroup>();
            group.Alpha = 1 - filled;
        }
    }
}
