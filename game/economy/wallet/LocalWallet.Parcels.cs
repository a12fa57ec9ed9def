using System.Diagnostics.CodeAnalysis;
using Korvelin.Persistence;

namespace Korvelin.Wallet;

/// <summary>What was sent to the player waits here unopened, safe from what becomes of the amounts meanwhile.</summary>
public sealed partial class LocalWallet
{
    private const string ParcelsKey = "Parcels";

    /// <summary>
    /// Beside the amounts stand the parcels that were opened last. So they go with them to the player's other computers, where
    /// the same parcel may lie in copied saves.
    /// </summary>
    private const string OpenedMark = "parcel:";

    private const int KnownParcels = 20;

    private Dictionary<string, string> parcels = [];

    public IReadOnlyCollection<KeyValuePair<string, string>> Parcels
    {
        get
        {
            lock (dataLock)
            {
                return [.. parcels];
            }
        }
    }

    public void AddParcel(string content, string? name)
    {
        name ??= $"{Guid.CreateVersion7(Application.Clock.GetUtcNow()):N}";
        lock (dataLock)
        {
            if (!amounts.ContainsKey(OpenedMark + name) && parcels.TryAdd(name, content))
            {
                SaveAll();
            }
        }
    }

    public bool OpenParcel(string parcel, IEnumerable<IProductAmount> debits, IEnumerable<IProductAmount> credits, [NotNullWhen(true)] out IReadOnlyCollection<IProductAmountChange>? changes)
    {
        lock (dataLock)
        {
            changes = parcels.Remove(parcel) ? Calculate(debits, credits) : null;
            Apply(changes ?? []);
            MarkOpened(parcel);
            SaveAll();
        }

        if (changes is null)
        {
            return false;
        }

        Announce(changes);
        return true;
    }

    /// <summary>What another computer has opened is in the amounts that come from there. Their marks are gone some day.</summary>
    private void DropOpenedParcels() => parcels = parcels.Where(parcel => !amounts.ContainsKey(OpenedMark + parcel.Key)).ToDictionary();

    /// <summary>Their names begin with the time at which they came.</summary>
    private void MarkOpened(string parcel)
    {
        amounts[OpenedMark + parcel] = new(1);
        foreach (var old in amounts.Keys.Where(id => id.StartsWith(OpenedMark, StringComparison.Ordinal)).OrderDescending(StringComparer.Ordinal).Skip(KnownParcels).ToArray())
        {
            amounts.Remove(old);
        }
    }

    /// <summary>All at once: a purchase or parcel without the amounts would be given twice, or never.</summary>
    private void SaveAll()
    {
        var user = userId ?? NoUser;
        PersistenceService.StartBulkSave();
        PersistenceService.Set(PurchasesKey, string.Join(' ', purchases), Domain, PersistenceScope.User, user);
        PersistenceService.Set(ParcelsKey, parcels.Count > 0 ? parcels : null, Domain, PersistenceScope.User, user);
        SaveUserData();
        PersistenceService.StopBulkSave();
    }

    private void LoadParcels() => parcels = PersistenceService.Get<Dictionary<string, string>>(ParcelsKey, Domain, PersistenceScope.User, userId ?? NoUser) ?? [];
}
