/*
 * Saves and restores the offers' common clock, and saves the offers themselves. Offers are written
 * one by one, by campaign or all together, and the clock is written along with them each time.
 * LoadSystemState runs before any offer is loaded, as a part of PromoManager.Initialize.
 */
using System.Diagnostics.CodeAnalysis;
using Korvelin.Persistence;

namespace Korvelin.PromoSystem;

/// <summary>What is saved of all offers together lies in a domain of its own, each offer in that of its campaign.</summary>
public partial class PromoSystem
{
    private const string PromoSystemDomain = "PromoSystem";
    private const string TimestampSaveKey = "Timestamp";

    public static void SaveInPromoSystemDomain<T>(string key, T data) where T : notnull => StorageUtils.SaveToDisk(data, key, PromoSystemDomain);

    public static bool LoadFromPromoSystemDomain<T>(string key, [NotNullWhen(true)] out T? data) where T : notnull => StorageUtils.LoadFromDisk(key, PromoSystemDomain, out data);

    public void SaveOfferData(Offer offer)
    {
        if (!offer.Config.ShouldSkipSaveState)
        {
            Save(offer);
            SaveTimestamp();
        }
    }

    /// <summary>What an action has brought about counts also for offers that begin anew with each start.</summary>
    public void SaveCampaignData(string campaignId)
    {
        foreach (var offer in Offers.Where(offer => offer.Config.CampaignId == campaignId))
        {
            Save(offer);
        }

        SaveTimestamp();
    }

    public void SaveAllData()
    {
        // All writes of this method form one bulk save, which the finally block ends even if one
        // of them throws.
        PersistenceService.StartBulkSave();
        try
        {
            foreach (var offer in Offers.Where(offer => !offer.Config.ShouldSkipSaveState))
            {
                Save(offer);
            }

            SaveTimestamp();
            DataAccessPersistenceManager.SavePersistenceKeys(Offers);
        }
        finally
        {
            PersistenceService.StopBulkSave();
        }
    }

    internal void LoadSystemState()
    {
        if (LoadFromPromoSystemDomain<long>(TimestampSaveKey, out var timestamp))
        {
            // Set directly, since there are no offers to move yet. The update that follows in
            // Initialize can only raise it: with 1000 saved and a clock at 900, it stays at 1000.
            CurrentTimestamp = timestamp;
        }

        DataAccessPersistenceManager.LoadPersistenceKeys();
        ActionManager.LoadWaitingActions();
    }

    /// <summary>
    /// Restore and Forget look under the same pair of offer and campaign, so a change to either
    /// here would lose saved offers.
    /// </summary>
    private static void Save(Offer offer) => StorageUtils.SaveToDisk(offer, offer.Config.OfferId, offer.Config.CampaignId);

    private void SaveTimestamp() => SaveInPromoSystemDomain(TimestampSaveKey, CurrentTimestamp);
}
