using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The power slider shows its pull. The aim is good enough by now, and stays so.</summary>
public sealed class FTUETutorialPowerBarStep3 : FirstPullStep
{
    private const float MinAngle = 15.5f;
    private const float MaxAngle = 17;
    private const float ShotAngle = 16.2f;
    private const float TurnTime = 0.25f;

    protected override ControlKinds Taught => ControlKinds.Power | ControlKinds.FixedAim;

    protected override bool IsReady => Slider is { IsVisible: true, IsAnimating: false };

    private static InGameCuePowerController? Slider => UIMark.GetComponentInTag<InGameCuePowerController>(UITag.CuePowerController);

    protected override float Darkness => LessonSheet.Dusk;

    protected override CoachWords Words { get; } = new(LocalizationKeys.FTUE_TUTORIAL_STEP3_LABEL, CoachPose.Tip, UITag.CuePowerController);

    public override void ShowStep(FTUEPopup popup)
    {
        base.ShowStep(popup);
        var cue = GameplayService.Instance.CurrentCue!;
        cue.ClearDelayedInputActions();
        if (cue.CurrentCueAngle is < MinAngle or > MaxAngle)
        {
            cue.SetRotation(ShotAngle, TurnTime);
        }
    }

    protected override void Show(float force) => Slider?.OverrideCueForce(force);
}
