using System.Numerics;

namespace Rackmoor;

/// <summary>
/// The power bar: the player draws its knob back, the further the stronger, and lets go to shoot. Where the pull began lies
/// the cancel area: let go there, and nothing happens.
/// </summary>
public sealed partial class CueFrame : SceneComponent, IBeginDrag, IDrag, IEndDrag
{
    public Color darkColor = new(0.25f, 0.25f, 0.25f);
    public Color lightStartColor = new(0.5f, 0.5f, 0.5f);
    public Color lightEndColor = Color.White;
    public float minimumForceMultiplier = 0.06f;

    public required Graphic background;

    /// <summary>What the player draws back: the cue, as the bar shows it.</summary>
    public required RectTransform cueVisuals;
    public required RectTransform lowestCuePosition;
    public required RectTransform cueInputCancelArea;
    public required Cue gameCue;

    private readonly ControlVariables controls = ControlVariables.Instance;
    private Vector2 initialCueAnchoredPosition;
    private float initialPointer;

    /// <summary>The force that letting go now would give.</summary>
    public float Force { get; private set; }

    private float PullLength => initialCueAnchoredPosition.Y - lowestCuePosition.AnchoredPosition.Y;

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (gameCue.IsPrepared && pointer.Button == InputEvent.LeftButton)
        {
            controls.startedMovingPowerBar.Trigger();
            controls.isDraggingCueFrame.Value = true;
            initialPointer = Node.Rect.ScreenToLocal(pointer.PressPosition, pointer.PressCamera).Y;
            ColorBackground(0);
        }
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (controls.isDraggingCueFrame.Value && gameCue.IsPrepared && pointer.Button == InputEvent.LeftButton)
        {
            var pulled = initialPointer - Node.Rect.ScreenToLocal(pointer.Position, pointer.PressCamera).Y;
            Show(Math.Clamp(pulled / PullLength, 0, 1));
            gameCue.SetSwingForceMultiplier(Force);
        }
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (controls.isDraggingCueFrame.Value && pointer.Button == InputEvent.LeftButton)
        {
            var isMeant = !pointer.IsCancelled && !IsCueTopInCancelArea();
            End(isMeant && gameCue.Swing(false));
        }
    }

    public bool IsCueTopInCancelArea() =>
        cueVisuals.LocalPosition.Y + cueVisuals.Rect.Top > cueInputCancelArea.LocalPosition.Y + cueInputCancelArea.Rect.Y;

    /// <summary>Shows a force without a drag, for lessons.</summary>
    /// <param name="percentage">Counts from full power: 1 shows the bar at rest.</param>
    /// <param name="updateSwing">Sets the cue's force too.</param>
    public void SetVisualForce(float percentage, bool updateSwing)
    {
        Show(1 - Math.Clamp(percentage, 0, 1));
        if (updateSwing)
        {
            gameCue.SetSwingForceMultiplier(Force);
        }
    }

    public void ResetShot(bool resetBackgroundColor)
    {
        Force = 0;
        cueVisuals.AnchoredPosition = initialCueAnchoredPosition;
        if (resetBackgroundColor)
        {
            ColorBackground(0);
        }

        gameCue.SetSwingForceMultiplier(0);
    }

    /// <summary>Dark tells that the pull is still too short to be meant.</summary>
    public void ColorBackground(float forceMultiplier) => background.Color =
        forceMultiplier < minimumForceMultiplier ? darkColor : Color.Lerp(lightStartColor, lightEndColor, forceMultiplier);

    private void Show(float force)
    {
        Force = force;
        cueVisuals.AnchoredPosition = initialCueAnchoredPosition - new Vector2(0, force * PullLength);
        ColorBackground(force);
    }

    private void End(bool hasShot)
    {
        (hasShot ? controls.shotUsingPowerBar : controls.cancelShotUsingPowerBar).Trigger();
        controls.isDraggingCueFrame.Value = false;
        ResetShot(false);
    }
}
