using System.Numerics;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The aim wheel comes to the middle and rolls by itself, until the player takes it.</summary>
public sealed class FTUETutorialAimWheelStep1 : FirstTurnStep
{
    private LiftedWheel? Stage => Popup?.GetComponent<LiftedWheel>();

    /// <summary>It never reaches the ball: that is left to the player.</summary>
    protected override AnimationCurve Swing { get; } = AnimationCurve.Smooth((0, 0), (0.9f, 7), (1.3f, 7), (2.9f, -7), (3.3f, -7), (4.2f, 0));

    protected override float Darkness => LessonSheet.Dusk;

    protected override CoachWords Words { get; } = new(LocalizationKeys.FTUE_TUTORIAL_STEP1_WHEEL, CoachPose.Tip);

    public override void ShowStep(FTUEPopup popup)
    {
        base.ShowStep(popup);
        Stage!.IsLifted = true;
    }

    protected override void OnDisable()
    {
        Stage?.IsLifted = false;
        base.OnDisable();
    }

    protected override bool IsReady() => Stage!.IsThere;

    protected override void Point(float angle)
    {
        if (UIMark.GetComponentInTag<InGameAimWheelController>(UITag.AimWheelController) is { } wheel)
        {
            hand.IsPressing = true;
            hand.Place = wheel.Transform.ToWorld(new(0, angle / wheel.anglePerPixel, 0)).AsVector2();
        }
    }
}
