using Korvelin.FetchableAssets;

namespace Korvelin.PromoSystemFetchablesSupport;

/// <summary>Brings offers from the game's content, and the cards from <see cref="FetchableBlueprints"/>. What can't be read is left out.</summary>
public sealed class FetchablesDeliveryDelegate : DeliveryDelegate
{
    private readonly Dictionary<string, FetchablesAssetReference> fetchableAssetReferences = [];
    private readonly List<OfferConfig[]> downloadedCampaigns = [];

    /// <summary>Lets testers see what becomes of an offer without a card.</summary>
    public bool LosesNextLayout { get; set; }

    public async Task RequestPromoConfiguration()
    {
        if (await KVFetchables.LoadAssetAsync<PackageFile>(CampaignsInfoAssetName).Task is not { } list)
        {
            return;
        }

        foreach (var package in list.Packages.Process().Where(package => package.IsOn(PromoManager.CurrentTimestamp)))
        {
            downloadedCampaigns.Add(await LoadCampaign(package.CampaignId));
        }
    }

    /// <summary>From now on the offers live, and hear of what has happened meanwhile.</summary>
    /// <param name="isSound">The others are left out.</param>
    public void ApplyDownloadedConfigurations(Func<OfferConfig, bool> isSound)
    {
        foreach (var campaign in downloadedCampaigns)
        {
            PromoManager.LoadCampaign(campaign.Where(isSound));
        }

        PromoManager.ProcessFocusedOffersState();
        PromoManager.UpdateCurrentTimestamp();
        PromoManager.PublishQueuedEvents();
        AreConfigurationsLoaded = true;
    }

    public override void LoadLayoutForOffer(string campaignName, string offerId, string layoutName, DisplayType displayType, LayoutLoadCompleted onLayoutLoadCompleted)
    {
        var layout = LosesNextLayout ? null : FetchableBlueprints.Instance.Find(layoutName);
        LosesNextLayout = false;
        if (layout is null)
        {
            Application.Log.Warning($"There is no card {layoutName} for the offer {offerId}.");
        }

        onLayoutLoadCompleted(layout, offerId, displayType);
    }

    /// <summary>Templates are part of the game: there is nothing to give back.</summary>
    public override void UnloadLayout(string campaignName, string layoutName)
    {
    }

    public override async Task<T?> LoadGameAsset<T>(string assetName) where T : class
    {
        if (!fetchableAssetReferences.TryGetValue(assetName, out var reference))
        {
            fetchableAssetReferences.Add(assetName, reference = new(KVFetchables.LoadAssetAsync<T>(assetName)));
        }

        reference.ReferenceCounter++;
        return reference.AssetHandle is FetchOperation<T> loading ? await loading.Task : null;
    }

    public override void UnloadGameAsset(string assetName)
    {
        if (fetchableAssetReferences.TryGetValue(assetName, out var reference) && --reference.ReferenceCounter == 0)
        {
            fetchableAssetReferences.Remove(assetName);
            KVFetchables.Release(reference.AssetHandle);
        }
    }

    /// <summary>Reads the files of one folder.</summary>
    private static async Task<OfferConfig[]> LoadCampaign(string campaignId)
    {
        var files = KVFetchables.GetResourceLocations(campaignId, typeof(OfferConfig)) ?? [];
        var loadings = files.Select(KVFetchables.LoadAssetAsync<OfferConfig>).ToArray();
        var configs = await Task.WhenAll(loadings.Select(loading => loading.Task));
        foreach (var config in configs)
        {
            config?.CampaignId = campaignId;
        }

        return [.. configs.OfType<OfferConfig>()];
    }

    private sealed class FetchablesAssetReference(FetchOperation assetHandle)
    {
        public int ReferenceCounter { get; set; }

        public FetchOperation AssetHandle => assetHandle;
    }
}
