using System.Numerics;
using Rackmoor;

namespace Korvelin.Rackmoor.InGame;

/// <summary>
/// The power slider: the player pulls a cue down its track, the further the stronger, and lets go to shoot. Let go near the
/// top, it calls the shot off.
/// </summary>
public sealed partial class InGameCuePowerController : AnchorableController, IPointerDown, IDrag, IPointerUp
{
    /// <summary>Where the cue lies in its track at no force, and at full force.</summary>
    public float minPosition = -200;
    public float maxPosition = -800;
    public float minimumForceForShoot = 0.1f;

    /// <summary>How fast the cue follows the pointer, per second.</summary>
    public int cueLerpTime = 100;
    public Vector3 defaultCueHolderPosition;
    public required RectTransform cueHolderRectTransform;
    public required RectTransform cueHolderParentRectTransform;
    public required Cue inGameCue;

    private readonly ControlVariables controls = ControlVariables.Instance;
    private Vector2 cueTargetLocalPosition;
    private State cueState;
    private bool useOverrideForce;
    private float overrideMinForce;
    private bool isReachedFor;

    /// <summary>The cue is back at rest.</summary>
    public event Action? OnCueResetEvent;

    public enum State
    {
        Idle = 0,
        SettingUp = 1,
        Animating = 2,
    }

    /// <summary>The force that letting go now would give.</summary>
    public float CurrentForce { get; private set; }

    public float MinPosition => minPosition;

    public float MaxPosition => maxPosition;

    /// <summary>The player holds the cue, but letting go would call the shot off.</summary>
    public bool WouldCancel => controls.isDraggingCueFrame.Value && !HasMinimumForceForValidShoot();

    public static bool IsValidData(PointerEvent pointer) => pointer.IsHitValid;

    public bool HasMinimumForceForValidShoot() => CurrentForce >= minimumForceForShoot;

    public bool CanInteract() => inGameCue.IsPrepared && IsVisible && !IsAnimating && cueState != State.Animating;

    public void OnPointerDown(PointerEvent pointer)
    {
        isReachedFor = IsVisible && inGameCue.IsPrepared && pointer.Button == InputEvent.LeftButton;
        TakeHold(pointer);
    }

    public void OnDrag(PointerEvent pointer)
    {
        TakeHold(pointer);
        if (controls.isDraggingCueFrame.Value && CanInteract() && pointer.Button == InputEvent.LeftButton && IsValidData(pointer))
        {
            SetCueTargetPosition(pointer);
        }
    }

    /// <summary>A mere click is no pull, wherever it meets the track.</summary>
    public void OnPointerUp(PointerEvent pointer)
    {
        if (!controls.isDraggingCueFrame.Value || pointer.Button != InputEvent.LeftButton)
        {
            return;
        }

        if (pointer.IsDragging && !pointer.IsCancelled && CanInteract())
        {
            TryExecuteShot();
        }
        else
        {
            TakeBack();
        }

        controls.isDraggingCueFrame.Value = false;
    }

    public void SetCueTargetPosition(PointerEvent pointer)
    {
        var pointed = cueHolderParentRectTransform.ScreenToLocal(pointer.Position, pointer.PressCamera).Y;
        var y = Math.Clamp(pointed, maxPosition, minPosition);
        SetForce(maxPosition == minPosition ? 0 : (y - minPosition) / (maxPosition - minPosition), y);
    }

    public void TryExecuteShot()
    {
        if (!HasMinimumForceForValidShoot())
        {
            CancelShot();
            return;
        }

        if (useOverrideForce && CurrentForce < overrideMinForce)
        {
            inGameCue.SetSwingForceMultiplier(overrideMinForce);
            useOverrideForce = false;
        }

        controls.shotUsingPowerBar.Trigger();
        inGameCue.Swing(true);
    }

    public void ResetCueToDefaultPosition()
    {
        cueState = State.Idle;
        cueTargetLocalPosition = defaultCueHolderPosition.AsVector2();
        cueHolderRectTransform.LocalPosition = defaultCueHolderPosition;
        CurrentForce = 0;
        OnCueResetEvent?.Invoke();
    }

    public void SetCueState(State state) => cueState = state;

    /// <summary>Pulls the cue without the player, for lessons.</summary>
    public void OverrideCueForce(float targetForce)
    {
        if (inGameCue.CanSetWingForce())
        {
            var force = Math.Clamp(targetForce, 0, 1);
            SetForce(force, float.Lerp(minPosition, maxPosition, force));
            cueState = State.SettingUp;
        }
    }

    /// <summary>The next shot that would be weaker gets this force.</summary>
    public void OverrideShotForceMinimum(float targetForce) => (useOverrideForce, overrideMinForce) = (true, targetForce);

    /// <summary>A press may come while the slider is still on its way: it takes hold once that has arrived.</summary>
    private void TakeHold(PointerEvent pointer)
    {
        if (isReachedFor && CanInteract())
        {
            isReachedFor = false;
            controls.startedMovingPowerBar.Trigger();
            controls.isDraggingCueFrame.Value = true;
            cueState = State.SettingUp;
            SetCueTargetPosition(pointer);
        }
    }

    private void SetForce(float force, float holderPosition)
    {
        cueTargetLocalPosition = new(cueHolderRectTransform.LocalPosition.X, holderPosition);
        CurrentForce = force;
        inGameCue.SetSwingForceMultiplier(force);
    }

    private void CancelShot()
    {
        ResetCueToDefaultPosition();
        controls.cancelShotUsingPowerBar.Trigger();
    }

    /// <summary>Ends a pull that was not let go. It may have been a long one: the cue on the table goes back too.</summary>
    private void TakeBack()
    {
        CancelShot();
        inGameCue.SetSwingForceMultiplier(0);
    }
}
