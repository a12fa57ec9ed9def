/*
 * Registers the catalogue's store products and supplies price texts. RegisterInAppPurchases sets
 * the flag that tells whether the last registration succeeded; the price methods don't read it but
 * ask the store about each product.
 */
using Korvelin.InAppPurchases;

namespace Rackmoor;

public static partial class EconomyWrapper
{
    private static readonly PerGame<bool> areProductsRegistered = new(() => false);

    /// <summary>Off: the shop must ask the store again before it opens.</summary>
    public static bool AreProductsRegistered => areProductsRegistered.Value;

    /// <summary>Tells the store all that the catalogue sells there.</summary>
    public static async Task<RegisterOperationResult> RegisterInAppPurchases()
    {
        // Cleared before the wait, so the flag stays off while the store answers and also if the
        // call throws.
        areProductsRegistered.Value = false;
        var ids = Catalogue.Transactions.Select(transaction => transaction.Cost).OfType<IInAppPurchaseCost>()
            .Where(cost => cost.InAppPurchaseId is not null).ToLookup(cost => cost.Type, cost => cost.InAppPurchaseId!);
        // A lookup gives an empty sequence for a type without products, so no type needs a check.
        var result = await InAppPurchasesService.Implementation!.RegisterProducts(ids[InAppPurchaseType.Consumable], ids[InAppPurchaseType.NonConsumable], ids[InAppPurchaseType.Subscription]);
        areProductsRegistered.Value = result.Success;
        return result;
    }

    public static string GetPriceForTransaction(string transactionId) => GetPriceForTransaction(GetTransaction(transactionId));

    /// <summary>Empty for what the store doesn't sell.</summary>
    public static string GetPriceForTransaction(ITransaction? transaction)
    {
        if (transaction?.Cost is not IInAppPurchaseCost { InAppPurchaseId: { } productId } cost)
        {
            return "";
        }

        // The store's own text wins once it knows the product. Until then the catalogue's amount
        // is written, with 0 where there is none.
        return InAppPurchasesService.Implementation is { } store && store.IsProductRegistered(productId) ? store.PriceStringForProduct(productId) : Price.Write(cost.GetAmount() ?? 0);
    }
}
