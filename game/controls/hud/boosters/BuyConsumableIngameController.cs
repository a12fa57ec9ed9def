namespace Rackmoor;

/// <summary>Says on a booster's button how many the player has or, when he has none, what one costs.</summary>
public sealed class BuyConsumableIngameController(ConsumableRuleVariableDefinition consumable) : SceneComponent
{
    public required SceneNode inventoryCounter;
    public required Label inventoryAmountLabel;
    public required SceneNode consumableCost;
    public required Label consumableCostLabel;

    protected override void OnEnable()
    {
        consumable.WalletVariable.OnUntypedValueSet += Show;
        AtEnd(() => consumable.WalletVariable.OnUntypedValueSet -= Show);
        Show(consumable.WalletVariable);
    }

    private void Show(BaseVariable amount)
    {
        // Neither while there is no wallet.
        inventoryCounter.IsActive = consumable.IsInStock;
        consumableCost.IsActive = !consumable.IsInStock && consumable.WalletVariable.Value >= 0;
        inventoryAmountLabel.Text = $"{consumable.WalletVariable.Value}";
        consumableCostLabel.Text = $"{EconomyWrapper.ShownCoinPrice(consumable.TransactionVariable.Value)}";
    }
}
