/*
 * Holds the player's amounts in memory and stores them with each change. Debit and Credit are
 * DebitAndCredit with one side empty. That method lets Calculate work out the changes without
 * touching anything, then Apply writes them, SaveUserData stores them and Announce raises
 * OnChanged. The first three steps share one hold of dataLock, which guards changes to purchases
 * and parcels too.
 */
using System.Diagnostics.CodeAnalysis;
using Korvelin.Persistence;
using Korvelin.User;

namespace Korvelin.Wallet;

/// <summary>What the player owns, saved with each change. Everybody who plays on this device has his own.</summary>
public sealed partial class LocalWallet : IChangeableWallet, IServiceImplementation
{
    private const string AmountsKey = "ProductAmountList";
    private const string Domain = "Wallet";
    private const string NoUser = "@";

    /// <summary>
    /// The thread that holds it may enter again. Calculate relies on that when it calls GetAmount
    /// under its caller's lock.
    /// </summary>
    private readonly Lock dataLock = new();
    /// <summary>
    /// Text ids, kept in memory only: AllowNegativeAmount has to be called again for each new
    /// wallet object.
    /// </summary>
    private readonly HashSet<string> negativeAmountAllowed = [];

    // By the products' text ids: what the catalogue doesn't know is kept too, should it come back.
    private Dictionary<string, EncryptedLong> amounts = [];
    /// <summary>
    /// Set before the constructor's body runs, so that LoadUserData reads the right user's data.
    /// Null is stored under NoUser.
    /// </summary>
    private string? userId = UserService.User?.UserId;

    public LocalWallet() => LoadUserData();

    public event OnWalletChangedEventHandler? OnChanged;

    /// <summary>Whether the amounts go with the player when he becomes another user. By itself only who had no name keeps them.</summary>
    public Func<IUser?, IUser?, bool>? ShouldTransferWalletOnUserUpdate { get; set; }

    public long GetAmount(IProduct? product)
    {
        lock (dataLock)
        {
            return product is not null && amounts.TryGetValue(product.TextId, out var amount) ? amount.Value : 0;
        }
    }

    public IReadOnlyCollection<IProductAmount> GetAllAmounts()
    {
        KeyValuePair<string, EncryptedLong>[] held;
        lock (dataLock)
        {
            // Copied, so that the lock is free again before the catalogue is asked.
            held = [.. amounts];
        }

        // Ids without a product in the catalogue are left out here, but stay in the amounts.
        return [.. held.Select(entry => (Product: QelServiceProvider.Implementation.GetProduct(entry.Key), entry.Value))
            .Where(entry => entry.Product is not null)
            .Select(entry => new LocalProductAmount(entry.Product!, entry.Value.Value))];
    }

    public bool Debit(IEnumerable<IProductAmount> debits) => DebitAndCredit(debits, [], out _);

    public bool Credit(IEnumerable<IProductAmount> credits) => Credit(credits, out _);

    public bool Credit(IEnumerable<IProductAmount> credits, [NotNullWhen(true)] out IReadOnlyCollection<IProductAmountChange>? changes) =>
        DebitAndCredit([], credits, out changes);

    public bool DebitAndCredit(IEnumerable<IProductAmount> debits, IEnumerable<IProductAmount> credits, [NotNullWhen(true)] out IReadOnlyCollection<IProductAmountChange>? changes)
    {
        lock (dataLock)
        {
            changes = Calculate(debits, credits);
            if (changes is null)
            {
                return false;
            }

            Apply(changes);
            SaveUserData();
        }

        Announce(changes);
        return true;
    }

    public void AllowNegativeAmount(IProduct? product)
    {
        lock (dataLock)
        {
            if (product is not null)
            {
                negativeAmountAllowed.Add(product.TextId);
            }
        }
    }

    /// <summary>The player owns nothing any more, and owes nothing.</summary>
    public void Clear()
    {
        var changes = GetAllAmounts().Select(held => new LocalProductAmountChange(held.Product, held.Amount, 0)).ToArray();
        lock (dataLock)
        {
            // Credited purchases and waiting parcels stay, so a purchase from before is still
            // refused a second time.
            amounts = [];
            SaveUserData();
        }

        Announce(changes);
    }

    /// <summary>Null when it can't be done. A product may come several times.</summary>
    private IReadOnlyCollection<IProductAmountChange>? Calculate(IEnumerable<IProductAmount> debits, IEnumerable<IProductAmount> credits)
    {
        // One change for each product, however often it comes. With 5 coins, debits of 3 and 2 and
        // a credit of 10 run through 2 and 0 to 10, and end as a single change from 5 to 10.
        var changes = new OrderedDictionary<string, LocalProductAmountChange>();
        foreach (var (entry, isDebit) in debits.Select(debit => (debit, true)).Concat(credits.Select(credit => (credit, false))))
        {
            var (product, amount) = (entry.Product, entry.Amount);
            var earlier = changes.GetValueOrDefault(product.TextId);
            var from = earlier?.FromAmount ?? GetAmount(product);
            var to = (earlier?.ToAmount ?? from) + (isDebit ? -amount : amount);
            // Debits come first and are checked one by one, so a credit can't pay for them: with 5
            // coins, a debit of 8 is refused even beside a credit of 10. A negative amount is
            // refused on both sides, or a debit of -5 would add coins. Credits pass even if the
            // result stays below zero: who owes 10 and gets 3 still owes 7.
            if (amount < 0 || (isDebit && to < 0 && !negativeAmountAllowed.Contains(product.TextId)))
            {
                return null;
            }

            changes[product.TextId] = new(product, from, to);
        }

        return changes.Values;
    }

    /// <summary>
    /// Writes the final amounts, not differences. It must run under the same lock as Calculate, or
    /// a change made in between would be overwritten.
    /// </summary>
    private void Apply(IReadOnlyCollection<IProductAmountChange> changes)
    {
        foreach (var change in changes)
        {
            amounts[change.Product.TextId] = new(change.ToAmount);
        }
    }

    /// <summary>
    /// Called after dataLock is released, so that listeners don't run inside it. An empty list is
    /// announced too.
    /// </summary>
    private void Announce(IReadOnlyCollection<IProductAmountChange> changes) =>
        RunaThreadDispatcher.Invoke(() => OnChanged?.Invoke(this, changes), true);

    /// <summary>
    /// Stores the amounts alone. Whoever changes purchases or parcels needs SaveAll.
    /// </summary>
    private void SaveUserData() =>
        PersistenceService.Set(AmountsKey, amounts.ToDictionary(entry => entry.Key, entry => entry.Value.GetBytes()), Domain, PersistenceScope.User, userId ?? NoUser);

    private void LoadUserData()
    {
        // A user with nothing stored starts with an empty wallet.
        var stored = PersistenceService.Get<Dictionary<string, byte[]>>(AmountsKey, Domain, PersistenceScope.User, userId ?? NoUser) ?? [];
        amounts = stored.ToDictionary(entry => entry.Key, entry => new EncryptedLong(entry.Value));
        // Read along with the amounts, or the next SaveAll would store the former user's purchases
        // and parcels under this one.
        LoadPurchases();
        LoadParcels();
    }
}
