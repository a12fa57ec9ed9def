using System.Numerics;

namespace Rackmoor;

/// <summary>
/// The spin picker: a large cue ball on which the player puts a mark, where the cue will meet it. It opens from the small ball
/// at the edge, and closes as the player lets go.
/// </summary>
public sealed class CueSpinFrame : SceneComponent, IPointerDown, IDrag, IPointerUp
{
    public required Button button;
    public required Animator animator;

    /// <summary>The middle of the ball, and where a mark lies at full spin.</summary>
    public required RectTransform center;
    public required RectTransform furthestRedCirclePosition;

    /// <summary>A press further away than this closes the picker.</summary>
    public required RectTransform nearestPointerDiscardPosition;

    private readonly Vector2Variable cueSpin = ControlVariables.Instance.cueSpin;
    private readonly BoolVariable isChoosingSpin = ControlVariables.Instance.isChoosingSpin;
    private int? currentPointerId;

    private static TurnVariables Turns => TurnVariables.Instance;

    /// <summary>The picker is open.</summary>
    public bool HandleInput => isChoosingSpin.Value;

    public void Show() => isChoosingSpin.Value = true;

    public void Hide() => isChoosingSpin.Value = false;

    public void OnPointerDown(PointerEvent pointer) => HandlePointerUpdate(pointer);

    public void OnDrag(PointerEvent pointer) => HandlePointerUpdate(pointer);

    public void OnPointerUp(PointerEvent pointer)
    {
        if (HandleInput && (currentPointerId is null || currentPointerId == pointer.PointerId))
        {
            Hide();
        }
    }

    public void HandlePointerUpdate(PointerEvent pointer)
    {
        if (!HandleInput || (currentPointerId is { } handled && handled != pointer.PointerId))
        {
            return;
        }

        var place = center.ScreenToLocal(pointer.Position, pointer.PressCamera);
        if (currentPointerId is null)
        {
            if (place.Length() >= GetDistance(nearestPointerDiscardPosition))
            {
                return;
            }

            currentPointerId = pointer.PointerId;
        }

        var spin = place / GetDistance(furthestRedCirclePosition);
        cueSpin.Value = spin.Length() > 1 ? Vector2.Normalize(spin) : spin;
    }

    protected override void OnWake()
    {
        button.Clicked += Show;
        isChoosingSpin.Value = false;
        this.FollowChanges(isChoosingSpin, TakeInput);
        this.FollowChanges(Turns.ongoingShot, OnOngoingShot);
        GameplayService.Instance.OnCurrentMatchStateSet += MatchSet;
        AtEnd(() => GameplayService.Instance.OnCurrentMatchStateSet -= MatchSet);
        OnOngoingShot(Turns.ongoingShot.Value);
    }

    /// <summary>Closed, it lets the pointer through to the table.</summary>
    private void TakeInput(bool isOpen)
    {
        currentPointerId = null;
        GetComponent<CanvasGroup>()?.BlocksInput = isOpen;
        animator.Play(isOpen ? "Show" : "Hide");
    }

    /// <summary>Both lie in the middle's own space.</summary>
    private static float GetDistance(RectTransform marker) => marker.AnchoredPosition.Length();

    private void OnOngoingShot(bool isOngoing) => button.Enabled = !isOngoing;

    private void MatchSet(MatchState state)
    {
        if (state != MatchState.Ongoing)
        {
            Hide();
        }
    }
}
