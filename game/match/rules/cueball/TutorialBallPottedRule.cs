namespace Rackmoor;

/// <summary>
/// For the first lesson: a shot that pots nothing is played again. With the classic controls, so is one that pots the cue ball,
/// unless it meets the goal.
/// The lesson takes this rule in the place of all others of its kind.
/// </summary>
public sealed class TutorialBallPottedRule : BallPottedRule
{
    /// <summary>What went wrong with the last shot, for the lesson to say.</summary>
    public BoolVariable missedShot = new();
    public BoolVariable pottedCueBall = new();

    private bool hasPottedCueBall;
    private bool hasPottedTargetBall;

    public override void OnMatchStart() => (hasPottedCueBall, hasPottedTargetBall) = (false, false);

    public override void OnBallPotted(Ball ball)
    {
        hasPottedCueBall |= ball.Type == BallType.Cue;
        hasPottedTargetBall |= ball.Type != BallType.Cue;
    }

    public override void EndTurn()
    {
        var isScratch = hasPottedCueBall && !GameplayService.Instance.GameplayControls.NewControlsEnabled;
        if ((!hasPottedTargetBall || isScratch) && !GameplayService.Instance.IsGoingToWin)
        {
            missedShot.Value = !hasPottedTargetBall;
            pottedCueBall.Value = hasPottedCueBall;
            UndoVariables.Instance.resetOnPottedCueBallEvent.ResetOnPottedCueBall();
        }

        OnMatchStart();
    }
}
