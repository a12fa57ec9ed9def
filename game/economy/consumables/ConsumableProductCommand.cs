namespace Rackmoor;

/// <summary>Uses a booster: one that the player has, or else one that he buys for it.</summary>
public class ConsumableProductCommand(ConsumableRuleVariableDefinition consumable) : Command
{
    /// <summary>What the booster does.</summary>
    public required Command successCommand;
    public Command? failureCommand;

    private bool isBuying;

    /// <summary>Hears whether it was used. When it can't be used now, nobody hears anything.</summary>
    public event Action<bool>? Ended;

    public ConsumableRuleVariableDefinition Consumable => consumable;

    /// <summary>The player had none when he used it last.</summary>
    public bool WasBought { get; private set; }

    public virtual bool CanUse() => BoosterVariables.Instance.canUseConsumables.Value;

    public override void Execute()
    {
        if (isBuying || !CanUse())
        {
            return;
        }

        WasBought = DevelopmentSettings.NeverEnoughConsumables || !consumable.IsInStock;
        if (WasBought)
        {
            isBuying = true;
            EconomyWrapper.PerformTransaction(consumable.TransactionVariable.Value, OnTransactionEnd);
        }
        else
        {
            Use();
        }
    }

    private void OnTransactionEnd(TransactionResult? result)
    {
        isBuying = false;
        if (result is { Success: true })
        {
            // Or taking a turn back would give the coins back too.
            WalletVariables.Instance.permanentCoinMovementEvent.PermanentCoinMovement(-EconomyWrapper.CoinPrice(consumable.TransactionVariable.Value));
            if (CanUse())
            {
                Use();
            }
        }
        else
        {
            PromoEventLayer.OnNotEnoughCoins(consumable.WalletVariable.ProductId);
            failureCommand?.Execute();
            Ended?.Invoke(false);
        }
    }

    private void Use()
    {
        consumable.WalletVariable.Debit(consumable.AmountPerUse);
        consumable.UsageVariable.Value++;
        successCommand.Execute();
        Ended?.Invoke(true);
    }
}
