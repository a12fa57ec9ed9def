using Korvelin.InAppPurchases;
using Korvelin.VandrelEvents;

namespace Rackmoor;

/// <summary>Reports what the player has paid in the store.</summary>
public static class InAppPurchaseImplementation
{
    public static void QueueEvent(InAppPurchaseTransactionEvent transactionEvent, string refId)
    {
        var (transaction, paid) = (transactionEvent.Transaction, transactionEvent.InAppPurchaseTransaction);
        AnalyticsTagParser.Parse(transaction.TextId, transaction.AnalyticsTag, out var family, out var subFamily);
        var (receipt, signature, id) = paid.Receipt switch
        {
            GooglePlayReceipt google => (google.Data, google.Signature, null),
            AppleReceipt apple => (Convert.ToBase64String(apple.Data), null, paid.TransactionId),
            StubReceipt stub => (stub.Data, stub.Signature, paid.TransactionId),
            _ => ("", null, (string?)paid.TransactionId),
        };
        new InAppPurchase(
            Context: TransactionsContextKeys.IN_APP.Name,
            LocalCurrency: transactionEvent.LocalCurrencyCode ?? "",
            LocalPrice: transactionEvent.LocalPrice is { } price ? $"{price}" : "invalid",
            ProductFamily: family,
            ProductId: transaction.TextId,
            ProductSubFamily: subFamily,
            PurchaseValue: transactionEvent.DefaultPrice ?? -1,
            Receipt: receipt,
            RefId: refId,
            SignedReceipt: signature,
            TransactionId: id).Queue();
    }
}
