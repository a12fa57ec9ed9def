namespace Rackmoor;

/// <summary>More turns are mostly wanted when there are none left.</summary>
public sealed class ExtraShotsConsumableProductCommand(ConsumableRuleVariableDefinition consumable) : ConsumableProductCommand(consumable)
{
    public override bool CanUse() => base.CanUse() || GameplayService.Instance.CurrentMatchState == MatchState.LossOutOfTurns;
}
