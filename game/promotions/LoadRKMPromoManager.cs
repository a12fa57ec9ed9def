using System.Collections;
using Rackmoor;
using Korvelin.PromoSystemFetchablesSupport;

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
        PromoManager.LoadCampaign(loading.Result);
    }
}
