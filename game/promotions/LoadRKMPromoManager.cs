/*
 * Runs the offers' system from loading to quitting. Loading first saves and clears what an earlier
 * run has left, then makes sure that the files are being read, installs the delegates, and waits
 * for the files before it applies them. The operation readAhead may start the same reading sooner;
 * both share the fields delivery and reading. Between loads, the update loop moves the offers'
 * clock, and pausing or quitting saves.
 */
using System.Collections;
using Korvelin.PromoSystemFetchablesSupport;
using Rackmoor;

namespace Korvelin.Rackmoor.Promos;

/// <summary>Brings the offers, and keeps them going until the game ends. Run again, it begins afresh with what was saved.</summary>
public sealed class LoadRKMPromoManager : LoadOperation, IOnUpdate
{
    /// <summary>Begins to read the files early: the start has to wait for other things anyway.</summary>
    public readonly LoadOperation readAhead;

    private readonly PromoEventLayer eventLayer = new();
    private readonly LateDeliveries lateDeliveries = new();

    private FetchablesDeliveryDelegate delivery = new();
    private Task? reading;

    public LoadRKMPromoManager() => readAhead = new ReadOffersOperation(this);

    /// <summary>
    /// Runs with each update. A time before the last one is ignored by PromoSystem, so a clock set
    /// back moves nothing.
    /// </summary>
    void IOnUpdate.OnUpdate() => PromoManager.UpdateCurrentTimestamp();

    public override void ResetOperation(bool force)
    {
        if (force)
        {
            SoftResetPromoManager();
        }

        base.ResetOperation(force);
    }

    protected override void OnWake() => lateDeliveries.ListenToStore();

    protected override IEnumerator LoadInternalEnumerator()
    {
        SoftResetPromoManager();
        // This must precede Initialize, since Read may replace the delivery, and the installed one
        // has to be the one that does the reading.
        Read();
        PromoManager.Initialize(new(
            Action: new RKMPromoActionDelegate(),
            ProductInfo: new RKMPromoProductDelegate(),
            Localization: new RKMPromoLocalizationDelegate(),
            DataAccess: new RKMPromoDataAccessDelegate(),
            Delivery: delivery,
            Layout: new RKMPromoLayoutDelegate(),
            Analytics: new RKMPromoAnalyticsDelegate(),
            Timer: new()));
        DebugMenu.RegisterDebuggableObject(PromoManager.DataAccessDelegate);
        SubscribeToEvents();
        yield return reading!.AsResumable();
        // Without this the next run would find the finished task and apply the old files again.
        reading = null;
        delivery.ApplyDownloadedConfigurations(IsSound);
        CuesService.Instance.GetSale = new CueSales().Find;
        lateDeliveries.TellOffers();
    }

    private static bool IsSound(OfferConfig config)
    {
        // The array keeps all faults, so that each gets its warning, not just the first. A single
        // one is enough for false.
        var faults = OfferFaults.Find(config).ToArray();
        Array.ForEach(faults, fault => Application.Log.Warning(fault));
        return faults.Length == 0;
    }

    private static void OnPaused(bool paused)
    {
        if (paused)
        {
            PromoManager.SaveAllData();
        }
    }

    private void Read()
    {
        // A reading that is already under way is kept, so it makes no difference whether readAhead
        // or the load itself comes first.
        if (reading is null)
        {
            delivery = new();
            reading = delivery.RequestPromoConfiguration();
        }
    }

    private void SoftResetPromoManager()
    {
        // On the first run no delegates are installed, and asking for DataAccessDelegate below
        // would throw.
        if (!PromoManager.IsInitialized)
        {
            return;
        }

        DebugMenu.UnregisterDebuggableObject(PromoManager.DataAccessDelegate);
        UnsubscribeToEvents();
        PromoManager.SaveAllDataAndCleanup();
    }

    private void SubscribeToEvents()
    {
        Load(eventLayer);
        SceneComponentEvents.Instance?.SubscribeToUpdateLoop(this);
        ApplicationEvents.Instance?.Paused += OnPaused;
        ApplicationEvents.Instance?.Quitting += PromoManager.SaveAllDataAndCleanup;
    }

    /// <summary>
    /// Mirrors SubscribeToEvents. A handler left out here would be there twice after the next load,
    /// and pausing would save twice.
    /// </summary>
    private void UnsubscribeToEvents()
    {
        eventLayer.Destroy();
        SceneComponentEvents.Instance?.UnsubscribeToUpdateLoop(this);
        ApplicationEvents.Instance?.Paused -= OnPaused;
        ApplicationEvents.Instance?.Quitting -= PromoManager.SaveAllDataAndCleanup;
    }

    private sealed class ReadOffersOperation(LoadRKMPromoManager offers) : LoadOperation
    {
        protected override IEnumerator LoadInternalEnumerator()
        {
            offers.Read();
            // It ends without waiting for the task; the main load does that.
            yield break;
        }
    }
}
