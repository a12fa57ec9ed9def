namespace Rackmoor;

/// <summary>A turn can be taken back also when it was the last one.</summary>
public sealed class UndoConsumableProductCommand(ConsumableRuleVariableDefinition consumable) : ConsumableProductCommand(consumable)
{
    public override bool CanUse() =>
        GameplayService.Instance.RedoTurnSystem is { CanRedo: true } && (base.CanUse() || GameplayService.Instance.CurrentMatchState == MatchState.LossOutOfTurns);
}
