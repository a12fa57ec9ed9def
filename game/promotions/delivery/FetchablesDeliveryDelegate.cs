using Korvelin.FetchableAssets;

namespace Korvelin.PromoSystemFetchablesSupport;

/// <summary>Brings offers from the game's content, and the cards from <see cref="FetchableBlueprints"/>. What can't be read is left out.</summary>
public sealed class FetchablesDeliveryDelegate : DeliveryDelegate
{
    private const string Folder = "promotions";

    private readonly Dictionary<string, FetchablesAssetReference> fetchableAssetReferences = [];
    private ILookup<string, OfferConfig> downloadedCampaigns = Array.Empty<OfferConfig>().ToLookup(config => config.CampaignId);
    private PackageFile? list;

    /// <summary>Lets testers see what becomes of an offer without a card.</summary>
    public bool LosesNextLayout { get; set; }

    /// <summary>Reads the list of campaigns, and all offers that there are: which of them count is known later.</summary>
    public async Task RequestPromoConfiguration()
    {
        var listing = KVFetchables.LoadAssetAsync<PackageFile>(CampaignsInfoAssetName).Task;
        var files = KVFetchables.GetResourceLocations(Folder, typeof(OfferConfig)) ?? [];
        var offers = await Task.WhenAll(files.Where(file => file.Name != CampaignsInfoAssetName).Select(Read));
        (downloadedCampaigns, list) = (offers.OfType<OfferConfig>().ToLookup(config => config.CampaignId), await listing);
    }

    /// <summary>From now on the offers live, and hear of what has happened meanwhile.</summary>
    /// <param name="isSound">The others are left out.</param>
    public void ApplyDownloadedConfigurations(Func<OfferConfig, bool> isSound)
    {
        foreach (var package in list?.Packages.Process() ?? [])
        {
            if (package.IsOn(PromoManager.CurrentTimestamp))
            {
                PromoManager.LoadCampaign(downloadedCampaigns[package.CampaignId].Where(isSound));
            }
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

    /// <summary>The campaign is the file's folder.</summary>
    private static async Task<OfferConfig?> Read(ContentLocation file)
    {
        var config = await KVFetchables.LoadAssetAsync<OfferConfig>(file).Task;
        config?.CampaignId = file.Address.Split('/')[^2];
        return config;
    }

    private sealed class FetchablesAssetReference(FetchOperation assetHandle)
    {
        public int ReferenceCounter { get; set; }

        public FetchOperation AssetHandle => assetHandle;
    }
}
