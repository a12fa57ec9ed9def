/*
 * Shows or hides the aim wheel, the power slider and the frame at the power bar after a set of
 * flags. Allow finds each control by its tag, hands it to the Show overload for its type, and then
 * lets Help hold or free the cue. A call replaces the one before it: a control whose flag is
 * missing is hidden. Disabling the component gives back aim and power.
 */
namespace Rackmoor;

/// <summary>Shows the player one control after the other. When the lesson is over he has them all.</summary>
public sealed class TaughtControls : SceneComponent
{
    private const float ShotMinForce = 0.5f;

    private static ControlVariables Controls => ControlVariables.Instance;

    private static bool IsShotUnderWay => TurnVariables.Instance.ongoingShot.Value;

    public static void Allow(ControlKinds kinds, bool instant = false)
    {
        // FixedAim shows the wheel as well, but Help then disables it.
        Show(UIMark.GetComponentInTag<InGameAimWheelController>(UITag.AimWheelController), (kinds & (ControlKinds.Aim | ControlKinds.FixedAim)) != 0, instant);
        Show(UIMark.GetComponentInTag<InGameCuePowerController>(UITag.CuePowerController), kinds.HasFlag(ControlKinds.Power), instant);
        Show(UIMark.GetComponentInTag<CueFrame>(UITag.PowerBar), kinds.HasFlag(ControlKinds.Power), instant);
        Help(kinds.HasFlag(ControlKinds.FixedAim));
    }

    protected override void OnDisable() => Allow(ControlKinds.Aim | ControlKinds.Power);

    /// <summary>The cue stays where it points, and the next shot is hard enough.</summary>
    private static void Help(bool isOn)
    {
        UIMark.GetComponentInTag<InGameAimWheelController>(UITag.AimWheelController)?.Enabled = !isOn;
        UIMark.GetComponentInTag<InGameCuePowerController>(UITag.CuePowerController)?.OverrideShotForceMinimum(isOn ? ShotMinForce : 0);
        GameplayService.Instance.CurrentCue?.SetAimEnabled(!isOn);
    }

    private static void Show(AnchorableController? control, bool isAllowed, bool instant)
    {
        control?.SetCanBecomeVisible(isAllowed);
        // While a shot is under way an allowed control is only marked as allowed and stays hidden.
        control?.SetVisible(isAllowed && !IsShotUnderWay, instant);
    }

    private static void Show(CueFrame? bar, bool isAllowed, bool instant)
    {
        // The flag doubles as the memory of the last call: without a change the frame is left
        // alone.
        if (isAllowed == Controls.canShowCueFrame.Value)
        {
            return;
        }

        // It is true during the call even if the frame is to be hidden, and only afterwards takes
        // the value that the next call compares with.
        Controls.canShowCueFrame.Value = true;
        bar?.ShowCueFrame(isAllowed && !IsShotUnderWay, !instant);
        Controls.canShowCueFrame.Value = isAllowed;
    }
}
