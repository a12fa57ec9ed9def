using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The power bar slides in and shows its pull.</summary>
public sealed class FTUETutorialStep3 : FirstPullStep
{
    protected override ControlKinds Taught => ControlKinds.Aim | ControlKinds.Power;

    protected override bool IsReady => Bar is { collider.IsHitTarget: true };

    private static CueFrame? Bar => UIMark.GetComponentInTag<CueFrame>(UITag.PowerBar);

    protected override CoachWords Words { get; } = new(LocalizationKeys.FTUE_TUTORIAL_STEP3_LABEL, CoachPose.Tip, UITag.PowerBar);

    protected override void OnEnable()
    {
        base.OnEnable();
        Controls.isPowerBarGlowing.Value = true;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Controls.isPowerBarGlowing.Value = false;
    }

    protected override void Show(float force) => Bar?.SetVisualForce(1 - force, updateSwing: true);
}
