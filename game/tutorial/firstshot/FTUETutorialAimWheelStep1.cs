using System.Numerics;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The aim wheel comes to the middle and rolls by itself, until the player takes it.</summary>
public sealed class FTUETutorialAimWheelStep1 : FirstTurnStep
{
    private LiftedWheel Stage => Popup!.GetComponent<LiftedWheel>()!;

    /// <summary>It never reaches the ball: that is left to the player.</summary>
    protected override AnimationCurve Swing { get; } = AnimationCurve.Smooth((0, 0), (0.9f, 7), (1.3f, 7), (2.9f, -7), (3.3f, -7), (4.2f, 0));

    public static SceneNode Create()
    {
        var hand = GuidingHand.Create();
        var step = Create(new FTUETutorialAimWheelStep1 { hand = hand.GetComponent<GuidingHand>()! }, LocalizationKeys.FTUE_TUTORIAL_STEP1_WHEEL, CoachPose.Tip);
        step.Add(LessonSheet.Create());
        step.Add(hand);
        return step;
    }

    public override void ShowStep(FTUEPopup popup)
    {
        base.ShowStep(popup);
        Stage.IsLifted = true;
    }

    public override void HideStep(Action? onEnd)
    {
        Stage.IsLifted = false;
        base.HideStep(onEnd);
    }

    protected override bool IsReady() => Stage.IsThere;

    protected override void Point(float angle)
    {
        if (UIMark.GetComponentInTag<InGameAimWheelController>(UITag.AimWheelController) is { } wheel)
        {
            hand.IsPressing = true;
            hand.Place = wheel.Transform.ToWorld(new(0, angle / wheel.anglePerPixel, 0)).AsVector2();
        }
    }
}
