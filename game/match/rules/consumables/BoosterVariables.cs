namespace Rackmoor;

/// <summary>The boosters of a match.</summary>
public sealed class BoosterVariables
{
    private static readonly PerGame<BoosterVariables> instance = new(() => Application.Assets.LoadAll(new BoosterVariables()));

    public static BoosterVariables Instance => instance.Value;

    public readonly ConsumableRuleVariableDefinition undoDefinition = new(Products.Undo);
    public readonly ConsumableRuleVariableDefinition repositionDefinition = new(Products.Reposition);
    public readonly ConsumableRuleVariableDefinition aimBoostDefinition = new(Products.AimBoost);
    public readonly ConsumableRuleVariableDefinition extraShotsDefinition = new(Products.ExtraShots);
    public readonly BoolVariable canUseConsumables = new();

    [WrittenByOthers]
    public readonly BoolVariable isMoveCueBallActive = new();
}
