using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The power bar slides in and shows its pull.</summary>
public sealed class FTUETutorialStep3 : FirstPullStep
{
    protected override ControlKinds Taught => ControlKinds.Aim | ControlKinds.Power;

    protected override bool IsReady => Bar is { collider.IsHitTarget: true };

    private static CueFrame? Bar => UIMark.GetComponentInTag<CueFrame>(UITag.PowerBar);

    public static SceneNode Create()
    {
        var hand = GuidingHand.Create();
        var step = Create(new FTUETutorialStep3 { hand = hand.GetComponent<GuidingHand>()! }, LocalizationKeys.FTUE_TUTORIAL_STEP3_LABEL, CoachPose.Tip, UITag.PowerBar);
        step.Add(hand);
        return step;
    }

    protected override void Show(float force) => Bar?.SetVisualForce(1 - force, updateSwing: true);
}
