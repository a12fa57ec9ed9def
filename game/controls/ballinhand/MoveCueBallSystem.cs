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

    private readonly MatchVariables match = MatchVariables.Instance;
    private readonly BoolVariable isMovingCueBall = ControlVariables.Instance.isMovingCueBall;
    private Vector2 previousMovePos;

    // The signs take hold too: a hand that trembles while it clicks one must not draw the ball there.
    private bool isOnlyPressed;

    // The signs reach over balls nearby. Who presses one of those means to aim, not to move.
    private Cue? aimingCue;

    public void OnCueBallGrab()
    {
        if (match.isMoveCueBallActive.Value)
        {
            isMovingCueBall.Value = true;
            spritesAnimator.Play(HandSigns.ShowBall);
        }
    }

    public void OnCueBallRelease()
    {
        if (match.isMoveCueBallActive.Value && isMovingCueBall.Value)
        {
            isMovingCueBall.Value = false;
            spritesAnimator.Play(HandSigns.HideBall);
        }
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (pointer.Button != InputEvent.LeftButton)
        {
            return;
        }

        isOnlyPressed = true;
        aimingCue = IsAnotherBall(PlaceOf(pointer.Position)) ? match.currentCue.Value : null;
        match.currentCue.Value?.OnPointerDown(pointer);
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
            if (match.cueBall.Value is { } ball && Vector2.Distance(PlaceOf(pointer.Position), ball.Position) > BallMotions.Radius)
            {
                match.currentCue.Value?.OnPointerUp(pointer);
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
        match.isMoveCueBallActive.Value = false;
        isMovingCueBall.Value = false;
        grip.Enabled = false;
        match.isMoveCueBallActive.OnValueChanged += OnActiveChanged;
        match.ongoingShot.OnValueChanged += OnOngoingShot;
    }

    protected override void OnUpdate()
    {
        if (isMovingCueBall.Value && !isOnlyPressed)
        {
            Drag();
        }

        FollowCueBall();
    }

    protected override void OnDestroy()
    {
        match.isMoveCueBallActive.OnValueChanged -= OnActiveChanged;
        match.ongoingShot.OnValueChanged -= OnOngoingShot;
    }

    private void Drag()
    {
        var place = PlaceOf(Application.Input.PointerPosition);
        if (Vector2.Distance(place, previousMovePos) > 1e-5f)
        {
            match.currentTable.Value!.RespotBall(match.cueBall.Value!, place, RespotRule.FindBestFitConsiderBorder);
            previousMovePos = place;
        }
    }

    private bool IsAnotherBall(Vector2 place) =>
        match.currentBalls.Values.Any(ball => ball != match.cueBall.Value && ball.IsInPlay() && Vector2.Distance(ball.Position, place) < BallMotions.Radius);

    private Vector2 PlaceOf(Vector2 pixel) => mainCamera.ScreenToWorld(pixel).AsVector2();

    private void FollowCueBall()
    {
        if (match.isMoveCueBallActive.Value && match.cueBall.Value is { } ball)
        {
            Transform.Position = new(ball.Position, 0);
        }
    }

    private void OnActiveChanged(bool isActive)
    {
        grip.Enabled = isActive;
        isMovingCueBall.Value = false;
        FollowCueBall();
        spritesAnimator.Play(isActive ? HandSigns.ShowHand : HandSigns.HideAll);
    }

    private void OnOngoingShot(bool isOngoing)
    {
        if (isOngoing)
        {
            match.isMoveCueBallActive.Value = false;
        }
    }
}
