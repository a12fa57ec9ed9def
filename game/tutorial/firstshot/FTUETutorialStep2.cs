using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The player aims at the ball. After a miss the coach says what went wrong, and the cue has to be turned before it goes on.</summary>
public sealed class FTUETutorialStep2 : FirstShotStep
{
    /// <summary>In degrees.</summary>
    private const float LeastTurn = 0.05f;

    private float missedAngle;

    protected override ControlKinds Taught => ControlKinds.Aim;

    private static FTUETutorialTracker Lesson => FTUETracker.FtueTutorialTracker;

    private static float Angle => CueVariables.Instance.currentCueAngle.Value;

    protected override CoachWords Words =>
        Lesson.HasPottedCueBall.Value ? new(LocalizationKeys.FTUE_TUTORIAL_STEP2_LABEL_POT, CoachPose.Oops)
        : Lesson.HasMissedBall.Value ? new(LocalizationKeys.FTUE_TUTORIAL_STEP2_LABEL_MISS, CoachPose.Sorry)
        : new(LocalizationKeys.FTUE_TUTORIAL_STEP2_LABEL, CoachPose.Tip);

    protected override float Patience => HasFailed ? 0 : 0.7f;

    private static bool HasFailed => Lesson.HasMissedBall.Value || Lesson.HasPottedCueBall.Value;

    public override void ShowStep(FTUEPopup popup)
    {
        base.ShowStep(popup);
        missedAngle = Angle;
    }

    /// <summary>Not while he still turns the cue: he may only be passing the ball.</summary>
    protected override int? FindNext() => Controls.isAimingAtLegalBall.Value && !Controls.isMovingCue.Value && (!HasFailed || HasTurned()) ? FTUETutorialPopup.PullStep : null;

    private bool HasTurned() => MathF.Abs(MathF.IEEERemainder(Angle - missedAngle, 360)) > LeastTurn;
}
