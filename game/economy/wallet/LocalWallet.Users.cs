/*
 * Turns the amounts into a copy that can leave the device, takes such a copy back, and switches
 * the wallet when the user changes. ToHoldry writes each amount as Base64 text, and Read restores
 * it. FromHoldry puts a readable copy in place of the amounts, saves, and announces what differs.
 * OnUserUpdated, subscribed while this wallet is the implementation, either saves the present
 * amounts for the new user or loads his own.
 */
using Korvelin.Holdry;
using Korvelin.Persistence;
using Korvelin.User;
using Rackmoor;

namespace Korvelin.Wallet;

/// <summary>The wallet follows whoever plays, on this device and to the game's server.</summary>
public sealed partial class LocalWallet : IHoldryable
{
    public string HoldryID => "wallet";

    public int HoldryDataVersion => 1;

    public void SetSelfAsImplementation() => WalletServiceProvider.Implementation = this;

    public void OnSetAsImplementation(object? previousImplementation)
    {
        OnChanged += (previousImplementation as WalletDefaultImpl)?.HandOnListeners();
        UserService.UserUpdated += OnUserUpdated;
    }

    public void OnRemovedAsImplementation() => UserService.UserUpdated -= OnUserUpdated;

    /// <summary>
    /// An empty wallet counts as outdated without asking the persistence.
    /// </summary>
    public bool IsOutdated => amounts.Count == 0 || PersistenceService.IsOutdated(Domain, PersistenceScope.User, userId ?? NoUser);

    /// <summary>In the order of the products' ids: a wallet that was read again has another one than before.</summary>
    public Dictionary<string, object?> ToHoldry()
    {
        lock (dataLock)
        {
            return amounts.OrderBy(entry => entry.Key, StringComparer.Ordinal).ToDictionary(entry => entry.Key, object? (entry) => Convert.ToBase64String(entry.Value.GetBytes()));
        }
    }

    /// <summary>
    /// Plain numbers by id. Null asks for all entries, an empty array for none.
    /// </summary>
    public Dictionary<string, object?> HoldrySummary(string[]? relevantEntries)
    {
        lock (dataLock)
        {
            return amounts.Where(entry => relevantEntries?.Contains(entry.Key) ?? true).OrderBy(entry => entry.Key, StringComparer.Ordinal).ToDictionary(entry => entry.Key, object? (entry) => entry.Value.Value);
        }
    }

    /// <summary>
    /// The amount of Life may differ. An id that one side lacks counts as 0 there, so coins 5
    /// equals coins 5 with cues 0. A value that is no number on either side makes the answer false.
    /// </summary>
    public bool IsSameProgress(Dictionary<string, object?> before, Dictionary<string, object?> after) =>
        before.Keys.Union(after.Keys).All(id => id == ProductIds.Life || (ReadAmount(before, id) is { } amount && amount == ReadAmount(after, id)));

    public bool CanRead(Dictionary<string, object?> data, int version) => Read(data) is not null;

    /// <summary>A copy that is empty or can't be read changes nothing.</summary>
    public void FromHoldry(Dictionary<string, object?> data, int version)
    {
        if (Read(data) is not { Count: > 0 } copy)
        {
            return;
        }

        // Taken before the amounts are replaced, since the changes are worked out from both
        // states.
        var before = GetAllAmounts();
        lock (dataLock)
        {
            amounts = copy;
            // Goes by the marks that came with the copy, so it must follow the assignment, and
            // precede the save that writes the parcels.
            DropOpenedParcels();
            SaveAll();
        }

        var products = before.Concat(GetAllAmounts()).Select(held => held.Product).Distinct();
        // A product only in the old amounts goes to 0, and one only in the copy comes from 0. What
        // stayed equal isn't announced.
        Announce([.. products.Select(product => new LocalProductAmountChange(product, before.FirstOrDefault(held => held.Product == product)?.Amount ?? 0, GetAmount(product))).Where(change => change.DeltaAmount != 0)]);
    }

    /// <summary>Null for what is no number.</summary>
    private static long? ReadAmount(Dictionary<string, object?> summary, string id) => summary.GetValueOrDefault(id) switch
    {
        null => 0,
        int amount => amount,
        long amount => amount,
        _ => null,
    };

    /// <summary>Null when some of it can't be read.</summary>
    private static Dictionary<string, EncryptedLong>? Read(Dictionary<string, object?> data)
    {
        var copy = new Dictionary<string, EncryptedLong>();
        foreach (var (product, stored) in data)
        {
            // Text that decodes to more than these 64 bytes makes the conversion fail, and so
            // counts as unreadable.
            var bytes = new byte[64];
            if (stored is not string text || !Convert.TryFromBase64String(text, bytes, out var length) || !Encryptor.GetEncryptor().TryRestore(bytes[..length], out var amount))
            {
                Application.Log.Warning($"The server's copy of the wallet can't be read: {product}");
                return null;
            }

            copy.Add(product, new(amount));
        }

        return copy;
    }

    private void OnUserUpdated(IUser? from, IUser? to)
    {
        lock (dataLock)
        {
            // Has to be decided before userId is overwritten. Without a rule from outside, going
            // from no user to "a" saves the amounts in memory under "a", while going from "a" to
            // "b" loads those of "b".
            var isTransferred = ShouldTransferWalletOnUserUpdate?.Invoke(from, to) ?? userId is null;
            userId = to?.UserId;
            if (isTransferred)
            {
                SaveAll();
            }
            else
            {
                LoadUserData();
            }
        }
    }
}
