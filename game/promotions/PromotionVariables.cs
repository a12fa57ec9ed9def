namespace Rackmoor;

/// <summary>What offers share with the rest of the game.</summary>
public sealed class PromotionVariables
{
    private static readonly PerGame<PromotionVariables> instance = new(() => Application.Assets.LoadAll(new PromotionVariables()));

    public static PromotionVariables Instance => instance.Value;

    /// <summary>Where the player buys what an offer sells.</summary>
    [WrittenByOthers]
    public readonly PromoTransactionContext promoTransactionContext = new();
}

public sealed class PromoTransactionContext : Variable<TransactionContext>
{
    public PromoTransactionContext() => initialValue = TransactionsContextKeys.SHOP;
}
