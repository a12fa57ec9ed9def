namespace Rackmoor;

/// <summary>What the match asks the display for, or waits for.</summary>
public sealed class HudVariables
{
    private static readonly PerGame<HudVariables> instance = new(() => Application.Assets.LoadAll(new HudVariables()));

    public static HudVariables Instance => instance.Value;

    public readonly PotHudVariable currentPotHud = new();
    public readonly TransformVariable starMeter = new();
    public readonly BoolVariable isStarMeterAnimating = new();
    public readonly BoolVariable pocketRewardVisualAnimationRunning = new();

    /// <summary>An extra shot leaves its pocket for the display of turns.</summary>
    public readonly ScriptableEvent pocketRewardExtraShotAnimationEvent = new();
}
