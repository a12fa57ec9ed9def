/*
 * Composes the reposition lesson's three steps and ends the last one by what happens on the table.
 * The tracker's OnStep gives the booster at GiftStep and presses its button at DragStep; from then
 * on this popup watches the ball and the shot.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Lets the player move the white ball, and ends when he has.</summary>
public sealed class FTUERepositionPopup : FTUEPopup
{
    /// <summary>
    /// Both numbers are positions in the step list that Compose passes on, and the tracker compares
    /// with them too: reordering the steps means changing them.
    /// </summary>
    public const int GiftStep = 1;
    public const int DragStep = 2;

    private const float TimeToHide = 0.5f;

    private readonly IReadOnlyVariable<bool> isMovingCueBall = ControlVariables.Instance.isMovingCueBall;

    public static SceneNode Compose()
    {
        var tracker = FTUETracker.FtueRepositionTracker;
        var coach = Coach.Create(LocalizationKeys.FTUE_LABEL_REPOSITION_STEP2, CoachPose.Tip);
        // A ball in the left half sends the coach to the right; without a ball he stays at the
        // left.
        coach.GetComponent<Coach>()!.IsAtRight = TableVariables.Instance.cueBall.Value is { Position.X: < 0 };
        return LessonLook.Compose(new FTUERepositionPopup { tracker = tracker }, tracker.popupState,
            LessonLook.CreateStep(LocalizationKeys.FTUE_LABEL_REPOSITION_STEP1, CoachPose.Dunno),
            LessonLook.CreateGiftStep(LocalizationKeys.FTUE_LABEL_REPOSITION_GIFT, CoachPose.Tip, tracker.Gift!),
            // Nothing lies over the table: he plays on.
            new("Step", Place.Fill()) { new FTUEPopupStep(), new CanvasGroup(), coach });
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        this.FollowChanges(isMovingCueBall, OnMoving);
        this.FollowChanges(TurnVariables.Instance.ongoingShot, OnOngoingShot);
    }

    private void OnMoving(bool isMoving)
    {
        // Movement during the earlier steps must not end the lesson before the gift has been used.
        if (CurrentStepIndex != DragStep)
        {
            return;
        }

        if (isMoving)
        {
            steps[DragStep].GetComponent<CanvasGroup>()!.FadeTo(0, TimeToHide);
        }
        else
        {
            // The ball has been put down.
            CloseAndComplete();
        }
    }

    /// <summary>He has shot without moving it.</summary>
    private void OnOngoingShot(bool isOngoing)
    {
        if (isOngoing)
        {
            CloseAndComplete();
        }
    }
}
