/*
 * Keeps the boosters' prices and the flag canUseConsumables up to date during a match. Setup
 * resets the use counts, works out prices and flag once and then attaches handlers: a use
 * refreshes the prices, a change of turnPrepared or ongoingShot refreshes the flag. OnMatchEnd
 * takes the handlers off and has to come between two Setups, or they would run twice.
 */
namespace Rackmoor;

/// <summary>Says what boosters cost in the match, and when they can be used.</summary>
public abstract class ConsumablesRule : RuleBase
{
    public abstract void Setup();
}

public sealed class ConsumablesRuleDefault : ConsumablesRule
{
    private static TurnVariables Turns => TurnVariables.Instance;

    private static BoosterVariables Booster => BoosterVariables.Instance;

    private static ConsumableRuleVariableDefinition[] Definitions =>
        [Booster.undoDefinition, Booster.repositionDefinition, Booster.aimBoostDefinition, Booster.extraShotsDefinition];

    public override void Setup()
    {
        // Reset before the handlers are attached, so that these writes do not each work out the
        // prices.
        foreach (var definition in Definitions)
        {
            definition.UsageVariable.Value = 0;
        }

        UpdatePrices();
        UpdateCanUse();
        foreach (var definition in Definitions)
        {
            definition.UsageVariable.OnUntypedValueSet += OnConsumableUsed;
        }

        Turns.ongoingShot.OnValueChanged += OnTurnChanged;
        Turns.turnPrepared.OnValueChanged += OnTurnChanged;
    }

    /// <summary>
    /// Can be called repeatedly, since removing a handler that is not attached does nothing.
    /// </summary>
    public override void OnMatchEnd()
    {
        foreach (var definition in Definitions)
        {
            definition.UsageVariable.OnUntypedValueSet -= OnConsumableUsed;
        }

        Turns.ongoingShot.OnValueChanged -= OnTurnChanged;
        Turns.turnPrepared.OnValueChanged -= OnTurnChanged;
    }

    private static void OnConsumableUsed(BaseVariable usage) => UpdatePrices();

    private static void OnTurnChanged(bool value) => UpdateCanUse();

    private static void UpdatePrices()
    {
        foreach (var definition in Definitions)
        {
            // If one use takes three, a wallet of three gives price 0 and a wallet of two gives
            // the coin price.
            definition.PriceVariable.Value = definition.IsInStock
                ? 0
                : EconomyWrapper.ShownCoinPrice(definition.TransactionVariable.Value);
        }
    }

    private static void UpdateCanUse() => Booster.canUseConsumables.Value = Turns.turnPrepared.Value && !Turns.ongoingShot.Value;
}
