using System.Numerics;

namespace Rackmoor;

/// <summary>Aiming by a tap on the table, for players who have switched it on.</summary>
public sealed partial class Cue
{
    private const float DefaultTapAnimationTime = 0.08f;

    public float tapToAimMaxInchesMoved = 0.1f;
    public float tapToAimMaxSecondsPressed = 0.5f;
    public float cueTapToAimAnimationTime = DefaultTapAnimationTime;

    private double tapToAimPressTime = double.NegativeInfinity;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (CanAim && (Scheme.UsingClassicControls || TableVariables.Instance.currentTable.Value!.IsPointWithinTable(ToTable(pointer.Position, pointer.PressCamera))))
        {
            tapToAimPressTime = Application.Time.RealNow;
        }
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        ClearDelayedInputActions();
        var isQuick = Application.Time.RealNow <= tapToAimPressTime + tapToAimMaxSecondsPressed;
        var isStill = Vector2.Distance(pointer.PressPosition, pointer.Position) <= tapToAimMaxInchesMoved * Application.Screen.DotsPerInch;
        if (Options.TapToAim && CanAim && isQuick && isStill)
        {
            AimAtTap(ToTable(pointer.Position, pointer.PressCamera));
        }

        tapToAimPressTime = double.NegativeInfinity;
    }

    /// <summary>Developers try out how fast the cue should turn to a tap.</summary>
    public float IncrementAnimationTime(float delta) => cueTapToAimAnimationTime = Math.Max(0, cueTapToAimAnimationTime + delta);

    public float ResetAnimationTime() => cueTapToAimAnimationTime = DefaultTapAnimationTime;

    private void AimAtTap(Vector2 place)
    {
        var animationTime = 0f;
        if (Scheme.NewControlsEnabled)
        {
            animationTime = cueTapToAimAnimationTime;
            if (FindBallBehind(place) is { } ball)
            {
                place = ball.Position;
                GameplayService.Instance.BallHighlightSystem?.ShowBallTapHighlight(ball);
            }
        }

        SetRotation(GetAngleTo(place), animationTime);
        AimAngleTarget = Geometry.Math.ToRadians(CurrentCueAngle);
        controls.movedCueWithTapToAim.Trigger();
    }

    /// <summary>
    /// Who taps just short of a ball means the ball. One radius away the cue ball itself would lie at the touch: who points
    /// there means that very place.
    /// </summary>
    private Ball? FindBallBehind(Vector2 place)
    {
        var hit = Application.Casts.Ray(place, place - Transform.Position.AsVector2(), BallMotions.Radius / 2, TableLayers.BallMask);
        var ball = hit?.Node.GetComponent<Ball>();
        return ball == TableVariables.Instance.cueBall.Value ? null : ball;
    }
}
