using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The player lets go. If he calls the shot off, it is shown to him again.</summary>
public sealed class FTUETutorialStep4 : FirstShotStep
{
    protected override ControlKinds Taught => ControlKinds.Power | (HasNewControls ? ControlKinds.FixedAim : ControlKinds.Aim);

    protected override CoachWords Words => new(LocalizationKeys.FTUE_TUTORIAL_STEP3_POWER, CoachPose.Tip, HasNewControls ? UITag.CuePowerController : UITag.PowerBar);

    protected override int? FindNext() =>
        IsShotUnderWay ? FTUETutorialPopup.WaitStep
        : Controls.isDraggingCueFrame.Value ? null
        : Controls.isAimingAtLegalBall.Value ? FTUETutorialPopup.PullStep
        : FTUETutorialPopup.AimStep;
}
