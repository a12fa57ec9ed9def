namespace Rackmoor;

/// <summary>Shows the player one control after the other. When the lesson is over he has them all.</summary>
public sealed class TaughtControls : SceneComponent
{
    private static ControlVariables Controls => ControlVariables.Instance;

    private static bool IsShotUnderWay => TurnVariables.Instance.ongoingShot.Value;

    public static void Allow(ControlKinds kinds, bool instant = false)
    {
        Show(UIMark.GetComponentInTag<InGameAimWheelController>(UITag.AimWheelController), (kinds & (ControlKinds.Aim | ControlKinds.FixedAim)) != 0, instant);
        Show(UIMark.GetComponentInTag<InGameCuePowerController>(UITag.CuePowerController), kinds.HasFlag(ControlKinds.Power), instant);
        Show(UIMark.GetComponentInTag<CueFrame>(UITag.PowerBar), kinds.HasFlag(ControlKinds.Power), instant);
        LockAim(kinds.HasFlag(ControlKinds.FixedAim));
    }

    protected override void OnDisable() => Allow(ControlKinds.Aim | ControlKinds.Power);

    private static void LockAim(bool isLocked)
    {
        UIMark.GetComponentInTag<InGameAimWheelController>(UITag.AimWheelController)?.Enabled = !isLocked;
        GameplayService.Instance.CurrentCue?.SetAimEnabled(!isLocked);
    }

    private static void Show(AnchorableController? control, bool isAllowed, bool instant)
    {
        control?.SetCanBecomeVisible(isAllowed);
        control?.SetVisible(isAllowed && !IsShotUnderWay, instant);
    }

    private static void Show(CueFrame? bar, bool isAllowed, bool instant)
    {
        if (isAllowed == Controls.canShowCueFrame.Value)
        {
            return;
        }

        Controls.canShowCueFrame.Value = true;
        bar?.ShowCueFrame(isAllowed && !IsShotUnderWay, !instant);
        Controls.canShowCueFrame.Value = isAllowed;
    }
}
