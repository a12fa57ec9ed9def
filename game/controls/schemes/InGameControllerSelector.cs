/*
 * Switches a match between the classic power bar and the new slider with its aim wheel, turning
 * one set and its guideline off before the other comes on. The first choice, made on waking, comes
 * from the gameplay service. Later ones come from the player's option, whose event runs the same
 * switch in mid-match.
 */
using Rackmoor;

namespace Korvelin.Rackmoor.InGame;

/// <summary>Gives the player the controls that he has chosen, in the middle of a match too.</summary>
public sealed class InGameControllerSelector : SceneComponent
{
    public required CueFrame classicCuePowerBar;
    public required InGameCuePowerController newCuePowerBar;
    public required InGameAimWheelController inGameAimWheelController;
    public required ControlsAnchorManager controlsAnchorManager;
    public required Cue cue;

    // Each makes its picture of the cue known to those who point at it.
    public required RegisterTransformVariable classicCueRegisterTransform;
    public required RegisterTransformVariable newCueRegisterTransform;

    private OptionsData options = null!;

    private static TurnVariables Turns => TurnVariables.Instance;

    public void SetClassicControls()
    {
        newCuePowerBar.Node.IsActive = inGameAimWheelController.Node.IsActive = false;
        cue.guideline.newGuidelineUI?.Hide();
        classicCuePowerBar.Node.IsActive = true;
        // While a shot is under way the bar's node still comes on, but without a call to show its
        // frame.
        if (!Turns.ongoingShot.Value)
        {
            classicCuePowerBar.ShowFrame();
        }

        classicCueRegisterTransform.RegisterComponent();
    }

    public void SetNewControls()
    {
        classicCuePowerBar.Node.IsActive = false;
        cue.guideline.classicGuidelineUI.Hide();
        controlsAnchorManager.UpdateLocation();
        newCuePowerBar.Node.IsActive = inGameAimWheelController.Node.IsActive = true;
        newCueRegisterTransform.RegisterComponent();
    }

    public void OnControlsTypeChanged()
    {
        // The switch comes first, so that the cue is prepared below with the chosen controls
        // already active.
        SetControls(options.NewControlSetByUser);

        // Balls that roll, or a finished match, have no shot to prepare.
        if (Turns.turnPrepared.Value && !Turns.ongoingShot.Value)
        {
            cue.Prepare();
        }
    }

    protected override void OnWake()
    {
        options = PlayerDataService.Instance.PlayerData.Options;
        options.OnNewControlSetByUserEvent += OnControlsTypeChanged;
        // The options belong to the player data, not to this component, so the handler has to come
        // off at the end or the event would go on calling it.
        AtEnd(() => options.OnNewControlSetByUserEvent -= OnControlsTypeChanged);
        SetControls(GameplayService.Instance.GameplayControls.NewControlsEnabled);
    }

    private void SetControls(bool isNew)
    {
        if (isNew)
        {
            SetNewControls();
        }
        else
        {
            SetClassicControls();
        }
    }
}
