/*
 * Keeps the shared state of four boosters, each defined by its product and the purchase that
 * brings it, with one flag for when boosters may be used and one for moving the cue ball.
 */
namespace Rackmoor;

/// <summary>The boosters of a match.</summary>
public sealed class BoosterVariables
{
    private static readonly PerGame<BoosterVariables> instance = new(() => Application.Assets.LoadAll(new BoosterVariables()));

    public static BoosterVariables Instance => instance.Value;

    public readonly ConsumableRuleVariableDefinition undoDefinition = new(ProductIds.Undo, "buy_undo");
    public readonly ConsumableRuleVariableDefinition repositionDefinition = new(ProductIds.Reposition, "buy_reposition");
    public readonly ConsumableRuleVariableDefinition aimBoostDefinition = new(ProductIds.AimBoost, "buy_aim_boost");
    public readonly ConsumableRuleVariableDefinition extraShotsDefinition = new(ProductIds.ExtraShots, "buy_shots");
    /// <summary>
    /// Written by ConsumablesRuleDefault: true while a turn is prepared and no shot is under way.
    /// </summary>
    public readonly BoolVariable canUseConsumables = new();

    [WrittenByOthers]
    public readonly BoolVariable isMoveCueBallActive = new();
}
