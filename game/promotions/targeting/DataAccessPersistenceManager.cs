/*
 * Holds answers by key so that DataNode gets the same one again instead of asking anew. An answer
 * subscribes to its reset events when it is stored or loaded, and takes itself out through
 * RemovePersistenceKey when one of them comes. Saving writes a selection of the table; loading
 * brings it back and subscribes again.
 */
using System.Diagnostics.CodeAnalysis;

namespace Korvelin.PromoSystem;

/// <summary>Keeps answers that are to stay what they were, such as a number drawn at random.</summary>
public sealed class DataAccessPersistenceManager
{
    private const string DataAccessPersistenceKey = "PersistenceInfo";

    private readonly Dictionary<string, PersistenceInfo> dataAccessPersistenceInfo = [];

    public void StoreDataAccessPersistenceInfo(string key, IEnumerable<string> resetEvents, object? value)
    {
        var info = new PersistenceInfo(key, resetEvents, value);
        // Add throws on a key that is already kept, so callers look with TryToGetPersistenceInfo
        // first.
        dataAccessPersistenceInfo.Add(key, info);
        info.RegisterResetEvents();
    }

    public bool TryToGetPersistenceInfo(string key, [NotNullWhen(true)] out PersistenceInfo? info) => dataAccessPersistenceInfo.TryGetValue(key, out info);

    public void RemovePersistenceKey(string key) => dataAccessPersistenceInfo.Remove(key);

    /// <summary>Those that offers still ask for; the others are gone with the next start.</summary>
    public void SavePersistenceKeys(IEnumerable<Offer> offers)
    {
        var asked = offers.Where(offer => !offer.IsOfferKilled).SelectMany(offer => offer.Config.PersistenceKeyIds).Distinct();
        // A key whose question was never asked has no entry yet; OfType drops the null it yields.
        PromoSystem.SaveInPromoSystemDomain(DataAccessPersistenceKey, new PersistenceInfos { Infos = [.. asked.Select(key => dataAccessPersistenceInfo.GetValueOrDefault(key)).OfType<PersistenceInfo>()] });
    }

    public void LoadPersistenceKeys()
    {
        PromoSystem.LoadFromPromoSystemDomain<PersistenceInfos>(DataAccessPersistenceKey, out var saved);
        foreach (var info in saved?.Infos ?? [])
        {
            dataAccessPersistenceInfo[info.Key] = info;
            info.RegisterResetEvents();
        }
    }

    public void ClearPersistenceKeys()
    {
        foreach (var info in dataAccessPersistenceInfo.Values)
        {
            // Without this, a late event would still reach the dropped answer, which would then
            // remove whatever is kept under its key by then.
            info.UnregisterResetEvents();
        }

        dataAccessPersistenceInfo.Clear();
    }
}
