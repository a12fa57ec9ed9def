/*
 * Ties the aiming and shooting controls to the player's options. OnWake gives each control its
 * stored value and only then attaches the setter, so the filling isn't written back; later changes
 * go to the options at once. From OnEnable on it also follows the running shot, to lock the whole
 * group meanwhile.
 */
namespace Rackmoor;

/// <summary>How the player aims and shoots. The options' numbers are the places of the choices.</summary>
public sealed class SettingsControls : SceneComponent
{
    public required KVSwitch tapToAimEnabledSwitch;
    public required Choice controlsSelection;
    public required Choice cueSensitivity;
    public required Choice powerBarLocation;
    public required Choice powerBarOrientation;
    public required CanvasGroup controlsCanvasGroup;

    private readonly IReadOnlyVariable<bool> onGoingShotVariable = TurnVariables.Instance.ongoingShot;

    private static OptionsData Options => PlayerDataService.Instance.PlayerData.Options;

    protected override void OnWake()
    {
        tapToAimEnabledSwitch.IsOn = Options.TapToAim;
        tapToAimEnabledSwitch.onValueChanged += Options.SetTapToAimEnabled;
        // This value comes from the controls in force, not from an option's number; place 1 is the
        // new controls.
        Bind(controlsSelection, GameplayService.Instance.GameplayControls.NewControlsEnabled ? 1 : 0, ChooseControls);
        Bind(cueSensitivity, Options.CueSensitivity, Options.SetCueSensitivity);
        Bind(powerBarLocation, Options.PowerBarLocation, Options.SetPowerBarLocation);
        Bind(powerBarOrientation, Options.PowerBarOrientation, Options.SetPowerBarOrientation);
    }

    protected override void OnEnable()
    {
        this.FollowChanges(onGoingShotVariable, LockDuringShot);
        // Covers a shot that is already under way when the settings open.
        LockDuringShot(onGoingShotVariable.Value);
    }

    private static void Bind(Choice choice, int value, Action<int> set)
    {
        choice.Selected = value;
        choice.Changed += set;
    }

    private static void ChooseControls(int choice)
    {
        // Records that the player chose for himself, besides what he chose.
        Options.SetControlsTypeSetByUser(true);
        Options.SetNewControlsSetByUser(choice == 1);
    }

    private void LockDuringShot(bool isShooting)
    {
        // Outside a match the group is left as it is.
        if (StateIdentifier.GameplayState.IsOpen())
        {
            controlsCanvasGroup.Interactable = !isShooting;
            controlsCanvasGroup.Alpha = isShooting ? 0.5f : 1;
        }
    }
}
