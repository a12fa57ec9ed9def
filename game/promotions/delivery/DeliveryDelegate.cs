namespace Korvelin.PromoSystem;

/// <param name="layout">Null when there is none of this name.</param>
/// <param name="offerId">For which offer it was asked.</param>
/// <param name="displayType">For which place.</param>
public delegate void LayoutLoadCompleted(Blueprint? layout, string offerId, DisplayType displayType);

/// <summary>Brings offers, and the templates of their cards.</summary>
public abstract class DeliveryDelegate
{
    /// <summary>Answers in any case, perhaps before it returns.</summary>
    public abstract void LoadLayoutForOffer(string campaignName, string offerId, string layoutName, DisplayType displayType, LayoutLoadCompleted onLayoutLoadCompleted);

    public abstract void UnloadLayout(string campaignName, string layoutName);
}
