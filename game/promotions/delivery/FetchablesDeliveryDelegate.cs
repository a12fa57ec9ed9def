using Korvelin.FetchableAssets;

namespace Korvelin.PromoSystemFetchablesSupport;

/// <summary>Brings offers from the game's content, and the cards from <see cref="FetchableBlueprints"/>.</summary>
public sealed class FetchablesDeliveryDelegate : DeliveryDelegate
{
    /// <summary>Lets testers see what becomes of an offer without a card.</summary>
    public bool LosesNextLayout { get; set; }

    /// <summary>Reads the offers of a campaign: the files of one folder. One that can't be read is left out.</summary>
    public static async Task<OfferConfig[]> LoadConfigurations(string campaignId)
    {
        var files = KVFetchables.GetResourceLocations(campaignId, typeof(OfferConfig)) ?? [];
        var loadings = files.Select(KVFetchables.LoadAssetAsync<OfferConfig>).ToArray();
        var configs = new List<OfferConfig>();
        foreach (var loading in loadings)
        {
            if (await loading.Task is { } config)
            {
                config.campaignId = campaignId;
                configs.Add(config);
            }
            else
            {
                Application.Log.Warning(loading.OperationException!.Message);
            }
        }

        return [.. configs];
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
}
