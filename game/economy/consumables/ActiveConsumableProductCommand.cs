namespace Rackmoor;

/// <summary>Its effect lasts: as long as it does, another use costs nothing.</summary>
public sealed class ActiveConsumableProductCommand(ConsumableRuleVariableDefinition consumable, IReadOnlyVariable<bool> isConsumableActive) : ConsumableProductCommand(consumable)
{
    public override void Execute()
    {
        if (isConsumableActive.Value)
        {
            successCommand?.Execute();
        }
        else
        {
            base.Execute();
        }
    }
}
