using System.Collections;
using Korvelin.PromoSystemFetchablesSupport;
using Rackmoor;

namespace Korvelin.Rackmoor.Promos;

/// <summary>Brings the offers of the shop. Run again, it begins afresh.</summary>
public sealed class LoadRKMPromoManager : LoadOperation
{
    /// <summary>The folder of the offers in the content.</summary>
    public string campaignId = "shop";

    protected override IEnumerator LoadInternalEnumerator()
    {
        PromoManager.Cleanup();
        PromoManager.Initialize(new RKMPromoActionDelegate(), new RKMPromoProductDelegate(), new RKMPromoLocalizationDelegate(), new FetchablesDeliveryDelegate(), new RKMPromoLayoutDelegate());
        var loading = FetchablesDeliveryDelegate.LoadConfigurations(campaignId);
        yield return loading.AsResumable();
        PromoManager.LoadCampaign([.. loading.Result.Where(IsSound)]);
    }

    private static bool IsSound(OfferConfig config)
    {
        var faults = OfferFaults.Find(config).ToArray();
        Array.ForEach(faults, fault => Application.Log.Warning(fault));
        return faults.Length == 0;
    }
}
