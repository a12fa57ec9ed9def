using System.Diagnostics.CodeAnalysis;
using Korvelin.Persistence;

namespace Korvelin.Wallet;

/// <summary>What was sent to the player waits here unopened, safe from what becomes of the amounts meanwhile.</summary>
public sealed partial class LocalWallet
{
    private const string ParcelsKey = "Parcels";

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

    public void AddParcel(string content)
    {
        lock (dataLock)
        {
            parcels.Add($"{Guid.NewGuid():N}", content);
            SaveAll();
        }
    }

    public bool OpenParcel(string parcel, IEnumerable<IProductAmount> debits, IEnumerable<IProductAmount> credits, [NotNullWhen(true)] out IReadOnlyCollection<IProductAmountChange>? changes)
    {
        lock (dataLock)
        {
            changes = parcels.Remove(parcel) ? Calculate(debits, credits) : null;
            Apply(changes ?? []);
            SaveAll();
        }

        if (changes is null)
        {
            return false;
        }

        Announce(changes);
        return true;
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
