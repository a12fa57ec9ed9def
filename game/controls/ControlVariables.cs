namespace Rackmoor;

/// <summary>What the cue's controls share with each other, and with lessons that teach them.</summary>
public sealed class ControlVariables
{
    private static readonly PerGame<ControlVariables> instance = new(() => Application.Assets.LoadAll(new ControlVariables()));

    public static ControlVariables Instance => instance.Value;

    /// <summary>Of the coming shot, within the unit circle: X is side spin, Y follow or draw.</summary>
    public readonly Vector2Variable cueSpin = new();

    /// <summary>The spin picker is open. Who sets it false closes the picker.</summary>
    public readonly BoolVariable isChoosingSpin = new();

    /// <summary>The player drags to aim.</summary>
    public readonly BoolVariable isMovingCue = new();

    /// <summary>The player has the cue ball in hand.</summary>
    public readonly BoolVariable isMovingCueBall = new();

    /// <summary>Lets the player take it there.</summary>
    public readonly MoveCueBallSystemVariable moveCueBallSystem = new();

    /// <summary>The aim line ends on a ball.</summary>
    public readonly BoolVariable isAimingAtLegalBall = new();

    /// <summary>The player pulls the power bar.</summary>
    public readonly BoolVariable isDraggingCueFrame = new();

    /// <summary>What the player pulls to shoot: the knob of the power bar, or the cue of the slider.</summary>
    public readonly TransformVariable pulledCue = new();

    [WrittenByOthers]
    public readonly BoolVariable canShowCueFrame = new() { initialValue = true };

    [WrittenByOthers]
    public readonly BoolVariable isPowerBarGlowing = new();

    public readonly ScriptableEvent movedCueWithTapToAim = new();
    public readonly ScriptableEvent startedMovingPowerBar = new();
    public readonly ScriptableEvent shotUsingPowerBar = new();
    public readonly ScriptableEvent cancelShotUsingPowerBar = new();
}
