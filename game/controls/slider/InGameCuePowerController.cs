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
    private bool isPulled;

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

    /// <summary>The player pulls the cue, but letting go would call the shot off.</summary>
    public bool WouldCancel => controls.isDraggingCueFrame.Value && isPulled && !HasMinimumForceForValidShoot();

    public static bool IsValidData(PointerEvent pointer) => pointer.IsHitValid;

    public bool HasMinimumForceForValidShoot() => CurrentForce >= minimumForceForShoot;

    public bool CanInteract() => inGameCue.IsPrepared && IsVisible && !IsAnimating && cueState != State.Animating;

    public void OnPointerDown(PointerEvent pointer)
    {
        isReachedFor = IsVisible && inGameCue.IsPrepared && pointer.Button == InputEvent.LeftButton;
        TakeHold();
    }

    public void OnDrag(PointerEvent pointer)
    {
        TakeHold();
        if (controls.isDraggingCueFrame.Value && CanInteract() && pointer.Button == InputEvent.LeftButton && IsValidData(pointer) && IsPull(pointer))
        {
            isPulled = true;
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
        var y = Math.Clamp(GetPlace(pointer.Position, pointer), maxPosition, minPosition);
        SetForce(GetForce(y), y);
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

    /// <summary>
    /// A press low on the track would mean a hard shot at once. It counts only when the pointer has gone as far as the weakest
    /// shot needs: a hand that trembles at a click must not shoot.
    /// </summary>
    private bool IsPull(PointerEvent pointer)
    {
        var place = GetPlace(pointer.Position, pointer);
        var way = MathF.Abs(place - GetPlace(pointer.PressPosition, pointer));
        return isPulled || GetForce(place) < minimumForceForShoot || way >= MathF.Abs(maxPosition - minPosition) * minimumForceForShoot;
    }

    private float GetPlace(Vector2 pixel, PointerEvent pointer) => cueHolderParentRectTransform.ScreenToLocal(pixel, pointer.PressCamera).Y;

    private float GetForce(float place) => maxPosition == minPosition ? 0 : Math.Clamp((place - minPosition) / (maxPosition - minPosition), 0, 1);

    /// <summary>A press may come while the slider is still on its way: it takes hold once that has arrived.</summary>
    private void TakeHold()
    {
        if (isReachedFor && CanInteract())
        {
            isReachedFor = isPulled = false;
            controls.startedMovingPowerBar.Trigger();
            controls.isDraggingCueFrame.Value = true;
            cueState = State.SettingUp;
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
