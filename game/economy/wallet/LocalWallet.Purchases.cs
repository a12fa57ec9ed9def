/*
 * Keeps the ids of credited store purchases, so that a repeated delivery is refused.
 * CreditPurchase checks the id, applies the credits and saves both together under dataLock, then
 * announces the change. LoadUserData calls LoadPurchases to read the ids of the current user.
 */
using System.Diagnostics.CodeAnalysis;
using Korvelin.Persistence;

namespace Korvelin.Wallet;

/// <summary>The wallet remembers which purchases of the store it holds, since the store may deliver one again.</summary>
public sealed partial class LocalWallet
{
    private const string PurchasesKey = "CreditedPurchases";

    private HashSet<string> purchases = [];

    public bool HasCredited(string purchaseId)
    {
        lock (dataLock)
        {
            return purchases.Contains(purchaseId);
        }
    }

    public bool CreditPurchase(string purchaseId, IEnumerable<IProductAmount> credits, [NotNullWhen(true)] out IReadOnlyCollection<IProductAmountChange>? changes)
    {
        lock (dataLock)
        {
            // A known id and credits that can't be calculated both give null, before anything has
            // changed.
            changes = purchases.Contains(purchaseId) ? null : Calculate([], credits);
            if (changes is null)
            {
                return false;
            }

            purchases.Add(purchaseId);
            Apply(changes);
            SaveAll();
        }

        Announce(changes);
        return true;
    }

    /// <summary>
    /// SaveAll joins the ids with spaces, so an id must not contain one.
    /// </summary>
    private void LoadPurchases() =>
        purchases = [.. (PersistenceService.Get<string>(PurchasesKey, Domain, PersistenceScope.User, userId ?? NoUser) ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries)];
}
