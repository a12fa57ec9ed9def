namespace Rackmoor;

/// <summary>The boosters of a match.</summary>
public sealed class BoosterVariables
{
    private static readonly PerGame<BoosterVariables> instance = new(() => Application.Assets.LoadAll(new BoosterVariables()));

    public static BoosterVariables Instance => instance.Value;

    public readonly ConsumableRuleVariableDefinition undoDefinition = new(ProductIds.Undo);
    public readonly ConsumableRuleVariableDefinition repositionDefinition = new(ProductIds.Reposition);
    public readonly ConsumableRuleVariableDefinition aimBoostDefinition = new(ProductIds.AimBoost);
    public readonly ConsumableRuleVariableDefinition extraShotsDefinition = new(ProductIds.ExtraShots);
    public readonly BoolVariable canUseConsumables = new();

    [WrittenByOthers]
    public readonly BoolVariable isMoveCueBallActive = new();
}
