using Korvelin.InAppPurchases;

namespace Korvelin.Qel;

/// <summary>Something was paid in the store, and given.</summary>
public sealed class InAppPurchaseTransactionEvent(ITransaction transaction, IReadOnlyCollection<IProductAmountChange> changes, Transaction purchase) : TransactionEvent(transaction, changes)
{
    public Transaction InAppPurchaseTransaction { get; } = purchase;

    /// <summary>What the store took.</summary>
    public double? LocalPrice { get; } = InAppPurchasesService.Implementation?.PriceForProduct(purchase.ProductId);

    public string? LocalCurrencyCode { get; } = InAppPurchasesService.Implementation?.CurrencyCodeForProduct(purchase.ProductId);

    /// <summary>What the catalogue asks.</summary>
    public double? DefaultPrice { get; } = (transaction.Cost as IInAppPurchaseCost)?.GetAmount();
}
