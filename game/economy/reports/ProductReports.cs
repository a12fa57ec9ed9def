namespace Rackmoor;

/// <summary>Reports what becomes of the things that the player owns. What belongs together bears the same reference id.</summary>
public static class ProductReports
{
    /// <summary>He has got them as a prize, a gift or for money.</summary>
    public static void OnObtained(IReadOnlyCollection<IProductAmountChange> changes, TransactionContext context, string? refId = null)
    {
        VirtualCurrencyObtainedImplementation.TryQueueEvent(changes, context.Name, refId);
        ProductsObtainedImplementation.TryQueueEvent(changes, context.Name, refId);
    }

    /// <summary>He has more or less of it in another way than by playing and buying.</summary>
    public static void OnChanged(IProductAmountChange change, TransactionContext context, string? refId = null)
    {
        if (change.DeltaAmount > 0)
        {
            OnObtained([change], context, refId);
        }
        else if (change.Product.TextId == ProductIds.Coins)
        {
            VirtualCurrencyPurchaseImplementation.QueueEvent(-change.DeltaAmount, change.ToAmount, change.Product.TextId, change.Product.AnalyticsTag, context.Name, refId);
        }
        else if (change.Product.Type == "consumable")
        {
            UsedConsumablesImplementation.QueueEvent(change, context.Name, refId);
        }
    }

    /// <summary>He has just paid for it from his wallet: mostly coins.</summary>
    /// <param name="transaction">What he has bought.</param>
    /// <param name="context">Where.</param>
    public static void OnBought(ITransaction transaction, TransactionContext context)
    {
        var refId = VandrelRefId.GenerateUniqueRefId();
        foreach (var paid in (transaction.Cost as IProductCost)?.ProductAmounts ?? [])
        {
            var left = EconomyWrapper.GetProductAmountInWallet(paid.Product);
            if (paid.Product.TextId == ProductIds.Coins)
            {
                var (id, tag) = transaction.Bundle.Products.ToArray() is [var only] ? (only.TextId, only.AnalyticsTag) : (transaction.TextId, transaction.AnalyticsTag);
                VirtualCurrencyPurchaseImplementation.QueueEvent(paid.Amount, left, id, tag, context.Name, refId);
            }
            else
            {
                UsedConsumablesImplementation.QueueEvent(new LocalProductAmountChange(paid.Product, left + paid.Amount, left), context.Name, refId);
            }
        }

        OnObtained(EconomyWrapper.GetProductAmountChanges(transaction), TransactionsContextKeys.VIRTUAL_CURRENCY, refId);
    }
}
