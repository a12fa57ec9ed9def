namespace Rackmoor;

/// <summary>Fills the groove down to the knob, which says when letting go would do nothing.</summary>
public sealed class PowerBarLook(CueFrame frame, SceneNode grip, SceneNode cross) : SceneComponent
{
    protected override void OnLateUpdate()
    {
        var fill = frame.background.Node.Rect;
        fill.SizeDelta = fill.SizeDelta with { Y = Math.Max(fill.SizeDelta.X, fill.AnchoredPosition.Y - frame.cueVisuals.AnchoredPosition.Y) };
        frame.background.Enabled = frame.cueVisuals.Node.IsActive;
        cross.IsActive = frame.Force > 0 && frame.IsCueTopInCancelArea();
        grip.IsActive = !cross.IsActive;
    }
}
