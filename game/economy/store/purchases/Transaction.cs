namespace Korvelin.InAppPurchases;

/// <summary>One purchase, as the store delivers it.</summary>
public class Transaction(string productId, string transactionId, bool isRestore, DateTime? purchaseDate, DateTime? subscriptionExpirationDate, Receipt receipt, string? userData)
{
    /// <summary>What the store calls the thing that was bought.</summary>
    public string ProductId { get; set; } = productId;

    /// <summary>The same whenever the store delivers this purchase again.</summary>
    public string TransactionId { get; set; } = transactionId;

    /// <summary>The player has bought it before, and gets it back.</summary>
    public bool IsRestore { get; set; } = isRestore;

    public Receipt Receipt { get; set; } = receipt;

    public DateTime? PurchaseDate { get; set; } = purchaseDate;

    public DateTime? SubscriptionExpirationDate { get; set; } = subscriptionExpirationDate;

    /// <summary>What the buyer handed in with his request.</summary>
    public string? UserData { get; set; } = userData;
}

public sealed class GooglePlayTransaction(string productId, string transactionId, string orderId, bool isRestore, bool isPendingPayment, DateTime? purchaseDate, DateTime? subscriptionExpirationDate, Receipt receipt)
    : Transaction(productId, transactionId, isRestore, purchaseDate, subscriptionExpirationDate, receipt, null)
{
    public string OrderId { get; set; } = orderId;

    /// <summary>Ordered, but not paid yet: nothing may be given for it.</summary>
    public bool IsPendingPayment { get; set; } = isPendingPayment;
}

public sealed class AppleTransaction(string productId, string transactionId, string? originalTransactionId, bool isRestore, DateTime? purchaseDate, DateTime? subscriptionExpirationDate, Receipt receipt)
    : Transaction(productId, transactionId, isRestore, purchaseDate, subscriptionExpirationDate, receipt, null)
{
    /// <summary>Of the purchase that this one restores or renews.</summary>
    public string? OriginalTransactionId { get; set; } = originalTransactionId;
}
