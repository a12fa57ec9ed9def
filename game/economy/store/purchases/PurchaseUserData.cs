/*
 * Holds buyers' data in two saved dictionaries, one by product and one by transaction id.
 * SetForProduct keeps it while a purchase is under way, TakeFromProduct removes it when the
 * purchase fails or is cancelled, and AttachTo moves it to the delivered transaction. Both
 * dictionaries are loaded at construction and saved again when they change, under dataLock.
 */
using Korvelin.Persistence;

namespace Korvelin.InAppPurchases;

/// <summary>Keeps what buyers hand in with their requests until the purchase comes, be it after a restart.</summary>
internal sealed class PurchaseUserData(IPersistenceService persistenceService)
{
    private const string TransactionKey = "TransactionUserData";
    private const string ProductKey = "productUserData";
    private const string Domain = "KVInAppPurchases";

    private readonly Lock dataLock = new();
    private readonly Dictionary<string, string> transactionUserData = Load(persistenceService, TransactionKey);
    private readonly Dictionary<string, string> productUserData = Load(persistenceService, ProductKey);

    /// <summary>For the purchase that is under way.</summary>
    public void SetForProduct(string productId, string? userData)
    {
        lock (dataLock)
        {
            if (userData is not null)
            {
                productUserData[productId] = userData;
                Save(ProductKey, productUserData);
            }
            else if (productUserData.Remove(productId))
            {
                Save(ProductKey, productUserData);
            }
        }
    }

    /// <summary>For a purchase that comes to nothing.</summary>
    public string? TakeFromProduct(string productId)
    {
        lock (dataLock)
        {
            var userData = productUserData.GetValueOrDefault(productId);
            // Enters dataLock again on the same thread, which Lock allows. Null removes the entry
            // and saves.
            SetForProduct(productId, null);
            return userData;
        }
    }

    /// <summary>A transaction keeps it for good, since the store may deliver it again.</summary>
    public void AttachTo(Transaction transaction)
    {
        lock (dataLock)
        {
            // A repeated delivery ends here, so it can't use up what a newer purchase of the same
            // product handed in.
            if (transactionUserData.TryGetValue(transaction.TransactionId, out var known))
            {
                transaction.UserData = known;
                return;
            }

            // A renewal or restore takes the data of its original: if T1 has "gold", T2 with
            // original T1 gets "gold" too, and the product's entry stays. Without a known
            // original, that entry is used up.
            var userData = transaction is AppleTransaction { OriginalTransactionId: { } original } && transactionUserData.TryGetValue(original, out var first)
                ? first
                : TakeFromProduct(transaction.ProductId);
            if (userData is not null)
            {
                transaction.UserData = userData;
                transactionUserData[transaction.TransactionId] = userData;
                Save(TransactionKey, transactionUserData);
            }
        }
    }

    private static Dictionary<string, string> Load(IPersistenceService saves, string key) =>
        new(saves.Get<Dictionary<string, string>>(key, Domain, PersistenceScope.Device, null, null) ?? []);

    /// <summary>
    /// Hands over a copy, so that later changes here don't reach the dictionary given to the
    /// persistence service.
    /// </summary>
    private void Save(string key, Dictionary<string, string> userData) =>
        persistenceService.Set(key, new Dictionary<string, string>(userData), Domain, PersistenceScope.Device, null);
}
