using System.Numerics;

namespace Rackmoor;

/// <summary>
/// Aiming by dragging on the table. Drags act a moment late, and those still waiting when the pointer lets go are forgotten:
/// letting go never spoils the aim.
/// </summary>
public sealed partial class Cue
{
    public float movementInputDelay = 0.1f;
    public float cueAimAnimationTime = 0.05f;

    private readonly AimDrag drag = new();
    private readonly Queue<DragStep> delayedInputActions = [];

    // Only the first pointer that drags aims.
    private readonly List<int> pointerIds = [];
    private float userSensitivity = 1;
    private bool aimEnabled = true;
    private bool handlingPointer;
    private Vector2 previousTouchPoint;

    private bool CanAim => IsActiveAndEnabled && aimEnabled;

    public void SetAimEnabled(bool enable) => aimEnabled = enable;

    public void ClearDelayedInputActions() => delayedInputActions.Clear();

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (!CanAim || TableVariables.Instance.cueBall.Value is null)
        {
            return;
        }

        if (!pointerIds.Contains(pointer.PointerId))
        {
            pointerIds.Add(pointer.PointerId);
        }

        if (pointerIds.Count == 1)
        {
            controls.isMovingCue.Value = true;
            drag.Reset();
        }
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (CanAim)
        {
            delayedInputActions.Enqueue(new(Application.Time.RealNow + movementInputDelay, pointer.PointerId, pointer.Position, pointer.PressCamera));
        }
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (IsAiming(pointer.PointerId))
        {
            drag.Reset();
            handlingPointer = false;
            controls.isMovingCue.Value = false;
        }

        pointerIds.Remove(pointer.PointerId);
    }

    private bool IsAiming(int pointer) => pointerIds.Count > 0 && pointerIds[0] == pointer;

    private void RunDueDrags()
    {
        while (delayedInputActions.TryPeek(out var step) && step.Due <= Application.Time.RealNow)
        {
            delayedInputActions.Dequeue();
            Run(step);
        }
    }

    private void Run(DragStep step)
    {
        if (TableVariables.Instance.cueBall.Value is not { } cueBall)
        {
            return;
        }

        if (IsAiming(step.PointerId))
        {
            if (!handlingPointer)
            {
                handlingPointer = true;
                previousTouchPoint = step.Position;
                drag.Start(ToTable(step.Position, step.Camera) - cueBall.Position);
            }

            UpdateAngle(previousTouchPoint, step.Position, step.Camera, cueBall.Position);
            previousTouchPoint = step.Position;
        }

        SetRotation(float.RadiansToDegrees(AimAngleTarget), cueAimAnimationTime);
    }

    private void UpdateAngle(Vector2 startPoint, Vector2 endPoint, Camera? camera, Vector2 cueBall)
    {
        var turn = drag.Move(
            ToTable(startPoint, camera) - cueBall, ToTable(endPoint, camera) - cueBall, guideline.CueToCueBallGuidelineSize, guideline.IsPointingToBall);
        AimAngleTarget = Geometry.Math.ClampAngle(AimAngleTarget + turn * userSensitivity);
    }

    private static Vector2 ToTable(Vector2 pixel, Camera? camera) => camera.Exists() ? camera.ScreenToWorld(pixel).AsVector2() : pixel;

    private void ReadSensitivity() => userSensitivity = Options.CueSensitivity switch
    {
        0 => 0.5f,
        1 => 1,
        2 => 2,
        _ => userSensitivity,
    };

    private readonly record struct DragStep(double Due, int PointerId, Vector2 Position, Camera? Camera);
}
