using System.Numerics;

namespace Rackmoor;

/// <summary>
/// Ball in hand: the player drags the cue ball to where he wants it, as often as he likes until he shoots. Its collider is
/// what the pointer grabs.
/// </summary>
public sealed class MoveCueBallSystem : SceneComponent, IPointerDown, IPointerUp, IBeginDrag, IDrag, IEndDrag
{
    /// <summary>Shows the table.</summary>
    public required Camera mainCamera;

    /// <summary>The signs around the ball.</summary>
    public required Animator spritesAnimator;
    public required Collider grip;

    private readonly BoolVariable isMovingCueBall = ControlVariables.Instance.isMovingCueBall;
    private Vector2 previousMovePos;

    // The signs take hold too: a hand that trembles while it clicks one must not draw the ball there.
    private bool isOnlyPressed;

    // The signs reach over balls nearby. Who presses one of those means to aim, not to move.
    private Cue? aimingCue;

    private static TableVariables Table => TableVariables.Instance;

    private static BoosterVariables Booster => BoosterVariables.Instance;

    public void OnCueBallGrab()
    {
        if (Booster.isMoveCueBallActive.Value)
        {
            isMovingCueBall.Value = true;
            spritesAnimator.Play(HandSigns.ShowBall);
        }
    }

    public void OnCueBallRelease()
    {
        if (Booster.isMoveCueBallActive.Value && isMovingCueBall.Value)
        {
            isMovingCueBall.Value = false;
            spritesAnimator.Play(HandSigns.HideBall);
            if (!isOnlyPressed)
            {
                AudioEvents.BallSpawn.Trigger();
            }
        }
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (pointer.Button != InputEvent.LeftButton)
        {
            return;
        }

        isOnlyPressed = true;
        aimingCue = IsAnotherBall(PlaceOf(pointer.Position)) ? CueVariables.Instance.currentCue.Value : null;
        CueVariables.Instance.currentCue.Value?.OnPointerDown(pointer);
        if (aimingCue is null)
        {
            OnCueBallGrab();
        }
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (pointer.Button == InputEvent.LeftButton)
        {
            OnCueBallRelease();
            isOnlyPressed = false;

            // A tap beside the ball aims, signs or none.
            if (Table.cueBall.Value is { } ball && Vector2.Distance(PlaceOf(pointer.Position), ball.Position) > BallMotions.Radius)
            {
                CueVariables.Instance.currentCue.Value?.OnPointerUp(pointer);
            }
        }
    }

    public void OnBeginDrag(PointerEvent pointer)
    {
        isOnlyPressed = false;
        aimingCue?.OnBeginDrag(pointer);
    }

    public void OnDrag(PointerEvent pointer) => aimingCue?.OnDrag(pointer);

    public void OnEndDrag(PointerEvent pointer) => aimingCue?.OnEndDrag(pointer);

    protected override void OnWake()
    {
        Booster.isMoveCueBallActive.Value = false;
        isMovingCueBall.Value = false;
        grip.Enabled = false;
        this.FollowChanges(Booster.isMoveCueBallActive, OnActiveChanged);
        this.FollowChanges(TurnVariables.Instance.ongoingShot, OnOngoingShot);
    }

    protected override void OnUpdate()
    {
        if (isMovingCueBall.Value && !isOnlyPressed)
        {
            Drag();
        }

        FollowCueBall();
    }

    private void Drag()
    {
        var place = PlaceOf(Application.Input.PointerPosition);
        if (Vector2.Distance(place, previousMovePos) > 1e-5f)
        {
            Table.currentTable.Value!.RespotBall(Table.cueBall.Value!, place, RespotRule.FindBestFitConsiderBorder);
            previousMovePos = place;
        }
    }

    private bool IsAnotherBall(Vector2 place) =>
        Table.currentBalls.Values.Any(ball => ball != Table.cueBall.Value && ball.IsInPlay() && Vector2.Distance(ball.Position, place) < BallMotions.Radius);

    private Vector2 PlaceOf(Vector2 pixel) => mainCamera.ScreenToWorld(pixel).AsVector2();

    private void FollowCueBall()
    {
        if (Booster.isMoveCueBallActive.Value && Table.cueBall.Value is { } ball)
        {
            Transform.Position = new(ball.Position, 0);
        }
    }

    private void OnActiveChanged(bool isActive)
    {
        if (isActive)
        {
            // Before the booster was paid for he may have begun to draw the cue back.
            EventSystem.Current?.CancelPresses();
        }

        grip.Enabled = isActive;
        isMovingCueBall.Value = false;
        FollowCueBall();
        spritesAnimator.Play(isActive ? HandSigns.ShowHand : HandSigns.HideAll);
    }

    private void OnOngoingShot(bool isOngoing)
    {
        if (isOngoing)
        {
            Booster.isMoveCueBallActive.Value = false;
        }
    }
}
