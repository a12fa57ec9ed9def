using Korvelin.InAppPurchases;

namespace Korvelin.Qel;

/// <summary>Something was paid in the store, and given.</summary>
public sealed class InAppPurchaseTransactionEvent(ITransaction transaction, IReadOnlyCollection<IProductAmountChange> changes, Transaction purchase, bool isAwaited) : TransactionEvent(transaction, changes)
{
    public Transaction InAppPurchaseTransaction { get; } = purchase;

    /// <summary>Off: the store delivers at a later start what was bought before, and the buyer of that time is gone.</summary>
    public bool IsAwaited { get; } = isAwaited;

    /// <summary>What the store took.</summary>
    public double? LocalPrice { get; } = InAppPurchasesService.Implementation?.PriceForProduct(purchase.ProductId);

    public string? LocalCurrencyCode { get; } = InAppPurchasesService.Implementation?.CurrencyCodeForProduct(purchase.ProductId);

    /// <summary>What the catalogue asks.</summary>
    public double? DefaultPrice { get; } = (transaction.Cost as IInAppPurchaseCost)?.GetAmount();
}
