using System.Numerics;
using Rackmoor;

namespace Korvelin.Rackmoor.InGame;

/// <summary>The aim wheel: rolling it turns the cue a little, and when the cue turns by other means the wheel rolls along.</summary>
public sealed class InGameAimWheelController : AnchorableController, IBeginDrag, IDrag, IEndDrag, IScroll
{
    // The wheel rolls along equally far at any frame rate.
    private const float FollowStep = 1 / 60f;

    /// <summary>Finer while the aim line ends on a ball.</summary>
    public float targetBallMovementFactor = 0.5f;

    /// <summary>In degrees. Lengths are in the interface's own pixels: a larger window makes the aim no coarser.</summary>
    public float anglePerPixel = 0.5f;

    /// <summary>How far a notch of the mouse's wheel rolls this one.</summary>
    public float pixelsPerNotch = 1;
    public float wheelMovementSpeed = 10;
    public float minimumDistanceToTriggerAudioEffect = 10;
    public float minimumTimeIntervalBetweenAudioEffects = 0.3f;

    /// <summary>What rolls. It looks the same again after the height of its frame.</summary>
    public required RectTransform aimWheelScrollableRectTransform;
    public required RectTransform parentAimWheelScrollableRectTransform;
    public required Cue inGameCue;

    private readonly ControlVariables controls = ControlVariables.Instance;
    private bool isDragging;
    private float targetWheelDelta;
    private float previousFrameCueAngle;

    // The aim with which a turn begins is nobody's move.
    private bool wasPrepared;
    private Vector2 lastAudioTriggeredPosition;
    private double lastPlayedAudioWheelTime = double.NegativeInfinity;

    private static TurnVariables Turns => TurnVariables.Instance;

    public float WheelMovementSpeed => wheelMovementSpeed;

    private Vector2 WheelPosition
    {
        get => aimWheelScrollableRectTransform.AnchoredPosition;
        set => aimWheelScrollableRectTransform.AnchoredPosition = value;
    }

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (!IsAnimating && pointer.Button == InputEvent.LeftButton)
        {
            SetDragging(true);
        }
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (isDragging && pointer.Button == InputEvent.LeftButton)
        {
            Roll(pointer.Movement.Y / Node.GetComponentInParent<Canvas>()!.ScaleFactor);
        }
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (isDragging && pointer.Button == InputEvent.LeftButton)
        {
            SetDragging(false);
        }
    }

    public void OnScroll(PointerEvent pointer) => Roll(pointer.Scroll.Y * pixelsPerNotch);

    public override void SetVisible(bool visible, bool instant)
    {
        base.SetVisible(visible, instant);
        if (!visible)
        {
            WheelPosition = lastAudioTriggeredPosition = WheelPosition with { Y = 0 };
        }
    }

    protected override void OnWake()
    {
        this.FollowChanges(Turns.ongoingShot, OnOngoingShot);
        lastAudioTriggeredPosition = WheelPosition;
        SetVisible(!Turns.ongoingShot.Value, instant: true);
    }

    protected override void OnDisable()
    {
        if (isDragging)
        {
            SetDragging(false);
        }
    }

    protected override void OnUpdate()
    {
        var rolled = targetWheelDelta;
        targetWheelDelta = 0;
        if (rolled != 0)
        {
            inGameCue.SetRotation(CueVariables.Instance.currentCueAngle.Value + rolled * anglePerPixel, 0);
        }

        var angle = CueVariables.Instance.currentCueAngle.Value;
        var turned = wasPrepared ? MathF.IEEERemainder(angle - previousFrameCueAngle, 360) : 0;
        (previousFrameCueAngle, wasPrepared) = (angle, inGameCue.IsPrepared);
        WheelPosition += new Vector2(0, rolled != 0 || isDragging ? rolled : turned * wheelMovementSpeed * FollowStep);
        Tick();
        WheelPosition = WheelPosition with { Y = WheelPosition.Y % parentAimWheelScrollableRectTransform.Rect.Height };
    }

    private void OnOngoingShot(bool isOngoing) => SetVisible(!isOngoing, instant: false);

    private void SetDragging(bool value) => controls.isMovingCue.Value = isDragging = value;

    private void Roll(float pixels)
    {
        if (IsActiveAndEnabled && IsVisible && !IsAnimating && inGameCue.IsPrepared)
        {
            targetWheelDelta += pixels * (inGameCue.IsPointingAtBall ? targetBallMovementFactor : 1);
        }
    }

    private void Tick()
    {
        var distance = Vector2.Distance(WheelPosition, lastAudioTriggeredPosition);
        if (distance <= minimumDistanceToTriggerAudioEffect)
        {
            return;
        }

        lastAudioTriggeredPosition = WheelPosition;
        var now = Application.Time.Now;
        if (now - lastPlayedAudioWheelTime >= minimumTimeIntervalBetweenAudioEffects && distance < parentAimWheelScrollableRectTransform.Rect.Height)
        {
            AudioEvents.AimWheelLowAudioEvent.Trigger(1);
            lastPlayedAudioWheelTime = now;
        }
    }
}
