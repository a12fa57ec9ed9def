/*
 * Sets what a shop must answer about its products. OfferFaults and CueSales pass null as
 * productId, so an implementation has to manage with the transaction alone.
 */
namespace Korvelin.PromoSystem;

/// <summary>Knows what can be bought, and how to write it.</summary>
public abstract class ProductInfoDelegate
{
    public abstract string GetPrice(string? productId, string? transactionId);

    public abstract string GetTransactionDescription(string? productId, string? transactionId);

    public abstract string GetProductDescription(string? productId, string? transactionId);

    public abstract string GetAmount(string? productId, string? transactionId);

    /// <summary>
    /// Ignores both arguments; without an override the bracketed text itself is returned.
    /// </summary>
    public virtual string GetUndiscountedPrice(string? productId, string? transactionId) => "[UndiscountedPrice]";

    public virtual string GetDiscountPercentage(string? productId, string? transactionId) => "[DiscountPercentage]";

    /// <summary>All that a purchase gives.</summary>
    public abstract IList<string> GetTransactionProductIds(string transactionId);
}
