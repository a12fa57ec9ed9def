namespace Korvelin.PromoSystem;

/// <param name="layout">Null when there is none of this name.</param>
/// <param name="offerId">For which offer it was asked.</param>
/// <param name="displayType">For which place.</param>
public delegate void LayoutLoadCompleted(Blueprint? layout, string offerId, DisplayType displayType);

/// <summary>Brings offers, the templates of their cards, and pictures for these.</summary>
public abstract class DeliveryDelegate
{
    /// <summary>The name of the list of campaigns.</summary>
    public const string CampaignsInfoAssetName = "CampaignsInfo";

    /// <summary>All offers are there.</summary>
    public bool AreConfigurationsLoaded { get; protected set; }

    /// <summary>Fetches what the offer's cards need. Here all of it is there.</summary>
    public virtual void RequestVisualAssets(OfferConfig offerConfig) => PromoSystem.Instance.SetIsReady(true, offerConfig.OfferName);

    /// <summary>Answers in any case, perhaps before it returns.</summary>
    public abstract void LoadLayoutForOffer(string campaignName, string offerId, string layoutName, DisplayType displayType, LayoutLoadCompleted onLayoutLoadCompleted);

    public abstract void UnloadLayout(string campaignName, string layoutName);

    /// <returns>Null when there is none of this name.</returns>
    public abstract Task<T?> LoadGameAsset<T>(string assetName) where T : class;

    /// <summary>Gives back what was loaded. Whoever has loaded it twice does it twice.</summary>
    public abstract void UnloadGameAsset(string assetName);
}
